namespace Vitrail.Tables;

public sealed class EmberHopperMoves() : FoeMoves(4006)
{
    protected override void Declare()
    {
        Skill(1, level: 1).PlaceholderBlow(4.2);
        Skill(1, level: 2).PlaceholderBlow(4.2);
        Passive(1).Power(2).Placeholder();
    }
}
