using Vitrail.Playtest;

if (args is [Workers.Argument])
{
    Workers.Serve();
    return 0;
}

PlaytestOptions options;
try
{
    options = PlaytestOptions.Read(args);
}
catch (Exception error) when (error is FormatException or ArgumentException)
{
    Console.Error.WriteLine($"{error.Message}\n\n{PlaytestOptions.Usage}");
    return 2;
}

Console.WriteLine(Report.Header);
var results = new List<TrialResult>();
foreach (var result in Workers.Run(options.Trials, options.Processes))
{
    results.Add(result);
    Console.WriteLine(Report.Row(result));
}
Console.WriteLine(Report.Summary(results));
return results.TrueForAll(result => result is { Outcome: Outcome.Won or Outcome.Lost, Errors: [] }) ? 0 : 1;
