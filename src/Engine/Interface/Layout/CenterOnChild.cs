namespace Vitrail.Engine;

/// <summary>Lets a scroll view come to rest with one of this object's children in its middle.</summary>
public sealed class CenterOnChild : Component
{
    private ScrollView? scroll;
    private bool isCentering;

    /// <summary>The child in the middle, or on its way there.</summary>
    public SceneObject? CenteredObject { get; private set; }

    /// <summary>A child has arrived in the middle.</summary>
    public Listeners<SceneObject> Finished { get; set; } = new();

    public void CenterOn(SceneObject child, bool atOnce = false)
    {
        if (Scroll is not { } view)
            return;
        CenteredObject = child;
        var way = (Vector2)(view.Transform.ToLocal(view.View.WorldCenter) - view.Transform.ToLocal(HitTest.Middle(child)));
        if (atOnce)
        {
            view.MoveBy(way);
            Finished.Raise(child);
            return;
        }
        isCentering = true;
        view.SpringTo((Vector2)view.Content.Transform.LocalPosition + way);
    }

    /// <summary>Takes the child that is nearest to the middle.</summary>
    public void Recenter()
    {
        if (Scroll is not { } view)
            return;
        var middle = view.View.WorldCenter;
        var nearest = Owner.Children.Where(child => child.Active).MinBy(child => (HitTest.Middle(child) - middle).LengthSquared);
        if (nearest != null)
            CenterOn(nearest);
    }

    protected internal override void OnActivated()
    {
        if (Scroll is not { } view)
            return;
        view.DragEnded += Recenter;
        view.Stopped += Arrive;
    }

    protected internal override void OnDeactivated()
    {
        if (Scroll is not { } view)
            return;
        view.DragEnded -= Recenter;
        view.Stopped -= Arrive;
    }

    private ScrollView? Scroll => scroll is { IsAlive: true } ? scroll : scroll = Owner.GetInParents<ScrollView>();

    private void Arrive()
    {
        if (!isCentering || CenteredObject == null)
            return;
        isCentering = false;
        Finished.Raise(CenteredObject);
    }
}
