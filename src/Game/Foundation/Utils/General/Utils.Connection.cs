namespace Vitrail.Foundation;

/// <summary>Small services that the whole game shares.</summary>
public static partial class Utils
{
    public static bool HasConnection() => Service.Get<IServerFunctions>() is { IsReachable: true };
}
