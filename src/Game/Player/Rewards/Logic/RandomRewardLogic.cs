namespace Vitrail.Player;

/// <summary>Some of a material whose kind is drawn: on first access or, for hidden cards, only when it is granted.</summary>
/// <param name="preGenerate">Whether accessing it draws the kind.</param>
public abstract class RandomRewardLogic(int value, bool preGenerate) : AbsRewardLogic
{
    public int value = value;
    public bool preGenerate = preGenerate;

    private AbsRewardLogic? ret;

    public override AbsRewardLogic? Generate(CharacterId characterId, ConfigManager configManager) =>
        preGenerate ? ret ??= PreGenerate(configManager) : this;

    public override AbsRewardLogic? AddRewardToInventory(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        (ret ?? PreGenerate(binder.GetInstance<ConfigManager>())).AddRewardToInventory(hero, reason, binder);

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) => "";

    public override int Quantity() => value;

    public override bool ShowQuantity() => true;

    /// <summary>Draws a kind.</summary>
    public abstract AbsRewardLogic PreGenerate(ConfigManager configManager);
}

public sealed class RandomEquipmentFragmentRewardLogic(FragmentRewardInfo fragmentRewardInfo, int value, bool preGenerate)
    : RandomRewardLogic(value, preGenerate)
{
    public FragmentRewardInfo fragmentRewardInfo = fragmentRewardInfo;

    private bool IsAnyKind => fragmentRewardInfo.RewardType == EquipmentRewardType.AllNew;

    public override AbsRewardLogic PreGenerate(ConfigManager configManager) =>
        new EquipmentFragmentRewardLogic(fragmentRewardInfo.ToEquipmentFragmentId(configManager), Quantity());

    public override string IconName(CharacterId characterId, ConfigManager configManager)
    {
        if (fragmentRewardInfo.VisualId == -1)
            return EquipmentUtils.GetIconFragment(IsAnyKind ? EquipmentType.Weapon : fragmentRewardInfo.RewardType.ToEquipmentType());
        var drawn = fragmentRewardInfo.ToEquipmentFragmentId(configManager);
        return EquipmentUtils.GetIconName(drawn.equipmentType, drawn.visualId, drawn.rarity, characterId, configManager);
    }

    public override float IconScale() => EquipmentUtils.FRAGMENT_SCALE;

    public override string AtlasName() => AtlasNames.EQUIPMENT_ICON;

    public override Rarity Rarity() => fragmentRewardInfo.Rarity;

    public override string NameText(CharacterId characterId, ConfigManager configManager) =>
        IsAnyKind
            ? LocalizationText.GetString("RANDOM FRAGMENT").ToFirstLetterUpcase()
            : EquipmentUtils.GetMaterialName(fragmentRewardInfo.ToEquipmentFragmentId(configManager).equipmentType);

    public override string RewardType() => LocalizationText.EQUIPMENT_FRAGMENT_NAME;

    public override RewardType GetRewardType() => Player.RewardType.RandomEquipment;
}

public sealed class RandomEssenceRewardLogic(EssenceRewardInfo essenceRewardInfo, int value, bool preGenerate)
    : RandomRewardLogic(value, preGenerate)
{
    public EssenceRewardInfo essenceRewardInfo = essenceRewardInfo;

    private bool IsAnyKind => essenceRewardInfo.RewardType == EssenceRewardType.AllNew;

    public override AbsRewardLogic PreGenerate(ConfigManager configManager) => new EquipmentEssenceRewardLogic(Draw(), Quantity());

    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        IsAnyKind ? "all_essence" : EquipmentUtils.GetEquipmentEssenceIcon(Draw());

    public override string AtlasName() => AtlasNames.SHOP_ICON;

    public override Rarity Rarity() => essenceRewardInfo.Rarity;

    public override string NameText(CharacterId characterId, ConfigManager configManager) =>
        IsAnyKind ? LocalizationText.GetString("RANDOM ESSENCE").ToFirstLetterUpcase() : EquipmentUtils.GetName(Draw());

    public override string RewardType() => LocalizationText.EQUIPMENT_ESSENCE_NAME;

    public override RewardType GetRewardType() => Player.RewardType.EquipmentEssence;

    private EquipmentEssenceId Draw() => new(essenceRewardInfo.RewardType.ToEquipmentEssenceType(), essenceRewardInfo.Rarity);
}
