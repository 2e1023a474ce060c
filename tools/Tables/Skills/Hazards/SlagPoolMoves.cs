namespace Vitrail.Tables;

public sealed class SlagPoolMoves() : FoeMoves(4008)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderBurst(2.5);
    }
}
