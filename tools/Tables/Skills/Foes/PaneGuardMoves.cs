namespace Vitrail.Tables;

public sealed class PaneGuardMoves() : FoeMoves(1102)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.2);
        Skill(2).PlaceholderShot();
    }
}
