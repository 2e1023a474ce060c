/*
 * Rewards essences and catalysts, two materials built on the same plan: the id determines icon,
 * texts and stock, and AmountRewardLogic carries the amount. Neither overrides Rarity, so both
 * report the rarity configured for their reward type and not that of the id. Granting dispatches
 * the matching add signal with id and amount. The two classes share no code beyond their base, so
 * a change to one often has to be repeated in the other.
 */
namespace Vitrail.Player;

public sealed class EquipmentEssenceRewardLogic(EquipmentEssenceId equipmentEssenceId, int value) : AmountRewardLogic(value)
{
    public EquipmentEssenceId equipmentEssenceId = equipmentEssenceId;

    /// <summary>The colour of the essence's own rarity; the frame shows that of its kind.</summary>
    public HUDTextType NameColor() => equipmentEssenceId.rarity.ToHudTextType();

    /// <summary>
    /// The notice for the id serves as a format string for the amount. Unlike in CountedRewardLogic
    /// there is no second wording, so a text without a placeholder would appear without the amount.
    /// </summary>
    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        string.Format(EquipmentUtils.GetNotify(equipmentEssenceId), Quantity().ToNumberQuantityFormat());

    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentEssenceIcon(equipmentEssenceId);

    public override string AtlasName() => AtlasNames.SHOP_ICON;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => EquipmentUtils.GetName(equipmentEssenceId);

    public override string RewardType() => LocalizationText.EQUIPMENT_ESSENCE_NAME;

    public override RewardType GetRewardType() => Player.RewardType.EquipmentEssence;

    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentEssenceDesc(equipmentEssenceId);

    /// <summary>
    /// Compares the CollectId and not the id objects, so ids built separately still match. This
    /// only answers the question; a caller that merges 3 into 4 has to call IncreaseQuantity to get
    /// 7.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) =>
        other is EquipmentEssenceRewardLogic essence && essence.equipmentEssenceId.CollectId == equipmentEssenceId.CollectId;

    /// <summary>
    /// Reads Quantity straight from the entry, so the inventory must return one even for an essence
    /// the hero has none of.
    /// </summary>
    public override long? Owned(MainCharacterData hero) => hero.inventoryData.GetEquipmentEssenceCollectData(equipmentEssenceId).Quantity;

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<AddEquipmentEssenceSignal>().Dispatch(equipmentEssenceId, Quantity(), reason);
}

public sealed class EquipmentCatalystRewardLogic(EquipmentCatalystId equipmentCatalystId, int value) : AmountRewardLogic(value)
{
    public EquipmentCatalystId equipmentCatalystId = equipmentCatalystId;

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        string.Format(EquipmentUtils.GetNotify(equipmentCatalystId), Quantity().ToNumberQuantityFormat());

    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentCatalystIcon(equipmentCatalystId);

    public override string AtlasName() => AtlasNames.SHOP_ICON;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => EquipmentUtils.GetName(equipmentCatalystId);

    public override string RewardType() => LocalizationText.GetString("CATALYST");

    public override RewardType GetRewardType() => Player.RewardType.EquipmentCatalyst;

    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentCatalystDesc(equipmentCatalystId);

    /// <summary>
    /// The class is tested first, so an essence is refused even if its CollectId happened to be
    /// equal.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) =>
        other is EquipmentCatalystRewardLogic catalyst && catalyst.equipmentCatalystId.CollectId == equipmentCatalystId.CollectId;

    public override long? Owned(MainCharacterData hero) => hero.inventoryData.GetEquipmentCatalystCollectData(equipmentCatalystId).Quantity;

    /// <summary>
    /// Options isn't overridden, so nothing is drawn: the id and the amount of this very object are
    /// what the hero gets, including a bonus added before.
    /// </summary>
    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<AddEquipmentCatalystSignal>().Dispatch(equipmentCatalystId, Quantity(), reason);
}
