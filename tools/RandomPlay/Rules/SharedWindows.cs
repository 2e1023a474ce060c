/*
 * Reports a reward window that closes during a press and is active again in the same frame.
 * BeforePress notes the open window and its content, the listener notes the closing, and
 * AfterPress puts the two together.
 */
namespace Vitrail.RandomPlay;

/// <summary>One window shows all that a press has brought: closing it does not open the next one.</summary>
internal sealed class SharedWindows : Rule
{
    private RewardPopup? open,
        watched;
    private string shown = "";
    private bool isClosed;

    public override void BeforePress(Moment now, SceneObject? control)
    {
        isClosed = false;
        open = Scenes.FindFirst<RewardPopup>() is { IsActive: true } window ? window : null;
        // Read before the press, because the same window object may show other things afterwards.
        shown = open == null ? "" : ContentOf(open);
        if (open == null || open == watched)
            return;
        watched = open;
        open.AddListenHidePopup(() => isClosed = true);
    }

    public override IEnumerable<string> AfterPress(Moment now)
    {
        if (isClosed && open is { IsAlive: true, IsActive: true })
            yield return $"A second window follows with {ContentOf(open)}, after {shown}";
    }

    private static string ContentOf(RewardPopup window) =>
        string.Join(", ", ScreenReader.ThingsIn(window.Owner).Select(thing => $"{thing.Amount} {thing.Icon}"));
}
