namespace Vitrail.Foundation;

/// <summary>A rectangle that is placed by its centre or by its lower left corner.</summary>
public sealed class RectPivotPosition(RectPivotPosition.PivotType pivotType, Vector2 pivotRelativePosition, Vector2 rectDimension)
{
    private Vector2 center = pivotType == PivotType.Center ? pivotRelativePosition : pivotRelativePosition + rectDimension / 2;

    public enum PivotType
    {
        Center = 0,
        BottomLeft = 1,
    }

    public Vector2 RelativePositionOfPivotAt(PivotType type) => type == PivotType.Center ? center : center - rectDimension / 2;

    /// <summary>Takes another size. The lower left corner stays where it is.</summary>
    public RectPivotPosition ChangeDimension(Vector2 dimension)
    {
        center += (dimension - rectDimension) / 2;
        rectDimension = dimension;
        return this;
    }
}
