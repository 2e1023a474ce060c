/*
 * Finds the colliders under a projectile's current hit box and sorts their owners into obstacles,
 * enemy-independent projectiles and characters. Query empties the previous result, collects raw
 * colliders by shape and then classifies them by layer and entity. A character with several
 * overlapped colliders is listed once, with the collider that counts stored beside it for PartOf.
 * Because the lists are reused, a result holds only until the next Query.
 */
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>What the hit box of one projectile overlaps, sorted by kind. One instance serves all projectiles.</summary>
public sealed class OverlapResult
{
    private const int AllLayers = ~0;

    /// <summary>
    /// The mask has one bit per layer, so a single test covers both kinds of obstacle.
    /// </summary>
    private readonly int obstacleLayers = EntityLayerName.HardBlock.ToLayerMask() | EntityLayerName.Gate.ToLayerMask();
    private readonly List<Collider> colliders = [];
    private readonly Dictionary<Character, HitPart> colliderWeightByCharacter = [];

    /// <summary>Only those that can be hit, each once.</summary>
    public List<Character> Characters { get; } = [];
    public List<SceneObject> Obstacles { get; } = [];
    public List<ProjectileComponent> Projectiles { get; } = [];

    /// <summary>The overlapped collider of the highest priority.</summary>
    public HitPart PartOf(Character character) => colliderWeightByCharacter[character];

    public void Query(ProjectileComponent projectile)
    {
        colliders.Clear();
        colliderWeightByCharacter.Clear();
        Characters.Clear();
        Obstacles.Clear();
        Projectiles.Clear();
        // Turning the right axis by the rotation gives the direction in which the projectile
        // faces, from which FindColliders derives its angle.
        FindColliders(projectile.Collider.CurrentHitBox, projectile.Movement.Position, projectile.Movement.Rotation * Vector3.Right);
        ClassifyIntoGroups();
    }

    private void FindColliders(HitBoxShape hitBox, Vector2 position, Vector2 forward)
    {
        // Signed angle from the right axis: a forward of (0, 1) gives 90 degrees. Only boxes and
        // cone slices use it.
        var degrees = Vector2.SignedAngle(Vector2.Right, forward);
        switch (hitBox)
        {
            case BoxShape box:
                // The search takes half extents, so the full size is halved.
                Collisions.FindInBox(position, box.size / 2, degrees, AllLayers, colliders);
                break;
            case CircleShape circle:
                Collisions.FindInCircle(position, circle.radius, AllLayers, colliders);
                break;
            case CapsuleShape capsule:
                // Distance from the centre to each cap's centre. A height of 4 and a radius of 1
                // give 1, so the rounded ends reach 2 up and down. The capsule stays upright
                // whatever the forward direction.
                var toCap = Vector2.Up * (capsule.height / 2 - capsule.radius);
                Collisions.FindInCapsule(position + toCap, position - toCap, capsule.radius, AllLayers, colliders);
                break;
            case ConeShape cone:
                // A cone is approximated by rectangles that add to the same list. A collider that
                // spans two slices may turn up twice, which AddCharacter tolerates for characters.
                foreach (
                    var slice in new ConeShapeSimulator(
                        cone.widthTop,
                        cone.widthBottom,
                        cone.height,
                        cone.n,
                        forward,
                        position
                    ).CreateRects()
                )
                    Collisions.FindInBox(slice.worldPosOfCenter, slice.size / 2, degrees, AllLayers, colliders);
                break;
            default:
                throw new InvalidOperationException($"Cannot process collider of shape {hitBox.shape}");
        }
    }

    private void ClassifyIntoGroups()
    {
        foreach (var collider in colliders)
        {
            // The layer is tested first, so an object on an obstacle layer is never looked up as
            // an entity.
            if (Layers.Contains(obstacleLayers, collider.Owner.Layer))
                Obstacles.Add(collider.Owner);
            else if (collider.Owner.GetInParents<EntityReference>()?.Entity is { DeletingState: false } entity)
                AddEntity(entity, collider);
        }
    }

    private void AddEntity(Entity entity, Collider collider)
    {
        // An entity without a type component, or of another type, matches no case and is left out.
        switch (entity.GetComponent<EntityTypeComponent>()?.Type)
        {
            case EntityType.Projectile when entity.GetComponent<ProjectileComponent>() is { IsDestroyed: false } projectile:
                Projectiles.Add(projectile);
                break;
            case EntityType.Creature when BattleUtils.CanBeHit(entity):
                AddCharacter(entity.GetComponent<SkillComponent>()!.Character!, collider);
                break;
        }
    }

    private void AddCharacter(Character character, Collider collider)
    {
        var part = Weigh(character, collider);
        // The first collider registers the character; later ones can only replace its part.
        // Priorities 2 and then 1 end with 1, and on a tie the earlier collider stays.
        if (colliderWeightByCharacter.TryAdd(character, part))
            Characters.Add(character);
        else if (part.Priority < colliderWeightByCharacter[character].Priority)
            colliderWeightByCharacter[character] = part;
    }

    private static HitPart Weigh(Character character, Collider collider)
    {
        // A collider that isn't listed falls through to weight 1 and the largest priority value,
        // so it loses to a listed one with any smaller value.
        foreach (var entry in character.SceneObject.Get<WeightColliders>()?.Obtain() ?? [])
            if (entry.collider == collider)
                return new(collider, entry.weight, entry.priority);
        return new(collider, Weight: 1, Priority: int.MaxValue);
    }

    /// <param name="Weight">Multiplies the damage.</param>
    /// <param name="Priority">The lower value wins.</param>
    public readonly record struct HitPart(Collider Collider, float Weight, int Priority);
}
