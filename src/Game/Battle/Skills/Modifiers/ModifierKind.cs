/*
 * Ties each kind of modifier to its configuration class, to the function that makes its info and
 * to the function that makes what runs. ModifierInfoFactory indexes the rows by kind to get from
 * configuration to info, and ModifierFactory indexes them again to get from info to modifier. The
 * helpers below the table accept strongly typed functions and wrap them in the loosely typed
 * signatures that the dictionaries need, with casts inside. A row is therefore the one place where
 * configuration, info and modifier classes are matched, and the compiler checks the match there.
 */
using Vitrail.Battle.ModifierConfigs;
using Kind = Vitrail.Battle.ModifierConfigs.ModifierType;
using Params = Vitrail.Battle.ModifierInfoFactory.Params;

namespace Vitrail.Battle;

/// <summary>One row for each kind of modifier, from which the three factories are filled.</summary>
/// <param name="Type">The kind that a new record of the class names.</param>
/// <param name="ConfigClass">The record that describes the modifier.</param>
/// <param name="CreateInfo">Makes its parameters from that record.</param>
/// <param name="Create">Makes what runs. Null when the target is too heavy for the effect, and for kinds that act at once.</param>
internal sealed record ModifierKind(
    Kind Type,
    Type ConfigClass,
    Func<Params, ModifierInfo> CreateInfo,
    Func<ModifierInfo, ModifierContext, Modifier?> Create
)
{
    /// <summary>
    /// Each kind may appear only once, because the dictionaries built from this table throw on a
    /// duplicate key; the order of the rows does not affect those lookups. A row whose first
    /// function takes two parameters needs the projectile age or the parent skill, while the others
    /// ignore both. Rows that name a WeightRules method leave it to that method whether a modifier
    /// is created. For example, a StunModifierConfig becomes a StunInfo, which WeightRules.Stun
    /// then receives together with the context. A new kind needs a row here, or creating its info
    /// throws.
    /// </summary>
    public static readonly ModifierKind[] All =
    [
        Of<StaggerModifierConfig, StaggerInfo>(config => new(config), WeightRules.Stagger),
        Of<DashModifierConfig, DashInfo>(config => new(config), WeightRules.Dash),
        Of<StunModifierConfig, StunInfo>(config => new(config), WeightRules.Stun),
        Of<StunBreakModifierConfig, StunBreakInfo>(config => new(config), (info, context) => new StunBreakModifier(info, context)),
        Of<OnlyMoveModifierConfig, OnlyMoveInfo>(config => new(config), (info, context) => new OnlyMoveModifier(info, context)),
        Of<TripModifierConfig, TripInfo>(config => new(config), (info, context) => new KnockdownModifier(info, context)),
        Of<FreezeModifierConfig, FreezeInfo>(config => new(config), (info, context) => new FreezeModifier(info, context)),
        Of<LauncherModifierConfig, LauncherInfo>(config => new(config), WeightRules.Knockdown),
        Of<BlastModifierConfig, BlastInfo>(config => new(config), WeightRules.Blast),
        Of<KnockdownModifierConfig, KnockdownInfo>(config => new(config), WeightRules.Knockdown),
        Of<ShackleModifierConfig, ShackleInfo>(config => new(config), WeightRules.Shackle),
        Of<RagdollModifierConfig, RagdollInfo>((config, of) => new(config, of.ProjectileAge), WeightRules.Ragdoll),
        Of<VanishModifierConfig, VanishInfo>(config => new(config), (info, context) => new VanishModifier(info, context)),
        Of<ImmuneModifierConfig, ImmuneInfo>(config => new(config), (info, context) => new ImmuneModifier(info, context)),
        Of<StatsModifierConfig, StatsInfo>(
            (config, of) => new(config, of.ParentSkill),
            (info, context) => new StatsModifier(info, context)
        ),
        Of<MoveSpeedModifierConfig, MoveSpeedInfo>(
            config => new(config),
            (info, context) => new MoveSpeedModifier(info, info.Config, context)
        ),
        Of<MoveSpeed2ModifierConfig, MoveSpeed2Info>(
            config => new(config),
            (info, context) => new MoveSpeedModifier(info, info.Config, context)
        ),
        Of<SuperArmorModifierConfig, SuperArmorInfo>(
            (config, of) => new(config, of.ParentSkill),
            (info, context) => new ArmorModifier(info, context)
        ),
        Of<WeakArmorModifierConfig, WeakArmorInfo>(config => new(config), (info, context) => new ArmorModifier(info, context)),
        Of<KnockbackWeightModifierConfig, KnockbackWeightInfo>(config => new(config), (info, context) => new WeightModifier(info, context)),
        Of<KnockdownWeightModifierConfig, KnockdownWeightInfo>(config => new(config), (info, context) => new WeightModifier(info, context)),
        Of<DefenseOnDamagedModifierConfig, DefenseOnDamagedInfo>(
            config => new(config),
            (info, context) => new DefenseOnDamagedModifier(info, context)
        ),
        Of<HealingModifierConfig, HealingInfo>(
            (config, of) => new(config, of.ParentSkill),
            (info, context) => new HealingModifier(info, context)
        ),
        Of<HealingChargeModifierConfig, HealingChargeInfo>(
            config => new(config),
            (info, context) => new HealingChargeModifier(info, context)
        ),
        Of<HpShieldModifierConfig, HpShieldInfo>(config => new(config), (info, context) => new HpShieldModifier(info, context)),
        Of<LifeStealModifierConfig, LifeStealInfo>(config => new(config), (info, context) => new LifeStealModifier(info, context)),
        Of<DamageOverTimeModifierConfig, DamageOverTimeInfo>(
            config => new(config),
            (info, context) => new DamageOverTimeModifier(info, context)
        ),
        Of<BleedModifierConfig, BleedInfo>(config => new(config), (info, context) => new BleedModifier(info, context)),
        Of<ShockModifierConfig, ShockInfo>(config => new(config), (info, context) => new ShockModifier(info, context)),
        Of<AetherOnDamagedModifierConfig, AetherOnDamagedInfo>(
            config => new(config),
            (info, context) => new AetherOnDamagedModifier(info, context)
        ),
        Of<AetherRecoveryModifierConfig, AetherRecoveryInfo>(
            config => new(config),
            (info, context) => new AetherRecoveryModifier(info, context)
        ),
        Of<MaxAetherModifierConfig, MaxAetherInfo>(config => new(config), (info, context) => new MaxAetherModifier(info, context)),
        Of<CooldownModifierConfig, CooldownInfo>(config => new(config), (info, context) => new CooldownModifier(info, context)),
        Of<LockFrameModifierConfig, LockFrameInfo>(config => new(config), (info, context) => new LockFrameModifier(info, context)),
        Of<AdvancedFrameModifierConfig, AdvancedFrameInfo>(
            config => new(config),
            (info, context) => new AdvancedFrameModifier(info, context)
        ),
        Of<PauseMovementModifierConfig, PauseMovementInfo>(
            config => new(config),
            (info, context) => new PauseMovementModifier(info, context)
        ),
        Of<PauseAnimationModifierConfig, PauseAnimationInfo>(
            config => new(config),
            (info, context) => new PauseAnimationModifier(info, context)
        ),
        Instant<PlayAnimationModifierConfig, PlayAnimationInfo>(
            config => new(config),
            (info, context) => InstantEffects.PlayAnimation(info.Config, context.Target)
        ),
        Of<IkModifierConfig, IkInfo>(config => new(config), (info, context) => new IkModifier(info, context)),
        Of<VibrateModifierConfig, VibrateInfo>(config => new(config), (info, context) => new VibrateModifier(info, context)),
        Instant<ImpactVfxModifierConfig, PlayImpactVfxInfo>(
            config => new(config),
            (info, context) => InstantEffects.PlayImpactVfx(info.Config, context.Caster, context.Target, context.ImpactPosition)
        ),
        Instant<CameraShakeFxConfig, CameraFxShakeInfo>(
            config => new(config),
            (info, context) => InstantEffects.ShakeCamera(info.Config, context.Environment)
        ),
        Of<SfxModifierConfig, SfxInfo>(config => new(config), (info, context) => new SfxModifier(info, context)),
        Of<HitboxTransformModifierConfig, HitboxTransformInfo>(
            (config, of) => new(config, of.ParentSkill),
            (info, context) => new HitboxTransformModifier(info, context)
        ),
        Of<ColliderConfigModifierConfig, ColliderConfigInfo>(
            config => new(config),
            (info, context) => new ColliderConfigModifier(info, context)
        ),
        Of<InvisibleModifierConfig, InvisibleInfo>(
            (config, of) => new(config, of.ParentSkill),
            (info, context) => new InvisibleModifier(info, context)
        ),
        Of<ScaleModifierConfig, ScaleInfo>(config => new(config), (info, context) => new ScaleModifier(info, context)),
    ];

    /// <summary>
    /// Serves the rows that need only the configuration, by dropping the extra parameters. The
    /// lambda passed on has two parameters, so the call binds to the overload below and does not
    /// recurse. Its parameter types are written out so that the compiler can infer TConfig.
    /// </summary>
    private static ModifierKind Of<TConfig, TInfo>(Func<TConfig, TInfo> createInfo, Func<TInfo, ModifierContext, Modifier?> create)
        where TConfig : BaseModifierConfig, new()
        where TInfo : ModifierInfo => Of((TConfig config, Params _) => createInfo(config), create);

    /// <summary>
    /// Creates one throwaway configuration while the table is being built, just to ask for its
    /// kind; this is why TConfig needs a parameterless constructor. The casts rely on the kind
    /// leading back to the right row: a configuration that reports the kind of another class would
    /// reach that row's function and fail with an InvalidCastException. The same holds for an info
    /// passed to Create, so an info must report the kind of the row that made it.
    /// </summary>
    private static ModifierKind Of<TConfig, TInfo>(Func<TConfig, Params, TInfo> createInfo, Func<TInfo, ModifierContext, Modifier?> create)
        where TConfig : BaseModifierConfig, new()
        where TInfo : ModifierInfo =>
        new(
            new TConfig().ShowModifierType(),
            typeof(TConfig),
            of => createInfo((TConfig)of.BaseModifierConfig, of),
            (info, context) => create((TInfo)info, context)
        );

    /// <summary>
    /// Wraps an action as a creator, for effects that are over as soon as they are triggered. Such
    /// a kind still goes through the same table and the same two factories as the lasting ones, so
    /// callers need no separate path for it.
    /// </summary>
    private static ModifierKind Instant<TConfig, TInfo>(Func<TConfig, TInfo> createInfo, Action<TInfo, ModifierContext> act)
        where TConfig : BaseModifierConfig, new()
        where TInfo : ModifierInfo =>
        Of(
            createInfo,
            (info, context) =>
            {
                // Runs inside ModifierFactory.CreateModifier, so the effect has already happened
                // when that call returns. Creating such a modifier is not free of side effects:
                // calling it twice plays the effect twice.
                act(info, context);
                // Nothing is left to attach, update or detach. Callers have to accept null as a
                // normal result here, the same value that a target too heavy for an effect
                // produces.
                return null;
            }
        );
}
