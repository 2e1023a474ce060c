namespace Vitrail.Tables;

/// <summary>Bars the way until it is broken, while shots pass through it. Its figure carries the <see cref="Barricade"/>.</summary>
public sealed class LeadedDoorMoves() : FoeMoves(6010)
{
    protected override void Declare() => Shatter("Bosses/FrameBurst", "ShatterLarge2", frame: 0).Shake(0);
}
