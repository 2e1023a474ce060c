namespace Vitrail.Battle;

/// <summary>The authoritative position and facing of a projectile, mirrored onto its scene object if it has one.</summary>
public sealed class ProjectileMovementComponent : PromiseComponent
{
    private readonly ProjectileComponent projectile;
    private readonly Promise creationPromise;
    private Vector2 position;

    public ProjectileMovementComponent(ProjectileComponent projectile, Vector2 position)
    {
        this.projectile = projectile;
        this.position = position;
        creationPromise = projectile.Body.GetCreationPromise().Then(PlaceSceneObject);
    }

    public Vector2 Position
    {
        get => position;
        set
        {
            position = value;
            projectile.Body.SetPosition(value);
        }
    }

    /// <summary>The last direction given to the right axis; not normalised.</summary>
    public Vector2 Forward { get; private set; } = Vector2.Right;

    public Vector3 Scale
    {
        get => projectile.Body.SceneObject?.Transform.LocalScale ?? Vector3.One;
        set => projectile.Body.SceneObject?.Transform.LocalScale = value;
    }

    public Quaternion Rotation => projectile.Body.SceneObject?.Transform.Rotation ?? Quaternion.FromTo(Vector3.Right, Forward);

    public Promise GetCreationPromise() => creationPromise;

    public void Translate(Vector2 delta)
    {
        position += delta;
        projectile.Body.Translate(delta);
    }

    public void SetTransformRight(Vector2 direction)
    {
        Forward = direction;
        projectile.Body.SetTransformRight(direction);
    }

    /// <summary>Moves a projectile with a circle hit box back onto the surface of the box that it flew into.</summary>
    public void RecursivePushback(BoxCollider ground)
    {
        if (projectile.Collider.CurrentHitBox is CastProjectileAction.CircleShape circle)
            Position = GavethCollider2D.ClosestPointOnSurface(ground, position, circle.radius) - Forward.Normalized * circle.radius;
    }

    private void PlaceSceneObject()
    {
        if (!projectile.IsDestroyed)
            projectile.Body.SetPosition(position);
    }
}
