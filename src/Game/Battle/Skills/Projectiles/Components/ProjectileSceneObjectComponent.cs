/*
 * Loads a projectile's template asynchronously, makes a scene object from it and forwards position
 * and rotation changes to that object. The constructor starts the load, Instantiate prepares the
 * object while it is inactive, and OnCreationComplete shows it. Destroy gives the object back to
 * the pool or destroys it, depending on what Instantiate decided. The object is null before
 * loading and after Destroy, so the accessors skip their write or return a default then.
 */
namespace Vitrail.Battle;

/// <summary>
/// The scene object of a projectile, borrowed from the effect pool. If it fails to load, the projectile runs without one.
/// </summary>
public sealed class ProjectileSceneObjectComponent : EntitySceneObjectComponent
{
    private static readonly RunState<int> ProjectileLayer = new(() => EntityLayerName.ProjectileEntity.ToLayerIndex());

    private readonly ProjectileComponent projectile;
    private readonly Promise creationPromise;
    private SceneObject? sceneObject;
    private int originalLayer;
    private bool isPooled;

    public ProjectileSceneObjectComponent(ProjectileComponent projectile, string templatePath)
    {
        this.projectile = projectile;
        creationPromise = ResourceLoaderPromise
            .Load<SceneObject>(templatePath, ResourceContext.Dungeon, ResourceLoadMode.Async)
            .Then(template => Instantiate(template))
            .Catch(error => DLog.LogException(error));
    }

    /// <summary>Null again after <see cref="Destroy"/>, because another projectile may be using the object by then.</summary>
    public override SceneObject? SceneObject => sceneObject;

    public override Promise GetCreationPromise() => creationPromise;

    public override void OnCreationComplete() => sceneObject?.Active = true;

    public void Translate(Vector2 delta)
    {
        if (projectile.IsDestroyed)
            DLog.LogError("Entity is destroyed, cannot translate");
        else
            sceneObject?.Transform.Position += (Vector3)delta;
    }

    public void SetPosition(Vector2 position)
    {
        if (projectile.IsDestroyed)
            DLog.LogError("Entity is destroyed, cannot set position");
        else
            sceneObject?.Transform.Position = position;
    }

    public void SetTransformRight(Vector2 direction) => sceneObject?.Transform.Right = direction;

    public void SetRotation(Quaternion rotation) => sceneObject?.Transform.Rotation = rotation;

    public Quaternion GetRotation() => sceneObject?.Transform.Rotation ?? Quaternion.Identity;

    public override void Destroy()
    {
        // The field is cleared before the early return, so a second call finds null and can't
        // return the same object to the pool twice.
        var body = sceneObject.IfAlive();
        sceneObject = null;
        if (body == null)
            return;
        // Cuts the link that Instantiate set, so that an overlap query no longer resolves this
        // object's colliders to the old entity.
        body.Get<EntityReference>()!.Entity = null;
        body.Get<ProjectileColliders>()?.DisableAll();
        if (isPooled)
        {
            // The next borrower reads its originalLayer from the object, so the projectile layer
            // must not stay on it in the pool.
            body.Layer = originalLayer;
            SimplePoolVfx.Instance.ReturnPool(body);
            return;
        }
        // Has to come before the body is destroyed, because children still attached would go with
        // it.
        DetachLingeringChildren(body);
        body.Destroy();
    }

    private void Instantiate(SceneObject? template)
    {
        // The projectile may be destroyed while the template loads. Its Destroy has then already
        // run, and an object made now would have no one to release it.
        if (template == null || projectile.IsDestroyed)
            return;
        // An object that leaves children behind is incomplete afterwards and cannot be reused.
        isPooled = !template.Children.Any(child => child.Get<DestroyDelayConfig>() != null);
        sceneObject = isPooled ? SimplePoolVfx.Instance.InstantiateObject(template) : Templates.Instantiate(template);
        sceneObject.Active = false;
        sceneObject.GetOrAdd<EntityReference>().Entity = projectile.Entity;
        originalLayer = sceneObject.Layer;
        sceneObject.Layer = ProjectileLayer.Value;
    }

    private static void DetachLingeringChildren(SceneObject body)
    {
        // Runs backwards because detaching a child takes it out of the list that is being walked.
        for (var i = body.Children.Count - 1; i >= 0; i--)
        {
            var child = body.Children[i];
            if (child.Get<DestroyDelayConfig>() is not { } config)
                continue;
            child.SetParent(null, keepWorldPlace: true);
            child.Destroy(config.delay);
        }
    }
}
