namespace Vitrail.Playtest;

/// <summary>What texts promise beside what was measured.</summary>
internal sealed class PromiseReport
{
    private const double Tolerance = 0.1;

    private readonly List<string> lines = [];

    /// <summary>Texts whose number is off by more than a tenth, and errors on the way.</summary>
    public List<string> Faults { get; } = [];

    public void Add(string source, string text, double promised, double measured)
    {
        var line = $"{source} promises {promised:0.###} and gives {measured:0.###}: {text}";
        lines.Add(line);
        if (double.IsNaN(measured) || Math.Abs(measured - promised) > Tolerance * promised)
            Faults.Add(line);
    }

    public void AddUnknown(string text) => Faults.Add($"Nothing measures: {text}");

    public TrialResult ResultOf(Trial trial) =>
        new(trial, Faults.Count == 0 ? Outcome.Won : Outcome.Broken)
        {
            Errors = Faults,
            Trace = [$"{lines.Count} numbers", .. trial.IsTraced ? lines : []],
        };
}
