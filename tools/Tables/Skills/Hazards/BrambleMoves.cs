namespace Vitrail.Tables;

public sealed class BrambleMoves() : FoeMoves(6009)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderBurst(2.5);
    }
}
