using Vitrail.Battle.ModifierConfigs;
using Kind = Vitrail.Battle.ModifierConfigs.ModifierType;

namespace Vitrail.Battle;

/// <summary>Turns the configuration of a modifier into its info.</summary>
public static class ModifierInfoFactory
{
    private static readonly Dictionary<Kind, Func<Params, ModifierInfo>> subFactories = new()
    {
        [Kind.Stagger] = of => new StaggerInfo(of.Config<StaggerModifierConfig>()),
        [Kind.Dash] = of => new DashInfo(of.Config<DashModifierConfig>()),
        [Kind.Stun] = of => new StunInfo(of.Config<StunModifierConfig>()),
        [Kind.StunBreak] = of => new StunBreakInfo(of.Config<StunBreakModifierConfig>()),
        [Kind.OnlyMove] = of => new OnlyMoveInfo(of.Config<OnlyMoveModifierConfig>()),
        [Kind.Trip] = of => new TripInfo(of.Config<TripModifierConfig>()),
        [Kind.Freeze] = of => new FreezeInfo(of.Config<FreezeModifierConfig>()),
        [Kind.Launcher] = of => new LauncherInfo(of.Config<LauncherModifierConfig>()),
        [Kind.Blast] = of => new BlastInfo(of.Config<BlastModifierConfig>()),
        [Kind.Knockdown] = of => new KnockdownInfo(of.Config<KnockdownModifierConfig>()),
        [Kind.Shackle] = of => new ShackleInfo(of.Config<ShackleModifierConfig>()),
        [Kind.Ragdoll] = of => new RagdollInfo(of.Config<RagdollModifierConfig>(), of.ProjectileAge),
        [Kind.Vanish] = of => new VanishInfo(of.Config<VanishModifierConfig>()),
        [Kind.Immune] = of => new ImmuneInfo(of.Config<ImmuneModifierConfig>()),

        [Kind.Stats] = of => new StatsInfo(of.Config<StatsModifierConfig>(), of.ParentSkill),
        [Kind.MovementSpeed] = of => new MoveSpeedInfo(of.Config<MoveSpeedModifierConfig>()),
        [Kind.MovementSpeed2] = of => new MoveSpeed2Info(of.Config<MoveSpeed2ModifierConfig>()),
        [Kind.SuperArmor] = of => new SuperArmorInfo(of.Config<SuperArmorModifierConfig>(), of.ParentSkill),
        [Kind.WeakArmor] = of => new WeakArmorInfo(of.Config<WeakArmorModifierConfig>()),
        [Kind.KnockbackWeight] = of => new KnockbackWeightInfo(of.Config<KnockbackWeightModifierConfig>()),
        [Kind.KnockdownWeight] = of => new KnockdownWeightInfo(of.Config<KnockdownWeightModifierConfig>()),
        [Kind.DefenseOnDamaged] = of => new DefenseOnDamagedInfo(of.Config<DefenseOnDamagedModifierConfig>()),

        [Kind.Healing] = of => new HealingInfo(of.Config<HealingModifierConfig>(), of.ParentSkill),
        [Kind.HealingCharge] = of => new HealingChargeInfo(of.Config<HealingChargeModifierConfig>()),
        [Kind.HpShield] = of => new HpShieldInfo(of.Config<HpShieldModifierConfig>()),
        [Kind.LifeSteal] = of => new LifeStealInfo(of.Config<LifeStealModifierConfig>()),
        [Kind.DamageOverTime] = of => new DamageOverTimeInfo(of.Config<DamageOverTimeModifierConfig>()),
        [Kind.Bleed] = of => new BleedInfo(of.Config<BleedModifierConfig>()),
        [Kind.Shock] = of => new ShockInfo(of.Config<ShockModifierConfig>()),

        [Kind.AetherOnDamaged] = of => new AetherOnDamagedInfo(of.Config<AetherOnDamagedModifierConfig>()),
        [Kind.AetherRecovery] = of => new AetherRecoveryInfo(of.Config<AetherRecoveryModifierConfig>()),
        [Kind.MaxAether] = of => new MaxAetherInfo(of.Config<MaxAetherModifierConfig>()),
        [Kind.Cooldown] = of => new CooldownInfo(of.Config<CooldownModifierConfig>()),

        [Kind.LockFrame] = of => new LockFrameInfo(of.Config<LockFrameModifierConfig>()),
        [Kind.AdvancedFrameToSelf] = of => new AdvancedFrameInfo(of.Config<AdvancedFrameModifierConfig>()),
        [Kind.PauseMovement] = of => new PauseMovementInfo(of.Config<PauseMovementModifierConfig>()),
        [Kind.PauseAnimation] = of => new PauseAnimationInfo(of.Config<PauseAnimationModifierConfig>()),
        [Kind.PlayAnimation] = of => new PlayAnimationInfo(of.Config<PlayAnimationModifierConfig>()),
        [Kind.IkAnimation] = of => new IkInfo(of.Config<IkModifierConfig>()),

        [Kind.Vibrate] = of => new VibrateInfo(of.Config<VibrateModifierConfig>()),
        [Kind.PlayImpactVfx] = of => new PlayImpactVfxInfo(of.Config<ImpactVfxModifierConfig>()),
        [Kind.CameraFxShake] = of => new CameraFxShakeInfo(of.Config<CameraShakeFxConfig>()),
        [Kind.Sfx] = of => new SfxInfo(of.Config<SfxModifierConfig>()),

        [Kind.HitboxTransform] = of => new HitboxTransformInfo(of.Config<HitboxTransformModifierConfig>(), of.ParentSkill),
        [Kind.ColliderConfig] = of => new ColliderConfigInfo(of.Config<ColliderConfigModifierConfig>()),
        [Kind.Invisible] = of => new InvisibleInfo(of.Config<InvisibleModifierConfig>(), of.ParentSkill),
        [Kind.Scale] = of => new ScaleInfo(of.Config<ScaleModifierConfig>()),
    };

    /// <param name="projectileAge">Seconds.</param>
    public static ModifierInfo CreateFrom(Skill? parentSkill, BaseModifierConfig config, float projectileAge = 0)
    {
        var kind = config.ShowModifierType();
        return subFactories.TryGetValue(kind, out var create)
            ? create(new(config, projectileAge, parentSkill))
            : throw new InvalidOperationException($"Missing logic to create modifier info of type {kind}");
    }

    private readonly record struct Params(BaseModifierConfig BaseModifierConfig, float ProjectileAge, Skill? ParentSkill)
    {
        public T Config<T>()
            where T : BaseModifierConfig => (T)BaseModifierConfig;
    }
}
