namespace Vitrail.Battle;

/// <summary>Caches a fighter's head position, its renderers and its revive count.</summary>
public sealed class CachingComponent : PromiseComponent
{
    private const string HeadPivot = "HeadPivot";

    private readonly Promise promise;
    private Renderer? renderer;

    public CachingComponent(SceneObjectComponent sceneObjectComponent) =>
        promise = sceneObjectComponent
            .GetCreationPromise()
            .Then(() =>
            {
                var body = sceneObjectComponent.SceneObject!;

                // A body from the pool has its anchor already.
                Head = body.FindChild(HeadPivot) ?? SceneObject.Create(HeadPivot, body);
                Head.Layer = body.Layer;
                Head.Transform.Position = GetHeadPivotPosition(body, body.Get<ColliderConfigData>());
                renderer = body.GetInChildren<Renderer>(includeInactive: true);
            });

    /// <summary>What is shown over the fighter follows it.</summary>
    public SceneObject? Head { get; private set; }

    public bool IsResurrected { get; private set; }
    public int NumResurrected { get; private set; }

    public Promise GetCreationPromise() => promise;

    public Renderer? GetRenderer() => renderer;

    public void SetResurrected() => IsResurrected = true;

    public void SetNumResurrected() => NumResurrected++;

    /// <summary>The top of the head, or the feet of a body that has none.</summary>
    public static Vector3 GetHeadPivotPosition(SceneObject body, ColliderConfigData? colliderConfigData) =>
        colliderConfigData?.head is { } head
            ? BattleUtils.SpherePosition(body.Transform, head) + Vector3.Up * colliderConfigData.radius
            : body.Transform.Position;
}
