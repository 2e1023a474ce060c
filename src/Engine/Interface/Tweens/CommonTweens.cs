namespace Vitrail.Engine;

/// <summary>Fades a widget, or else a panel, with all its descendants.</summary>
public sealed class TweenAlpha : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1;

    /// <summary>From how it looks now.</summary>
    public static TweenAlpha Begin(SceneObject target, float seconds, float to)
    {
        var tween = Begin<TweenAlpha>(target, seconds);
        (tween.From, tween.To) = (tween.Value, to);
        tween.Restart();
        return tween;
    }

    private float Value
    {
        get => Get<Widget>()?.Alpha ?? Get<Panel>()?.Alpha ?? 1;
        set
        {
            if (Get<Widget>() is { } widget)
                widget.Alpha = value;
            else if (Get<Panel>() is { } panel)
                panel.Alpha = value;
        }
    }

    protected override void Apply(float share) => Value = Math.Clamp(From + (To - From) * share, 0, 1);
}

public sealed class TweenPosition : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    /// <summary>Units that the way rises above a straight line in its middle; for jumps.</summary>
    public float Arc { get; set; }

    public static TweenPosition Begin(SceneObject target, float seconds, Vector3 to)
    {
        var tween = Begin<TweenPosition>(target, seconds);
        (tween.From, tween.To, tween.Arc) = (target.Transform.LocalPosition, to, 0);
        tween.Restart();
        return tween;
    }

    protected override void Apply(float share) =>
        Transform.LocalPosition = From + (To - From) * share + new Vector3(0, Arc * 4 * share * (1 - share));
}

public sealed class TweenScale : Tween
{
    public Vector3 From { get; set; } = Vector3.One;
    public Vector3 To { get; set; } = Vector3.One;

    public static TweenScale Begin(SceneObject target, float seconds, Vector3 to)
    {
        var tween = Begin<TweenScale>(target, seconds);
        (tween.From, tween.To) = (target.Transform.LocalScale, to);
        tween.Restart();
        return tween;
    }

    protected override void Apply(float share) => Transform.LocalScale = From + (To - From) * share;
}

/// <summary>Turns in the plane, in degrees.</summary>
public sealed class TweenRotation : Tween
{
    public float From { get; set; }
    public float To { get; set; }

    protected override void Apply(float share)
    {
        var euler = Transform.LocalEuler;
        Transform.LocalEuler = new(euler.X, euler.Y, From + (To - From) * share);
    }
}

/// <summary>Tweens a number and passes it to its listeners.</summary>
public sealed class TweenValue : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1;
    public Listeners<float> Changed { get; set; } = new();
    public float Value { get; private set; }

    public static TweenValue Begin(SceneObject target, float seconds, float from, float to, Action<float> show)
    {
        var tween = Begin<TweenValue>(target, seconds);
        (tween.From, tween.To) = (from, to);
        tween.Changed.Set(show);
        tween.Restart();
        return tween;
    }

    protected override void Apply(float share)
    {
        Value = From + (To - From) * share;
        Changed.Raise(Value);
    }
}

/// <summary>Moves a slider or progress bar on the same object.</summary>
public sealed class TweenSlider : Tween
{
    private ProgressBar? slider;

    public float From { get; set; }
    public float To { get; set; } = 1;

    /// <summary>Raised for every value that the tween sets.</summary>
    public Listeners<float> Changed { get; set; } = new();

    public float Value
    {
        get => Slider.Value;
        set
        {
            Slider.Value = value;
            Changed.Raise(value);
        }
    }

    /// <summary>Starts from the slider's current value.</summary>
    public static TweenSlider Begin(SceneObject target, float seconds, float to)
    {
        var tween = Begin<TweenSlider>(target, seconds);
        (tween.From, tween.To) = (tween.Value, to);
        tween.Restart();
        return tween;
    }

    protected override void Apply(float share) => Value = From * (1 - share) + To * share;

    private ProgressBar Slider => slider ??= Get<ProgressBar>()!;
}

/// <summary>Trembles around its place, weaker and weaker.</summary>
public sealed class TweenShake : Tween
{
    private Vector3 rest;
    private bool isAway;

    /// <summary>Units to each side at first.</summary>
    public float Strength { get; set; } = 6;

    /// <summary>Trembles in all.</summary>
    public int Shakes { get; set; } = 10;

    public static TweenShake Begin(SceneObject target, float seconds, float strength, int shakes = 10)
    {
        var tween = Begin<TweenShake>(target, seconds);
        (tween.Strength, tween.Shakes, tween.Easing) = (strength, shakes, Easing.Linear);
        tween.Restart();
        return tween;
    }

    protected override void Apply(float share)
    {
        // A restarted shake first returns to its origin.
        if (!isAway)
            rest = Transform.LocalPosition;
        isAway = share is > 0 and < 1;
        var angle = share * Shakes * MathF.Tau;
        var left = Strength * (1 - share);
        Transform.LocalPosition = !isAway ? rest : rest + new Vector3(MathF.Sin(angle) * left, MathF.Sin(angle * 1.37f + 1) * left * 0.6f);
    }
}

/// <summary>Plays all tweens of a group on an object, and below it when wanted, as one.</summary>
public sealed class TweenPlayer : Component
{
    private int playing;

    /// <summary>Whose tweens; by default the own object's.</summary>
    public SceneObject? Target { get; set; }

    public int Group { get; set; }
    public bool IncludesChildren { get; set; } = true;

    /// <summary>The last tween has finished.</summary>
    public Listeners<TweenPlayer> Finished { get; set; } = new();

    /// <summary>From the start, or backwards from the end.</summary>
    public void Play(bool forward = true)
    {
        var target = Target ?? Owner;
        target.Active = true;
        // Hidden descendants do not animate and are not waited for.
        var tweens = (IncludesChildren ? target.GetAllInChildren<Tween>() : target.Components.OfType<Tween>())
            .Where(tween => tween.Group == Group)
            .ToArray();
        playing = tweens.Length;
        foreach (var tween in tweens)
        {
            tween.Finished -= CountDown;
            tween.Finished += CountDown;
            tween.Sample(forward ? 0 : 1);
            tween.Play(forward);
        }
        if (tweens.Length == 0)
            Finished.Raise(this);
    }

    private void CountDown()
    {
        if (--playing == 0)
            Finished.Raise(this);
    }
}
