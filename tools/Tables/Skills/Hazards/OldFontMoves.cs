namespace Vitrail.Tables;

public sealed class OldFontMoves() : FoeMoves(5008)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderBurst(2.5);
    }
}
