namespace Vitrail.Shell;

/// <summary>A name is also that of the scene.</summary>
public enum SceneName
{
    Title = 0,
    Loading = 1,
    Main = 2,
    Dungeon = 3,
    CharacterSelection = 4,
}
