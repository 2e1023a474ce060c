using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Stops far from its target and runs away from one that comes close, though seldom enough to be caught.</summary>
public record Ranged(params Attack[] Attacks) : Melee(Attacks)
{
    private const string RetreatKey = "retreat";

    /// <summary>It retreats from a target nearer than this.</summary>
    public float KeepAway { get; init; } = 2.5f;

    public FloatRange RetreatSeconds { get; init; } = new(0.7f, 1.2f);
    public FloatRange RetreatCooldown { get; init; } = new(4, 6);

    protected override IEnumerable<AINode> Moves()
    {
        var run = new RunAction().While(AtMost(RetreatSeconds), new NotNearWallConstraint { side = Side.InFrontOf }, new CanInputConstraint());
        var retreat = All(IsReady(RetreatKey), TargetWithin(KeepAway), new ChangeFaceAwayTarget(), Try(run).With(Cooldown(RetreatKey, RetreatCooldown)));
        return [retreat, .. base.Moves()];
    }
}
