namespace Vitrail.Online;

/// <summary>Something that has to be woken before it can be used.</summary>
public interface IPlatformKit
{
    /// <summary>Tells whether it can be used now.</summary>
    Promise<bool> Start();
}
