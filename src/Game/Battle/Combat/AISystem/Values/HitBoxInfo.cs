/*
 * Pairs two random ranges into the size of a box. GenerateValue draws both sides anew, while
 * GetValue repeats the last draw and draws only a side that has none yet.
 */
namespace Vitrail.Battle.AI;

/// <summary>A box of random size.</summary>
[WritableMembersOnly]
public sealed class HitBoxInfo
{
    public RandomValue sizeX = new();
    public RandomValue sizeY = new();

    public float MinX => sizeX.MinValue;
    public float MaxX => sizeX.MaxValue;
    public float MinY => sizeY.MinValue;
    public float MaxY => sizeY.MaxValue;

    public Vector2 GenerateValue() => new(sizeX.GenerateValue(), sizeY.GenerateValue());

    public Vector2 GetValue() => new(sizeX.GetValue(), sizeY.GetValue());
}
