namespace Vitrail.Battle.AI.Authoring;

/// <summary>Short forms for building trees. Each call makes new nodes, because a node can stand in one place only.</summary>
public static class Nodes
{
    /// <summary>For boxes in which only the horizontal distance counts.</summary>
    private static readonly FloatRange AnyHeight = new(-50, 50);

    public static Selector FirstOf(params IEnumerable<AINode> children) => new() { children = [.. children] };

    public static Sequence All(params IEnumerable<AINode> children) => new() { children = [.. children] };

    public static Invert Not(AINode condition) => new() { child = condition };

    /// <summary>Succeeds even when a constraint ends the node, so that a selector doesn't go on to its next child.</summary>
    public static AlwaysSucceed Try(AINode? node = null) => new() { child = node };

    /// <summary>Runs the action until the condition passes.</summary>
    public static Parallel Until(AINode condition, Action action) => Race(new UntilSuccess { child = condition }, action);

    /// <summary>Runs the action for some seconds, and for at least one tick.</summary>
    public static Parallel For(FloatRange seconds, Action action) => Race(Delay(seconds), action);

    public static Wait Delay(FloatRange seconds) => new() { duration = Between(seconds) };

    public static T While<T>(this T node, params IEnumerable<Constraint> constraints) where T : AINode
    {
        node.Constraints.AddRange(constraints);
        return node;
    }

    public static T With<T>(this T node, params IEnumerable<Service> services) where T : AINode
    {
        node.Services.AddRange(services);
        return node;
    }

    /// <summary>Starts the cooldown when the node exits.</summary>
    public static SetCooldownService Cooldown(string key, FloatRange seconds) => new() { key = key, cooldown = Between(seconds) };

    public static SetCooldownService CooldownFromStart(string key, FloatRange seconds) =>
        new() { key = key, cooldown = Between(seconds), setCdOnStart = true };

    public static CooldownCondition IsReady(string key) => new() { key = key };

    /// <summary>The cooldown ended at least so many seconds ago.</summary>
    public static CooldownCondition HasBeenReady(string key, float seconds) => new() { key = key, cdToPass = -seconds };

    public static DurationConstaint AtMost(FloatRange seconds) => new() { durationValue = Between(seconds) };

    public static HpDropdownCondition HealthAtMost(float fraction) => new() { dropUnderValue = fraction };

    /// <summary>The target is within that horizontal distance, on either side.</summary>
    public static TargetInRangeCondition TargetWithin(float distance) => new() { _attackRangeInfo = Box(0, distance, AnyHeight) };

    /// <summary>Holds until the target is within a horizontal distance that is drawn for each run.</summary>
    public static TargetOutOfRangeConstraint TargetBeyond(FloatRange distance) => new() { _attackRangeInfo = Box(0, distance, AnyHeight) };

    /// <summary>Holds until the target is further away than that, likewise.</summary>
    public static TargetInRangeConstraint TargetNearer(FloatRange distance) => new() { _attackRangeInfo = Box(0, distance, AnyHeight) };

    /// <param name="start">Where the box begins, ahead of the creature.</param>
    /// <param name="heights">Of the target's feet, relative to the creature's.</param>
    public static AttackRangeInfo Box(float start, FloatRange width, FloatRange heights) =>
        new() { _offset = new(start, heights.Min), _randomValue = new() { sizeX = Between(width), sizeY = heights.Max - heights.Min } };

    /// <summary>Selects the states of skills and of all attacks of a combo.</summary>
    public static T Attacking<T>() where T : StateNameCondition, new() => new()
    {
        checkInSkill = true,
        checkInComboAttack1 = true,
        checkInComboAttack2 = true,
        checkInComboAttack3 = true,
        checkInComboAttack4 = true,
        checkInComboAttack5 = true,
    };

    public static RandomValue Between(FloatRange range) => new(MathF.Round(range.Min, 2), MathF.Round(range.Max, 2));

    /// <summary>The action is a direct child: a decorator between them would not pass on the exit that releases its buttons.</summary>
    private static Parallel Race(AINode end, Action action) => new() { SucceedOnAny = true, children = [end, action] };
}
