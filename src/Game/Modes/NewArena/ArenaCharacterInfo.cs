namespace Vitrail.Modes;

/// <summary>The arena's summary of a player.</summary>
public sealed class ArenaCharacterInfo
{
    // NotBuilt.Yet(): only what the battle screen shows.
    public int level;
    public string name = "";
    public int groupId;
    public ArenaRankName rankName;
    public int rankTier;
}
