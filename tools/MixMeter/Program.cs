using Raylib_cs;
using Vitrail.MixMeter;

const int WorstSounds = 25;

Raylib.SetTraceLogLevel(TraceLogLevel.None);
if (args is ["--help"])
{
    Console.WriteLine(
        """
        Plays battles and menus through the game's mixer and measures what can be heard. Without arguments it plays all of
        the following; an argument chooses one.
          fight    one battle in each quarter, each with another hero
          crowd    thirty monsters
          menus    a walk through the menus
        """
    );
    return;
}

foreach (var (name, record) in Sessions.All)
{
    if (args.Length > 0 && !args.Contains(name))
        continue;
    var meter = new Meter();
    record(meter);
    Console.WriteLine(
        $"\n{name}: {meter.Seconds:0} s, peak of the sum {meter.PeakDecibels:+0.0;-0.0} dB, guard at work {meter.GuardShare:0.0%}"
    );
    Console.WriteLine("  sound                  plays   stands out by (median)   in 6 dB or more");
    var sounds = meter.Plays.GroupBy(play => play.Sound).Select(plays => new SoundReport(plays.Key, [.. plays]));
    foreach (
        var sound in sounds
            .OrderBy(sound => sound.ShareHeard)
            .ThenBy(sound => sound.Name)
            .Take(args.Length > 0 ? int.MaxValue : WorstSounds)
    )
        Console.WriteLine(
            $"  {sound.Name, -22} {sound.Plays, 5} {sound.MedianDecibels, 12:0} dB {sound.ShareHeard, 22:0%}   {sound.Recordings}"
        );
}

internal sealed record SoundReport(string Name, Play[] All)
{
    private const double AudibleDecibels = 6;

    public int Plays => All.Length;
    public double MedianDecibels => All.Select(play => play.StandsOutBy).Order().ElementAt(All.Length / 2);
    public double ShareHeard => (double)All.Count(play => play.StandsOutBy >= AudibleDecibels) / All.Length;

    /// <summary>How often each recording was played.</summary>
    public string Recordings =>
        string.Join(' ', All.CountBy(play => play.Name).OrderBy(count => count.Key).Select(count => $"{count.Key}:{count.Value}"));
}
