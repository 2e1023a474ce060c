namespace Vitrail.Tables;

public sealed class KilnBatMoves() : FoeMoves(4007)
{
    protected override void Declare()
    {
        Skill(1).Power(1.2).PlaceholderShot(angle: -25);
    }
}
