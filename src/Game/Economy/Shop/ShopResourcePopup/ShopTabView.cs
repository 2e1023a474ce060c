/*
 * Draws one row of the shop's tab column: visibility, highlight, notification dot and fold arrow.
 * It holds no selection of its own; ShopTabController passes the state in.
 */
namespace Vitrail.Economy;

public sealed class ShopTabView(ShopTabType tab) : Component
{
    private const float TurnSeconds = 0.15f,
        FoldedDegrees = 90;

    [Child]
    private readonly SceneObject icon_notify;

    [Child]
    private readonly SceneObject? arrow;

    /// <summary>
    /// Follows the arrow at each step of the tween, so a turn begun midway starts from the angle on
    /// screen.
    /// </summary>
    private float arrowDegrees;

    public ShopTabType ShopTabType { get; } = tab;
    public Button Button => Get<Button>()!;

    public void Show(bool isShown, bool isHighlighted, bool hasDot)
    {
        Owner.Active = isShown;
        Get<Toggle>()!.Start(isHighlighted);
        icon_notify.Active = hasDot;
    }

    public void TurnArrow(bool isOpen)
    {
        if (arrow != null)
            TweenValue.Begin(
                arrow,
                TurnSeconds,
                arrowDegrees,
                isOpen ? 0 : FoldedDegrees,
                degrees => arrow.Transform.LocalEuler = new(0, 0, arrowDegrees = degrees)
            );
    }

    /// <summary>Only the controller decides which tab is highlighted.</summary>
    protected override void OnCreated() => Get<Toggle>()!.Validate = _ => false;
}
