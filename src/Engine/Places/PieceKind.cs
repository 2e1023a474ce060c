namespace Vitrail.Engine;

/// <summary>What a place can be furnished with.</summary>
public enum PieceKind
{
    // Buildings
    Tower,
    House,
    Kiln,
    Arcade,
    Wall,
    Chimney,
    Pillar,
    Dome,

    // Glass
    Lancet,
    Rose,
    FloatingPane,

    // Growth
    Tree,
    Bramble,
    Reeds,

    // Things
    Lamp,
    Candles,
    Bell,
    Banner,
    Rubble,
    Chain,
    Crate,
    Statue,
}
