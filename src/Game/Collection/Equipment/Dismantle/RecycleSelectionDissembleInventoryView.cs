namespace Vitrail.Collection;

/// <summary>The candidates for dismantling: pieces that are neither worn nor locked, the weakest first.</summary>
/// <param name="callback">Receives a piece whenever it is selected or unselected.</param>
public sealed class RecycleSelectionDissembleInventoryView(
    Action<EquipmentCollectData> callback,
    IDissembleListView inventoryView,
    MainCharacterData hero,
    ConfigManager configManager
) : IDissembleInventoryView
{
    public const int MaxSelection = 15;

    private List<ICollectData> equipments = [];

    public List<EquipmentCollectData> AllEquipmentSelect { get; } = [];

    public void UpdateInventory(CharacterEquipmentSubTabType subTab, EquipmentCategory mainTab)
    {
        ClearAllSelect();
        var rule = new GetEquipmentByCategoryRule(
            mainTab,
            subTab,
            EquipmentRarityFilter.All,
            checkLock: false,
            hero,
            configManager,
            getAllEquipment: false
        );
        equipments = hero.inventoryData.GetListEquipment(new EquipmentCollectDataComparer(), rule);

        // The sub-tab All lets pieces of every category through, so the worn ones of every tab have to go.
        EquipmentUtils.FilterEquipmentInventory(equipments, EquipmentCategory.All, hero, ignoreEquipped: true, ignoreLock: true);
        equipments.Reverse();
        inventoryView.Show(equipments);
    }

    public void SelectEquipment(EquipmentCollectData piece)
    {
        if (!AllEquipmentSelect.Remove(piece))
            AllEquipmentSelect.Add(piece);
        callback(piece);
    }

    public void QuickSelectEquipment()
    {
        foreach (
            var piece in equipments
                .Cast<EquipmentCollectData>()
                .Except(AllEquipmentSelect)
                .Take(MaxSelection - AllEquipmentSelect.Count)
                .ToList()
        )
        {
            SelectEquipment(piece);
            inventoryView.Mark(piece);
        }
    }

    public void ClearAllSelect()
    {
        AllEquipmentSelect.Clear();
        inventoryView.ClearMarks();
    }
}
