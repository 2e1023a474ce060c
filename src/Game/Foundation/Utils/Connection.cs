namespace Vitrail.Foundation;

public static partial class Utils
{
    /// <summary>The preference that lets people see how the game behaves without a connection.</summary>
    public const string OFFLINE = "offline";

    /// <summary>The far side of the game lies on the same machine, so it can be reached unless somebody wants to be offline.</summary>
    public static bool HasConnection() => Preferences.GetInt(OFFLINE) == 0;
}
