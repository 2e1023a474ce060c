namespace Vitrail.Tables;

public sealed class CrackedSaintMoves() : FoeMoves(9101)
{
    protected override void Declare()
    {
        Shatter("ShatterBoss", "ShatterBoss", frame: 1);
        Attack(1).PlaceholderBlow(2.8);
        Skill(1).Power(1.5).PlaceholderShot();
    }
}
