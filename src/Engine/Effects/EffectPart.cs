namespace Vitrail.Engine;

/// <summary>
/// Something of an effect that runs on game time and draws itself. It starts whenever its object becomes active, so
/// that pooled effects need no more than that.
/// </summary>
public abstract class EffectPart : Renderer
{
    private float elapsed;

    /// <summary>Seconds until the part restarts or has done its work.</summary>
    public float Duration { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Seconds between <see cref="Play"/> and the first thing to be seen.</summary>
    public float Delay { get; set; }

    /// <summary>Starts by itself with its object.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>How fast the part's time passes; 0 holds it.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Was started and has neither ended nor been stopped; a paused part counts as playing.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Seconds since the start, the delay not counted; below 0 while it lasts.</summary>
    public float Elapsed => elapsed - Delay;

    /// <summary>Starts from the beginning, or goes on when paused. Nothing happens while it plays.</summary>
    public void Play(bool withChildren = true)
    {
        if (withChildren)
            ForChildren(static part => part.Play(false));
        if (IsPaused)
            IsPaused = false;
        else if (!IsPlaying)
        {
            IsPlaying = true;
            elapsed = 0;
            Begin();
        }
    }

    public void Pause(bool withChildren = true)
    {
        if (withChildren)
            ForChildren(static part => part.Pause(false));
        if (IsPlaying)
            IsPaused = true;
    }

    /// <summary>Stops emitting; what is already alive plays to its end.</summary>
    public void Stop(bool withChildren = true)
    {
        if (withChildren)
            ForChildren(static part => part.Stop(false));
        IsPlaying = IsPaused = false;
    }

    /// <summary>Removes what is still visible.</summary>
    public void Clear(bool withChildren = true)
    {
        if (withChildren)
            ForChildren(static part => part.Clear(false));
        OnCleared();
    }

    public void Restart(bool withChildren = true)
    {
        Stop(withChildren);
        Clear(withChildren);
        Play(withChildren);
    }

    /// <summary>Seconds until the part is no longer visible, if it does not loop.</summary>
    public virtual float Length => Delay + Duration;

    /// <summary>Still has something to show or to do.</summary>
    public virtual bool IsBusy => IsPlaying;

    internal override void DrawVisible(DrawList list, Camera camera)
    {
        if (Effects.AreVisible)
            base.DrawVisible(list, camera);
    }

    /// <summary>Called when the part starts.</summary>
    protected virtual void Begin() { }

    /// <summary>Called once a frame with the part's own seconds, also after <see cref="Stop"/>.</summary>
    protected virtual void Advance(float seconds) { }

    protected virtual void OnCleared() { }

    protected internal override void OnActivated()
    {
        base.OnActivated();
        if (!PlaysAtOnce)
            return;
        IsPlaying = IsPaused = false;
        Play(false);
    }

    protected internal override void OnDeactivated()
    {
        base.OnDeactivated();
        IsPlaying = IsPaused = false;
        OnCleared();
    }

    /// <summary>Runs last in the frame, when the part's parent has its final pose.</summary>
    protected internal override void OnPoseFrame()
    {
        if (IsPaused)
            return;
        var seconds = Clock.Delta * TimeScale;
        elapsed += seconds;
        Advance(seconds);
        if (!IsPlaying || Elapsed < Duration)
            return;
        if (!Loop)
            IsPlaying = false;
        else
        {
            elapsed = Duration > 0 ? Delay + Elapsed % Duration : Delay;
            Begin();
        }
    }

    /// <summary>The child of a name, made at a place of its own when it is missing: an end that others may move.</summary>
    protected SceneObject ChildAt(string name, Vector2 place)
    {
        if (Owner.FindChild(name) is { } known)
            return known;
        var made = SceneObject.Create(name, Owner);
        made.Transform.LocalPosition = place;
        return made;
    }

    private void ForChildren(Action<EffectPart> call)
    {
        foreach (var child in Owner.Children)
        foreach (var part in child.GetAllInChildren<EffectPart>())
            call(part);
    }
}
