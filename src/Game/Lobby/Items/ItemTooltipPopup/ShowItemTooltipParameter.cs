namespace Vitrail.Lobby;

/// <summary>Explains a thing that was pressed.</summary>
public sealed class ShowItemTooltipPopupSignal : Signal<ShowItemTooltipParameter>;

/// <summary>The content of a tooltip for a pressed item: a reward, a described item or a copy of the pressed icon.</summary>
public sealed class ShowItemTooltipParameter(SceneObject objClick) : AbsShowPopupParameter
{
    /// <summary>A thing described in full.</summary>
    public ShowItemTooltipParameter(
        SceneObject objClick,
        ShowItemTooltipSimpleInfo simpleInfo,
        HUDTextType nameTextType = HUDTextType.HighlightColor
    )
        : this(objClick) => (SimpleInfo, NameTextType) = (simpleInfo, nameTextType);

    /// <summary>A reward, and how much of it the hero owns when that is wanted.</summary>
    public ShowItemTooltipParameter(
        SceneObject objClick,
        AbsRewardLogic reward,
        MainCharacterData hero,
        ConfigManager configManager,
        bool showQuantity
    )
        : this(objClick)
    {
        AbsRewardLogic = reward;
        quantityText = showQuantity ? RewardUtils.GetCurrentOwned(reward, hero) : "";
        (name, type, desc) = (
            reward.NameText(hero.CharacterId(), configManager),
            reward.RewardType(),
            reward.Desc(hero.CharacterId(), configManager)
        );
        NameTextType = reward.NameTextType();
    }

    /// <summary>Fragments, of which only the slot may be known. Those for any slot have no details.</summary>
    public ShowItemTooltipParameter(SceneObject objClick, ItemSprites sprites, FragmentRewardInfo fragment, MainCharacterData hero)
        : this(objClick)
    {
        if (fragment.RewardType.ToEquipmentType() is { } slot)
        {
            var id = new EquipmentFragmentID(slot, fragment.Rarity, fragment.VisualId);
            var isOfPiece = fragment.VisualId >= 1;
            name = isOfPiece ? EquipmentUtils.GetMaterialName(id) : LocalizationText.GetString($"{slot}_FRAGMENT_NAME".ToUpperInvariant());
            desc = isOfPiece
                ? EquipmentUtils.GetEquipmentFragmentDesc(id)
                : LocalizationText.GetString($"{slot}_FRAGMENT_DESC".ToUpperInvariant());
            if (isOfPiece)
                quantityText = hero.inventoryData.GetCountEquipmentFragmentCollectDataWithType(slot).ToNumberQuantityFormat();
        }
        type = LocalizationText.EQUIPMENT_FRAGMENT_NAME;
        Sprites = sprites;
    }

    public ShowItemTooltipParameter(SceneObject objClick, ItemSprites sprites, EssenceRewardInfo essence, MainCharacterData hero)
        : this(objClick)
    {
        if (essence.RewardType.ToEquipmentEssenceType() is { } kind)
        {
            var id = new EquipmentEssenceId(kind, essence.Rarity);
            quantityText = hero.inventoryData.GetEquipmentEssenceCollectData(id).Quantity.ToNumberQuantityFormat();
            (name, desc) = (EquipmentUtils.GetName(id), EquipmentUtils.GetEquipmentEssenceDesc(id));
        }
        type = LocalizationText.EQUIPMENT_ESSENCE_NAME;
        Sprites = sprites;
    }

    /// <summary>Blood or soul, which are called currencies here.</summary>
    public ShowItemTooltipParameter(
        SceneObject objClick,
        ItemSprites sprites,
        CountedRewardLogic currency,
        MainCharacterData hero,
        ConfigManager configManager
    )
        : this(objClick, currency, hero, configManager, showQuantity: true)
    {
        AbsRewardLogic = null;
        NameTextType = HUDTextType.HighlightColor;
        type = LocalizationText.CURRENCY;
        Sprites = sprites;
    }

    /// <summary>The tooltip is placed beside it.</summary>
    public SceneObject objClick { get; } = objClick;

    /// <summary>Of the pressed icon, to be copied.</summary>
    public ItemSprites? Sprites { get; private set; }

    public string? name { get; set; }
    public string? type { get; set; }
    public string? desc { get; set; }

    /// <summary>How many the player owns; empty if not shown.</summary>
    public string quantityText { get; set; } = "";

    /// <summary>Opens the sale of what is explained; null if it is not for sale here.</summary>
    public Action? OnSell { get; init; }

    public HUDTextType NameTextType { get; set; } = HUDTextType.HighlightColor;
    public AbsRewardLogic? AbsRewardLogic { get; }
    public ShowItemTooltipSimpleInfo? SimpleInfo { get; }

    /// <summary>Copies the pressed icon.</summary>
    public void Show(ItemSprites sprites, string name, string type, string desc, string quantityText)
    {
        Sprites = sprites;
        (this.name, this.type, this.desc, this.quantityText) = (name, type, desc, quantityText);
    }
}

/// <summary>The four layers of an item's icon.</summary>
public sealed record ItemSprites(Sprite? sp_icon, Sprite? sp_border, Sprite? sp_bg, Sprite? sp_fragment);

/// <summary>A thing as a tooltip shows it.</summary>
public sealed record ShowItemTooltipSimpleInfo(
    string IconName,
    string AtlasName,
    int Rarity,
    string ItemName,
    string ItemType,
    string ItemDesc,
    ResizeInfo? ResizeInfo = null
);

/// <summary>How large an icon is to be: its width or its height; the other side follows its shape.</summary>
public sealed record ResizeInfo(Engine.Aspect AspectRatioSource, int Value);
