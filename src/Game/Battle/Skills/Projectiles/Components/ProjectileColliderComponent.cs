using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

/// <summary>Knows the active hit box, and gives the scene object a collider that other projectiles can find.</summary>
public sealed class ProjectileColliderComponent : IComponent
{
    private IReadOnlyList<HitBoxShape> hitBoxes;

    public ProjectileColliderComponent(ProjectileComponent projectile, IEnumerable<HitBoxShape> hitBoxes)
    {
        ProjectileComponent = projectile;
        this.hitBoxes = hitBoxes.OrderBy(hitBox => hitBox.frame).ToArray();
        projectile.Body.GetCreationPromise().Done(AddCollider);
    }

    public ProjectileComponent ProjectileComponent { get; }

    /// <summary>Null unless the first hit box is a box or a cone.</summary>
    public BoxCollider? BoxCollider { get; private set; }

    public HitBoxShape CurrentHitBox => ShowHitBoxAtProjectileAge(ProjectileComponent.AgeInSeconds);

    public HitBoxShape ShowHitBoxAtProjectileAge(float age)
    {
        for (var i = hitBoxes.Count - 1; i > 0; i--)
            if (hitBoxes[i].ShowAppearTimeInSeconds() <= age)
                return hitBoxes[i];
        return hitBoxes[0];
    }

    /// <summary>Replaces the hit boxes of a live projectile. They are used in the order given.</summary>
    public void OverrideHitBoxShape(IReadOnlyList<HitBoxShape> shapes) => hitBoxes = shapes;

    /// <summary>Only a box collider follows later hit boxes.</summary>
    public void Update()
    {
        if (CurrentHitBox is BoxShape box)
            BoxCollider?.Size = new(box.size.X, box.size.Y, 1);
    }

    private void AddCollider()
    {
        if (ProjectileComponent.Body.SceneObject?.GetOrAdd<ProjectileColliders>() is not { } colliders)
            return;
        switch (hitBoxes[0])
        {
            case BoxShape box:
                BoxCollider = colliders.Enable<BoxCollider>();
                BoxCollider.Size = new(box.size.X, box.size.Y, 1);
                break;
            case CircleShape circle:
                colliders.Enable<SphereCollider>().Radius = circle.radius;
                break;
            case CapsuleShape capsule:
                var collider = colliders.Enable<CapsuleCollider>();
                (collider.Radius, collider.Height) = (capsule.radius, capsule.height);
                break;
            case ConeShape cone:
                BoxCollider = colliders.Enable<BoxCollider>();
                BoxCollider.Size = new(cone.height, cone.widthBottom, 1);
                BoxCollider.Center = new(cone.height / 2, 0, 0);
                break;
            default:
                throw new InvalidOperationException($"Cannot create projectile collider of shape {hitBoxes[0].shape}");
        }
    }
}
