/*
 * Describes one death in an object that is filled in after construction. The positions and the
 * suicide flag must be in place before ToCastingSource is called, because it copies what has been
 * gathered so far and later additions do not reach its result.
 */
namespace Vitrail.Battle;

public sealed class EntityDeathEventArgs(Entity byWhom, Entity entity) : EventArgs
{
    private readonly List<Vector2> projectilesPosition = [];
    private readonly List<Vector2> impactPositions = [];

    public Entity ByWhom { get; } = byWhom;
    public Entity Entity { get; } = entity;
    /// <summary>
    /// A live view of the list, so positions added later show up in it.
    /// </summary>
    public IReadOnlyList<Vector2> ProjectilesPosition => projectilesPosition;
    public IReadOnlyList<Vector2> ImpactPositions => impactPositions;
    public CastProjectileAction.DeathBehavior DeathBehavior { get; private set; }
    public bool IsSuicide { get; private set; }

    public void AddProjectilePosition(Vector2 position) => projectilesPosition.Add(position);

    public void AddImpactPosition(Vector2 position) => impactPositions.Add(position);

    public void SetDeathBehavior(CastProjectileAction.DeathBehavior value) => DeathBehavior = value;

    /// <summary>What the death skill learns about its cause.</summary>
    public SkillCastingSource ToCastingSource() =>
        IsSuicide
            ? SkillCastingSource.FromSuicide()
            : SkillCastingSource.FromKilledByEnemy(
                ByWhom.GetComponent<MovementComponent>()!.FacingDirection,
                [.. projectilesPosition],
                [.. impactPositions]
            );

    /// <summary>
    /// While true, ToCastingSource leaves out the killer and both position lists.
    /// </summary>
    public void SetSuicide(bool value) => IsSuicide = value;
}
