namespace Vitrail.Battle;

/// <summary>One hit on its way to the damage system.</summary>
public class DamageFromAttack
{
    public DamageFromAttack(
        SourceHistory sourceHistory,
        float damageScale,
        bool isHpPercent,
        float weight,
        float skillPowerScale,
        int casterId,
        Vector2 projectilePosition,
        Vector2 impactPosition,
        BakedStatsContainer characterStats,
        BakedStatsContainer buffStats,
        bool forceAddModifier = false,
        CastProjectileAction.DeathBehavior deathBehavior = CastProjectileAction.DeathBehavior.Neutral,
        bool requireCasterToBeAlive = true,
        bool isHpPercentBaseOnMaxHp = false
    )
    {
        SourceHistory_ = sourceHistory;
        DamageScale = damageScale;
        IsHpPercent = isHpPercent;
        Weight = weight;
        SkillPowerScale = skillPowerScale;
        CasterId = casterId;
        ProjectilePosition = projectilePosition;
        ImpactPosition = impactPosition;
        CharacterStats = characterStats ?? throw new NullReferenceException("null character stats");
        BuffStats = buffStats ?? throw new NullReferenceException("null buffStats");
        IsModifierForcedToAdd = forceAddModifier;
        DeathBehavior = deathBehavior;
        RequireCasterToBeAlive = requireCasterToBeAlive;
        IsHpPercentBaseOnMaxHp = isHpPercentBaseOnMaxHp;
    }

    public enum SourceType
    {
        Skill = 0,
        Modifier = 1,
        DieSystem = 2,
    }

    public SourceHistory SourceHistory_ { get; }

    /// <summary>Multiplies the damage, or is the fraction of the target's health that is lost.</summary>
    public float DamageScale { get; set; }

    /// <summary>The damage is a fraction of the target's health, regardless of stats.</summary>
    public bool IsHpPercent { get; }

    /// <summary>That part is taken from the full health, not from what is left.</summary>
    public bool IsHpPercentBaseOnMaxHp { get; }
    public float Weight { get; }
    public float SkillPowerScale { get; }

    /// <summary>The id of the caster's entity.</summary>
    public int CasterId { get; }
    public Vector2 ProjectilePosition { get; }
    public Vector2 ImpactPosition { get; }
    public BakedStatsContainer CharacterStats { get; }
    public BakedStatsContainer BuffStats { get; }

    /// <summary>The modifiers come even when the target loses no health.</summary>
    public bool IsModifierForcedToAdd { get; }
    public CastProjectileAction.DeathBehavior DeathBehavior { get; }

    /// <summary>The hit is discarded once its caster has died.</summary>
    public bool RequireCasterToBeAlive { get; }
    public bool CauseTargetToDie_ { get; private set; } = true;

    /// <summary>The battle interface shows the damage.</summary>
    public bool TriggerHud { get; private set; }

    /// <summary>A phase without modifiers is absent.</summary>
    public Dictionary<CastProjectileAction.OnHitPhase, List<ModifierInfo>> ModifierInfoByOnHitPhase { get; } = [];

    public void AddModifierInfo(CastProjectileAction.OnHitPhase phase, ModifierInfo? modifierInfo)
    {
        if (modifierInfo == null)
            return;
        if (!ModifierInfoByOnHitPhase.TryGetValue(phase, out var infos))
            ModifierInfoByOnHitPhase.Add(phase, infos = []);
        infos.Add(modifierInfo);
    }

    public DamageFromAttack CauseTargetToDie(bool value)
    {
        CauseTargetToDie_ = value;
        return this;
    }

    public DamageFromAttack SetTriggerHud(bool value)
    {
        TriggerHud = value;
        return this;
    }

    /// <summary>A skill, a modifier, or the rules of death, which have no object.</summary>
    public class Source
    {
        protected Source(SourceType type, object? value) => (Type, Value) = (type, value);

        public SourceType Type { get; }
        public object? Value { get; }

        public static SourceFromSkill FromSkill(Skill? skill, SkillId skillId) => new(skill, skillId);

        public static Source FromModifier(Modifier modifier) => new(SourceType.Modifier, modifier);

        public static Source FromDieSystem() => new(SourceType.DieSystem, null);
    }

    public sealed class SourceFromSkill : Source
    {
        internal SourceFromSkill(Skill? skill, SkillId skillId)
            : base(SourceType.Skill, skill) => SkillId = skillId;

        public SkillId SkillId { get; }

        public Skill? ShowSkill() => (Skill?)Value;
    }

    /// <summary>The chain that led to the damage, its origin first.</summary>
    public sealed class SourceHistory(Source origin)
    {
        private readonly List<Source> sources = [origin];

        public SourceHistory Add(Source source)
        {
            sources.Add(source);
            return this;
        }

        public bool Contains(SourceType type) => Find(type) != null;

        public Source ShowOrigin() => sources[0];

        public Source? Find(SourceType type) => sources.Find(source => source.Type == type);
    }
}
