namespace Vitrail.Engine;

/// <summary>
/// A named object with a transform, children and components. One created with <c>new</c> is dormant: it is inert until it gets a living
/// parent or is added to the scene. Templates stay dormant.
/// </summary>
public sealed class SceneObject
{
    internal readonly List<SceneObject> ChildList = [];
    internal readonly List<Component> ComponentList = [];
    private SceneObject? parent;
    private bool active = true;
    private bool isDestroyed;

    public SceneObject(string name, params Component[] components)
    {
        Name = name;
        Transform = new(this);
        foreach (var component in components)
            Add(component);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>What draws and what collides with the object; see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }
    public IReadOnlyList<SceneObject> Children => ChildList;
    public IReadOnlyList<Component> Components => ComponentList;

    /// <summary>Whether it is in the scene, as opposed to a template or an object under construction.</summary>
    public bool IsLive { get; internal set; }

    /// <summary>False for a reference that outlived its object.</summary>
    public bool IsAlive => !isDestroyed;

    /// <summary>Will be destroyed at the end of the frame, so layouts skip it.</summary>
    internal bool IsPendingDestroy { get; set; }

    /// <summary>Stays when a single scene load replaces all others. Counts for objects without a parent.</summary>
    public bool Survives { get; set; }

    /// <summary>The scene that an object without a parent belongs to.</summary>
    internal string SceneName { get; set; } = "";

