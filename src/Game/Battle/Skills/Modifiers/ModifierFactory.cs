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
    // Both enumerations count the same.
    private static readonly Dictionary<ModifierType, Func<ModifierInfo, ModifierContext, Modifier?>> Creators =
        ModifierKind.All.ToDictionary(kind => (ModifierType)kind.Type, kind => kind.Create);

    public PromiseWorld World { get; } = world;
    public Skills.Environment Environment { get; } = environment;
    public CollectionOfInteractions Interactions { get; } = interactions;
    public WallHitConfig WallHit { get; } = wallHit;

    /// <returns>Null when the target is too heavy for the effect, and for kinds that act at once.</returns>
    public Modifier? CreateModifier(ModifierInfo info, ModifierCause cause)
    {
        if (Creators.TryGetValue(info.ShowType(), out var create))
            return create(
                info,
                new(
                    this,
                    cause.Caster,
                    cause.Target,
                    cause.ProjectilePosition,
                    cause.ImpactPosition,
                    cause.Skill,
                    cause.SkillId,
                    cause.DamageScale
                )
            );
        DLog.LogError($"Cannot add modifier of type {info.ShowType()}");
        return null;
    }
}
