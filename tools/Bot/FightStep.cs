/*
 * Parses a tour line into an action that later plays the running battle. Read takes the options in
 * the order of the usage text, and Fight alternates one move of the bot with one frame until an
 * end condition holds. Disposing the bot releases its keys, even when a frame throws.
 */
namespace Vitrail.Bot;

/// <summary>The tour step that hands the running battle to the bot.</summary>
public static class FightStep
{
    public static TourStepKind Kind { get; } =
        new(
            "fight [careless] [measure] [until OBJECT] [SECONDS]",
            "lets the bot play until the battle ends, until an object is shown, or for a time; fails if the battle is stuck",
            Read
        );

    private static Action<TourStage> Read(TourLine line)
    {
        var kind = line.Take("careless") ? BotKind.Careless : BotKind.Careful;
        var isMeasured = line.Take("measure");
        var awaited = line.Take("until") ? line.TakeWord("a name") : null;
        // Without a number, only the battle's end, the awaited object or being stuck stops the
        // bot.
        var seconds = line.AtEnd ? float.MaxValue : line.TakeNumber("a time");
        // The profiler is created when the step runs, not when the line is read.
        return stage => Fight(stage, kind, seconds, awaited, isMeasured ? new(stage) : null);
    }

    private static void Fight(TourStage stage, BotKind kind, float seconds, string? awaited, FrameProfiler? profiler)
    {
        if (Logic.instance is not DungeonLogicBehaviour driver)
            throw new TourException("expected a battle, but none is running");
        using var bot = new BattleBot(driver, kind);
        // Time is counted in the bot's frames: a limit of 10 seconds allows 600. Reaching it is no
        // failure.
        while (!bot.IsDone && bot.Seconds < seconds && (awaited == null || Scenes.Find(awaited) is not { ActiveInScene: true }))
        {
            bot.Play();
            if (profiler == null)
                stage.Frame();
            else
                profiler.Frame();
        }
        // Printed before the check below, so that a stuck battle still reports its measurements.
        if (profiler != null)
            stage.Print(profiler.Describe());
        if (bot.IsStuck)
            throw new TourException($"the battle is stuck after {bot.Seconds:0} s: {driver.dungeonLogic}");
    }
}
