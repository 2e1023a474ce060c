/*
 * Keeps the root objects of the open scenes and drives their components through creation,
 * activation, start, frame callbacks and destruction. Objects enter through Add and Initialize;
 * UpdateActivation then queues active components in the lists that StartNewComponents and the
 * three frame runs work through. Scene loads and deferred destruction only queue up, and EndFrame
 * carries them out. The flags for creation, activation and start change before the matching
 * callback runs, so a callback that re-enters these methods doesn't trigger the same step twice.
 */
namespace Vitrail.Engine;

/// <summary>The open scenes, their objects, and the order in which callbacks run.</summary>
public static class Scenes
{
    private static readonly RunState<State> Current = new(() => new());

    /// <summary>The scene of the last single load or <see cref="SetActive"/>; new objects without a parent belong to it.</summary>
    public static string ActiveName => Current.Value.ActiveName;

    /// <summary>Live objects without a parent, of all open scenes.</summary>
    public static IReadOnlyList<SceneObject> Roots => Current.Value.Roots;

    public static bool IsKnown(string name) => Current.Value.Builders.ContainsKey(name);

    public static bool IsOpen(string name) => Current.Value.Open.Contains(name);

    /// <summary>Registers a scene name with the factory of its dormant root objects.</summary>
    public static void Register(string name, Func<IEnumerable<SceneObject>> build) => Current.Value.Builders[name] = build;

    /// <summary>Replaces all scenes at the end of this frame. An unknown name is an error, and the open scene stays.</summary>
    public static Promise Load(string name)
    {
        // Unknown has already logged the error; the caller receives it as a rejected promise, not
        // as an exception.
        if (Unknown(name) is { } error)
            return Promise.Rejected(error);
        var loading = new SceneLoading(name, isSingle: true, isHeld: false);
        Current.Value.Loadings.Add(loading);
        return loading.Done;
    }

    /// <summary>Opens a scene beside the others; it waits at progress 0.9 until its activation is allowed.</summary>
    public static SceneLoading LoadAdditive(string name) => LoadHeld(name, isSingle: false);

    /// <summary>The same for a scene that replaces all others.</summary>
    public static SceneLoading Prepare(string name) => LoadHeld(name, isSingle: true);

    /// <summary>Makes an open scene the active one.</summary>
    public static void SetActive(string name) =>
        Current.Value.ActiveName = IsOpen(name) ? name : throw new ArgumentException($"Scene \"{name}\" is not open");

    /// <summary>Closes a scene that was opened beside others.</summary>
    public static void Close(string name)
    {
        if (!Current.Value.Open.Remove(name))
            return;
        // The copy keeps the loop valid when a destroyed root drops out of the list. Roots that
        // survive stay, still under the closed scene's name.
        foreach (var root in Roots.Where(root => root.SceneName == name && !root.Survives).ToArray())
            root.Destroy();
    }

    /// <summary>Puts a dormant object into the scene.</summary>
    public static void Add(SceneObject made)
    {
        if (made.Parent != null)
            throw new ArgumentException($"\"{made}\" has a parent");
        // Listing comes first, so the callbacks that Initialize runs can already find the object
        // and read its scene name.
        AddRoot(made);
        Initialize(made);
    }

