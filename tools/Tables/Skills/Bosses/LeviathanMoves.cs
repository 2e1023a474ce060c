namespace Vitrail.Tables;

public sealed class LeviathanMoves() : BossMoves(50000)
{
    protected override void Declare()
    {
        Skill(1).Power(1.8).PlaceholderShot();
        Skill(4).Power(0.8).PlaceholderShot();
        Skill(7).PlaceholderShot();
    }
}
