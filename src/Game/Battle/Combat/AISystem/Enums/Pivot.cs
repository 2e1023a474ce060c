namespace Vitrail.Battle.AI;

/// <summary>A part of the view.</summary>
public enum Pivot
{
    Left = 0,
    Center = 1,
    Right = 2,
}