    /// <summary>The first live object of a name, inactive ones included.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in Roots)
            if (root.Find(name) is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of a type in the open scenes.</summary>
    public static T? FindFirst<T>(bool includeInactive = false)
        where T : class
    {
        foreach (var root in Roots)
            if ((includeInactive || root.Active) && root.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>
    /// Goes through the roots in list order; an inactive root is skipped with its whole tree unless
    /// inactive ones are asked for.
    /// </summary>
    public static IReadOnlyList<T> FindAll<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            if (includeInactive || root.Active)
                root.AddAllInChildren(found, includeInactive);
        return found;
    }

    /// <summary>
    /// While Open adds a scene's roots, new roots made by their callbacks belong to that scene too,
    /// even if another is active: with "Town" active and "Cave" being opened beside it, they get
    /// "Cave".
    /// </summary>
    internal static void AddRoot(SceneObject root)
    {
        Current.Value.Roots.Add(root);
        root.SceneName = Current.Value.BuildingName ?? Current.Value.ActiveName;
    }

    internal static void RemoveRoot(SceneObject root) => Current.Value.Roots.Remove(root);

    /// <summary>Initializes a tree: fields first, then creation, then activation, each with parents first.</summary>
    internal static void Initialize(SceneObject root)
    {
        foreach (var part in root.WithDescendants())
            part.IsLive = true;
        var components = root.ComponentsBelow();
        foreach (var component in components)
            ChildFields.Fill(component);
        // A pass of its own, so that OnCreated can rely on the filled fields of the whole tree.
        // Inactive components are created as well.
        foreach (var component in components)
            Create(component);
        // Read after the creation callbacks, so that a change they make to it counts.
        if (root.ActiveInScene)
            UpdateActivation(root);
    }

    internal static void Initialize(Component component)
    {
        ChildFields.Fill(component);
        Create(component);
        UpdateActivation(component);
    }

    internal static void UpdateActivation(SceneObject root)
    {
        foreach (var component in root.ComponentsBelow())
            UpdateActivation(component);
    }

    /// <summary>
    /// Compares what the component should be with what it was last told, and calls back only on a
    /// difference. One that isn't created yet counts as inactive.
    /// </summary>
    internal static void UpdateActivation(Component component)
    {
        var isActive = component.IsCreated && component.IsActive;
        if (component.IsActivated == isActive)
            return;
        component.IsActivated = isActive;
        if (!isActive)
        {
            RunGuarded(component, static each => each.OnDeactivated());
            return;
        }
        var state = Current.Value;
        // A component switched off and on before its start is listed twice; StartNewComponents
        // skips the second entry because IsStarted is set by then.
        if (!component.IsStarted)
            state.New.Add(component);
        var overrides = Callbacks.Of(component.GetType());
        // The flags mirror membership in the lists. A component that goes off and on between two
        // runs is still listed; without the flag it would be added again and called twice a frame.
        if (overrides.Frame && !component.InFrames)
        {
            component.InFrames = true;
            state.Frames.Add(component);
        }
        if (overrides.LateFrame && !component.InLateFrames)
        {
            component.InLateFrames = true;
            state.LateFrames.Add(component);
        }
        if (overrides.PoseFrame && !component.InPoseFrames)
        {
            component.InPoseFrames = true;
            state.PoseFrames.Add(component);
        }
        RunGuarded(component, static each => each.OnActivated());
    }

    /// <summary>
    /// The mark is set at once, while the destruction itself waits for EndFrame.
    /// </summary>
    internal static void DestroyLater(SceneObject leaving)
    {
        leaving.IsPendingDestroy = true;
        Current.Value.Leaving.Add(leaving);
    }

    internal static void DestroyLater(Component leaving) => Current.Value.LeavingComponents.Add(leaving);

    /// <summary>
    /// Deactivates the whole tree before the first OnDestroyed. The loop stops only when
    /// ComponentsBelow comes back empty, so it relies on ended components dropping out of that
    /// list.
    /// </summary>
    internal static void End(SceneObject root)
    {
        // Repeat while callbacks destroy further objects.
        while (root.ComponentsBelow() is { Count: > 0 } components)
        {
            foreach (var component in components)
                Deactivate(component);
            foreach (var component in components)
                End(component);
        }
    }

    internal static void End(Component component)
    {
        // The version for trees has done this already, but another component's OnDestroyed may
        // have activated this one again since.
        Deactivate(component);
        if (component.IsDestroyed)
            return;
        // A component that was never created gets no OnDestroyed, but is still marked as
        // destroyed, which keeps Create from running it later.
        if (component.IsCreated)
        {
            component.IsCreated = false; // so that destroying it once more from inside the callback is harmless
            RunGuarded(component, static each => each.OnDestroyed());
        }
        component.IsDestroyed = true;
    }

    internal static void StartNewComponents()
    {
        var state = Current.Value;
        // The count is read anew each time, so components that an OnStarted activates are started
        // in this same pass.
        for (var i = 0; i < state.New.Count; i++)
        {
            var component = state.New[i];
            // One that is inactive now is dropped with the list; being unstarted, it is entered
            // again by UpdateActivation when it next becomes active.
            if (component.IsStarted || component.IsDestroyed || !component.IsActivated)
                continue;
            component.IsStarted = true;
            RunGuarded(component, static each => each.OnStarted());
        }
        state.New.Clear();
    }

    internal static void RunFrames() =>
        Run(Current.Value.Frames, static component => component.OnFrame(), static component => component.InFrames = false);

    internal static void RunLateFrames() =>
        Run(Current.Value.LateFrames, static component => component.OnLateFrame(), static component => component.InLateFrames = false);

    internal static void RunPoseFrames() =>
        Run(Current.Value.PoseFrames, static component => component.OnPoseFrame(), static component => component.InPoseFrames = false);

    /// <summary>Removes destroyed objects and performs pending scene loads.</summary>
    internal static void EndFrame()
    {
        var state = Current.Value;
        // Indexed loops tolerate additions, so a component that a callback adds here still goes in
        // this pass. One added during the loop over objects below waits for the next EndFrame.
        for (var i = 0; i < state.LeavingComponents.Count; i++)
            state.LeavingComponents[i].DestroyNow();
        state.LeavingComponents.Clear();
        for (var i = 0; i < state.Leaving.Count; i++)
            state.Leaving[i].DestroyNow();
        state.Leaving.Clear();

        // Ready loads open in the order they were requested: Load("A") and then LoadAdditive("B")
        // leaves both open, the other way round only A. Because of the copy, loads requested
        // meanwhile wait for a later EndFrame.
        foreach (var loading in state.Loadings.ToArray())
        {
            if (!loading.IsReady())
                continue;
            state.Loadings.Remove(loading);
            Open(loading);
        }
    }

    /// <summary>
    /// Destroys the roots at once, including those that survive a change of scene.
    /// </summary>
    internal static void Clear()
    {
        foreach (var root in Current.Value.Roots.ToArray())
            root.DestroyNow();
    }

    /// <summary>
    /// Builds the new roots before anything old is removed, so a factory that throws fails the
    /// loading and leaves the open scenes as they were.
    /// </summary>
    private static void Open(SceneLoading loading)
    {
        var state = Current.Value;
        SceneObject[] roots;
        try
        {
            // Spreading into an array runs a lazy factory to its end inside the try; otherwise it
            // could throw after the old scene is gone.
            roots = [.. state.Builders[loading.Name]()];
            if (Array.Find(roots, root => root.Parent != null) is { } nested)
                throw new ArgumentException($"\"{nested}\" has a parent");
        }
        catch (Exception error)
        {
            Log.Error($"Scene \"{loading.Name}\" can't be built", error);
            loading.Fail(error);
            return;
        }

        if (loading.IsSingle)
        {
            // The old roots go while their scene still counts as open and active, so callbacks run
            // by this still read its name.
            foreach (var root in state.Roots.ToArray())
                if (!root.Survives)
                    root.DestroyNow();
            Tasks.SceneReplaced();
            state.Open.Clear();
            state.ActiveName = loading.Name;
            Clock.SceneLoaded();
        }
        // Entered before the roots are added, so that IsOpen already holds in their callbacks.
        state.Open.Add(loading.Name);
        state.BuildingName = loading.Name;
        foreach (var root in roots)
            Add(root);
        // Without this reset, later roots would still be assigned to this scene instead of the
        // active one.
        state.BuildingName = null;
        loading.Finish();
    }

    /// <summary>
    /// An unknown name also yields a loading, but one that has failed and is never queued.
    /// </summary>
    private static SceneLoading LoadHeld(string name, bool isSingle)
    {
        var loading = new SceneLoading(name, isSingle, isHeld: true);
        if (Unknown(name) is { } error)
            loading.Fail(error);
        else
            Current.Value.Loadings.Add(loading);
        return loading;
    }

    /// <summary>
    /// Logs the error and returns it instead of throwing, so that each caller can pass it on in its
    /// own form; null means the name is registered.
    /// </summary>
    private static Exception? Unknown(string name)
    {
        if (IsKnown(name))
            return null;
        var error = new ArgumentException($"There is no scene \"{name}\"");
        Log.Error(error);
        return error;
    }

    private static void Create(Component component)
    {
        // An earlier callback may have created or destroyed this component before its turn in
        // Initialize.
        if (component.IsCreated || component.IsDestroyed)
            return;
        component.IsCreated = true;
        RunGuarded(component, static each => each.OnCreated());
    }

    /// <summary>
    /// Unlike UpdateActivation, this doesn't ask whether the component should be active, because it
    /// is about to end.
    /// </summary>
    private static void Deactivate(Component component)
    {
        if (!component.IsActivated)
            return;
        component.IsActivated = false;
        RunGuarded(component, static each => each.OnDeactivated());
    }

    private static void Run(List<Component> components, Action<Component> call, Action<Component> leave)
    {
        // The count is fixed here, so components that a call activates wait for the next run.
        var count = components.Count;
        for (var i = 0; i < count; i++)
        {
            var component = components[i];
            if (!component.IsActivated || !component.IsStarted)
                continue;
            try
            {
                call(component);
            }
            catch (Exception error)
            {
                Report(component, error);
            }
        }

        // Closes the gaps in place and keeps the order. If B in A, B, C is inactive, C moves to
        // index 1, kept ends at 2 and one entry is cut off. Clearing B's flag through leave allows
        // it to be listed again later.
        var kept = 0;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i].IsActivated)
                components[kept++] = components[i];
            else
                leave(components[i]);
        }
        components.RemoveRange(kept, components.Count - kept);
    }

    /// <summary>
    /// Logs what a callback throws and returns normally, so the remaining components still get
    /// their turn. Flags set before the call stay set.
    /// </summary>
    private static void RunGuarded(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception error)
        {
            Report(component, error);
        }
    }

    private static void Report(Component component, Exception error) =>
        Log.Error($"{component.GetType().Name} on \"{component.Owner}\"", error);

    private sealed class State
    {
        public readonly Dictionary<string, Func<IEnumerable<SceneObject>>> Builders = [];
        public readonly List<SceneObject> Roots = [],
            Leaving = [];
        /// <summary>
        /// Entries may have become inactive or destroyed since they were added; the loops check
        /// that before they call.
        /// </summary>
        public readonly List<Component> New = [],
            Frames = [],
            LateFrames = [],
            PoseFrames = [],
            LeavingComponents = [];
        public readonly List<SceneLoading> Loadings = [];
        public readonly HashSet<string> Open = [];
        public string ActiveName = "";
        public string? BuildingName;
    }
}
