namespace Vitrail.Engine;

/// <summary>
/// A part of a scene object. All callbacks but <see cref="OnStarted"/> run inside the call that causes them; until <see cref="OnStarted"/>,
/// the component's creator may fill its members.
/// </summary>
public abstract class Component
{
    private bool enabled = true;

    internal bool IsCreated,
        IsActivated,
        IsStarted,
        InFrames,
        InLateFrames,
        InPoseFrames,
        IsDestroyed;

    public SceneObject Owner { get; internal set; } = null!;
    public Transform Transform => Owner.Transform;

    /// <summary>False for a reference that outlived its component.</summary>
    public bool IsAlive => !IsDestroyed && Owner is { IsAlive: true };

    /// <summary>Switched on, on an object that is active in the scene.</summary>
    public bool IsActive => enabled && !IsDestroyed && Owner.ActiveInScene;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Owner is { IsLive: true })
                Scenes.UpdateActivation(this);
        }
    }

    /// <summary>False for components that are recreated by other code on each copy of their object.</summary>
    protected internal virtual bool IsCopied => true;

    public T? Get<T>()
        where T : class => Owner.Get<T>();

    /// <summary>Removes the component at the end of the frame.</summary>
    public void Destroy() => Scenes.DestroyLater(this);

    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        Scenes.End(this);
        Owner.RemoveComponent(this);
    }

    /// <summary>The component is in the scene and its marked fields are filled.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>The component, with its object and all parents, became active.</summary>
    protected internal virtual void OnActivated() { }

    /// <summary>Runs once, before the component's first frame.</summary>
    protected internal virtual void OnStarted() { }

    /// <summary>Runs in every frame before clips move the joints.</summary>
    protected internal virtual void OnFrame() { }

    /// <summary>Runs every frame after the clips have posed the joints.</summary>
    protected internal virtual void OnLateFrame() { }

    /// <summary>Runs last in every frame, for what corrects the finished pose: inverse kinematics, ropes.</summary>
    protected internal virtual void OnPoseFrame() { }

    protected internal virtual void OnDeactivated() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>A copy that still shares what its members refer to.</summary>
    internal Component ShallowCopy()
    {
        var copy = (Component)MemberwiseClone();
        copy.IsCreated =
            copy.IsActivated =
            copy.IsStarted =
            copy.InFrames =
            copy.InLateFrames =
            copy.InPoseFrames =
            copy.IsDestroyed =
                false;
        return copy;
    }
}
