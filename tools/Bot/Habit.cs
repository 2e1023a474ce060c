namespace Vitrail.Bot;

/// <summary>Moves a blind bot that fights a boss.</summary>
internal sealed class Habit
{
    /// <summary>An alternating bot presses attack so often, and cuts it short with a dash as soon as it has hit.</summary>
    private const int FramesPerPair = BattleBot.FramesPerSecond / 5,
        FramesToFirstHit = 7;

    private readonly BotKind kind;
    private readonly Hands hands;
    private readonly float secondsBetweenDashes;
    private float nextDash;
    private int frames;

    private Habit(BotKind kind, Hands hands)
    {
        (this.kind, this.hands) = (kind, hands);
        secondsBetweenDashes = kind == BotKind.Dashing ? 1.2f : 5;
    }

    /// <summary>Whether it jumps all the time, and so never attacks from the ground.</summary>
    public bool IsHopping => kind == BotKind.Hopping;

    /// <summary>Whether it knows no button but the attack.</summary>
    public bool OnlyAttacks => kind == BotKind.Tapping;

    /// <summary>Whether its rhythm leaves no room for attacks at other times.</summary>
    public bool IsAlternating => kind == BotKind.Alternating;

    public static Habit? Of(BotKind kind, Hands hands) => kind >= BotKind.Mashing ? new(kind, hands) : null;

    /// <param name="side">Where the boss is: -1 left, 1 right.</param>
    public void Move(Situation now, SeenCreature boss, int side)
    {
        hands.Steer(side);
        if (IsAlternating)
        {
            var frame = frames++ % FramesPerPair;
            if (frame == 0)
                hands.Tap(GameControls.Attack);
            else if (frame == FramesToFirstHit)
                hands.Tap(GameControls.Dash);
            return;
        }
        var isBehind = side == boss.Facing;
        if (IsHopping && now.IsGrounded)
            hands.Tap(GameControls.Jump);
        else if (now.Time >= nextDash && (kind == BotKind.Dashing || (kind == BotKind.Backstabbing && !isBehind)))
        {
            hands.Tap(GameControls.Dash);
            nextDash = now.Time + secondsBetweenDashes;
        }
    }
}
