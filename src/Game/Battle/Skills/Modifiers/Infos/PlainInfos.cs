/*
 * Pairs configuration classes with info types that add no values of their own, so a running
 * modifier reads its settings through the typed Config. The base classes supply the rest: the
 * delay in seconds, the enabled effects, the icon and the success rate. A constructor that passes
 * only the configuration gets Target.Target and no parent skill, which leaves IsDependentOnSkill
 * false whatever the configuration says. The rows of ModifierKind create these infos and later
 * cast them back to their exact type, so a kind needs its own class even when the body is empty.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

// Kinds whose modifiers read everything they need from the configuration.

public sealed class ImmuneInfo(ImmuneModifierConfig config) : ModifierInfo<ImmuneModifierConfig>(config);

/// <summary>
/// Carries the same weightIncrement setting as SuperArmorInfo; the info type alone selects the
/// ArmorModifier constructor that negates the shift.
/// </summary>
public sealed class WeakArmorInfo(WeakArmorModifierConfig config) : ModifierInfo<WeakArmorModifierConfig>(config);

public sealed class ScaleInfo(ScaleModifierConfig config) : ModifierInfo<ScaleModifierConfig>(config);

public sealed class StunBreakInfo(StunBreakModifierConfig config) : ModifierInfo<StunBreakModifierConfig>(config);

public sealed class AetherOnDamagedInfo(AetherOnDamagedModifierConfig config) : ModifierInfo<AetherOnDamagedModifierConfig>(config);

public sealed class DefenseOnDamagedInfo(DefenseOnDamagedModifierConfig config) : ModifierInfo<DefenseOnDamagedModifierConfig>(config);

public sealed class SfxInfo(SfxModifierConfig config) : ModifierInfo<SfxModifierConfig>(config);

public sealed class ShockInfo(ShockModifierConfig config) : ModifierInfo<ShockModifierConfig>(config);

public sealed class BleedInfo(BleedModifierConfig config) : ModifierInfo<BleedModifierConfig>(config);

public sealed class HpShieldInfo(HpShieldModifierConfig config) : ModifierInfo<HpShieldModifierConfig>(config);

public sealed class LifeStealInfo(LifeStealModifierConfig config) : ModifierInfo<LifeStealModifierConfig>(config);

public sealed class CooldownInfo(CooldownModifierConfig config) : ModifierInfo<CooldownModifierConfig>(config);

public sealed class MaxAetherInfo(MaxAetherModifierConfig config) : ModifierInfo<MaxAetherModifierConfig>(config);

public sealed class AetherRecoveryInfo(AetherRecoveryModifierConfig config) : ModifierInfo<AetherRecoveryModifierConfig>(config);

public sealed class HealingChargeInfo(HealingChargeModifierConfig config) : ModifierInfo<HealingChargeModifierConfig>(config);

public sealed class PauseMovementInfo(PauseMovementModifierConfig config) : ModifierInfo<PauseMovementModifierConfig>(config);

public sealed class PauseAnimationInfo(PauseAnimationModifierConfig config) : ModifierInfo<PauseAnimationModifierConfig>(config);

public sealed class ShackleInfo(ShackleModifierConfig config) : ModifierInfo<ShackleModifierConfig>(config);

public sealed class VanishInfo(VanishModifierConfig config) : ModifierInfo<VanishModifierConfig>(config);

public sealed class DamageOverTimeInfo(DamageOverTimeModifierConfig config) : ModifierInfo<DamageOverTimeModifierConfig>(config);

public sealed class ColliderConfigInfo(ColliderConfigModifierConfig config) : ModifierInfo<ColliderConfigModifierConfig>(config);

/// <summary>
/// Belongs to a kind that acts at once: the animation is started on the target during creation and
/// no running modifier comes of it.
/// </summary>
public sealed class PlayAnimationInfo(PlayAnimationModifierConfig config) : ModifierInfo<PlayAnimationModifierConfig>(config);

public sealed class VibrateInfo(VibrateModifierConfig config) : ModifierInfo<VibrateModifierConfig>(config);

public sealed class IkInfo(IkModifierConfig config) : ModifierInfo<IkModifierConfig>(config);

/// <summary>
/// Acts at once on the battle environment; neither the caster nor the target is consulted.
/// </summary>
public sealed class CameraFxShakeInfo(CameraShakeFxConfig config) : ModifierInfo<CameraShakeFxConfig>(config);

/// <summary>
/// Acts at once and uses the caster, the target and the impact position of the cause.
/// </summary>
public sealed class PlayImpactVfxInfo(ImpactVfxModifierConfig config) : ModifierInfo<ImpactVfxModifierConfig>(config);

public sealed class MoveSpeedInfo(MoveSpeedModifierConfig config) : ModifierInfo<MoveSpeedModifierConfig>(config);

/// <summary>
/// Runs the same MoveSpeedModifier as MoveSpeedInfo, which works only while
/// MoveSpeed2ModifierConfig can be passed as a MoveSpeedModifierConfig.
/// </summary>
public sealed class MoveSpeed2Info(MoveSpeed2ModifierConfig config) : ModifierInfo<MoveSpeed2ModifierConfig>(config);

// They come to the caster, even when a hit brings them.

public sealed class KnockbackWeightInfo(KnockbackWeightModifierConfig config)
    : ModifierInfo<KnockbackWeightModifierConfig>(config, Target.Self);

/// <summary>
/// Shares the WeightModifier class with KnockbackWeightInfo, which tells the two apart by the info
/// type it is given.
/// </summary>
public sealed class KnockdownWeightInfo(KnockdownWeightModifierConfig config)
    : ModifierInfo<KnockdownWeightModifierConfig>(config, Target.Self);

public sealed class OnlyMoveInfo(OnlyMoveModifierConfig config) : ModifierInfo<OnlyMoveModifierConfig>(config, Target.Self);

// They may end with the skill that brings them.

public sealed class SuperArmorInfo(SuperArmorModifierConfig config, Skill? parentSkill)
    : ModifierInfo<SuperArmorModifierConfig>(config, Target.Target, parentSkill);

/// <summary>
/// A parent skill alone does not tie the healing to it: IsDependentOnSkill also needs
/// isDependentOnParentSkill in the configuration, and a null skill makes it false.
/// </summary>
public sealed class HealingInfo(HealingModifierConfig config, Skill? parentSkill)
    : ModifierInfo<HealingModifierConfig>(config, Target.Target, parentSkill);

public sealed class StatsInfo(StatsModifierConfig config, Skill? parentSkill)
    : ModifierInfo<StatsModifierConfig>(config, Target.Target, parentSkill);

public sealed class InvisibleInfo(InvisibleModifierConfig config, Skill? parentSkill)
    : ModifierInfo<InvisibleModifierConfig>(config, Target.Target, parentSkill);

/// <summary>
/// Combines both special cases: it goes to the caster and can also depend on the parent skill.
/// </summary>
public sealed class HitboxTransformInfo(HitboxTransformModifierConfig config, Skill? parentSkill)
    : ModifierInfo<HitboxTransformModifierConfig>(config, Target.Self, parentSkill);
