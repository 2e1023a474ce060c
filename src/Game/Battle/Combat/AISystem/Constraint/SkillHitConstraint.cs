namespace Vitrail.Battle.AI;

/// <summary>Fails one check after a running skill has answered a hit (see <see cref="IBeHitEventSource"/>).</summary>
public abstract class SkillHitConstraint : Constraint
{
    private IBeHitEventSource? skill;
    private bool hasAnswered;

    public override void OnRecycle()
    {
        skill?.OnBeHitEventHandler -= OnBeHit;
        skill = null;
        hasAnswered = false;
    }

    /// <summary>Does nothing when already subscribed, or when no such skill is running.</summary>
    protected void Subscribe(AIAgent agent, SkillId skillId)
    {
        if (skill != null)
            return;
        skill = agent.SkillHost.FindOngoingSkill(skillId) as IBeHitEventSource;
        skill?.OnBeHitEventHandler += OnBeHit;
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt)
    {
        var holds = !hasAnswered;
        hasAnswered = false;
        return holds;
    }

    private void OnBeHit(object? sender, EventArgs args) => hasAnswered = true;
}
