namespace Vitrail.Bot;

/// <summary>The bot's answers to what it notices: it leaves marked ground, and dashes from a glint nearby or through what flies at it.</summary>
internal sealed class Defence(Hands hands)
{
    private const float DashDistance = 3.8f,
        DashSeconds = 0.3f;

    /// <summary>Marks lie one unit apart; the rest is a margin.</summary>
    private const float MarkRadius = 0.7f;

    /// <summary>How far in front of its body an attacker who marks no ground is expected to hit.</summary>
    private const float BlowReach = 2.4f;

    /// <summary>How long the bot keeps out of that reach after the glint has gone.</summary>
    private const float BlowSeconds = 0.1f;

    /// <summary>Within the dash's immunity.</summary>
    private const float DashLeadSeconds = 0.12f;

    /// <summary>A foe who comes faster after a glint is charging.</summary>
    private const float ChargeSpeed = 5;

    /// <summary>For so long after its glint a foe may still be charging.</summary>
    private const float ChargeSeconds = 2;

    private const float WarySeconds = 0.8f;

    /// <summary>In front of a door under fire the bot evades for so long, and then strikes at the door for as long.</summary>
    private const float DoorSeconds = 1.5f;

    /// <summary>From nearer to the edge of a danger, walking out is enough.</summary>
    private const float StepDistance = 0.25f;

    private readonly Dictionary<long, float> lastGlints = [];
    private readonly List<(float Left, float Right)> dangers = [];
    private float dashEnd;
    private int dashSide;

    /// <summary>Whether the hero, standing there, would be in an announced attack.</summary>
    public bool IsDangerous(float x) => dangers.Exists(danger => x > danger.Left && x < danger.Right);

    /// <summary>Whether a recent glint makes it unwise to begin a skill, which no dash can cancel.</summary>
    public bool IsWary(Situation now) => now.Sight.Creatures.Exists(creature => HasWarned(creature, now, WarySeconds));

    /// <summary>Returns whether it has taken over the controls for this frame.</summary>
    public bool Evade(Situation now)
    {
        NoteGlints(now);
        FindDangers(now);
        if (now.Time < dashEnd)
        {
            hands.Steer(dashSide);
            return true;
        }
        if (now.IsAtDoor(now.Facing) && (int)(now.Time / DoorSeconds) % 2 == 0)
            return false;
        if (FindIncoming(now) is { } incoming)
            Dash(now, now.SideOf(incoming.Center.X));
        else if (!IsDangerous(now.X))
            return false;
        else
            Escape(now);
        return true;
    }

    private void NoteGlints(Situation now)
    {
        foreach (var glint in now.Sight.Warnings.Where(warning => !warning.IsGroundMark))
        {
            var owner = now
                .Sight.Creatures.Where(creature => creature.Kind != CreatureKind.PickUp)
                .MinBy(creature => (new Vector2(creature.Body.Center.X, creature.Body.Top) - glint.Position).Length);
            if (owner != null)
                lastGlints[owner.Id] = now.Time;
        }
    }

    private bool HasWarned(SeenCreature creature, Situation now, float withinSeconds) =>
        lastGlints.TryGetValue(creature.Id, out var time) && now.Time - time <= withinSeconds;

    private void FindDangers(Situation now)
    {
        dangers.Clear();
        foreach (var mark in now.Sight.Warnings.Where(warning => warning.IsGroundMark))
            Add(mark.Position.X - MarkRadius, mark.Position.X + MarkRadius);
        foreach (var pool in now.Sight.Shots.Where(shot => shot.Velocity == Vector2.Zero && shot.Body.Bottom < now.Body.Top))
            Add(pool.Body.Left, pool.Body.Right);
        foreach (
            var foe in now.Sight.Creatures.Where(creature =>
                creature.Kind == CreatureKind.Foe && (creature.IsStriking || HasWarned(creature, now, BlowSeconds))
            )
        )
        {
            var tip = foe.Body.Center.X + foe.Facing * (foe.Body.Width / 2 + BlowReach);
            Add(MathF.Min(foe.Body.Center.X, tip), MathF.Max(foe.Body.Center.X, tip));
        }

        void Add(float left, float right) => dangers.Add((left - now.Body.Width / 2, right + now.Body.Width / 2));
    }

    /// <summary>A shot or a charging foe that is about to arrive.</summary>
    private Rect? FindIncoming(Situation now)
    {
        var chargers =
            from foe in now.Sight.Creatures
            where MathF.Abs(foe.Velocity.X) > ChargeSpeed && foe.Velocity.X * foe.Facing > 0 && HasWarned(foe, now, ChargeSeconds)
            select new SeenShot(foe.Body, foe.Velocity);
        foreach (var (body, velocity) in now.Sight.Shots.Where(shot => shot.Velocity != Vector2.Zero).Concat(chargers))
        {
            var path = Situation.Extrapolate(body, velocity).Including(Situation.Extrapolate(body, velocity, DashLeadSeconds));
            if (path.Overlaps(now.Body))
                return body;
        }
        return null;
    }

    private void Escape(Situation now)
    {
        int[] sides = [now.Facing, -now.Facing];
        var step = Array.Find(sides, side => !IsDangerous(now.X + side * now.RoomTo(side, StepDistance)));
        if (step != 0)
            hands.Steer(step);
        else
            Dash(now, sides.MinBy(side => DashCost(now, side)));
    }

    /// <summary>A safe landing comes first, then one that is close to a foe.</summary>
    private float DashCost(Situation now, int side)
    {
        const float unsafeCost = 100;
        var landing = now.X + side * now.RoomTo(side, DashDistance);
        var foes = now.Sight.Creatures.Where(creature => creature.Kind == CreatureKind.Foe);
        return (IsDangerous(landing) ? unsafeCost : 0) + foes.Select(foe => MathF.Abs(foe.Body.Center.X - landing)).DefaultIfEmpty().Min();
    }

    private void Dash(Situation now, int side)
    {
        (dashEnd, dashSide) = (now.Time + DashSeconds, side);
        hands.Steer(side);
        hands.Tap(GameControls.Dash);
    }
}
