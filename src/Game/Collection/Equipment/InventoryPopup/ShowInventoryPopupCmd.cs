/*
 * Opens the inventory popup on the tab carried by the dispatched parameter. Execute wraps the base
 * command, which does the showing, between a reset of the dissemble manager and a time stamp on
 * the hero's inventory data.
 */
namespace Vitrail.Collection;

public sealed class ShowInventoryPopupSignal : Signal<ShowInventoryPopupParameter>;

public sealed class ShowInventoryPopupParameter(InventoryTab tab) : AbsShowPopupParameter
{
    public InventoryTab InventoryTab { get; } = tab;
}

public sealed class ShowInventoryPopupCmd : AbsShowPopupCmd<InventoryPopup, ShowInventoryPopupParameter>
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private DissembleEquipmentManager DissembleEquipmentManager { get; set; }

    public override void Execute()
    {
        DissembleEquipmentManager.Reset();
        base.Execute();
        // Written last, so code that runs inside base.Execute still reads the time of the previous
        // opening.
        Hero.inventoryData.lastTimeOpenInventory = TimeUtils.CurrentUtcTimeInSecond();
    }

    protected override string GetAssetPath() => AssetPaths.INVENTORY_POPUP;
}
