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

    private Type? screen;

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
        screen = PopupManager.FullScreen;
    }

    /// <summary>Another screen has its buttons there.</summary>
    protected override void OnFrame()
    {
        if (PopupManager.FullScreen != screen)
            Hide();
    }
}
