namespace Vitrail.Tables;

public sealed partial class SkillBuilder
{
    /// <summary>From a hero's middle to the body of a foe whom his combo cannot push.</summary>
    private const double ComboGap = 0.6;

    /// <summary>A step or a dash, fast at first; a negative distance goes backwards. The steps of a hero's combo stop at a foe.</summary>
    public SkillBuilder Lunge(When when, double distance, int frames = 3)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(frames, 1);
        var dash = new DashAction { distance = (float)distance, endFrame = frames };
        if (owner is HeroMoves && id.Category == SkillCategory.NormalAttack && distance > 0)
            (dash.collision, dash.offset) = (true, Units.Point(ComboGap, 0));
        return Do(when, dash).Lasts(when.Frame + frames);
    }

    /// <summary>A dash to the nearest enemy that stops a gap short of it.</summary>
    public SkillBuilder Approach(When when, double maxDistance, double gap, int frames) =>
        Do(when, new DashTowardTargetAction { maxDistance = (float)maxDistance, distanceToKeep = (float)gap, durationInFrames = frames }).Lasts(when.Frame + frames);

    /// <param name="up">Frames to the top; then it hangs, then it takes <paramref name="down"/> frames back to the same height.</param>
    /// <param name="landingEvent">Raised on the ground; see <see cref="When.Event"/>.</param>
    public SkillBuilder Leap(When when, double height, double distance, double up, double down, double hang = 0, int? landingEvent = null) =>
        Do(when, new JumpAction
        {
            height = (float)height,
            distance = (float)distance,
            timeToPeak = Units.Seconds(up),
            timeToFloat = Units.Seconds(hang),
            timeToGround = Units.Seconds(down),
            events = landingEvent is { } landing ? [new JumpAction.IdEvent { id = landing }] : [],
        }).Lasts(when.Frame + up + hang + down + 2);

    /// <summary>Keeps a caster in the air at its height, drifting forward.</summary>
    public SkillBuilder Hover(When when, int frames, double distance = 0.3) => Leap(when, height: 0.2, distance, up: 3, down: 2.6, hang: frames - 3);

    public SkillBuilder FaceEnemy(When when) => Do(when, new FacingDirectionAction { direction = nameof(FacingDirectionAction.FacingDirection.Enemy) });

    /// <summary>Changes to another clip.</summary>
    public SkillBuilder Play(When when, string clip) => Do(when, new AnimationAction { name = clip });

    /// <summary>Puts a modifier on the caster.</summary>
    public SkillBuilder Self(When when, BaseModifierConfig modifier) => Do(when, new ModifierAction { modifierConfig = modifier });

    /// <summary>Puts a modifier on the nearest enemy, without a hit.</summary>
    public SkillBuilder OnEnemy(When when, BaseModifierConfig modifier) => Do(when, new AddModifierToTargetAction { modifierConfig = modifier });

    public SkillBuilder Immune(When when, int frames) => Self(when, new ImmuneModifierConfig { duration = Units.Seconds(frames) });

    /// <summary>
    /// Immunity that outlasts the caster's next moves: theirs replaces the plain one, but not the one that is a change of the stat.
    /// </summary>
    public SkillBuilder Rescue(When when, int frames) =>
        Self(when, new ImmuneModifierConfig { duration = Units.Seconds(frames) }.Iconed("")).Self(when, Modifiers.Stat(StatsType.Immune, 1, Units.Seconds(frames)));

    /// <summary>The caster takes damage, but only a blast interrupts it.</summary>
    public SkillBuilder Armor(When when, int frames, int levels = 1) => Self(when, new SuperArmorModifierConfig { duration = Units.Seconds(frames), weightIncrement = levels });

    /// <summary>While a great weapon is raised, its weight takes as much off each blow as the damage formula allows.</summary>
    public SkillBuilder Soften(When when, int frames) =>
        Self(when, Modifiers.Stat(StatsType.DamageReductionScale, 0.25, Units.Seconds(frames)).Iconed(""));

    /// <summary>Raises an event id several times.</summary>
    public SkillBuilder Repeat(When when, int eventId, int times, int every) =>
        Do(when, new TimerAction { eventId = eventId, repeat = true, interval = every, count = times - 1 }).Lasts(when.Frame + times * every);
}
