using static Vitrail.Modes.ShowArenaPopupCmd;

namespace Vitrail.Backend;

/// <summary>What the arena remembers of one hero.</summary>
internal sealed class ArenaRecord
{
    /// <summary>As of the latest join.</summary>
    public ArenaContentRanking.CharacterInfo Profile { get; set; } = new();

    public ArenaSeasonRecord Season { get; set; } = new();

    /// <summary>The day of the latest join, which <see cref="Today"/> counts for.</summary>
    public int Day { get; set; }

    public SeasonBattleResult Today { get; set; } = new();

    /// <summary>Newest first.</summary>
    public List<DuelHistory> History { get; set; } = [];

    /// <summary>The result of the last season played, until its reward is claimed.</summary>
    public PreviousRank? UnclaimedSeason { get; set; }

    /// <summary>Seeds the next opponents.</summary>
    public int OpponentDraws { get; set; }
}

/// <summary>The part of an <see cref="ArenaRecord"/> that starts anew with each season.</summary>
internal sealed class ArenaSeasonRecord
{
    public int Number { get; set; }

    public int Points { get; set; }

    /// <summary>The highest step of the <see cref="ArenaLadder"/> reached; losses don't lower it.</summary>
    public int Step { get; set; }

    /// <summary>-1 until the lowest step, which every hero starts on, is claimed.</summary>
    public int PaidStep { get; set; } = -1;

    public SeasonBattleResult Results { get; set; } = new();

    public List<ArenaBot> Opponents { get; set; } = [];

    /// <summary>The opponent of a duel that was paid for and not reported yet.</summary>
    public string? OpenDuel { get; set; }
}

internal sealed record ArenaBot(CharacterOpponentData Profile, StartArenaDuelCmd.EquipmentConfig Equipment);
