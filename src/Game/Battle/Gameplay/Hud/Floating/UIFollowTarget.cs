namespace Vitrail.Battle;

/// <summary>Keeps an interface object over an object of the world.</summary>
public sealed class UIFollowTarget : Component, IFollowsWorld
{
    private bool isVisible;
    private Vector3 point;
    private int targetLayer;

    /// <summary>Once it is taken away or destroyed, the follower stays at its last place in the world.</summary>
    public SceneObject? Target { get; set; }

    /// <summary>Interface units.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>World units.</summary>
    public Vector3 Offset3D { get; set; }

    /// <summary>A target outside the view counts as invisible and is not followed.</summary>
    public bool DisableIfInvisible { get; set; } = true;

    /// <summary>The children keep their state, whether or not the target is visible.</summary>
    public bool DisableAffectVisible { get; set; }

    /// <summary>For objects in the world: follows along x only.</summary>
    public bool LockY { get; set; }

    public void SetVisible(bool value)
    {
        isVisible = value;
        foreach (var child in Owner.Children)
            child.Active = value;
    }

    protected override void OnStarted()
    {
        if (Target == null)
        {
            DLog.LogError("Expected to have 'target' set to a valid transform");
            Enabled = false;
        }
        else if (!DisableAffectVisible && !LockY)
            SetVisible(false);
    }

    protected override void OnLateFrame()
    {
        if (Target is { IsAlive: true })
            (point, targetLayer) = (Target.Transform.Position + Offset3D, Target.Layer);

        if (LockY)
            Transform.Position = new(point.X, Transform.Position.Y, Transform.Position.Z);
        else if (Drawing.CameraOf(targetLayer) is { } gameCamera && Drawing.CameraOf(Owner.Layer) is { } uiCamera)
            Follow(gameCamera.ToViewport(point), uiCamera);
    }

    private void Follow(Vector2 viewport, Camera uiCamera)
    {
        var isInView = !DisableIfInvisible || viewport is { X: > 0 and < 1, Y: > 0 and < 1 };
        if (isInView != isVisible && !DisableAffectVisible)
            SetVisible(isInView);
        if (!isInView)
            return;

        Transform.Position = uiCamera.ToWorld(viewport);
        var place = Transform.LocalPosition;
        Transform.LocalPosition = new Vector3(MathF.Floor(place.X), MathF.Floor(place.Y)) + Offset;
    }
}
