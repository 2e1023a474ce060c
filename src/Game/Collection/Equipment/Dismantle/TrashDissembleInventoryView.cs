namespace Vitrail.Collection;

/// <summary>The pieces chosen for dismantling, shown newest first.</summary>
public sealed class TrashDissembleInventoryView(TrashSelectItemSignal trashSelectItemSignal, IDissembleListView inventoryView)
    : IDissembleInventoryView
{
    public List<EquipmentCollectData> AllEquipmentSelect { get; } = [];

    public void SelectEquipment(EquipmentCollectData piece)
    {
        if (!AllEquipmentSelect.Remove(piece))
            AllEquipmentSelect.Add(piece);
        inventoryView.Show([.. Enumerable.Reverse(AllEquipmentSelect)]);
        trashSelectItemSignal.Dispatch(piece);
    }

    /// <summary>The candidate list fills the trash through its callback.</summary>
    public void QuickSelectEquipment() { }

    /// <summary>The candidate list drops its selection on every update, so this one does too: nothing unseen is dismantled.</summary>
    public void UpdateInventory(CharacterEquipmentSubTabType subTab, EquipmentCategory mainTab) => ClearAllSelect();

    public void ClearAllSelect()
    {
        AllEquipmentSelect.Clear();
        inventoryView.Show([]);
    }
}
