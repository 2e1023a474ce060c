namespace Vitrail.Online;

/// <summary>A platform kit that must be initialized before use.</summary>
public interface IPlatformKit
{
    /// <summary>Resolves to whether the kit is available.</summary>
    Promise<bool> Start();
}
