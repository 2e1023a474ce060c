namespace Vitrail.Tables;

public sealed class LeadedDoorMoves() : FoeMoves(6010)
{
    protected override void Declare() { }
}
