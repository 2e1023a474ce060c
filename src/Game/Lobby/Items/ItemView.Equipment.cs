/*
 * Shows crafting materials, random equipment and drop ranges through the general Show overloads of
 * ItemView. Stacks are unpacked into an id and a quantity, and the id is wrapped in a reward, so
 * they are drawn as rewards are. The other methods first call Show, which resets the quantity and
 * its colour, and then write their own count over it. That order must be kept.
 */
namespace Vitrail.Lobby;

/// <summary>Materials, and pieces of equipment that are not drawn yet.</summary>
public sealed partial class ItemView
{
    /// <summary>A stack of material; other things change nothing.</summary>
    public void Show(ICollectData collectData, CharacterId characterId, ConfigManager configManager)
    {
        // Set before the switch, so a kind without a case still makes the view visible, with the
        // content it had.
        Owner.Active = true;
        switch (collectData)
        {
            case EquipmentFragmentCollectData stack:
                Show(stack.fragmentId, stack.Quantity, characterId, configManager);
                break;
            case EquipmentEssenceCollectData stack:
                Show(stack.essenceId, stack.Quantity, characterId, configManager);
                break;
            case EquipmentCatalystCollectData stack:
                Show(stack.catalystId, stack.Quantity, characterId, configManager);
                break;
        }
    }

    public void Show(IMaterialId materialId, int quantity, CharacterId characterId, ConfigManager configManager)
    {
        Owner.Active = true;
        // The ids have no drawing code of their own here; the matching reward supplies icon,
        // rarity and quantity. An unknown id gives null and leaves the content alone.
        AbsRewardLogic? reward = materialId switch
        {
            EquipmentFragmentID id => new EquipmentFragmentRewardLogic(id, quantity),
            EquipmentEssenceId id => new EquipmentEssenceRewardLogic(id, quantity),
            EquipmentCatalystId id => new EquipmentCatalystRewardLogic(id, quantity),
            _ => null,
        };
        if (reward != null)
            Show(reward, characterId, configManager);
    }

    public void ShowCraftMaterialLock() => Show(IconNames.ICON_LOCK, AtlasNames.ICON_ATLAS, Rarity.Common);

    /// <param name="showRequire">Shows "remain/require" instead of the remaining count alone.</param>
    public void ShowEquipmentEssence(EquipmentEssenceId id, int remain, int require, bool showRequire) =>
        ShowStock(EquipmentUtils.GetEquipmentEssenceIcon(id), remain, require, showRequire);

    /// <inheritdoc cref="ShowEquipmentEssence"/>
    public void ShowEquipmentCatalyst(EquipmentCatalystId id, int remain, int require, bool showRequire) =>
        ShowStock(EquipmentUtils.GetEquipmentCatalystIcon(id), remain, require, showRequire);

    /// <summary>The required count alone, green if enough remains.</summary>
    public void ShowEquipmentEssenceRequire(EquipmentEssenceId id, int require, int remain) =>
        ShowRequirement(EquipmentUtils.GetEquipmentEssenceIcon(id), require, remain);

    /// <inheritdoc cref="ShowEquipmentEssenceRequire"/>
    public void ShowEquipmentCatalystRequire(EquipmentCatalystId id, int require, int remain) =>
        ShowRequirement(EquipmentUtils.GetEquipmentCatalystIcon(id), require, remain);

    public void ShowEquipmentFragment(EquipmentFragmentID id, int remain, int require, CharacterId characterId, ConfigManager configManager)
    {
        Show(id, remain, characterId, configManager);
        // Replaces the plain count that Show has just written, for example "3" by "3/5".
        SetQuantity(StockText(remain, require));
    }

    /// <param name="playStyle">Of a weapon; 0 for any.</param>
    public void ShowRandomEquipment(EquipmentType type, Rarity rarity, int playStyle, int quantity)
    {
        Show(EquipmentUtils.GetRandomEquipmentIcon(type, playStyle), AtlasNames.EQUIPMENT_ICON, rarity);
        // A single piece shows no number: 1 gives an empty text, 2 gives "2".
        SetQuantity(quantity < 2 ? "" : $"{quantity}");
    }

    /// <summary>What a battle may drop: "2 ~ 5", or "2" if both are the same.</summary>
    public void ShowRange(AbsRewardLogic reward, int min, int max, CharacterId characterId, ConfigManager configManager)
    {
        Show(reward, characterId, configManager);
        // Written even for a reward whose own quantity Show would leave out.
        SetQuantity(min == max ? $"{min}" : $"{min} ~ {max}");
    }

    /// <summary>
    /// Only the remaining count is coloured: with 3 of 5 the "3" takes the shortage colour, and
    /// with 5 of 5 the growth colour, since equal counts as enough. The rest keeps the label's
    /// colour.
    /// </summary>
    private static string StockText(int remain, int require) => $"{Markup.Colored($"{remain}", ColorOfPrice(remain, require))}/{require}";

    private void ShowStock(string icon, int remain, int require, bool showRequire)
    {
        Show(icon, AtlasNames.SHOP_ICON, Rarity.Common);
        SetQuantity(showRequire ? StockText(remain, require) : remain.ToNumberQuantityFormat());
    }

    private void ShowRequirement(string icon, int require, int remain)
    {
        // The label is set directly, after Show, because SetQuantity would turn the colour back to
        // cream.
        Show(icon, AtlasNames.SHOP_ICON, Rarity.Common);
        (lb_quantity.Text, lb_quantity.Color) = ($"{require}", ColorOfPrice(remain, require));
    }
}
