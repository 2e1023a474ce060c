namespace Vitrail.Tables;

public sealed class GlassblowerMoves() : BossMoves(40012)
{
    protected override void Declare()
    {
        Skill(1).Power(1.4).PlaceholderShot();
        Skill(2).Power(1.2).PlaceholderBlow(4.2);
        Skill(3).Power(2).PlaceholderShot();
        Passive(1).Placeholder();
    }
}
