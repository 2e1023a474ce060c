namespace Vitrail.Tables;

public sealed class SteamVentMoves() : FoeMoves(4005)
{
    protected override void Declare()
    {
        Skill(1).PlaceholderBurst(2.5);
    }
}
