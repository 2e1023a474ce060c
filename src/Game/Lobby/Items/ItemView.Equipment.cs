namespace Vitrail.Lobby;

/// <summary>Materials, and pieces of equipment that are not drawn yet.</summary>
public sealed partial class ItemView
{
    private const int AnyVisual = -1;

    /// <summary>A stack of material; other things change nothing.</summary>
    public void Show(ICollectData collectData, CharacterId characterId, ConfigManager configManager)
    {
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
        SetQuantity(StockText(remain, require));
    }

    /// <param name="playStyle">Of a weapon; 0 for any.</param>
    public void ShowRandomEquipment(EquipmentType type, Rarity rarity, int playStyle, int quantity)
    {
        Show(EquipmentUtils.GetRandomEquipmentIcon(type, playStyle), AtlasNames.EQUIPMENT_ICON, rarity);
        SetQuantity(quantity < 2 ? "" : $"{quantity}");
    }

    /// <summary>An entry of the reward table as a random piece, with its tooltip. An unknown entry hides the view.</summary>
    public void ShowRandomEquipmentNew(int rewardId, int quantity, ConfigManager configManager, CharacterId characterId)
    {
        if (configManager.GetConfig<RewardConfig>().GetEquipmentRewardInfo(rewardId) is { } entry)
            ShowRandomCard(entry, quantity, characterId, HUDTextType.HighlightColor);
        else
            Hide();
    }

    /// <summary>An entry of the reward table, random or certain, with its tooltip. An unknown entry hides the view.</summary>
    public void ShowEquipmentItemViewIncludeRandom(int rewardId, int quantity, ConfigManager configManager, MainCharacterData hero)
    {
        var entry = configManager.GetConfig<RewardConfig>().GetEquipmentRewardInfo(rewardId);
        var characterId = hero.CharacterId();
        if (entry is { VisualId: AnyVisual })
        {
            ShowRandomCard(entry, quantity, characterId, entry.Rarity.ToHudTextType());
            return;
        }
        if (entry == null || new ObscureRewardLogic(rewardId, quantity).Generate(characterId, configManager) is not { } piece)
        {
            Hide();
            return;
        }
        Show(piece, characterId, configManager);
        SetEquipmentTooltip(piece.Rarity(), piece.NameText(characterId, configManager), "", piece.NameTextType());
    }

    public void ShowEssenceRewardInfo(EssenceRewardInfo entry, int min, int max, CharacterId characterId, ConfigManager configManager)
    {
        var id = new EquipmentEssenceId(entry.RewardType.ToEquipmentEssenceType(), entry.Rarity);
        ShowRange(new EquipmentEssenceRewardLogic(id, min), min, max, characterId, configManager);
    }

    public void ShowFragmentRewardInfo(FragmentRewardInfo entry, int min, int max, CharacterId characterId, ConfigManager configManager)
    {
        AbsRewardLogic reward =
            entry.VisualId == AnyVisual
                ? new RandomEquipmentFragmentRewardLogic(entry, min, preGenerate: false)
                : new EquipmentFragmentRewardLogic(new(entry.RewardType.ToEquipmentType(), entry.Rarity, entry.VisualId), min);
        ShowRange(reward, min, max, characterId, configManager);
    }

    /// <summary>What a battle may drop: "2 ~ 5", or "2" if both are the same.</summary>
    public void ShowRange(AbsRewardLogic reward, int min, int max, CharacterId characterId, ConfigManager configManager)
    {
        Show(reward, characterId, configManager);
        SetQuantity(min == max ? $"{min}" : $"{min} ~ {max}");
    }

    private static string StockText(int remain, int require) => $"{Markup.Colored($"{remain}", ColorOfPrice(remain, require))}/{require}";

    private void ShowStock(string icon, int remain, int require, bool showRequire)
    {
        Show(icon, AtlasNames.SHOP_ICON, Rarity.Common);
        SetQuantity(showRequire ? StockText(remain, require) : remain.ToNumberQuantityFormat());
    }

    private void ShowRequirement(string icon, int require, int remain)
    {
        Show(icon, AtlasNames.SHOP_ICON, Rarity.Common);
        (lb_quantity.Text, lb_quantity.Color) = ($"{require}", ColorOfPrice(remain, require));
    }

    private void ShowRandomCard(EquipmentRewardInfo entry, int quantity, CharacterId characterId, HUDTextType nameColor)
    {
        var type = entry.RewardType.ToEquipmentType();
        ShowRandomEquipment(type, entry.Rarity, entry.SubType, quantity);
        var name = RewardUtils.GetRandomEquipmentTooltipName(type, entry.Rarity, characterId, entry.SubType);
        SetEquipmentTooltip(entry.Rarity, name, RewardUtils.GetRandomEquipmentTooltipDesc(type), nameColor);
    }

    private void SetEquipmentTooltip(Rarity rarity, string name, string desc, HUDTextType nameColor)
    {
        var type = RewardUtils.GetRandomEquipmentTooltipType();
        var info = new ShowItemTooltipSimpleInfo(sp_icon.SpriteName, AtlasNames.EQUIPMENT_ICON, (int)rarity, name, type, desc);
        EnableCollider();
        Area.Clicked.Set(() => ShowItemTooltipPopupSignal.Dispatch(new(Owner, info, nameColor)));
    }
}
