namespace Vitrail.Tables;

public sealed class BrazierMoves() : FoeMoves(4009)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderBurst(2.5);
    }
}