    /// <summary>The object's own switch.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            if (IsLive && !isDestroyed && parent is null or { ActiveInScene: true })
                Scenes.UpdateActivation(this);
        }
    }

    /// <summary>The own switch and those of all parents.</summary>
    public bool ActiveInScene
    {
        get
        {
            if (!IsLive || isDestroyed)
                return false;
            for (var each = this; each != null; each = each.parent)
                if (!each.active)
                    return false;
            return true;
        }
    }

    public SceneObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    public SceneObject Root => parent == null ? this : parent.Root;

    /// <summary>Makes an empty live object.</summary>
    public static SceneObject Create(string name, SceneObject? parent = null, bool survives = false)
    {
        var made = new SceneObject(name) { Survives = survives };
        if (parent != null)
        {
            made.Layer = parent.Layer;
            made.Parent = parent;
        }
        else
        {
            Scenes.Add(made);
        }
        return made;
    }

    /// <summary>
    /// Reparents the object, keeping its local transform or, on request, its world position. A dormant object becomes live below a live
    /// one.
    /// </summary>
    public void SetParent(SceneObject? newParent, bool keepWorldPlace = false, int index = -1)
    {
        for (var each = newParent; each != null; each = each.parent)
            if (each == this)
                throw new ArgumentException($"\"{Name}\" can't go below itself");
        ThrowIfDestroyed();
        newParent?.ThrowIfDestroyed();

        var wasActive = ActiveInScene;
        var (position, rotation, scale) = keepWorldPlace ? (Transform.Position, Transform.Rotation, Transform.Scale) : default;

        if (parent != null)
            parent.ChildList.Remove(this);
        else if (IsLive)
            Scenes.RemoveRoot(this);
        parent = newParent;
        if (newParent != null)
        {
            if (index < 0 || index > newParent.ChildList.Count)
                newParent.ChildList.Add(this);
            else
                newParent.ChildList.Insert(index, this);
        }
        else if (IsLive)
        {
            Scenes.AddRoot(this);
        }
        Transform.Changed();

        if (keepWorldPlace)
        {
            Transform.Position = position;
            Transform.Rotation = rotation;
            var outer = newParent?.Transform.Scale ?? Vector3.One;
            Transform.LocalScale = new(Share(scale.X, outer.X), Share(scale.Y, outer.Y), Share(scale.Z, outer.Z));
        }

        if (!IsLive && newParent is { IsLive: true })
            Scenes.Initialize(this);
        else if (IsLive && wasActive != ActiveInScene)
            Scenes.UpdateActivation(this);

        static float Share(float whole, float outer) => outer == 0 ? 0 : whole / outer;
    }

    /// <summary>The place among the siblings; later ones are drawn over earlier ones.</summary>
    public int SiblingIndex
    {
        get => parent?.ChildList.IndexOf(this) ?? 0;
        set
        {
            if (parent == null)
                return;
            parent.ChildList.Remove(this);
            parent.ChildList.Insert(Math.Clamp(value, 0, parent.ChildList.Count), this);
        }
    }

    public T Add<T>()
        where T : Component, new() => Add(new T());

    /// <summary>Adds a component; on a live object its first callbacks run inside this call.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        ThrowIfDestroyed();
        component.Owner = this;
        ComponentList.Add(component);
        if (IsLive)
            Scenes.Initialize(component);
        return component;
    }

    /// <summary>The first component of a type on this object.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in ComponentList)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of a type here or below, depth first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false)
        where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in ChildList)
            if ((includeInactive || child.active) && child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All components of a type on this object and its descendants, depth first. The activity of ancestors is ignored.</summary>
    public IReadOnlyList<T> GetAllInChildren<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        AddAllInChildren(found, includeInactive);
        return found;
    }

    /// <summary>Whether the other one is its parent, or a parent further up.</summary>
    public bool IsWithin(SceneObject outer)
    {
        for (var parent = Parent; parent != null; parent = parent.Parent)
            if (parent == outer)
                return true;
        return false;
    }

    /// <summary>The nearest component of a type here or above.</summary>
    public T? GetInParents<T>()
        where T : class
    {
        for (var each = this; each != null; each = each.parent)
            if (each.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The nearest descendant of a name: all children before any grandchild.</summary>
    public SceneObject? FindNearest(string name)
    {
        for (var depth = 1; ; depth++)
        {
            var isDeeper = false;
            if (FindAt(depth, name, ref isDeeper) is { } found)
                return found;
            if (!isDeeper)
                return null;
        }
    }

    public SceneObject? FindChild(string name)
    {
        foreach (var child in ChildList)
            if (child.Name == name)
                return child;
        return null;
    }

    /// <summary>This object and everything below it, parents first.</summary>
    public IReadOnlyList<SceneObject> WithDescendants()
    {
        var all = new List<SceneObject>();
        AddWithDescendants(all);
        return all;
    }

    public void SetLayerOfAll(int layer)
    {
        Layer = layer;
        foreach (var child in ChildList)
            child.SetLayerOfAll(layer);
    }

    /// <summary>Removes the object with all below it at the end of the frame.</summary>
    public void Destroy() => Scenes.DestroyLater(this);

    public void Destroy(double afterSeconds) => Tasks.WaitThenInvoke(afterSeconds, Destroy, this);

    public void DestroyNow()
    {
        if (isDestroyed)
            return;
        if (IsLive)
            Scenes.End(this);
        if (parent != null)
            parent.ChildList.Remove(this);
        else if (IsLive)
            Scenes.RemoveRoot(this);
        foreach (var each in WithDescendants())
            each.isDestroyed = true;
    }

    /// <summary>The names from the root down, for messages.</summary>
    public string Path => parent == null ? Name : $"{parent.Path}/{Name}";

    public override string ToString() => Path;

    internal void RemoveComponent(Component component) => ComponentList.Remove(component);

    internal IReadOnlyList<Component> ComponentsBelow() => GetAllInChildren<Component>(includeInactive: true);

    internal void AddAllInChildren<T>(List<T> found, bool includeInactive)
        where T : class
    {
        foreach (var component in ComponentList)
            if (component is T wanted && !component.IsDestroyed)
                found.Add(wanted);
        foreach (var child in ChildList)
            if (includeInactive || child.active)
                child.AddAllInChildren(found, includeInactive);
    }

    /// <summary>The first object of a name here or below, depth first.</summary>
    internal SceneObject? Find(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in ChildList)
            if (child.Find(name) is { } found)
                return found;
        return null;
    }

    private void AddWithDescendants(List<SceneObject> all)
    {
        all.Add(this);
        foreach (var child in ChildList)
            child.AddWithDescendants(all);
    }

    private SceneObject? FindAt(int depth, string name, ref bool isDeeper)
    {
        foreach (var child in ChildList)
        {
            if (depth > 1)
            {
                if (child.FindAt(depth - 1, name, ref isDeeper) is { } found)
                    return found;
                continue;
            }
            if (child.Name == name)
                return child;
            isDeeper |= child.ChildList.Count > 0;
        }
        return null;
    }

    private void ThrowIfDestroyed()
    {
        if (isDestroyed)
            throw new InvalidOperationException($"\"{Name}\" was destroyed");
    }
}
