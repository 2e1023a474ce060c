namespace Vitrail.Tables;

public sealed class RustPriestMoves() : FoeMoves(9000)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderShot();
        Remove(SkillCategory.Spawn);
        Spawn(number: 2).Placeholder();
    }
}
