using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>One thing that a creature can do to its target.</summary>
/// <param name="Range">The furthest horizontal distance at which it begins.</param>
/// <param name="Cooldown">Seconds from its beginning until it may be used again.</param>
public abstract record Attack(float Range, float Cooldown)
{
    /// <summary>Cooldowns are up to this much longer, so that creatures of one kind fall out of step.</summary>
    private const float Spread = 1.3f;

    /// <summary>It isn't used on a nearer target.</summary>
    public float MinRange { get; init; }

    /// <summary>For a target that has come within the creature's own body, on either side. No approach goes that near.</summary>
    public bool AtCloseQuarters { get; init; }

    /// <summary>Seconds after the spawn before its first use.</summary>
    public float FirstAfter { get; init; }

    /// <summary>For bosses: the only phase in which it is used.</summary>
    public AIPhase? Phase { get; init; }

    public FloatRange CooldownRange => new(Cooldown, Cooldown * Spread);

    /// <summary>What has to pass, besides the cooldown and the phase, before it begins.</summary>
    public virtual IEnumerable<AINode> Conditions(Archetype owner) =>
        [new TargetInRangeCondition { checkInFrontOf = owner.Turns && !AtCloseQuarters, _attackRangeInfo = Box(MinRange, Range - MinRange, owner.Heights) }];

    public abstract AINode Perform(Archetype owner);
}
