namespace Vitrail.Backend;

/// <summary>Has nothing to wake, so it can always be used.</summary>
public sealed class LocalKit : IPlatformKit
{
    public Promise<bool> Start() => Deferred.Resolve(() => true);
}
