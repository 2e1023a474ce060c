/*
 * Shows one short message and hides itself when its tweens finish. The sound is stored before
 * showing, then the text, position and tween lengths are set and playback starts.
 */
namespace Vitrail.Shell;

/// <summary>A message that fades by itself; a later one takes its place.</summary>
[StaysOverScreens]
public sealed class TooltipPopup : AbsPopup<ShowTooltipParameter>
{
    /// <summary>Units above the lower edge.</summary>
    private const int BottomOffset = 20;

    private const float MinSeconds = 2.2f,
        SecondsToNotice = 0.8f,
        SecondsPerLetter = 0.05f;

    [Child]
    private readonly Widget widget;

    [Child]
    private readonly Widget anchor;

    [Child]
    private readonly Label lb_text;

    private CustomSound customSound;
    private TweenPlayer PlayTween;

    protected override bool EnableBack => true;
    /// <summary>
    /// Left off the popup list, so a passing message does not take the back key from the popup
    /// beneath it.
    /// </summary>
    protected override bool AddToListShow => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        customSound = Owner.GetOrAdd<CustomSound>();
        PlayTween = Get<TweenPlayer>()!;
        PlayTween.Finished += Hide;
    }

    protected override void OnBeforeShowPopup(ShowTooltipParameter parameter) => customSound.sfx = parameter.Sfx;

    protected override void OnShowPopup(ShowTooltipParameter parameter)
    {
        lb_text.Text = parameter.text;
        anchor.Anchors.Bottom.SetToScreen(parameter.isBottom ? 0 : 0.5f, parameter.isBottom ? BottomOffset : 0);
        anchor.Get<Flow>()!.Reposition();
        anchor.UpdateAnchors();
        widget.Alpha = 1;
        // Longer texts stay longer: 40 letters give 0.8 + 40 * 0.05 = 2.8 seconds, while 28 or
        // fewer stay at the 2.2-second minimum.
        foreach (var tween in widget.Owner.Components.OfType<Tween>())
            tween.Duration = MathF.Max(MinSeconds, SecondsToNotice + SecondsPerLetter * parameter.text.Length);
        PlayTween.Play();
    }
}
