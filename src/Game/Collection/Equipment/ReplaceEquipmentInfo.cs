namespace Vitrail.Collection;

/// <summary>The look that a hero's model wears in one slot; without one it wears the default.</summary>
public sealed class ReplaceEquipmentInfo
{
    public ReplaceEquipmentInfo() { }

    public ReplaceEquipmentInfo(int visualId, Rarity rarity)
    {
        VisualId = visualId;
        Rarity = rarity;
        enable = true;
    }

    public Rarity Rarity { get; }
    public int VisualId { get; }
    public bool enable { get; }
}
