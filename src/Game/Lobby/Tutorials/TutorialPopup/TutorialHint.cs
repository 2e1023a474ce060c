namespace Vitrail.Lobby;

/// <summary>An arrow at a control, and behind it a text with the key or gamepad button that presses the control.</summary>
public sealed class TutorialHint : Component
{
    private const int ArrowRoom = 52,
        ArrowOffset = 26,
        ScreenMargin = 16,
        ButtonGap = 10,
        HeaderHeight = 78,
        HeaderGap = 4;

    private static readonly Insets Padding = new(22, 14),
        OneLinePadding = new(18, 6);

    [Child]
    private readonly Transform Arrow;

    [Child]
    private readonly Flow containLabel;

    [Child]
    private readonly SceneObject line;

    [Child]
    private readonly SceneObject lines;

    [Child]
    private readonly SceneObject key;

    [Child]
    private readonly Label lbDescription;

    [Child]
    private readonly Label lb_keyCap;

    [Child]
    private readonly SceneObject lb_orClick;

    private Rect? placedAt;
    private Spot spot;

    /// <summary>One of <see cref="GameControls"/>.</summary>
    public string Control { get; private set; } = GameControls.Confirm;

    private bool IsInBattle => Control != GameControls.Confirm;

    public void Show(string textKey, string control)
    {
        (Control, placedAt) = (control, null);
        Owner.Active = false;
        Owner.Active = true;
        lbDescription.Text = textKey == "" ? "" : LocalizationText.GetString(textKey);
    }

    /// <summary>
    /// Below or at the left where there is room, because what a button confirms usually stands above it, and beside the other buttons; if they
    /// are in the way, at the left of their row. Where it would cover a text, it is one line. The hint of a battle's controls stands in their
    /// row, where it covers no foe. In a screen's header it takes the place of the title.
    /// </summary>
    public void PlaceAt(Rect control)
    {
        ShowKey();
        if (placedAt != control)
            (placedAt, spot) = (control, ChooseSpot(control));
        var place = BoxAt(spot, control, Arrange(spot.IsOneLine)).Center;
        containLabel.Owner.At(place.X, place.Y);
        PlaceArrow(control);
    }

    private Widget Arrange(bool isOneLine)
    {
        lb_orClick.Active = !Input.UsesPad && !isOneLine;
        key.Parent = isOneLine ? line : lines;
        containLabel.Padding = isOneLine ? OneLinePadding : Padding;
        containLabel.Reposition();
        return containLabel.Get<Widget>()!;
    }

    /// <summary>The controls for running show the way with an arrow of their own.</summary>
    private void PlaceArrow(Rect control)
    {
        var (side, place) = ArrowAt(spot, control);
        Arrow.LocalEuler = new(0, 0, side.X != 0 ? -90 * side.X : 90 - 90 * side.Y);
        Arrow.Owner.At(place.X, place.Y);
        Arrow.Owner.Active =
            !IsInHeader(control) && !(IsInBattle && side.X > 0) && Interface.ScreenRect.Inflated(-ScreenMargin).Contains(place);
    }

    private (Vector2 Side, Vector2 Place) ArrowAt(Spot spot, Rect control)
    {
        // Below the controls of a battle is no room.
        var side = spot.Distance > ArrowRoom && !IsInBattle ? Vector2.Down : spot.Side;
        var reach = new Vector2(control.Width / 2 + ArrowOffset, control.Height / 2 + ArrowOffset);
        return (side, control.Center + new Vector2(side.X * reach.X, side.Y * reach.Y));
    }

    private bool IsInHeader(Rect control) => !IsInBattle && control.Center.Y > Interface.ScreenRect.Top - HeaderHeight;

    private Spot ChooseSpot(Rect control)
    {
        if (IsInHeader(control))
            return new(control.Center.X < Interface.ScreenRect.Center.X ? Vector2.Right : Vector2.Left, HeaderGap, IsOneLine: true);
        var others = new ShownParts(Owner.GetInParents<TutorialPopup>()!.Owner, except: control);
        return new[] { false, true }.SelectMany(FindSpots).MinBy(each => each.Covered).Spot;

        IEnumerable<(Spot Spot, float Covered)> FindSpots(bool isOneLine)
        {
            var box = Arrange(isOneLine);
            Spot[] spots = IsInBattle
                ? [BehindRow(control, others.Buttons, box), new(Vector2.Down), new(Vector2.Right), new(Vector2.Up)]
                : [new(Vector2.Down), new(Vector2.Left), BehindRow(control, others.Buttons, box), new(Vector2.Up), new(Vector2.Right)];
            return
            [
                .. from spot in spots
                    .Where(each => !BoxAt(each, control, box).Overlaps(control.Inflated(ArrowOffset)))
                    .DefaultIfEmpty(new(Vector2.Up))
                let arrow = Rect.Around(ArrowAt(spot, control).Place, ArrowOffset, ArrowOffset)
                select (spot with { IsOneLine = isOneLine }, others.CoveredBy(BoxAt(spot, control, box)) + others.CoveredBy(arrow)),
            ];
        }
    }

    /// <summary>At the left of all buttons that stand at the control's left.</summary>
    private Spot BehindRow(Rect control, List<Rect> buttons, Widget box)
    {
        var spot = new Spot(Vector2.Left);
        while (
            buttons.Exists(button => button.Inflated(ButtonGap).Overlaps(BoxAt(spot, control, box)))
            && control.Left - spot.Distance > ScreenMargin
        )
            spot = spot with { Distance = spot.Distance + ScreenMargin };
        return spot;
    }

    /// <summary>Moved into the screen, which may push it over the control.</summary>
    private Rect BoxAt(Spot spot, Rect control, Widget box)
    {
        var (side, distance) = (
            spot.Side,
            new Vector2(control.Width / 2 + spot.Distance + box.Width / 2f, control.Height / 2 + spot.Distance + box.Height / 2f)
        );
        var room = Interface.ScreenRect.Inflated(IsInHeader(control) ? -HeaderGap : -ScreenMargin);
        var center = control.Center + new Vector2(side.X * distance.X, side.Y * distance.Y);
        return Rect.Around(
            new(
                Keep(center.X, room.Left + box.Width / 2f, room.Right - box.Width / 2f),
                Keep(center.Y, room.Bottom + box.Height / 2f, room.Top - box.Height / 2f)
            ),
            box.Width,
            box.Height
        );

        static float Keep(float value, float min, float max) => Math.Clamp(value, MathF.Min(min, max), MathF.Max(min, max));
    }

    private void ShowKey()
    {
        var isStick = Input.UsesPad && Control == GameControls.Right;
        lb_keyCap.Text = isStick ? Key.PadLeftStick.Label() : Controls.LabelOf(Control);
    }

    /// <summary>Where the text stands.</summary>
    /// <param name="Distance">From the control.</param>
    /// <param name="IsOneLine">The key stands behind the text, not below it.</param>
    private readonly record struct Spot(Vector2 Side, float Distance = ArrowRoom, bool IsOneLine = false);
}
