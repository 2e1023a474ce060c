namespace Vitrail.Lobby;

/// <summary>An arrow at a control, and behind it a text with the key or gamepad button that presses the control.</summary>
public sealed class TutorialHint : Component
{
    private const int ArrowRoom = 62,
        ArrowOffset = 26,
        ScreenMargin = 16;

    [Child]
    private readonly Transform Arrow;

    [Child]
    private readonly Flow containLabel;

    [Child]
    private readonly Label lbDescription;

    [Child]
    private readonly Label lb_keyCap;

    [Child]
    private readonly SceneObject lb_orClick;

    /// <summary>One of <see cref="GameControls"/>.</summary>
    public string Control { get; private set; } = GameControls.Confirm;

    public void Show(string textKey, string control)
    {
        Control = control;
        Owner.Active = false;
        Owner.Active = true;
        lbDescription.Text = textKey == "" ? "" : LocalizationText.GetString(textKey);
    }

    /// <summary>
    /// Above a control only if there is no room below it or at its left, because what a button confirms usually stands above it. The hint
    /// of a battle's action button stands at its left, where it covers no foe.
    /// </summary>
    public void PlaceAt(Rect control)
    {
        ShowKey();
        containLabel.Reposition();
        var box = containLabel.Get<Widget>()!;
        var fitsBelow = control.Bottom - ArrowRoom - box.Height - ScreenMargin > -Interface.Height / 2f;
        var fitsLeft = control.Left - ArrowRoom - box.Width - ScreenMargin > -Interface.Width / 2f;
        if (fitsLeft && (!fitsBelow || Control != GameControls.Confirm))
            PlaceAtLeft(control, box);
        else
            PlaceAboveOrBelow(control, box, side: fitsBelow ? -1 : 1);
    }

    private void PlaceAtLeft(Rect control, Widget box)
    {
        Arrow.LocalEuler = new(0, 0, 90);
        Arrow.Owner.At(control.Left - ArrowOffset, control.Center.Y);
        box.Owner.At(
            control.Left - ArrowRoom - box.Width / 2f,
            MathF.Max(control.Center.Y, (box.Height - Interface.Height) / 2f + ScreenMargin)
        );
    }

    private void PlaceAboveOrBelow(Rect control, Widget box, int side)
    {
        var edge = side > 0 ? control.Top : control.Bottom;
        Arrow.LocalEuler = new(0, 0, side > 0 ? 0 : 180);
        Arrow.Owner.At(control.Center.X, edge + side * ArrowOffset);
        var maxX = MathF.Max(0, (Interface.Width - box.Width) / 2f - ScreenMargin);
        box.Owner.At(Math.Clamp(control.Center.X, -maxX, maxX), edge + side * (ArrowRoom + box.Height / 2f));
    }

    private void ShowKey()
    {
        var isStick = Input.UsesPad && Control == GameControls.Right;
        lb_keyCap.Text = isStick ? Key.PadLeftStick.Label() : Controls.LabelOf(Control);
        lb_orClick.Active = !Input.UsesPad;
    }
}
