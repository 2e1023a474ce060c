namespace Vitrail.Lobby;

/// <summary>The limits of an inventory.</summary>
public static class InventoryUtils
{
    private const string KEY_BUY_SLOT_INVENTORY = "buy_slot_inventory";
    private const string KEY_BUY_SLOT_PET = "buy_slot_pet";

    /// <summary>How often more room was bought.</summary>
    public static int GetCountBuy(SlotInventoryType type, MainCharacterData hero) =>
        hero.FindByKey(KeyOf(type), out var count) ? count.IntValue : 0;

    public static void SaveLogBuySlot(SlotInventoryType type, MainCharacterData hero) =>
        hero.SetKeyValue(new(KeyOf(type), GetCountBuy(type, hero) + 1));

    /// <summary>
    /// Continues if there is room for more equipment. Otherwise offers to expand the inventory; if the player declines, a message explains
    /// why it cannot continue.
    /// </summary>
    /// <param name="onFailed">Runs if the inventory is full and <paramref name="showPopupBuy"/> is false.</param>
    public static void CheckInventoryIsFull(
        InjectionBinder binder,
        MainCharacterData hero,
        Action onSuccess,
        Action? onBuySuccess = null,
        Action<bool>? onBuyFailed = null,
        bool showPopupBuy = true,
        bool showTooltip = true,
        Action? onFailed = null
    )
    {
        if (!hero.inventoryData.IsFullEquipment())
        {
            onSuccess();
            return;
        }
        if (!showPopupBuy)
        {
            onFailed?.Invoke();
            ReportFull();
            return;
        }
        binder
            .GetInstance<ShowBuySlotInventorySignal>()
            .Dispatch(
                SlotInventoryType.Equipment,
                hasBought =>
                {
                    if (hasBought && !hero.inventoryData.IsFullEquipment())
                    {
                        onBuySuccess?.Invoke();
                        return;
                    }
                    onBuyFailed?.Invoke(hasBought);
                    ReportFull();
                }
            );

        void ReportFull()
        {
            if (showTooltip)
                binder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.INVENTORY_FULL));
        }
    }

    private static string KeyOf(SlotInventoryType type) => type == SlotInventoryType.Pet ? KEY_BUY_SLOT_PET : KEY_BUY_SLOT_INVENTORY;
}
