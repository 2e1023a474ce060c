namespace Vitrail.Tables;

public sealed class HandThatStruckMoves() : BossMoves(70030)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(3.4);
        Skill(1).Power(1.5).PlaceholderShot();
        Skill(2).Power(1.8).PlaceholderShot();
        Skill(3).Power(1.4).PlaceholderShot();
        Skill(4).Power(2.5).PlaceholderShot();
    }
}
