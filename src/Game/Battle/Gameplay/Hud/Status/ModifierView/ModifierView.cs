/*
 * Displays one modifier in a slot that its owner reuses, so Show sets each part anew and Hide only
 * deactivates the object.
 */
namespace Vitrail.Battle;

/// <summary>One status effect of the hero: its icon and the time left.</summary>
public sealed class ModifierView : Component
{
    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_duration;

    /// <summary>
    /// Minutes are rounded down: 125 seconds give "2m" and 60 give "1m", while 45.4 go to
    /// SecondsToString and give "45s".
    /// </summary>
    public static string TimeToStringMsFormat(float seconds) => seconds >= 60 ? $"{(int)seconds / 60}m" : SecondsToString(seconds);

    public static string SecondsToString(float seconds) => seconds < 1 ? $"{seconds.ToReadable("0.0")}s" : $"{seconds:0}s";

    public void Show(ModifierVisualInfo info)
    {
        Owner.Active = true;
        sp_icon.Show(AtlasNames.ICON_SKILL, info.IconName);
        lb_duration.Owner.Active = info.IsAvailableShowTime;
        lb_duration.Text = TimeToStringMsFormat(info.TimeRemaining);
    }

    public void Hide() => Owner.Active = false;
}
