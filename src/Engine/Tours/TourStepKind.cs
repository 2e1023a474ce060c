namespace Vitrail.Engine;

/// <summary>A verb of tours.</summary>
/// <param name="Usage">How it is written; the first word is the verb.</param>
/// <param name="Read">Takes the words after the verb and returns what the step does.</param>
public sealed record TourStepKind(string Usage, string Help, Func<TourLine, Action<TourStage>> Read)
{
    public string Verb => Usage.Split(' ')[0];
}
