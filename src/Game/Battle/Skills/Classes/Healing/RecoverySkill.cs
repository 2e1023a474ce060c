namespace Vitrail.Battle;

/// <summary>Gets a thrown combatant back on its feet.</summary>
public class RecoverySkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    public override bool IsMoveable => info.enableMove;

    public override void OnCast(Skills.Character caster)
    {
        if (info.enableMoveDirection)
        {
            Movement.FacingDirection = Context.UserInput.RunDirection();
            Movement.MovingDirection = Movement.FacingDirection.ToNormalizedVector2();
        }
        base.OnCast(caster);
        foreach (var modifier in caster.GetListModifiers().Where(modifier => modifier.IsThrow()).ToList())
            caster.RemoveModifier(modifier);
    }

    /// <summary>Multiplies the duration of the immunity that the skill grants.</summary>
    protected virtual float GetImmuneModifierScaleFactor() => 1;

    /// <summary>Skips the base, so a hit stop does not freeze the recovery's effects.</summary>
    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        if (element is ModifierLoopable { Modifier: ImmuneModifier immune })
            immune.ScaleLifetimeDurationBy(GetImmuneModifierScaleFactor());
    }

    public class Info
    {
        public bool enableMove;

        /// <summary>Turns the caster toward the run input first.</summary>
        public bool enableMoveDirection;
    }
}
