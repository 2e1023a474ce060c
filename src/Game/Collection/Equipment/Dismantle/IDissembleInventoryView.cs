namespace Vitrail.Collection;

/// <summary>The logic behind one of the two lists of the dismantle screen.</summary>
public interface IDissembleInventoryView
{
    /// <summary>In the order of selection.</summary>
    List<EquipmentCollectData> AllEquipmentSelect { get; }

    void QuickSelectEquipment();

    /// <summary>Selects the piece, or unselects a selected one.</summary>
    void SelectEquipment(EquipmentCollectData piece);

    void UpdateInventory(CharacterEquipmentSubTabType subTab, EquipmentCategory mainTab);

    void ClearAllSelect();
}
