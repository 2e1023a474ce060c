namespace Vitrail.Battle;

/// <summary>
/// The turn about the vertical axis that a figure's clips show. A flat figure is not really turned, because its joints
/// would leave the places where they are drawn.
/// </summary>
public sealed class DrawnTurn : Component
{
    /// <summary>From 0 up to 360; null until a skill turns the figure.</summary>
    public float? Degrees { get; set; }

    protected override void OnDeactivated() => Degrees = null;
}
