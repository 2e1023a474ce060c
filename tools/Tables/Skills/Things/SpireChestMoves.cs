namespace Vitrail.Tables;

/// <summary>Beaten like a foe, it springs open and spills its treasure before it shatters.</summary>
public sealed class SpireChestMoves() : FoeMoves(7001)
{
    private const int Opens = 5, Shatters = 32;

    protected override void Declare() =>
        Shatter("Shatter", "ShatterSmall1", Shatters).Sound(0, "ChestOpen").Effect(Opens, "Foes/Treasure", y: 0.8);
}
