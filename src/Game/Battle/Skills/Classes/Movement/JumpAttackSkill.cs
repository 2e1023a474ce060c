namespace Vitrail.Battle;

/// <summary>An air attack that spends jump-attack charges.</summary>
public class JumpAttackSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        caster.ConsumeJumpAttackCharge(Context.Extras<JumpAttackInfo>().charge);
    }

    public class JumpAttackInfo
    {
        public int charge;
    }
}
