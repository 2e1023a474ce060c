namespace Vitrail.Modes;

public static partial class NewArenaUtils
{
    private static readonly RunState<ArenaCharacterBattleInfo?> Duel = new(() => null);
    private static readonly string[] TierNames = ["V", "IV", "III", "II", "I"];

    /// <summary>Null until the arena starts a duel.</summary>
    public static ArenaCharacterBattleInfo? CharacterBattleInfo
    {
        get => Duel.Value;
        set => Duel.Value = value;
    }

    public static string GetTierName(ArenaRankName rank, int tier) =>
        rank == ArenaRankName.GrandChampion ? TierNames[^1] : TierNames.ElementAtOrDefault(tier - 1) ?? "";
}
