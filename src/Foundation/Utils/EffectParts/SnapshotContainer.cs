namespace Vitrail.Foundation;

/// <summary>A recorded path.</summary>
public sealed class SnapshotContainer
{
    public List<Snapshot> snapshots = [];

    /// <param name="t">The time in seconds.</param>
    /// <param name="p">The position.</param>
    public sealed record Snapshot(float t, Vector3 p);
}
