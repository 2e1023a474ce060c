namespace Vitrail.Engine;

/// <summary>
/// Moves the camera on its object: follows targets, stays inside the bounds, and applies cinematics and shake. It runs last in the frame
/// and is frame-rate independent.
/// </summary>
public sealed class Camera2D : Component
{
    private Camera? camera;
    private Vector2 place,
        aim,
        ahead,
        lastPoint;
    private float halfHeight,
        gainedHeight;
    private bool hasPlace;

    /// <summary>The targets to follow; the camera aims at their weighted centre.</summary>
    public List<CameraTarget> Targets { get; private set; } = [];

    /// <summary>Seconds by which the camera lags behind, left and right.</summary>
    public float SmoothnessX { get; set; } = 0.18f;

    public float SmoothnessY { get; set; } = 0.3f;

    /// <summary>From the followed point to the middle of the view at zoom 1. It grows with the view, so the point keeps its place there.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Look-ahead, in seconds of the targets' movement.</summary>
    public float LookAhead { get; set; }

    /// <summary>The farthest it looks ahead, in units.</summary>
    public float MaxLookAhead { get; set; } = 1.5f;

    /// <summary>Half the height of the view at zoom 1.</summary>
    public float Size { get; set; }

    /// <summary>2 shows everything twice as large.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>The least width of the view in relation to its height. A narrower window shows as much at the sides, and more above.</summary>
    public float MinAspect { get; set; }

    /// <summary>Units around each target that stay in view: it grows when they part. 0 lets them leave it.</summary>
    public float TargetMargin { get; set; }

    /// <summary>The centre of the view from targets and bounds, before cinematics and shake.</summary>
    public Vector2 Place => place;

    /// <summary><see cref="Zoom"/>, or less while the targets are far apart.</summary>
    internal float ShownZoom => halfHeight > 0 ? Size / halfHeight : Zoom;

    public Color? Background
    {
        get => Camera.Background;
        set => Camera.Background = value;
    }

    private float Aspect => MathF.Max(Screen.Aspect, MinAspect);

    private Camera Camera => camera ??= Get<Camera>() ?? throw new InvalidOperationException($"\"{Owner}\" has no camera to move");

    public CameraTarget AddTarget(
        Transform transform,
        float influenceX = 1,
        float influenceY = 1,
        float seconds = 0,
        Vector2 offset = default
    )
    {
        var target = new CameraTarget(transform)
        {
            InfluenceX = influenceX,
            InfluenceY = influenceY,
            Offset = offset,
        };
        target.Enter(seconds);
        Targets.Add(target);
        return target;
    }

    /// <summary>Fades a target out over the given seconds. Ignores a target that is not followed.</summary>
    public void RemoveTarget(Transform transform, float seconds = 0)
    {
        foreach (var target in Targets)
            if (target.Transform == transform)
                target.Leave(seconds);
        Targets.RemoveAll(target => target.IsGone);
    }

    public void RemoveAllTargets(float seconds = 0)
    {
        foreach (var target in Targets)
            target.Leave(seconds);
        Targets.RemoveAll(target => target.IsGone);
    }

    /// <summary>Snaps to the targets.</summary>
    public void Jump() => hasPlace = false;

    protected internal override void OnCreated()
    {
        if (Size <= 0)
            Size = Camera.Size;
    }

    protected internal override void OnPoseFrame()
    {
        var seconds = Clock.Delta;
        foreach (var target in Targets)
            target.Advance(seconds);
        Targets.RemoveAll(target => target.IsGone);
        Follow(seconds);

        var (middle, zoom) = (place, ShownZoom);
        if (Get<CameraCinematics>() is { IsPlaying: true } cinematics)
            (middle, zoom) = cinematics.Advance(seconds, place, zoom);
        var (shaken, roll) = Get<CameraShake>()?.Advance(seconds) ?? default;

        var height = Size / MathF.Max(zoom, 0.01f);
        Camera.Size = height * Aspect / Screen.Aspect;
        gainedHeight = Camera.Size - height;
        Transform.Position = new(middle.X + shaken.X, middle.Y + shaken.Y + gainedHeight, Transform.Position.Z);
        Transform.LocalEuler = new(0, 0, roll);
    }

    private void Follow(float seconds)
    {
        FollowSpread(seconds);
        if (!hasPlace)
            place = (Vector2)Transform.Position - new Vector2(0, gainedHeight);
        var wanted = WantedPoint();
        if (!hasPlace)
        {
            hasPlace = Targets.Count > 0;
            ahead = default;
            place = aim = wanted;
        }
        else if (seconds > 0)
        {
            place = new(Smooth(place.X, aim.X, wanted.X, SmoothnessX, seconds), Smooth(place.Y, aim.Y, wanted.Y, SmoothnessY, seconds));
            aim = wanted;
        }
        if (Get<CameraBounds>() is { IsActive: true } bounds)
            place = bounds.Clamp(place, new(halfHeight * Aspect, halfHeight));
    }

    private void FollowSpread(float seconds)
    {
        const float lag = 0.2f;
        var wanted = Size / Zoom;
        if (TargetMargin <= 0)
        {
            halfHeight = wanted;
            return;
        }
        var (left, right) = (float.PositiveInfinity, float.NegativeInfinity);
        foreach (var target in Targets)
            (left, right) = (MathF.Min(left, target.Point.X), MathF.Max(right, target.Point.X));
        wanted = MathF.Max(wanted, ((right - left) / 2 + TargetMargin) / Aspect);
        halfHeight = hasPlace ? float.Lerp(wanted, halfHeight, MathF.Exp(-seconds / lag)) : wanted;
    }

    private Vector2 WantedPoint()
    {
        Vector2 sum = default,
            weights = default;
        foreach (var target in Targets)
        {
            sum += target.Point * target.Weight;
            weights += target.Weight;
        }
        var offset = Offset * (halfHeight / Size);
        var point = new Vector2(
            weights.X > 0 ? sum.X / weights.X : place.X - offset.X,
            weights.Y > 0 ? sum.Y / weights.Y : place.Y - offset.Y
        );
        return point + offset + Ahead(point);
    }

    private Vector2 Ahead(Vector2 point)
    {
        const float settling = 0.5f;
        if (LookAhead <= 0)
            return default;
        if (hasPlace && Clock.Delta > 0)
        {
            var way = (point.X - lastPoint.X) / Clock.Delta * LookAhead;
            ahead.X += (Math.Clamp(way, -MaxLookAhead, MaxLookAhead) - ahead.X) * (1 - MathF.Exp(-Clock.Delta / settling));
        }
        lastPoint = point;
        return ahead;
    }

    /// <summary>
    /// The follower's position after a time in which its target moved linearly. Using only the last target position would make the lag
    /// depend on the frame length.
    /// </summary>
    private static float Smooth(float from, float oldAim, float aim, float lag, float seconds)
    {
        if (lag <= 0)
            return aim;
        var behind = (aim - oldAim) / seconds * lag;
        return aim - behind + (from - oldAim + behind) * MathF.Exp(-seconds / lag);
    }
}
