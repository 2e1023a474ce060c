/*
 * Chooses between serving as a worker, playing a career and running trials, and turns the outcome
 * into the exit code: 0 for success, 1 for failure, 2 for bad arguments.
 */
using Vitrail.Playtest;

if (args is [Workers.Argument])
{
    Workers.Serve();
    return 0;
}

// Only reading happens inside the try, so an exception during play isn't mistaken for bad
// arguments.
Func<bool> play;
try
{
    play = Read(args);
}
catch (Exception error) when (error is FormatException or ArgumentException)
{
    Console.Error.WriteLine($"{error.Message}\n\n{PlaytestOptions.Usage}");
    return 2;
}
return play() ? 0 : 1;

static Func<bool> Read(string[] args)
{
    if (args is [CareerOptions.Argument, .. var rest])
    {
        var career = CareerOptions.Read(rest);
        return () => CareerRun.Play(career);
    }
    var options = PlaytestOptions.Read(args);
    return () => PlayTrials(options);
}

static bool PlayTrials(PlaytestOptions options)
{
    Console.WriteLine(Report.Header);
    var results = new List<TrialResult>();
    foreach (var result in Workers.Run(options.Trials, options.Processes))
    {
        results.Add(result);
        Console.WriteLine(Report.Row(result));
    }
    Console.WriteLine(Report.Summary(results));
    // A lost battle is a valid result; other outcomes and logged errors fail the run.
    return results.TrueForAll(result => result is { Outcome: Outcome.Won or Outcome.Lost, Errors: [] });
}
