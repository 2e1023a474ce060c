/*
 * Names the outlines of a highlight and the places of a hint around its target.
 */
namespace Vitrail.Lobby;

public enum ShapePointType
{
    CIRCLE = 0,
    RHOMBUS = 1,
    RECTANGLE = 2,
}

/// <summary>
/// TextAnchorPopup casts these values to Pivot, so the numbers must stay in step with that enum.
/// </summary>
public enum PivotTutorialText
{
    TopLeft = 0,
    Top = 1,
    TopRight = 2,
    Left = 3,
    Center = 4,
    Right = 5,
    BottomLeft = 6,
    Bottom = 7,
    BottomRight = 8,
}
