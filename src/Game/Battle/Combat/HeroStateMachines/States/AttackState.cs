namespace Vitrail.Battle;

/// <summary>One attack of a chain. Its skill does the attacking; the state decides only when input counts.</summary>
public abstract class AttackState(StateContext context, string name, EquippedSkill attack) : HeroState(context, name)
{
    /// <summary>Null when the state was entered without a cast.</summary>
    protected Skill? Skill { get; private set; }

    /// <summary>Seconds since the state was entered.</summary>
    protected float Elapsed { get; set; }

    // A press is remembered until the state is left.
    protected bool IsAttackInputRecognized { get; set; }
    protected bool IsJumpInputRecognized { get; set; }
    protected bool IsDashInputRecognized { get; set; }

    protected SkillId SkillId => attack.SkillId;
    protected bool IsInputWindowOpen => AcceptsAttackAt(Elapsed);
    protected bool IsChainWindowOpen => attack.AttackStateWindow.IsTransitionAvailable(Elapsed);
    protected bool IsAttackOver => Skill?.IsStateBindingFinish ?? true;

    public bool AcceptsAttackAt(float time) => attack.InputAcceptWindow.IsAccept(time, InputAcceptWindow.Input.ComboAttack);

    public override void Exit()
    {
        Skill = null;
        Elapsed = 0;
        IsAttackInputRecognized = IsJumpInputRecognized = IsDashInputRecognized = false;
    }

    protected void CastAttack() => Skill = Context.Cast(attack.SkillId);

    /// <summary>Cancels the attack in favour of a jump or a dash.</summary>
    protected void TurnAndInterrupt()
    {
        FaceRunDirection();
        InterruptIfChanneling(Skill);
    }

    protected void SteerIfMoveable()
    {
        if (Character.IsChannelingSkillMoveable)
            SteerByRunInput();
    }
}
