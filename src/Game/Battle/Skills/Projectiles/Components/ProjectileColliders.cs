namespace Vitrail.Battle;

/// <summary>The colliders that projectiles have added to a pooled scene object, kept for its next use.</summary>
public sealed class ProjectileColliders : Component
{
    private readonly List<Collider> colliders = [];

    public T Enable<T>()
        where T : Collider, new()
    {
        if (colliders.Find(each => each is T) is not T collider)
            colliders.Add(collider = Owner.Add<T>());
        collider.Center = Vector3.Zero;
        collider.Enabled = true;
        return collider;
    }

    public void DisableAll()
    {
        foreach (var collider in colliders)
            collider.Enabled = false;
    }
}
