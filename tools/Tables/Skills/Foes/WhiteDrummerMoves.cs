namespace Vitrail.Tables;

public sealed class WhiteDrummerMoves() : FoeMoves(7004)
{
    protected override void Declare()
    {
        Attack(1).PlaceholderBlow(2.2);
        Skill(2).PlaceholderShot();
    }
}
