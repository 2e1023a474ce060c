namespace Vitrail.Tables;

public sealed class GlassLeechMoves() : FoeMoves(5004)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderBlow(3.7);
        Skill(2).PlaceholderBlow(3.7);
    }
}
