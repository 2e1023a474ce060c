namespace Vitrail.Online;

public static class LoginUtils
{
    private static readonly RunState<bool> Country = new(() => false);

    /// <summary>Whether the player's country matters; set from the remote settings.</summary>
    public static bool country
    {
        get => Country.Value;
        set => Country.Value = value;
    }

    /// <summary>Names the backend and its version.</summary>
    public static string GetDBVersionProvider() => "FB_7.2.0";

    // NotBuilt.Yet(): no account can be linked.
    public static bool IsLinked() => false;
}
