namespace Vitrail.Progress.Unlockables;

/// <summary>A stream of reports.</summary>
/// <param name="Properties">The ids of the properties that listen, in the order in which a report reaches them.</param>
public sealed record Metric(int Id, int[] Properties, string[] Tags);
