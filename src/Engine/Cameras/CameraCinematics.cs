namespace Vitrail.Engine;

/// <summary>A place that a cinematic shows.</summary>
public sealed class CinematicTarget
{
    /// <summary>May move while it is shown, and may be inactive.</summary>
    public Transform? Transform { get; set; }

    /// <summary>Seconds of the flight to it.</summary>
    public float EaseInDuration { get; set; } = 1;

    /// <summary>Seconds that the camera stays.</summary>
    public float HoldDuration { get; set; } = 1;

    /// <summary>2 shows everything twice as large.</summary>
    public float Zoom { get; set; } = 1;

    public Easing Easing { get; set; } = Easing.EaseInOutSine;

    /// <summary>The camera has arrived.</summary>
    public Action? Reached { get; set; }

    /// <summary>The camera turns to the next target, or back.</summary>
    public Action? Left { get; set; }
}

/// <summary>Takes the camera on its object from target to target and back to what it followed.</summary>
public sealed class CameraCinematics : Component
{
    private enum Stage
    {
        Flight,
        Hold,
        Return,
    }

    private Stage stage;
    private int current;
    private float time;
    private Vector2 start,
        shown;
    private float startZoom,
        shownZoom;

    /// <summary>Shown in order. May grow while it plays.</summary>
    public List<CinematicTarget> Targets { get; set; } = [];

    /// <summary>Seconds of the flight back.</summary>
    public float ReturnDuration { get; set; } = 1;

    public Easing ReturnEasing { get; set; } = Easing.EaseInOutSine;

    /// <summary>The camera is back.</summary>
    public Action? Finished { get; set; }

    public bool IsPlaying { get; private set; }

    public CinematicTarget AddTarget(
        Transform transform,
        float easeInDuration = 1,
        float holdDuration = 1,
        float zoom = 1,
        Easing easing = Easing.EaseInOutSine
    )
    {
        var target = new CinematicTarget
        {
            Transform = transform,
            EaseInDuration = easeInDuration,
            HoldDuration = holdDuration,
            Zoom = zoom,
            Easing = easing,
        };
        Targets.Add(target);
        return target;
    }

    /// <summary>Starts with the first target. Nothing happens without targets or while it plays.</summary>
    public void Play()
    {
        if (IsPlaying || Targets.Count == 0)
            return;
        IsPlaying = true;
        (stage, current, time) = (Stage.Flight, 0, 0);
        var controller = Get<Camera2D>();
        start = shown = controller?.Place ?? Transform.Position;
        startZoom = shownZoom = controller?.ShownZoom ?? 1;
    }

    /// <summary>Drops all targets, so that the next one added is flown to from where the camera is.</summary>
    public void ClearTargets()
    {
        Stop();
        Targets.Clear();
        current = 0;
    }

    /// <summary>Flies back immediately and raises the current target's leave event.</summary>
    public void Stop()
    {
        if (!IsPlaying || stage == Stage.Return)
            return;
        var left = Targets.ElementAtOrDefault(current);
        current = Targets.Count;
        Begin(Stage.Return);
        left?.Left?.Invoke();
    }

    /// <summary>The view's centre and zoom, given those of the gameplay camera.</summary>
    internal (Vector2 Middle, float Zoom) Advance(float seconds, Vector2 home, float homeZoom)
    {
        time += seconds;
        if (stage == Stage.Return && current < Targets.Count)
            Begin(Stage.Flight);
        if (stage == Stage.Return)
        {
            Show(home, homeZoom, ReturnDuration, ReturnEasing);
            if (time >= ReturnDuration)
                End();
        }
        else if (Targets.ElementAtOrDefault(current) is { Transform: { Owner.IsAlive: true } place } target)
        {
            Show(place.Position, target.Zoom, stage == Stage.Hold ? 0 : target.EaseInDuration, target.Easing);
            if (stage == Stage.Flight && time >= target.EaseInDuration)
            {
                time -= target.EaseInDuration;
                stage = Stage.Hold;
                target.Reached?.Invoke();
            }
            else if (stage == Stage.Hold && time >= target.HoldDuration)
            {
                Continue(target);
            }
        }
        else
        {
            Continue(null);
        }
        return (shown, shownZoom);
    }

    private void Show(Vector2 place, float zoom, float duration, Easing easing)
    {
        var share = duration > 0 ? easing.Evaluate(time / duration) : 1;
        shown = start + (place - start) * share;
        shownZoom = startZoom + (zoom - startZoom) * share;
    }

    private void Continue(CinematicTarget? left)
    {
        current++;
        Begin(current < Targets.Count ? Stage.Flight : Stage.Return);
        left?.Left?.Invoke();
    }

    private void Begin(Stage next) => (stage, time, start, startZoom) = (next, 0, shown, shownZoom);

    private void End()
    {
        IsPlaying = false;
        Finished?.Invoke();
    }
}
