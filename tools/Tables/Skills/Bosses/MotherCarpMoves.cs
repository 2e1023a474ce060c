namespace Vitrail.Tables;

public sealed class MotherCarpMoves() : BossMoves(50010)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(3.2);
        Skill(1).Power(1.5).PlaceholderShot();
        Skill(2).Power(2).PlaceholderShot();
        Skill(3).Power(1.2).PlaceholderShot();
    }
}
