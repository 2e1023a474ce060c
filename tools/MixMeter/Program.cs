/*
 * Plays the chosen sessions one after another, each with a fresh Meter, prints how well each sound
 * stood out and then holds the result against the session's limits. Each check goes through Judge,
 * which prints its finding and can turn isGood from true to false but not back. So one failed
 * check makes the exit code 1, while the remaining sessions still run. SoundReport condenses the
 * plays of one sound into a row of the table.
 */
using Raylib_cs;
using Vitrail.MixMeter;

const int WorstSounds = 25;

Raylib.SetTraceLogLevel(TraceLogLevel.None);
if (args is ["--help"])
{
    Console.WriteLine(
        """
        Plays battles and menus through the game's mixer and measures what can be heard. Without arguments it plays all of
        the following; an argument chooses one. It fails if warnings, kills, heavy blows or swings are masked or the peak guard
        works too often.
          fight    battles in all quarters, with changing heroes and weapons
          boss     whole battles against the last boss of each quarter
          crowd    thirty monsters
          menus    a walk through the menus
        """
    );
    return 0;
}

var isGood = true;
foreach (var session in Sessions.All)
{
    if (args.Length > 0 && !args.Contains(session.Name))
        continue;
    var meter = new Meter();
    session.Record(meter);
    Console.WriteLine($"\n{session.Name}: {meter.Seconds:0} s, peak of the sum {meter.PeakDecibels:+0.0;-0.0} dB");
    Console.WriteLine("  sound                  plays   stands out by (median)   in 6 dB or more");
    var sounds = meter.Plays.GroupBy(play => play.Sound).Select(plays => new SoundReport(plays.Key, [.. plays])).ToList();
    // The least heard sounds come first, so the cut at WorstSounds drops those that stand out
    // best.
    foreach (
        var sound in sounds
            .OrderBy(sound => sound.ShareHeard)
            .ThenBy(sound => sound.Name)
            .Take(args.Length > 0 ? int.MaxValue : WorstSounds)
    )
        Console.WriteLine(
            $"  {sound.Name, -22} {sound.Plays, 5} {sound.MedianDecibels, 12:0} dB {sound.ShareHeard, 22:0%}   {sound.Recordings}"
        );
    foreach (var (name, minShare) in session.MustBeHeard)
    {
        // A sound without a single play has no report and counts as 0, so it fails a minimum above
        // 0.
        var share = sounds.Find(sound => sound.Name == name)?.ShareHeard ?? 0;
        Judge(share >= minShare, $"{name} stands out in {share:0%} of its plays, at least {minShare:0%} wanted");
    }
    Judge(meter.GuardShare <= session.MaxGuardShare, $"guard at work {meter.GuardShare:0.0%}, at most {session.MaxGuardShare:0%} wanted");
}
return isGood ? 0 : 1;

void Judge(bool isMet, string finding)
{
    Console.WriteLine($"  {(isMet ? "good" : "BAD ")}  {finding}");
    isGood &= isMet;
}

internal sealed record SoundReport(string Name, Play[] All)
{
    private const double AudibleDecibels = 6;

    public int Plays => All.Length;
    /// <summary>
    /// For an even count this is the upper of the two middle values: of 4 plays, index 2 is the
    /// third smallest. It needs at least one play, which GroupBy guarantees.
    /// </summary>
    public double MedianDecibels => All.Select(play => play.StandsOutBy).Order().ElementAt(All.Length / 2);
    public double ShareHeard => (double)All.Count(play => play.StandsOutBy >= AudibleDecibels) / All.Length;

    /// <summary>How often each recording was played.</summary>
    public string Recordings =>
        string.Join(' ', All.CountBy(play => play.Name).OrderBy(count => count.Key).Select(count => $"{count.Key}:{count.Value}"));
}
