namespace Vitrail.Lobby;

/// <summary>One hint beside an object of the screen.</summary>
public sealed class TextAnchorPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Flow bubble;

    [Child]
    private readonly Label textTutorial;

    /// <summary>Half the target's size; a target without a widget keeps that of the one before.</summary>
    private Vector2 sizeObjectTarget;

    /// <summary>The gap between the target and the hint.</summary>
    public Vector2 Anchors { get; init; }

    /// <summary>Only the last hint of a tutorial can be closed by the back key.</summary>
    public bool IsLastStep { get; set; }

    protected override bool EnableBack => IsLastStep;

    /// <param name="side">An unknown value centres the hint on the target.</param>
    public void SetText(PivotTutorialText side, string text, Transform target)
    {
        if (target.Owner.Get<Widget>() is { } widget)
            sizeObjectTarget = new Vector2(widget.Width, widget.Height) / 2;
        textTutorial.Text = LocalizationText.GetString(text);
        bubble.Owner.Active = true;
        bubble.Reposition();

        var box = bubble.Get<Widget>()!;
        var way = Enum.IsDefined(side) ? ((Pivot)side).ToFraction() * 2 - new Vector2(1, 1) : Vector2.Zero;
        var distance = Anchors + sizeObjectTarget + new Vector2(box.Width, box.Height) / 2;
        var place = target.Owner.GetInParents<InterfaceView>()!.Transform.ToLocal(target.Position);
        box.Owner.At(place.X + way.X * distance.X, place.Y + way.Y * distance.Y);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) { }
}

public sealed class TextAnchorPopupMediator : Mediator<TextAnchorPopup>
{
    [Inject]
    private ShowStepTutorialSignal ShowStepTutorialSignal { get; set; }

    protected override void OnRegister() => Listen(ShowStepTutorialSignal, view.SetText);
}
