namespace Vitrail.Tables;

public sealed class EchoMoves() : FoeMoves(6008)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.1);
        Skill(3).PlaceholderShot();
        Passive(1).Placeholder();
    }
}
