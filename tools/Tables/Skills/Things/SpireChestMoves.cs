namespace Vitrail.Tables;

public sealed class SpireChestMoves() : FoeMoves(7001)
{
    protected override void Declare() { }
}
