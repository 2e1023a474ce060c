namespace Vitrail.Tables;

public sealed class BroodShellMoves() : FoeMoves(5003)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.0);
        Passive(1).Placeholder();
    }
}
