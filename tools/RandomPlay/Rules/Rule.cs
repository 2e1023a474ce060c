namespace Vitrail.RandomPlay;

/// <summary>Something that must hold whatever the player does. A rule is called around every press.</summary>
internal abstract class Rule
{
    /// <param name="control">Null for the back key.</param>
    public virtual void BeforePress(Moment now, SceneObject? control) { }

    /// <summary>Called in the same frame; returns the faults.</summary>
    public virtual IEnumerable<string> AfterPress(Moment now) => [];

    /// <summary>Called some frames later, when late replies and windows may have come.</summary>
    public virtual IEnumerable<string> AfterFrames(Moment now) => [];

    /// <summary>Another hero or another run follows.</summary>
    public virtual void Forget() { }
}

/// <summary>The hero in play with all that he owns.</summary>
internal sealed record Moment(MainCharacterData Hero, ConfigManager Tables, bool IsInBattle, Holdings Owned, IEnumerable<string> History)
{
    /// <summary>The note of an action that has changed the purse without the game.</summary>
    public const string Arrangement = "(the Sapphires are taken or given back)";

    private readonly int playTime = Hero.playTime;

    public bool IsArranged { get; } = History.LastOrDefault() == Arrangement;

    public int Level { get; } = (int)Hero.level;

    public (int Player, int Server) Day { get; } = (Hero.days.player, Hero.days.server);

    /// <summary>A look at a pass can begin the next one before the game has noticed midnight.</summary>
    public (int Pass, int Tower) Season { get; } = (Hero.battlePass.SeasonId, Hero.newBloodTowerData.seasonId);

    /// <summary>
    /// Whether the two can be compared. Not after another game was begun or loaded, perhaps an older state of the same one, nor while a new
    /// hero gets his first things.
    /// </summary>
    public bool Follows(Moment earlier) =>
        (Hero.createId, Hero.timeCreateCharacter) == (earlier.Hero.createId, earlier.Hero.timeCreateCharacter)
        && playTime >= earlier.playTime
        && earlier.playTime > 0;
}
