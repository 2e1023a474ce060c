namespace Vitrail.Tables;

public sealed class LeadBoarMoves() : FoeMoves(6011)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.4);
        Skill(1).Power(2).PlaceholderShot();
    }
}
