namespace Vitrail.Backend;

/// <summary>Needs no initialization, so it is always available.</summary>
public sealed class LocalKit : IPlatformKit
{
    public Promise<bool> Start() => Deferred.Resolve(() => true);
}
