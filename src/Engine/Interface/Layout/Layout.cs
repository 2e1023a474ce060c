namespace Vitrail.Engine;

/// <summary>Positions its children on request.</summary>
public abstract class Layout : Component
{
    /// <summary>The corner, side or centre of the layout that is at the object's position.</summary>
    public Pivot Pivot { get; set; }

    /// <summary>Children that are switched off leave no gap.</summary>
    public bool HideInactive { get; set; } = true;

    /// <summary>Lays out again; the next line finds the children in their places.</summary>
    public void Reposition() => Place(ChildrenOf(Owner, HideInactive));

    protected abstract void Place(SceneObject[] children);

    protected internal override void OnStarted() => Reposition();

    /// <summary>The children that get a place.</summary>
    internal static SceneObject[] ChildrenOf(SceneObject owner, bool hideInactive) =>
        [.. owner.Children.Where(child => !child.IsPendingDestroy && (child.Active || !hideInactive))];
}
