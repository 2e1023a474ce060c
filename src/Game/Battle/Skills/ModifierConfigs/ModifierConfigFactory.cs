namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Maps each configuration type to its record class.</summary>
public static class ModifierConfigFactory
{
    private static readonly Dictionary<ModifierType, Type> Classes = new()
    {
        [ModifierType.Stagger] = typeof(StaggerModifierConfig),
        [ModifierType.Stun] = typeof(StunModifierConfig),
        [ModifierType.OnlyMove] = typeof(OnlyMoveModifierConfig),
        [ModifierType.Trip] = typeof(TripModifierConfig),
        [ModifierType.Freeze] = typeof(FreezeModifierConfig),
        [ModifierType.Launcher] = typeof(LauncherModifierConfig),
        [ModifierType.Blast] = typeof(BlastModifierConfig),
        [ModifierType.Knockdown] = typeof(KnockdownModifierConfig),
        [ModifierType.Shackle] = typeof(ShackleModifierConfig),
        [ModifierType.Ragdoll] = typeof(RagdollModifierConfig),
        [ModifierType.Vanish] = typeof(VanishModifierConfig),
        [ModifierType.Immune] = typeof(ImmuneModifierConfig),
        [ModifierType.HealingCharge] = typeof(HealingChargeModifierConfig),
        [ModifierType.AetherRecovery] = typeof(AetherRecoveryModifierConfig),
        [ModifierType.MaxAether] = typeof(MaxAetherModifierConfig),
        [ModifierType.Cooldown] = typeof(CooldownModifierConfig),
        [ModifierType.LifeSteal] = typeof(LifeStealModifierConfig),
        [ModifierType.HpShield] = typeof(HpShieldModifierConfig),
        [ModifierType.Sfx] = typeof(SfxModifierConfig),
        [ModifierType.AetherOnDamaged] = typeof(AetherOnDamagedModifierConfig),
        [ModifierType.IkAnimation] = typeof(IkModifierConfig),
        [ModifierType.StunBreak] = typeof(StunBreakModifierConfig),
        [ModifierType.MovementSpeed2] = typeof(MoveSpeed2ModifierConfig),
        [ModifierType.Scale] = typeof(ScaleModifierConfig),
        [ModifierType.WeakArmor] = typeof(WeakArmorModifierConfig),
        [ModifierType.SuperArmor] = typeof(SuperArmorModifierConfig),
        [ModifierType.ColliderConfig] = typeof(ColliderConfigModifierConfig),
        [ModifierType.Dash] = typeof(DashModifierConfig),
        [ModifierType.Invisible] = typeof(InvisibleModifierConfig),
        [ModifierType.Stats] = typeof(StatsModifierConfig),
        [ModifierType.HitboxTransform] = typeof(HitboxTransformModifierConfig),
        [ModifierType.DamageOverTime] = typeof(DamageOverTimeModifierConfig),
        [ModifierType.PlayAnimation] = typeof(PlayAnimationModifierConfig),
        [ModifierType.PauseAnimation] = typeof(PauseAnimationModifierConfig),
        [ModifierType.PauseMovement] = typeof(PauseMovementModifierConfig),
        [ModifierType.PlayImpactVfx] = typeof(ImpactVfxModifierConfig),
        [ModifierType.CameraFxShake] = typeof(CameraShakeFxConfig),
        [ModifierType.Vibrate] = typeof(VibrateModifierConfig),
        [ModifierType.AdvancedFrameToSelf] = typeof(AdvancedFrameModifierConfig),
        [ModifierType.LockFrame] = typeof(LockFrameModifierConfig),
        [ModifierType.DefenseOnDamaged] = typeof(DefenseOnDamagedModifierConfig),
        [ModifierType.Bleed] = typeof(BleedModifierConfig),
        [ModifierType.Shock] = typeof(ShockModifierConfig),
        [ModifierType.KnockdownWeight] = typeof(KnockdownWeightModifierConfig),
        [ModifierType.KnockbackWeight] = typeof(KnockbackWeightModifierConfig),
        [ModifierType.Healing] = typeof(HealingModifierConfig),
        [ModifierType.MovementSpeed] = typeof(MoveSpeedModifierConfig),
    };

    public static IEnumerable<Type> RecordClasses => Classes.Values;

    /// <summary>Returns a new record with the defaults of its class.</summary>
    public static BaseModifierConfig Create(ModifierType type) =>
        Classes.TryGetValue(type, out var recordClass)
            ? (BaseModifierConfig)Activator.CreateInstance(recordClass)!
            : throw new InvalidOperationException($"Missing logic to create modifier config of type {type}");
}
