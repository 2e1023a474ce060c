namespace Vitrail.Collection;

/// <summary>Which cells of a dismantle list are marked; the recycled cells look it up.</summary>
public sealed class DissembleEquipmentContainer
{
    private readonly HashSet<int> equipped = [];

    public bool IsActiveSelect(EquipmentCollectData? piece) => piece != null && equipped.Contains(piece.collectId);

    public void SetActiveSelect(EquipmentCollectData? piece, bool active)
    {
        if (piece == null)
            return;
        if (active)
            equipped.Add(piece.collectId);
        else
            equipped.Remove(piece.collectId);
    }

    public int Count() => equipped.Count;

    public void Clear() => equipped.Clear();
}
