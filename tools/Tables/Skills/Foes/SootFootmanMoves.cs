namespace Vitrail.Tables;

/// <summary>One slow chop. Any hit during the warning stops it, and the axe sticks in the ground long enough for two.</summary>
public sealed class SootFootmanMoves() : FoeMoves(1100)
{
    protected override void Declare() => Attack().Clip("Chop", 44)
        .Warn(3)
        .Lunge(17, 0.5).Swing(19, new(1.7, 110, -35) { Y = 0.8, Flat = 0.95 }, Impact.Light).Effect(20, "DustLand", x: 1.3);
}
