namespace Vitrail.Tables;

public sealed class CandleSisterMoves() : FoeMoves(5005)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderShot();
        Skill(2).PlaceholderShot();
    }
}
