using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>The skill of a dropped rune: the rune is used up when its projectile touches a target.</summary>
public class PowerUpRuneSkill(DefaultSkill.Dependencies dependencies) : EmitterSkill(dependencies)
{
    public override void OnProjectileContactTargets(ProjectileComponent projectile, IReadOnlyList<Character> hitTargets) => KillCaster();

    /// <summary>Healing scales with the stat of its receiver instead of the rune's.</summary>
    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is not ModifierAndTargetLoopable added)
            return;
        foreach (var (target, modifier) in added.CharacterAndModifier)
            (modifier as HealingModifier)?.SetAmplifier(
                target.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.HealingUpScale)!.BakedFloatValue
            );
    }
}
