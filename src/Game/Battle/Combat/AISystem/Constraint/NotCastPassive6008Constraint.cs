namespace Vitrail.Battle.AI;

/// <summary>Watches the passive skill of group 6008, if it is running when the node is first entered.</summary>
[AddConstraintMenu("NotCastPassive6008Constraint")]
public sealed class NotCastPassive6008Constraint : SkillHitConstraint
{
    private static readonly SkillId Passive = new("6008_Passive1_1");

    private bool hasTried;

    public override void OnRecycle()
    {
        base.OnRecycle();
        hasTried = false;
    }

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        if (!hasTried)
            Subscribe(agent, Passive);
        hasTried = true;
    }
}
