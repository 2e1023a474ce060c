/*
 * Keeps the chosen pieces in the order of adding; Add silently ignores a piece that is already
 * listed or that IsCanDissemble rejects.
 */
namespace Vitrail.Collection;

/// <summary>The dismantle list of the run. Opening the inventory empties it.</summary>
public sealed class DissembleEquipmentManager(ConfigManager configManager)
{
    private readonly List<EquipmentCollectData> equipmentCollectDatas = [];

    /// <summary>
    /// This is the live list, not a copy, so adding or removing pieces while looping over it would
    /// make the loop throw.
    /// </summary>
    public IReadOnlyList<EquipmentCollectData> EquipmentCollectDatas => equipmentCollectDatas;

    public void Add(EquipmentCollectData piece)
    {
        if (!equipmentCollectDatas.Contains(piece) && EquipmentUtils.IsCanDissemble(piece, configManager))
            equipmentCollectDatas.Add(piece);
    }

    public void Remove(EquipmentCollectData piece) => equipmentCollectDatas.Remove(piece);

    public void Reset() => equipmentCollectDatas.Clear();
}
