namespace Vitrail.Foundation;

/// <summary>Where an asset is used, which decides how long it stays loaded.</summary>
public enum ResourceContext
{
    Dungeon = 0,
    OutOfDungeon = 1,
    Editor = 2,
}
