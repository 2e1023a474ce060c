namespace Vitrail.Bot;

/// <summary>Moves a blind bot that fights a boss.</summary>
internal sealed class Habit
{
    private const int FramesBetweenPresses = BattleBot.FramesPerSecond / 5;

    /// <summary>An alternating bot cuts its attack short as soon as it has hit.</summary>
    private const int FramesToFirstHit = 7;

    /// <summary>A holding bot holds the attack button for a second, and lets go of it for a moment.</summary>
    private const int FramesHeld = BattleBot.FramesPerSecond,
        FramesReleased = BattleBot.FramesPerSecond / 10;

    /// <summary>A sweeping bot strikes so often before it turns, and sets out for a foe that is further away than this.</summary>
    private const int StrikesToEachSide = 3,
        FramesPerStrike = BattleBot.FramesPerSecond / 4;
    private const float SweepDistance = 2.5f;

    private readonly BotKind kind;
    private readonly Hands hands;
    private readonly Beat[] rhythm;
    private readonly float secondsBetweenDashes;
    private float nextDash;
    private int beat,
        framesToBeat,
        heldFrames,
        sweptFrames;

    private Habit(BotKind kind, Hands hands)
    {
        (this.kind, this.hands) = (kind, hands);
        secondsBetweenDashes = kind == BotKind.Dashing ? 1.2f : 5;
        rhythm = kind switch
        {
            BotKind.Hopping => [new(GameControls.Jump, FramesBetweenPresses), new(GameControls.Attack, FramesBetweenPresses)],
            BotKind.Rushing => [new(GameControls.Dash, FramesBetweenPresses), new(GameControls.Attack, FramesBetweenPresses)],
            BotKind.Alternating =>
            [
                new(GameControls.Attack, FramesToFirstHit),
                new(GameControls.Dash, FramesBetweenPresses - FramesToFirstHit),
            ],
            BotKind.Drumming => DrawRhythm(new(EngineRun.Settings.Seed)),
            _ => [],
        };
    }

    /// <summary>Whether it knows no button but the attack.</summary>
    public bool OnlyAttacks => kind == BotKind.Tapping;

    /// <summary>Whether it presses buttons in a fixed order, which leaves no room for attacks at other times.</summary>
    public bool HasRhythm => rhythm.Length > 0 || kind == BotKind.Holding;

    /// <summary>Whether it fights every foe by its habit, and not only a boss.</summary>
    public bool IsSweeping => kind == BotKind.Sweeping;

    public static Habit? Of(BotKind kind, Hands hands) => kind >= BotKind.Mashing ? new(kind, hands) : null;

    /// <param name="side">Where the boss is: -1 left, 1 right.</param>
    public void Move(Situation now, SeenCreature boss, int side)
    {
        hands.Steer(side);
        if (kind == BotKind.Holding)
        {
            if (heldFrames++ % (FramesHeld + FramesReleased) < FramesHeld)
                hands.Hold(GameControls.Attack);
            return;
        }
        if (HasRhythm)
        {
            Drum();
            return;
        }
        var isBehind = side == boss.Facing;
        if (now.Time >= nextDash && (kind == BotKind.Dashing || (kind == BotKind.Backstabbing && !isBehind)))
        {
            hands.Tap(GameControls.Dash);
            nextDash = now.Time + secondsBetweenDashes;
        }
    }

    /// <summary>Returns whether a foe is near enough for it.</summary>
    public bool Sweep(Situation now, SeenCreature foe)
    {
        if (now.GapTo(foe.Body) > SweepDistance)
            return false;
        var (strike, frame) = Math.DivRem(sweptFrames++, FramesPerStrike);
        if (frame == 0)
        {
            hands.Steer(strike / StrikesToEachSide % 2 == 0 ? 1 : -1);
            hands.Tap(GameControls.Attack);
        }
        return true;
    }

    /// <summary>The first press is an attack, so that none goes without.</summary>
    private static Beat[] DrawRhythm(RandomSource random)
    {
        return
        [
            Draw(GameControls.Attack),
            .. Enumerable.Range(0, random.Range(1, 6)).Select(_ => Draw(GameControls.Attack, GameControls.Jump, GameControls.Dash)),
        ];

        Beat Draw(params string[] controls) => new(controls[random.Range(0, controls.Length)], random.Range(6, 25));
    }

    private void Drum()
    {
        if (framesToBeat-- > 0)
            return;
        hands.Tap(rhythm[beat].Control);
        framesToBeat = rhythm[beat].Frames - 1;
        beat = (beat + 1) % rhythm.Length;
    }

    /// <summary>A press and the time until the next one.</summary>
    private readonly record struct Beat(string Control, int Frames);
}
