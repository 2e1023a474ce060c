namespace Vitrail.Shell;

/// <summary>Music tracks; those of maps are also found by their text, "Map" and the number.</summary>
public enum Bgm
{
    None = 0,
    Main = 1,
    Map0 = 2,
    Map4 = 3,
    Map5 = 4,
    Map6 = 5,
    Boss4 = 6,
    Boss5 = 7,
    BossLeviathan = 8,
    SplashScene = 9,
    Boss6 = 10,
    CharacterSelection = 11,
}
