using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>A hero's dash attack: the dash takes it past the first blow of a target that is waiting for it.</summary>
/// <param name="FollowUp">Keeps up the pressure on a target that was hit.</param>
public sealed record DashIn(float Range, float Cooldown, Attack FollowUp) : Attack(Range, Cooldown)
{
    private const float StrikeDistance = 2.2f;

    /// <summary>The button is released before the dash attack ends, or a charge attack would follow.</summary>
    private const float MaxSeconds = 0.5f;

    public override AINode Perform(Archetype owner)
    {
        var dash = new DashAttack2 { delayAtk = Between(new(0.05f, 0.15f)), _attackRangeInfo = Box(0, StrikeDistance, owner.Heights) };
        return All(Try(dash.While(AtMost(MaxSeconds))), FollowUp.Perform(owner));
    }
}
