/*
 * Shows the hero's essences and shards as a strip of cells. Show lists the stacks from the
 * inventory data, hides the whole strip if there are none, and reuses its cells through Fill,
 * which draws each stack with ShowStack. A press opens a tooltip, whose sell action opens the
 * selling popup for that stack.
 */
namespace Vitrail.Collection;

/// <summary>The owned essences and shards. A press on a stack explains it and offers its sale.</summary>
public sealed class InventoryMaterialsView : View
{
    private readonly List<ItemView> cells = [];

    [Child]
    private readonly SceneObject table;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowItemTooltipPopupSignal ShowItemTooltipPopupSignal { get; set; }

    [Inject]
    private ShowSellEquipmentMaterialPopupSignal ShowSellEquipmentMaterialPopupSignal { get; set; }

    public void Show()
    {
        var stacks = ListStacks();
        Owner.Active = stacks.Count > 0;
        cells.Fill(table, AssetPaths.INVENTORY_MATERIAL, stacks, ShowStack);
        // Comes after the fill, because a shorter list can leave the old scroll position past its
        // end.
        Get<ScrollView>()!.ClampToBounds();
    }

    /// <summary>
    /// Stacks with a quantity of zero are skipped. Essences come before all shards, and within each
    /// group the highest rarity is first, with type and then, for shards, visual id settling ties.
    /// </summary>
    private List<AbsItemLogic> ListStacks() =>
        [
            .. from stack in Hero.inventoryData.equipmentEssenceCollectDatas.Values
            where stack.Quantity > 0
            orderby stack.essenceId.rarity descending, stack.essenceId.essenceType
            select new EquipmentEssenceItemLogic(stack, Hero.CharacterId()),
            .. from stack in Hero.inventoryData.equipmentFragmentCollectDatas.Values
            where stack.Quantity > 0
            orderby stack.fragmentId.rarity descending, stack.fragmentId.equipmentType, stack.fragmentId.visualId
            select new EquipmentFragmentItemLogic(stack, Hero.CharacterId()),
        ];

    private void ShowStack(ItemView cell, AbsItemLogic stack)
    {
        stack.Show(cell, ConfigManager);
        cell.EnableCollider();
        // Uses Set because Show can run this again on a kept cell, and the press must lead to the
        // stack drawn now.
        cell.Get<PressArea>()!
            .Clicked.Set(() =>
                ShowItemTooltipPopupSignal.Dispatch(
                    new(cell.Owner, stack.ToReward(), Hero, ConfigManager, showQuantity: false)
                    {
                        quantityText = stack.GetQuantity().ToNumberQuantityFormat(),
                        OnSell = () => ShowSellEquipmentMaterialPopupSignal.Dispatch(new(stack)),
                    }
                )
            );
    }
}
