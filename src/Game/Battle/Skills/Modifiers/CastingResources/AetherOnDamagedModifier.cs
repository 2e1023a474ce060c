using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Gives aether for each skill hit that the carrier takes. The delay does not hold it back.</summary>
public sealed class AetherOnDamagedModifier(AetherOnDamagedInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration),
        PowerScalable
{
    private readonly AetherOnDamagedModifierConfig config = info.Config;
    private float powerScale = 1;

    public override bool IsBuff => true;

    public void SetPowerScale(float value) => powerScale = value;

    public override bool ShouldStackingBy(Modifier other) => config.stack;

    public override void OnTargetBeHit(Skill sourceSkill, Character caster) =>
        Context.Target.GetComponent<AetherComponent>()?.Add(Numbers.ToInt(config.aether * powerScale));
}
