namespace Vitrail.Engine;

/// <summary>
/// A player's path as text, one step a line. It plays the same in a window and without one; only pictures need a
/// device. Errors that reach the log meanwhile make it fail, unless a step expects them.
/// </summary>
public sealed class Tour
{
    private readonly string file;
    private readonly List<(TourLine Line, Action<TourStage> Play)> steps = [];

    /// <summary>Parses all steps up front; a <see cref="FormatException"/> names the invalid line.</summary>
    /// <param name="extraSteps">Additional steps supplied by the game.</param>
    public Tour(string file, string text, params TourStepKind[] extraSteps)
    {
        this.file = file;
        var number = 0;
        (TourLine Line, int FirstStep, int Times)? loop = null;
        foreach (var written in text.Split('\n'))
        {
            var line = new TourLine(++number, written);
            if (line.AtEnd)
                continue;
            try
            {
                if (loop == null && line.Take("repeat"))
                    loop = (line, steps.Count, (int)line.TakeNumber("a number of times"));
                else if (loop is var (_, first, times) && line.Take("end"))
                {
                    Repeat(first, times);
                    loop = null;
                }
                else
                    steps.Add((line, TourSteps.Read(line, [.. TourSteps.Kinds, .. extraSteps])));
            }
            catch (FormatException error)
            {
                throw new FormatException($"{file}:{number}: {error.Message}");
            }
        }
        if (loop is { } open)
            throw new FormatException($"{file}:{open.Line.Number}: \"end\" is missing");
    }

    public string Name => Path.GetFileNameWithoutExtension(file);

    /// <summary>Whether a step prints what frames cost.</summary>
    public bool IsMeasuring => steps.Exists(step => step.Line.Text.Split(' ').Contains("measure"));

    /// <summary>The language codes of its "replay" steps.</summary>
    public IEnumerable<string> ReplayLanguages =>
        from step in steps
        let words = step.Line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        where words[0] == "replay"
        from code in words[1..]
        select code;

    /// <summary>All steps with a line of explanation each, for people who write tours.</summary>
    public static string Usage(params TourStepKind[] extraSteps) =>
        string.Join('\n', TourSteps.Kinds.Concat(extraSteps).Select(kind => $"  {kind.Usage}\n      {kind.Help}"))
        + "\n  repeat TIMES\n      plays the lines up to \"end\" so often; it can't be nested";

    public static Tour Read(string file, params TourStepKind[] extraSteps) => new(file, File.ReadAllText(file), extraSteps);

    /// <summary>Plays all steps, or throws a <see cref="TourException"/> at the first that can't be done.</summary>
    public void Play(TourStage stage)
    {
        TourLine? current = null;
        Log.Written += Hear;
        try
        {
            foreach (var (line, play) in steps)
            {
                current = line;
                play(stage);
            }
            if (stage.Errors.Count > 0)
                throw new TourException("the log got an error");
        }
        catch (TourException failure)
        {
            throw Explain(failure, current!, stage);
        }
        finally
        {
            Log.Written -= Hear;
        }
        if (stage.ScreenFaults.Count > 0)
            throw new TourException($"{file}: the screen has faults:\n  {string.Join("\n  ", stage.ScreenFaults)}");

        void Hear(LogEntry entry)
        {
            if (entry.Level is not (LogLevel.Error or LogLevel.Exception))
                return;
            lock (stage.Errors)
                stage.Errors.Add($"{entry.Text} (line {current?.Number})");
        }
    }

    private void Repeat(int firstStep, int times)
    {
        var body = steps[firstStep..];
        for (var i = 1; i < times; i++)
            steps.AddRange(body);
    }

    private TourException Explain(TourException failure, TourLine line, TourStage stage)
    {
        var message = $"{file}:{line.Number}: {line.Text}: {failure.Message}";
        if (stage.Errors.Count > 0)
            message += $"\nThe log says:\n  {string.Join("\n  ", stage.Errors.Take(10))}";
        if (stage.Player.Device == null)
            return new(message);
        stage.Frame("failure");
        return new($"{message}\nIt looked like {stage.Pictures[^1]}");
    }
}
