namespace Vitrail.Engine;

/// <summary>
/// Plays named clips on the joints below its object. One clip gives the pose; the ones before it may fade out. Joints
/// that it does not move return to rest, and when the last clip has run out, its pose stays.
/// </summary>
public sealed class ClipPlayer : JointAnimator
{
    /// <summary>Ends the names of queued copies.</summary>
    public const string QueuedEnding = "- Queued";

    private readonly record struct QueuedClip(ClipState State, float Fade);

    private List<ClipState>? states;
    private readonly List<QueuedClip> queue = [];
    private readonly List<ClipEvent> due = [];
    private ClipState? leading;
    private JointPose[] from = [];
    private float fade;
    private float fadeLeft;

    /// <summary>Played as soon as the player is active; null for no autoplay.</summary>
    public string? First { get; set; }

    /// <summary>Begins anew whenever it becomes active, as a pooled effect must.</summary>
    internal bool Restarts { get; set; }

    /// <summary>The stance, determined by the weapon; clips made for it replace the common ones.</summary>
    public string Stance { get; set; } = "";

    /// <summary>All clips in their order, then queued copies.</summary>
    public IReadOnlyList<ClipState> States => OwnStates;

    public int ClipCount => Clips.Clips.Length;

    /// <summary>Any clip plays, fading out included.</summary>
    public bool IsPlayingAny
    {
        get
        {
            foreach (var state in OwnStates)
                if (state.Enabled)
                    return true;
            return false;
        }
    }

    /// <summary>The names of the states that play, in their order.</summary>
    public IEnumerable<string> PlayingNames => OwnStates.Where(state => state.Enabled).Select(state => state.Name);

    private List<ClipState> OwnStates => states ??= [.. Clips.Clips.Select((clip, index) => new ClipState(clip, index, clip.Name))];

    /// <summary>The state of a name; null when there is none.</summary>
    public ClipState? Find(string name)
    {
        foreach (var state in OwnStates)
            if (state.Name == name)
                return state;
        return null;
    }

    public bool Has(string name) => Find(name) != null;

    /// <summary>Queued copies count as the clip they were made from.</summary>
    public bool IsPlaying(string name)
    {
        foreach (var state in OwnStates)
            if (state.Enabled && (state.Name == name || state.Clip.Name == name))
                return true;
        return false;
    }

    /// <summary>
    /// Plays a clip immediately and stops all others. A clip that is already playing continues. Returns false if it does not exist.
    /// </summary>
    public bool Play(string name) => Find(name) is { } state && Start(state, 0);

    /// <summary>Lets a clip take over from the others within some seconds.</summary>
    public bool CrossFade(string name, float seconds = 0.3f) => Find(name) is { } state && Start(state, seconds);

    /// <summary>Plays a copy of the clip once all others have ended, then removes the copy.</summary>
    public ClipState? Queue(string name) => QueueCrossFade(name, 0, startNow: false);

    /// <summary>The same with a fade, or a copy that fades in at once.</summary>
    public ClipState? QueueCrossFade(string name, float seconds = 0.3f, bool startNow = false)
    {
        if (Find(name) is not { } original)
            return null;
        var copy = new ClipState(original.Clip, original.Index, original.Clip.Name + QueuedEnding) { Speed = original.Speed };
        copy.Events.AddRange(original.Events);
        OwnStates.Add(copy);
        if (startNow)
            Start(copy, seconds);
        else
            queue.Add(new(copy, seconds));
        return copy;
    }

    /// <summary>Stops and rewinds a clip with its queued copies.</summary>
    public void Stop(string name)
    {
        for (var i = OwnStates.Count - 1; i >= 0; i--)
            if (OwnStates[i].Name == name || OwnStates[i].Clip.Name == name)
                Stop(OwnStates[i]);
    }

    /// <summary>Removes the copies of a clip that are still waiting.</summary>
    public void Unqueue(string name)
    {
        for (var i = queue.Count - 1; i >= 0; i--)
            if (queue[i].State.Clip.Name == name)
                Stop(queue[i].State);
    }

    /// <summary>Stops everything, what is queued included; the pose stays.</summary>
    public void StopAll()
    {
        for (var i = OwnStates.Count - 1; i >= 0; i--)
            Stop(OwnStates[i]);
    }

    protected internal override void OnActivated()
    {
        base.OnActivated();
        if (Restarts)
            StopAll();
        if (First != null && !IsPlayingAny)
            Play(First);
    }

    private bool Start(ClipState state, float seconds)
    {
        // Runners and flyers start their clip in every frame, so no closure is allocated here.
        for (var i = queue.Count - 1; i >= 0; i--)
            if (queue[i].State == state)
                queue.RemoveAt(i);
        if (leading == state && state.Enabled && seconds > 0)
            return true;
        if (seconds > 0)
        {
            if (from.Length != Pose.Length)
                from = new JointPose[Pose.Length];
            Pose.CopyTo(from, 0);
        }
        fade = fadeLeft = seconds;
        for (var i = OwnStates.Count - 1; i >= 0; i--)
        {
            var other = OwnStates[i];
            if (other == state || !other.Enabled)
                continue;
            if (seconds > 0)
                other.Leaving = MathF.Min(other.Leaving ?? seconds, seconds);
            else
                Stop(other);
        }
        state.Enabled = true;
        state.Leaving = null;
        leading = state;
        return true;
    }

    private void Stop(ClipState state)
    {
        state.Stop();
        if (leading == state)
            leading = null;
        if (!state.IsCopy)
            return;
        state.IsAlive = false;
        OwnStates.Remove(state);
        queue.RemoveAll(waiting => waiting.State == state);
    }

    private protected override void Advance(float seconds)
    {
        fadeLeft = MathF.Max(0, fadeLeft - seconds);
        for (var i = OwnStates.Count - 1; i >= 0; i--)
        {
            var state = OwnStates[i];
            if (!state.Enabled)
                continue;
            var before = state.Time;
            var goesOn = state.Advance(seconds);
            if (state.Events.Count > 0)
                CollectEvents(state, before, goesOn);
            if (state.Leaving is { } left && (state.Leaving = left - seconds) <= 0)
                goesOn = false;
            if (goesOn)
                continue;
            if (state == leading)
                Sample(state);
            Stop(state);
        }
        if (queue.Count > 0 && !IsPlayingAny)
            Start(queue[0].State, queue[0].Fade);
        if (leading != null)
            Sample(leading);
        Write();

        // Raised after the joints are posed, because most events attach something to a joint.
        for (var i = 0; i < due.Count; i++)
            due[i].Raise();
        due.Clear();
    }

    private void Sample(ClipState state)
    {
        Array.Fill(Pose, JointPose.Rest);
        Clips.Sample(state.Index, Stance, state.Time, Pose);
        if (fadeLeft <= 0)
            return;
        var share = 1 - fadeLeft / fade;
        share = share * share * (3 - 2 * share);
        for (var i = 0; i < Pose.Length; i++)
            Pose[i] = JointPose.Blend(from[i], Pose[i], share);
    }

    private void CollectEvents(ClipState state, float before, bool goesOn)
    {
        if (state.Speed == 0)
            return;
        var wrapped = state.Speed > 0 ? state.Time < before : state.Time > before;
        foreach (var happening in state.Events)
        {
            var at = happening.Seconds;
            var passed =
                state.Speed > 0
                    ? wrapped
                        ? at >= before || at < state.Time
                        : at >= before && (at < state.Time || !goesOn)
                    : wrapped
                        ? at <= before || at > state.Time
                        : at <= before && (at > state.Time || !goesOn);
            if (passed)
                due.Add(happening);
        }
    }
}
