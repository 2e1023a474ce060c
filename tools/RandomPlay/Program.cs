using Vitrail.RandomPlay;

if (
    args is not [("new" or "late") and var save, var seedText, var framesText]
    || !int.TryParse(seedText, out var seed)
    || !int.TryParse(framesText, out var frames)
)
{
    Console.Error.WriteLine(
        """
        Presses whatever can be pressed, while hours pass and the backend misbehaves.
          new|late SEED FRAMES
        The exit code is 1 after an error, a screen without a way out, a negative balance or a save that doesn't load.
        """
    );
    return 2;
}

using var run = new RandomRun(seed, isLate: save == "late");
run.Play(frames);
Console.WriteLine($"{run.Screens.Count} screens: {string.Join(' ', run.Screens)}");
foreach (var fault in run.Faults.Values)
    Console.WriteLine($"\n{fault}");
Console.WriteLine($"\n{run.Faults.Count} faults");
return run.Faults.Count == 0 ? 0 : 1;
