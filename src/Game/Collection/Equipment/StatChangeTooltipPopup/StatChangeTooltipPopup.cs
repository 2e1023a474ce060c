namespace Vitrail.Collection;

/// <summary>Marks the text in whose place <see cref="StatChangeTooltipPopup"/> shows the hero's new power.</summary>
public sealed class PowerLabel : Component;

/// <summary>Shows the hero's new power for a moment. Presses go through it.</summary>
public sealed class StatChangeTooltipPopup : AbsPopup<ShowStatChangeToolTipParameter>
{
    [Child]
    private readonly SceneObject widget;

    [Child]
    private readonly Label lb_text;

    [Child]
    private readonly Label lb_change;

    [Child]
    private readonly SceneObject upArrow;

    [Child]
    private readonly SceneObject downArrow;

    private Type? screen;
    private Label? covered;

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
        Place();
        Get<TweenPlayer>()!.Play();
        screen = PopupManager.FullScreen;
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        covered.IfAlive()?.Alpha = 1;
    }

    /// <summary>In place of the power that the screen shows, which would otherwise stand there twice.</summary>
    private void Place()
    {
        covered = Scenes.FindAll<PowerLabel>().FirstOrDefault(label => Interface.IsOnScreen(label.Owner))?.Get<Label>();
        if (covered == null)
            return;
        covered.Alpha = 0;
        var place = covered.RectIn(null).Center;
        widget.Get<Widget>()!.Anchors.Clear();
        widget.Dock(Pivot.Center, (int)place.X, (int)place.Y);
    }

    /// <summary>Another screen has its buttons there.</summary>
    protected override void OnFrame()
    {
        if (PopupManager.FullScreen != screen)
            Hide();
    }
}
