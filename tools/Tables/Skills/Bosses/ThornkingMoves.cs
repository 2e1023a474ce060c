namespace Vitrail.Tables;

public sealed class ThornkingMoves() : BossMoves(60020)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(3.4);
        Skill(1).Power(1.4).PlaceholderShot();
        Skill(2).Power(1.8).PlaceholderShot();
        Skill(3).Power(1.2).PlaceholderShot();
        Passive(1).Placeholder();
    }
}
