namespace Vitrail.Tables;

public sealed class SootFootmanMoves() : FoeMoves(1100)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.1);
    }
}
