using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>
/// Launches one projectile. A melee hit is a projectile too: a hit area anchored to the caster. Lengths are world units,
/// times are seconds unless they say frames, and angles are degrees counter-clockwise from the x axis.
/// </summary>
public partial class CastProjectileAction : BaseAction
{
    public BaseProjectile projectile = new MeleeProjectile();
    public List<PlainEventsByOnHitPhase> plainEventsByOnHitPhases = [];

    private Dictionary<OnHitPhase, List<BaseModifierConfig>>? enabledModifiers;

    public CastProjectileAction()
        : this(ActionType.CastProjectile) { }

    protected CastProjectileAction(ActionType type)
        : base(type) { }

    /// <summary>The point of a hit at which its modifiers are applied.</summary>
    public enum OnHitPhase
    {
        /// <summary>On every hit, before the damage.</summary>
        Impact = 0,

        /// <summary>After the hit changed the target's health.</summary>
        Damaged = 1,

        /// <summary>After the target's immunity cancelled the hit.</summary>
        Nullified = 2,
    }

    private IEnumerable<BaseModifierConfig> AllModifiers =>
        plainEventsByOnHitPhases.SelectMany(group => group.plainEvents, (_, entry) => entry.modifierConfig);

    /// <summary>The shared cache, read on every hit; not to be changed.</summary>
    internal Dictionary<OnHitPhase, List<BaseModifierConfig>> EnabledModifiers => enabledModifiers ??= CollectEnabledModifiers();

    public BaseProjectile ShowProjectile() => projectile;

    /// <summary>A copy that the caller may change. The groups are read once, so later changes to them don't show.</summary>
    public Dictionary<OnHitPhase, List<BaseModifierConfig>> ShowEnabledModifiers() =>
        EnabledModifiers.ToDictionary(phase => phase.Key, phase => phase.Value.ToList());

    /// <summary>Throws if the phase has no group.</summary>
    public List<BaseModifierConfig> ShowEnabledModifiersByOnHitPhase(OnHitPhase phase) => [.. EnabledModifiers[phase]];

    public override void SetScaleTime(float value) => projectile.SetScaleTime(value);

    public override IEnumerable<string> ListAllTemplatePaths() =>
        projectile.ListAllTemplatePaths().Concat(AllModifiers.SelectMany(config => config.ListAllTemplatePaths()));

    public override IEnumerable<string> ListAllMaterialPaths() => AllModifiers.SelectMany(config => config.ListAllMaterialPaths());

    private Dictionary<OnHitPhase, List<BaseModifierConfig>> CollectEnabledModifiers()
    {
        var byPhase = new Dictionary<OnHitPhase, List<BaseModifierConfig>>();
        foreach (var group in plainEventsByOnHitPhases)
            byPhase
                .GetOrAdd(group.ShowOnHitPhase())
                .AddRange(from entry in @group.plainEvents where entry.enable select entry.modifierConfig);
        return byPhase;
    }

    /// <summary>Groups that name the same phase are merged in order.</summary>
    public sealed class PlainEventsByOnHitPhase
    {
        public string onHitPhase = nameof(OnHitPhase.Impact);
        public List<PlainEvent> plainEvents = [];

        public OnHitPhase ShowOnHitPhase() => onHitPhase.Parse<OnHitPhase>();
    }

    public sealed class PlainEvent
    {
        public bool enable = true;

        /// <summary>A label for authors.</summary>
        public string name = "";
        public BaseModifierConfig modifierConfig = new StunModifierConfig();
    }
}
