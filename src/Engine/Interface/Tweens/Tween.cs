namespace Vitrail.Engine;

public enum TweenStyle
{
    Once,
    Loop,
    PingPong,
}

/// <summary>
/// Animates from a start to an end in real time, so that it also runs while the game is paused. Playing a disabled tween enables it.
/// </summary>
public abstract class Tween : Component
{
    private float factor,
        waited;

    /// <summary>Seconds.</summary>
    public float Duration { get; set; } = 0.2f;

    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; set; }

    public Easing Easing { get; set; } = Easing.EaseInOutSine;

    /// <summary>Overrides <see cref="Easing"/> if set: progress over normalized time.</summary>
    public Curve? Curve { get; set; }

    public TweenStyle Style { get; set; }

    /// <summary>Selects the group of a <see cref="TweenPlayer"/>.</summary>
    public int Group { get; set; }

    /// <summary>Begins from its start whenever its object becomes active.</summary>
    public bool PlaysOnActivation { get; set; }

    /// <summary>Reached the end or, played backwards, the start.</summary>
    public Listeners<Tween> Finished { get; set; } = new();

    /// <summary>The direction of the last play.</summary>
    public bool IsForward { get; private set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>Plays to the end from the current position.</summary>
    public void PlayForward() => Play(true);

    /// <summary>Plays back to the start from the current position.</summary>
    public void PlayBackward() => Play(false);

    public void Play(bool forward)
    {
        Enabled = true;
        IsForward = forward;
        IsPlaying = true;
        waited = 0;
        if (Duration <= 0 && Delay <= 0)
            Advance(0);
    }

    /// <summary>Plays from the start to the end, regardless of its state.</summary>
    public void Restart()
    {
        ResetToStart();
        PlayForward();
    }

    /// <summary>Shows the start and waits there.</summary>
    public void ResetToStart()
    {
        IsPlaying = false;
        Sample(0);
    }

    /// <summary>Stops at the current value without raising events.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Shows the state at a fraction of the time.</summary>
    public void Sample(float share)
    {
        factor = Math.Clamp(share, 0, 1);
        Apply(Curve?.Sample(factor) ?? Easing.Evaluate(factor));
    }

    /// <summary>A tween of a type on an object, made when it is missing, without its old listeners and ready to be given an end.</summary>
    public static T Begin<T>(SceneObject target, float seconds)
        where T : Tween, new()
    {
        var tween = target.GetOrAdd<T>();
        tween.Duration = seconds;
        tween.Delay = 0;
        tween.Style = TweenStyle.Once;
        tween.Finished.Clear();
        return tween;
    }

    /// <summary>Shows a fraction of the way; easings may reach beyond 0 and 1.</summary>
    protected abstract void Apply(float share);

    protected internal override void OnActivated()
    {
        if (PlaysOnActivation)
            Restart();
    }

    protected internal override void OnFrame()
    {
        if (IsPlaying)
            Advance(Clock.RealDelta);
    }

    private void Advance(float seconds)
    {
        if (waited < Delay)
        {
            waited += seconds;
            if (waited < Delay)
                return;
            seconds = waited - Delay;
        }
        var step = Duration > 0 ? seconds / Duration : 1;
        var next = factor + (IsForward ? step : -step);
        var hasArrived = IsForward ? next >= 1 - 1e-4f : next <= 1e-4f;
        if (!hasArrived)
        {
            Sample(next);
            return;
        }
        if (Style == TweenStyle.Loop && Duration > 0)
        {
            Sample(next - MathF.Floor(next));
            return;
        }
        Sample(IsForward ? 1 : 0);
        if (Style == TweenStyle.PingPong && Duration > 0)
        {
            IsForward = !IsForward;
            return;
        }
        IsPlaying = false;
        Finished.Raise(this);
    }
}
