namespace Vitrail.Bot;

/// <summary>Presses the keys of the player's controls, no faster than fingers can.</summary>
internal sealed class Hands
{
    private const int FramesDown = 3,
        FramesBetweenTaps = 8;

    private readonly Dictionary<string, int> framesSinceTap = [];
    private readonly HashSet<string> held = [];
    private readonly HashSet<string> wanted = [];

    /// <summary>Holds a direction for this frame: -1 left, 1 right.</summary>
    public void Steer(int side) => wanted.Add(side < 0 ? GameControls.Left : GameControls.Right);

    /// <summary>Holds a button for this frame.</summary>
    public void Hold(string control) => wanted.Add(control);

    /// <summary>Does nothing while the last tap of the control is too recent.</summary>
    public void Tap(string control) => framesSinceTap.TryAdd(control, 0);

    /// <summary>Feeds this frame's presses, and releases every key that is no longer wanted.</summary>
    public void Apply()
    {
        foreach (var (control, frames) in framesSinceTap.ToArray())
        {
            if (frames < FramesDown)
                wanted.Add(control);
            if (++framesSinceTap[control] >= FramesBetweenTaps)
                framesSinceTap.Remove(control);
        }
        foreach (var control in held.Except(wanted))
            Feed(control, isDown: false);
        foreach (var control in wanted.Except(held))
            Feed(control, isDown: true);
        held.Clear();
        held.UnionWith(wanted);
        wanted.Clear();
    }

    public void ReleaseAll()
    {
        framesSinceTap.Clear();
        wanted.Clear();
        Apply();
    }

    private static void Feed(string control, bool isDown) => Input.Feed(Controls.KeysOf(control)[0], isDown);
}
