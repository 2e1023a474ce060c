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

    /// <summary>The hint of a battle's action button or of a corner button stands at its left, clear of foes and other buttons.</summary>
    public void PlaceAt(Rect control)
    {
        ShowKey();
        containLabel.Reposition();
        if (Control is GameControls.Confirm or GameControls.Right && !IsInLowerRightCorner(control))
            PlaceAboveOrBelow(control, containLabel.Get<Widget>()!);
        else
            PlaceAtLeft(control, containLabel.Get<Widget>()!);
    }

    private static bool IsInLowerRightCorner(Rect control) =>
        control.Right > Interface.Width / 2f - 2 * ScreenMargin && control.Bottom < 2 * ScreenMargin - Interface.Height / 2f;

    private void PlaceAtLeft(Rect control, Widget box)
    {
        Arrow.LocalEuler = new(0, 0, 90);
        Arrow.Owner.At(control.Left - ArrowOffset, control.Center.Y);
        box.Owner.At(
            control.Left - ArrowRoom - box.Width / 2f,
            MathF.Max(control.Center.Y, (box.Height - Interface.Height) / 2f + ScreenMargin)
        );
    }

    /// <summary>Below if there is room, because what a button confirms usually stands above it.</summary>
    private void PlaceAboveOrBelow(Rect control, Widget box)
    {
        var side = control.Bottom - ArrowRoom - box.Height - ScreenMargin > -Interface.Height / 2f ? -1 : 1;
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
