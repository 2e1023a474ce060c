/*
 * Checks the skill request, on entry and on each step, against the character's ongoing skills, and
 * ends the projectile phase of a matching unfinished throw before the base state can act on the
 * request.
 */
namespace Vitrail.Battle;

/// <summary>Pressing a skill again while its projectile is out recalls the projectile instead of casting anew.</summary>
public sealed class Character4Stance2SkillState(StateContext context) : SkillState(context, transitToFallStateAtMidAir: true)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        if (TryRecall())
            Subscribe();
        else
            base.Enter(isGoingBack, previousState);
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        // Runs first, because a recall consumes the request and base.Execute must not take it for
        // a new cast.
        TryRecall();
        base.Execute(dt, stateMachine);
    }

    private bool TryRecall()
    {
        if (
            UserInput.SkillId() is not { } skillId
            || Character.FindOngoingSkill(skillId) is not Character4Skill3Level2Skill { IsFinish: false } thrown
        )
            return false;
        thrown.ForceEndCastProjectilePhase();
        UserInput.OnSkillCastingRequestConsumed();
        return true;
    }
}
