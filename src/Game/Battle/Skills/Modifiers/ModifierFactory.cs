using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Builds the running modifiers of one battle, and holds the services they use.</summary>
public sealed class ModifierFactory(
    PromiseWorld world,
    Skills.Environment environment,
    CollectionOfInteractions interactions,
    WallHitConfig wallHit
)
{
    public PromiseWorld World { get; } = world;
    public Skills.Environment Environment { get; } = environment;
    public CollectionOfInteractions Interactions { get; } = interactions;
    public WallHitConfig WallHit { get; } = wallHit;

    /// <returns>Null when the target is too heavy for the effect, and for kinds that act at once.</returns>
    public Modifier? CreateModifier(ModifierInfo info, ModifierCause cause)
    {
        switch (info)
        {
            case PlayAnimationInfo animation:
                InstantEffects.PlayAnimation(animation.Config, cause.Target);
                return null;
            case PlayImpactVfxInfo impact:
                InstantEffects.PlayImpactVfx(impact.Config, cause.Caster, cause.Target, cause.ImpactPosition);
                return null;
            case CameraFxShakeInfo shake:
                InstantEffects.ShakeCamera(shake.Config, Environment);
                return null;
            default:
                return Create(
                    info,
                    new(this, cause.Caster, cause.Target, cause.ProjectilePosition, cause.Skill, cause.SkillId, cause.DamageScale)
                );
        }
    }

    private static Modifier? Create(ModifierInfo modifierInfo, ModifierContext context) =>
        modifierInfo switch
        {
            DashInfo info => WeightRules.Dash(info, context),
            StaggerInfo info => WeightRules.Stagger(info, context),
            StunInfo info => WeightRules.Stun(info, context),
            TripInfo info => new KnockdownModifier(info, context),
            KnockdownInfo info => WeightRules.Knockdown(info, context),
            BlastInfo info => WeightRules.Blast(info, context),
            ShackleInfo info => WeightRules.Shackle(info, context),
            RagdollInfo info => WeightRules.Ragdoll(info, context),
            OnlyMoveInfo info => new OnlyMoveModifier(info, context),
            FreezeInfo info => new FreezeModifier(info, context),
            VanishInfo info => new VanishModifier(info, context),
            ImmuneInfo info => new ImmuneModifier(info, context),
            StunBreakInfo info => new StunBreakModifier(info, context),
            LockFrameInfo info => new LockFrameModifier(info, context),
            AdvancedFrameInfo info => new AdvancedFrameModifier(info, context),
            PauseMovementInfo info => new PauseMovementModifier(info, context),
            PauseAnimationInfo info => new PauseAnimationModifier(info, context),
            VibrateInfo info => new VibrateModifier(info, context),
            SfxInfo info => new SfxModifier(info, context),
            StatsInfo info => new StatsModifier(info, context),
            MoveSpeedInfo info => new MoveSpeedModifier(info, info.Config, context),
            MoveSpeed2Info info => new MoveSpeedModifier(info, info.Config, context),
            SuperArmorInfo info => new ArmorModifier(info, context),
            WeakArmorInfo info => new ArmorModifier(info, context),
            KnockbackWeightInfo info => new WeightModifier(info, context),
            KnockdownWeightInfo info => new WeightModifier(info, context),
            DefenseOnDamagedInfo info => new DefenseOnDamagedModifier(info, context),
            HpShieldInfo info => new HpShieldModifier(info, context),
            LifeStealInfo info => new LifeStealModifier(info, context),
            HealingInfo info => new HealingModifier(info, context),
            DamageOverTimeInfo info => new DamageOverTimeModifier(info, context),
            BleedInfo info => new BleedModifier(info, context),
            ShockInfo info => new ShockModifier(info, context),
            HealingChargeInfo info => new HealingChargeModifier(info, context),
            AetherOnDamagedInfo info => new AetherOnDamagedModifier(info, context),
            AetherRecoveryInfo info => new AetherRecoveryModifier(info, context),
            MaxAetherInfo info => new MaxAetherModifier(info, context),
            CooldownInfo info => new CooldownModifier(info, context),
            HitboxTransformInfo info => new HitboxTransformModifier(info, context),
            ColliderConfigInfo info => new ColliderConfigModifier(info, context),
            InvisibleInfo info => new InvisibleModifier(info, context),
            ScaleInfo info => new ScaleModifier(info, context),
            IkInfo info => new IkModifier(info, context),
            _ => Refuse(modifierInfo),
        };

    private static Modifier? Refuse(ModifierInfo info)
    {
        DLog.LogError($"Cannot add modifier of type {info.ShowType()}");
        return null;
    }
}
