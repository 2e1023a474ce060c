namespace Vitrail.Tables;

public sealed class CrackedSaintMoves() : BossMoves(9101)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.8);
        Skill(1).Power(1.5).PlaceholderShot();
    }
}
