namespace Vitrail.Online;

/// <summary>Preferences hold the names.</summary>
public enum LoginMethod
{
    Google = 0,
    PlayGames = 1,
    GameCenter = 2,
    Apple = 3,
    Facebook = 4,
}
