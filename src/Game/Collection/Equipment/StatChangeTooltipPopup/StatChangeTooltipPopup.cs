namespace Vitrail.Collection;

/// <summary>Shows the hero's new power for a moment. Presses go through it.</summary>
public sealed class StatChangeTooltipPopup : AbsPopup<ShowStatChangeToolTipParameter>
{
    [Child]
    private readonly Label lb_text;

    [Child]
    private readonly Label lb_change;

    [Child]
    private readonly SceneObject upArrow;

    [Child]
    private readonly SceneObject downArrow;

    protected override bool EnableBack => true;
    protected override bool AddToListShow => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<TweenPlayer>()!.Finished += () => Hide();
    }

    protected override void OnShowPopup(ShowStatChangeToolTipParameter parameter)
    {
        var change = parameter.cpAfter - parameter.cpBefore;
        lb_text.Text = $"CP: {parameter.cpAfter.ToNumberQuantityFormat()}";
        lb_change.Text = change == 0 ? "" : Math.Abs(change).ToNumberQuantityFormat();
        lb_change.Color = change > 0 ? Look.Growth : Look.Shortage;
        (upArrow.Active, downArrow.Active) = (change > 0, change < 0);
        Get<TweenPlayer>()!.Play();
        PopupManager.UnListenOnHidePopup(HideWithScreen);
        PopupManager.ListenOnHidePopup(HideWithScreen);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        PopupManager.UnListenOnHidePopup(HideWithScreen);
    }

    /// <summary>Other screens have buttons where this one has the hero's power.</summary>
    private void HideWithScreen(AbsPopup popup, bool isReplaced)
    {
        if (popup.GetType().IsDefined(typeof(FullScreenAttribute), inherit: false))
            Hide();
    }
}
