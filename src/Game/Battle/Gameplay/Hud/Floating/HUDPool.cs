namespace Vitrail.Battle;

/// <summary>The pool of interface objects that follow things in the world. It starts empty in every battle.</summary>
public static class HUDPool
{
    private static readonly RunState<State?> Current = new(() => null);

    private static State Live => Current.Value is { Root.IsAlive: true } state ? state : Current.Value = new();

    public static SceneObject GetRoot() => Live.Root;

    /// <summary>An active object at the middle of its parent, by default the root.</summary>
    public static SceneObject Spawn(string path, SceneObject? parent = null)
    {
        var state = Live;
        var spawned = TakeFree(state, path) ?? TemplateUtils.InstantiateTemplate(state.Root, path);
        if (spawned == null)
            throw new InvalidOperationException($"There is no template {path}");

        state.PathsInUse[spawned] = path;
        spawned.Parent = parent ?? state.Root;
        spawned.Transform.LocalPosition = Vector3.Zero;
        spawned.Active = true;
        return spawned;
    }

    /// <summary>Ignores objects that the pool has not handed out.</summary>
    public static void Recycle(SceneObject? spawned)
    {
        if (spawned is not { IsAlive: true } || Current.Value is not { } state || !state.PathsInUse.Remove(spawned, out var path))
            return;

        spawned.Active = false;
        spawned.Parent = state.Root;
        state.Free.GetOrAdd(path).Push(spawned);
    }

    private static SceneObject? TakeFree(State state, string path) => state.Free.GetOrAdd(path).TryPop(out var free) ? free : null;

    private sealed class State
    {
        public SceneObject Root { get; } = TemplateUtils.InstantiateTemplate(CameraUtils.GetCamera(CameraGroup.UI_2), AssetPaths.HUD_ROOT)!;
        public Dictionary<string, Stack<SceneObject>> Free { get; } = [];
        public Dictionary<SceneObject, string> PathsInUse { get; } = [];
    }
}
