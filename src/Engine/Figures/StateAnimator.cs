namespace Vitrail.Engine;

/// <summary>
/// Shows one named state on each of its layers, higher layers over lower ones. For effects and interface pieces,
/// which have a few looks and no queue of movements.
/// </summary>
public sealed class StateAnimator : JointAnimator
{
    [Owned]
    private sealed class Layer
    {
        public ClipState? State;
        public float Weight = 1;
    }

    private readonly List<Layer> layers = [];

    /// <summary>For all states; 0 during a hit stop.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Shown on the lowest layer as soon as the animator is active.</summary>
    public string? First { get; init; }

    public bool Has(string state) => IndexOf(state) >= 0;

    /// <summary>Shows a state from a moment on, 0 at its start, 1 at its end. False without such a state.</summary>
    public bool Play(string state, int layer = 0, float normalizedTime = 0)
    {
        if (IndexOf(state) is not (>= 0 and var index))
            return false;
        LayerAt(layer).State = new(Clips.Clips[index], index, state) { NormalizedTime = normalizedTime };
        return true;
    }

    /// <summary>Plays the state of the trigger's name from its start, on the lowest layer.</summary>
    public bool SetTrigger(string name) => Play(name);

    /// <summary>Ends all states and returns the joints to rest at once.</summary>
    public void Stop()
    {
        layers.Clear();
        Advance(0);
    }

    /// <summary>How much of a layer is seen, 0 to 1.</summary>
    public void SetLayerWeight(int layer, float weight) => LayerAt(layer).Weight = Math.Clamp(weight, 0, 1);

    /// <summary>The state that a layer shows; null before the first.</summary>
    public ClipState? Current(int layer = 0) => layers.ElementAtOrDefault(layer)?.State;

    protected internal override void OnActivated()
    {
        base.OnActivated();
        if (First != null && Current() == null)
            Play(First);
    }

    /// <summary>Resets, so that the animation restarts when the object is reactivated.</summary>
    protected internal override void OnDeactivated()
    {
        base.OnDeactivated();
        layers.Clear();
    }

    private protected override void Advance(float seconds)
    {
        Array.Fill(Pose, JointPose.Rest);
        foreach (var layer in layers)
        {
            if (layer.State is not { } state)
                continue;
            state.Advance(seconds * Speed);
            if (layer.Weight > 0)
                Clips.SampleOver(state.Index, state.Time, layer.Weight, Pose);
        }
        Write();
    }

    private int IndexOf(string state) => Array.FindIndex(Clips.Clips, clip => clip.Name == state);

    private Layer LayerAt(int index)
    {
        while (layers.Count <= index)
            layers.Add(new());
        return layers[index];
    }
}
