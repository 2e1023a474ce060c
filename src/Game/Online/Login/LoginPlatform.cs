namespace Vitrail.Online;

/// <summary>Decides which sign-in methods are offered.</summary>
public enum LoginPlatform
{
    Other,
    Android,
    IPhone,
}
