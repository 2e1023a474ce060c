using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Keeps its caster's entity in the world while it runs, and its hits count after the caster's death.</summary>
public class OutlivingSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    protected override bool IsCasterMustBeAliveForDamageCalculation => false;

    public override void OnCast(Character caster)
    {
        AddLoopable(new CleanupTicket(Entity));
        base.OnCast(caster);
    }
}
