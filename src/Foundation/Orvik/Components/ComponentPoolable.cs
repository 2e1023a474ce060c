namespace Orvik;

/// <summary>A component that goes back to a pool when it leaves its entity.</summary>
public abstract class ComponentPoolable : IComponent
{
    /// <summary>The slot in the pool while the component is in use, otherwise -1.</summary>
    internal int PoolId { get; set; }

    /// <summary>The pool has taken the component back.</summary>
    public virtual void CleanUp() { }

    /// <summary>The pool hands the component out.</summary>
    public virtual void Initialize() { }
}
