/*
 * Decides once a frame what the hero should press and leaves the pressing to Hands, which feeds
 * nothing to the game until its Apply runs. Act heals if need be, picks a target, then takes one
 * of three paths: finish, fight or explore. A fight ends in a walk, a dash, a jump or a strike,
 * and a strike is a skill if UseSkill finds one, else a plain attack. The fields carry timers and
 * the last target from frame to frame, so Act has to be called exactly once a frame for the
 * seconds to be right.
 */
namespace Vitrail.Bot;

/// <summary>Goes for the nearest foe with combos and whatever buttons are lit; without one, collects runes and walks on.</summary>
/// <param name="habit">Replaces the care for position against a boss.</param>
internal sealed class Offence(Hands hands, Defence defence, Habit? habit)
{
    private const float LowHealth = 0.45f;
    private const float SwitchSeconds = 25;

    /// <summary>A target that has lost no health in so many seconds of attacks is approached from its other side.</summary>
    private const float PatienceSeconds = 2;

    /// <summary>Another foe has to be this much nearer to replace the target.</summary>
    private const float TargetBias = 1;

    private const float PickUpDistance = 7,
        PickUpSeconds = 3;

    /// <summary>
    /// The order is the priority: UseSkill takes the first entry whose button is lit.
    /// </summary>
    private static readonly (string Button, string Control)[] Skills =
    [
        ("btn_skill3", GameControls.Skill3),
        ("btn_skill2", GameControls.Skill2),
        ("btn_skill1", GameControls.Skill1),
        ("btn_pet", GameControls.Pet),
    ];

    /// <summary>
    /// Time spent walking to each pick-up, by creature id. Entries stay, so one that has used up
    /// its seconds is not tried again.
    /// </summary>
    private readonly Dictionary<long, float> pickUpSeconds = [];
    private SeenCreature? target;
    private float fruitlessSeconds;
    private float nextSwitch = SwitchSeconds;
    private float nextSkill;
    /// <summary>
    /// The hero's lower edge in the previous frame, by which Climb sees that he is falling.
    /// </summary>
    private float lastBottom;

    public void Act(Situation now)
    {
        // Without a habit the pattern holds too, so only a habit that allows nothing but attacks
        // forbids healing.
        if (now.Sight.HeroHealth < LowHealth && habit is not { OnlyAttacks: true } && IsLit("btn_heal"))
            hands.Tap(GameControls.Heal);
        ChooseTarget(now);
        if (IsLit("btn_finish"))
            hands.Tap(GameControls.Finish);
        else if (target != null)
            Fight(now, target);
        else
            Explore(now);
        // Has to come after Fight, or Climb would compare the height with itself and never see a
        // fall.
        lastBottom = now.Body.Bottom;
    }

    /// <summary>
    /// A missing layout, control or button breaks the pattern and counts as not lit.
    /// </summary>
    private static bool IsLit(string name) =>
        UserButtonInputLayout.instance?.Owner.FindDeepChild(name) is { ActiveInScene: true } control
        && control.Get<Button>() is { IsGrey: false };

    private void ChooseTarget(Situation now)
    {
        // With a bias of 1, a target at a gap of 3 counts as 2: a foe at 2.5 doesn't replace it,
        // one at 1.9 does. Without foes, MinBy gives null.
        var next = now
            .Sight.Creatures.Where(creature => creature.Kind == CreatureKind.Foe)
            .MinBy(foe => now.GapTo(foe.Body) - (foe.Id == target?.Id ? TargetBias : 0));
        // A new target or a loss of health restarts the patience; healing doesn't.
        if (next?.Id != target?.Id || next?.Health < target?.Health)
            fruitlessSeconds = 0;
        target = next;
    }

    private void Fight(Situation now, SeenCreature foe)
    {
        if (habit is { IsSweeping: true } && habit.Sweep(now, foe))
            return;
        // Only the sideways course is projected, so a jumping foe keeps the height at which it was
        // seen.
        var body = Situation.Extrapolate(foe.Body, foe.Velocity with { Y = 0 });
        var side = now.SideOf(body.Center.X);
        if (habit is { IsSweeping: false } && foe.IsBoss)
        {
            // The habit steers here, so neither patience nor climbing applies. A habit with a
            // rhythm gets no strike from this branch.
            habit.Move(now, foe, side);
            if (now.GapTo(body) <= now.Reach && !habit.HasRhythm)
                Strike(now);
            return;
        }
        if (now.GapTo(body) > now.Reach)
        {
            Walk(now, side);
            return;
        }

        // Facing was read when the situation was made, so turning costs this frame: the strike
        // below waits until he faces the foe.
        if (side != now.Facing)
            hands.Steer(side);
        fruitlessSeconds += 1f / BattleBot.FramesPerSecond;
        if (fruitlessSeconds > PatienceSeconds)
            GetBehind(side);
        else if (body.Bottom > now.Body.Top + Situation.LookAhead)
            Climb(now);
        else if (side == now.Facing)
            Strike(now);
    }

    private void Strike(Situation now)
    {
        if (habit is { OnlyAttacks: true } || !UseSkill(now))
            hands.Tap(GameControls.Attack);
    }

    private void GetBehind(int side)
    {
        // Without the reset, the next frame in reach would dash again.
        fruitlessSeconds = 0;
        hands.Steer(side);
        hands.Tap(GameControls.Dash);
    }

    /// <summary>The second jump comes at the top of the first.</summary>
    private void Climb(Situation now)
    {
        if (now.IsGrounded || now.Body.Bottom < lastBottom)
            hands.Tap(GameControls.Jump);
    }

    private bool UseSkill(Situation now)
    {
        if (!now.IsGrounded || now.Time < nextSkill || defence.IsWary(now))
            return false;
        // If nothing is lit, Find returns a default tuple, whose Control is null.
        var control = Array.Find(Skills, skill => IsLit(skill.Button)).Control;
        if (control == null && now.Time >= nextSwitch)
            (control, nextSwitch) = (GameControls.Switch, now.Time + SwitchSeconds);
        if (control == null)
            return false;
        // Until then UseSkill returns false and Strike falls back to the plain attack.
        nextSkill = now.Time + 2 * BattleBot.ReactionSeconds;
        hands.Tap(control);
        return true;
    }

    private void Explore(Situation now)
    {
        // Find takes the first match in the list, which need not be the nearest.
        var pickUp = now.Sight.Creatures.Find(creature =>
            creature.Kind == CreatureKind.PickUp
            && now.GapTo(creature.Body) < PickUpDistance
            && pickUpSeconds.GetValueOrDefault(creature.Id) < PickUpSeconds
        );
        if (pickUp != null)
            pickUpSeconds[pickUp.Id] = pickUpSeconds.GetValueOrDefault(pickUp.Id) + 1f / BattleBot.FramesPerSecond;
        Walk(now, pickUp == null ? 1 : now.SideOf(pickUp.Body.Center.X));
    }

    /// <summary>Waits in front of a danger, and strikes at a hazard that blocks the way.</summary>
    private void Walk(Situation now, int side)
    {
        // A door is asked about first, because it has to be walked up to and struck even where the
        // defence sees danger.
        var isAtDoor = now.IsAtDoor(side);
        if (!isAtDoor && defence.IsDangerous(now.X + side * Situation.LookAhead))
            return;
        hands.Steer(side);
        if (isAtDoor)
            hands.Tap(GameControls.Attack);
    }
}
