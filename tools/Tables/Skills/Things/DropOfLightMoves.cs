namespace Vitrail.Tables;

public sealed class DropOfLightMoves() : FoeMoves(101)
{
    protected override void Declare() { }
}
