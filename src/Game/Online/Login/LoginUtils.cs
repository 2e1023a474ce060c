namespace Vitrail.Online;

public static class LoginUtils
{
    /// <summary>Names the backend and its version.</summary>
    public static string GetDBVersionProvider() => "FB_7.2.0";
}
