/*
 * Obtains a creature's body and is the handle through which other components reach it. The
 * constructor starts the work at once: a body comes from the pool if the pool knows the character,
 * otherwise a template is loaded and instantiated. Wire then links the body to its entity and
 * collects the renderers, and only after that does creationPromise resolve. PromiseWorld waits for
 * this promise, calls OnCreationComplete to show the body, and calls Destroy if the creation
 * fails.
 */
namespace Vitrail.Battle;

/// <summary>
/// The body of a creature, pooled or loaded. It stays hidden until the whole entity is ready. Changes to its appearance are ignored before
/// the body exists.
/// </summary>
public sealed class SceneObjectComponent : EntitySceneObjectComponent
{
    private const string Weapon = "weapon";

    private readonly CharacterId characterId;
    private readonly Vector3 position;
    private readonly SimplePool characterSceneObjectPool;
    private readonly Promise creationPromise = new();
    private readonly List<Renderer> rendererComponents = [];
    private SceneObject? sceneObject;
    private SceneObject? renderer;
    private SceneObjectSource sceneObjectSource;
    /// <summary>
    /// Set only for a pooled body; Destroy needs it to hand the body back.
    /// </summary>
    private SimplePoolItem? poolItem;
    private EntityReference? entityReference;
    /// <summary>
    /// Set once by Destroy; a template that finishes loading later meets it in Instantiate and no
    /// body is made.
    /// </summary>
    private bool isReleased;

    public SceneObjectComponent(CharacterId characterId, Entity entity, Vector3 position, SimplePool characterSceneObjectPool)
    {
        this.characterId = characterId;
        Entity = entity;
        this.position = position;
        this.characterSceneObjectPool = characterSceneObjectPool;
        LoadThenInstantiateSceneObject().Then(Wire).Then(creationPromise.Resolve, creationPromise.Reject);
    }

    public Entity Entity { get; }
    public override SceneObject? SceneObject => sceneObject;
    public Collider? Collider { get; private set; }
    public Renderer? WeaponRenderer { get; private set; }

    public override Promise GetCreationPromise() => creationPromise;

    /// <summary>
    /// The body must exist, so call this only after the creation promise has resolved.
    /// </summary>
    public override void OnCreationComplete() => sceneObject!.Active = true;

    public override void Destroy()
    {
        if (isReleased)
            return;
        isReleased = true;
        // Ends the wait of anyone who still expects the body.
        creationPromise.Reject(new EntityCreationException($"The entity of {characterId} went before its body was there"));
        if (sceneObjectSource == SceneObjectSource.Pooled)
        {
            characterSceneObjectPool.Return(poolItem!);
            return;
        }
        if (sceneObjectSource != SceneObjectSource.Unmanaged)
            DLog.LogError($"Missing logic to destroy game object from source {sceneObjectSource}");
        // Null if loading failed or is still under way.
        sceneObject?.Destroy();
    }

    public void DisableRendererObject() => ShowRendererObject(false);

    public void EnableRendererObject() => ShowRendererObject(true);

    public void DisableRendererComponent() => EnableRenderers(false);

    public void EnableRendererComponent() => EnableRenderers(true);

    public void DisableRendererComponent(string name) => EnableRenderers(false, name);

    public void EnableRendererComponent(string name) => EnableRenderers(true, name);

    public void SetScale(Vector3 scale)
    {
        if (creationPromise.IsResolved)
            sceneObject!.Transform.LocalScale = scale;
    }

    public Vector3 GetScale() => creationPromise.IsResolved ? sceneObject!.Transform.LocalScale : Vector3.Zero;

    /// <summary>
    /// Adds per axis: a scale of (1, 1, 1) increased by (0.5, 0.5, 0.5) becomes 1.5 on each. Before
    /// the body exists, SetScale drops the sum.
    /// </summary>
    public void IncreaseScaleBy(Vector3 scale) => SetScale(GetScale() + scale);

    private Promise<SceneObject> LoadThenInstantiateSceneObject() =>
        Obtain()
            .Then(body =>
            {
                body.Transform.Position = position;
                body.Active = false;
                sceneObject = body;
                return body;
            });

    private Promise<SceneObject> Obtain()
    {
        try
        {
            poolItem = characterSceneObjectPool.Obtain(characterId.StringValue);
        }
        catch (KeyNotFoundException miss)
        {
            // The pool holds only the characters that were preloaded for the battle.
            DLog.Log(miss.Message);
            sceneObjectSource = SceneObjectSource.Unmanaged;
            return CharacterTemplateLoader.Load(characterId).Then(Instantiate);
        }
        // The pooled body outlives this component, so its link to the entity is cut on cleanup.
        // The field is read when the procedure runs, because Wire fills it only later.
        poolItem.AddCleanupProcedure(() => entityReference?.Entity = null);
        sceneObjectSource = SceneObjectSource.Pooled;
        return Promise<SceneObject>.Resolved(poolItem.Owner);
    }

    private SceneObject Instantiate(SceneObject? template)
    {
        // Destroy has already run and does its work only once, so a body made now would stay
        // behind.
        if (isReleased)
            throw new OperationCanceledException($"The body of {characterId} is no longer needed");
        return Templates.Instantiate(template!);
    }

    private void Wire(SceneObject body)
    {
        body.Layer = EntityLayerName.CreatureEntity.ToLayerIndex();
        entityReference = body.GetOrAdd<EntityReference>();
        entityReference.Entity = Entity;
        // The visuals are expected under the first child, which is the object that
        // ShowRendererObject switches.
        renderer = body.Children[0];
        rendererComponents.AddRange(renderer.GetAllInChildren<Renderer>());
        foreach (var each in rendererComponents)
        {
            // A pooled body can come back with renderers that its last user switched off.
            each.Enabled = true;
            if (each.Owner.Name == Weapon)
                WeaponRenderer = each;
        }
        Collider = body.Get<Collider>();
    }

    private void ShowRendererObject(bool isShown)
    {
        if (creationPromise.IsResolved)
            renderer!.Active = isShown;
    }

    /// <summary>
    /// Without a name it switches all collected renderers, otherwise those whose owner has exactly
    /// that name; an unknown name changes nothing. This is independent of the Active flag that
    /// ShowRendererObject sets.
    /// </summary>
    private void EnableRenderers(bool isEnabled, string? name = null)
    {
        if (!creationPromise.IsResolved)
            return;
        foreach (var each in rendererComponents)
            if (name == null || each.Owner.Name == name)
                each.Enabled = isEnabled;
    }
}
