/*
 * Draws an action's price for three kinds of cost: plain items, equipment essences and catalysts.
 * Each method sets the icon through the base class, which also activates and fits it, and then
 * writes the shortened number. Nothing here spends anything or handles a click.
 */
namespace Vitrail.Lobby;

/// <summary>An action and its price in items or materials. Templates get one from <c>Kit.CostButton</c>.</summary>
public sealed class ButtonWithPrice : AbsPriceButton
{
    [Child]
    public Label lb_button;

    public void Show(ItemType itemType, int price)
    {
        switch (itemType)
        {
            case ItemType.Blood:
                SetIcon(CountedReward.Blood);
                break;
            case ItemType.Soul:
                SetIcon(CountedReward.Soul);
                break;
            case ItemType.Nectar:
                SetIcon(CountedReward.Nectar);
                break;
            case ItemType.Oculus:
                SetIcon(CountedReward.Oculus);
                break;
            case ItemType.ResurrectPotion:
                SetIcon(AtlasNames.SHOP_ICON, $"{IconNames.ICON_POTION}resurrect_1");
                break;
            case ItemType.RecurringEventToken:
                SetEventTokenIcon();
                break;
            default:
                // Returns before the text is written, so an unsupported item leaves the former
                // icon and price on the button.
                Log.Error($"Not define itemtype {itemType}");
                return;
        }
        lb_price.Text = price.ToNumberQuantityFormat();
    }

    /// <summary>Returns whether the hero owns more than the price; otherwise the price is red.</summary>
    public bool ShowEssencePrice(EquipmentEssenceId essenceId, int price, MainCharacterData hero)
    {
        var hasEnough = hero.inventoryData.GetEquipmentEssenceCollectData(essenceId).Quantity > price;
        // The quantity above is looked up by the full id, but the icon by type alone: Common is
        // put in for the rarity, so all rarities of a type share one picture.
        SetIcon(AtlasNames.SHOP_ICON, EquipmentUtils.GetEquipmentEssenceIcon(new(essenceId.essenceType, Rarity.Common)));
        lb_price.Text = price.ToNumberQuantityFormat();
        // Set in both cases, so a button that is shown again loses the red once the hero has
        // enough.
        lb_price.Color = hasEnough ? Look.Cream : Look.Shortage;
        return hasEnough;
    }

    public void ShowCatalystPrice(EquipmentCatalystId catalystId, int price)
    {
        // As with essences, the picture depends on the type and not on the rarity.
        SetIcon(AtlasNames.SHOP_ICON, EquipmentUtils.GetEquipmentCatalystIcon(new(catalystId.catalystType, Rarity.Common)));
        lb_price.Text = price.ToNumberQuantityFormat();
    }
}
