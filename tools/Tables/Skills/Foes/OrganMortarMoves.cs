namespace Vitrail.Tables;

public sealed class OrganMortarMoves() : FoeMoves(5006)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderShot();
        Skill(2).PlaceholderShot();
    }
}
