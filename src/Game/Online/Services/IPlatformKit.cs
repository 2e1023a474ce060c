namespace Vitrail.Online;

/// <summary>Something that has to be woken before it can be used.</summary>
public interface IPlatformKit
{
    /// <summary>Resolves to whether the kit is available.</summary>
    Promise<bool> Start();
}
