/*
 * Holds two rewards for equipment fragments: one knows only the kind of equipment, the other names
 * a certain fragment. The second builds a passing instance of the first and takes icon, name and
 * notice from it, but answers for its own rarity, reward type and description. Both are granted
 * through AddEquipmentFragmentSignal.
 */
namespace Vitrail.Player;

/// <summary>Fragments of a kind of equipment. Only their group counts, so that is all the player sees of them.</summary>
public sealed class NewEquipmentFragmentRewardLogic(EquipmentType equipmentType, int value) : AmountRewardLogic(value)
{
    public EquipmentType equipmentType = equipmentType;

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) => NameText(characterId, configManager);

    /// <summary>
    /// The rarity in the sprite name is the one configured for this reward type, because Rarity
    /// isn't overridden here. A rarity of Common, for instance, ends the name in _Common.
    /// </summary>
    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        $"{EquipmentUtils.GetIconNameNewFragment(equipmentType, characterId)}_{Rarity()}";

    public override float IconScale() => EquipmentUtils.FRAGMENT_SCALE;

    public override string AtlasName() => AtlasNames.EQUIPMENT_ICON;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => EquipmentUtils.GetMaterialName(equipmentType);

    public override HUDTextType NameTextType() => HUDTextType.EquipmentCommon;

    public override string RewardType() => LocalizationText.EQUIPMENT_FRAGMENT_NAME;

    public override RewardType GetRewardType() => Player.RewardType.NewEquipmentFragment;

    /// <summary>
    /// The inherited check would accept any two rewards of this class, and merging different kinds
    /// would turn one into the other.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) =>
        other is NewEquipmentFragmentRewardLogic fragment && fragment.equipmentType == equipmentType;

    /// <summary>
    /// The signal wants a full fragment id, but this reward has no rarity of its own to put in it,
    /// so Common fills the place.
    /// </summary>
    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<AddEquipmentFragmentSignal>().Dispatch(new(equipmentType, Collection.Rarity.Common), Quantity(), reason);
}

/// <summary>Fragments of a certain piece. They look like all of their group.</summary>
public sealed class EquipmentFragmentRewardLogic(EquipmentFragmentID fragmentId, int value) : AmountRewardLogic(value)
{
    public EquipmentFragmentID fragmentId = fragmentId;

    /// <summary>
    /// Made anew at each access, so it follows the current amount and id. It serves only for
    /// display and comparison and is never granted.
    /// </summary>
    private NewEquipmentFragmentRewardLogic Shown => new(fragmentId.equipmentType, Quantity());

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        Shown.DescriptionNotify(characterId, configManager);

    public override string IconName(CharacterId characterId, ConfigManager configManager) => Shown.IconName(characterId, configManager);

    public override float IconScale() => EquipmentUtils.FRAGMENT_SCALE;

    public override string AtlasName() => AtlasNames.EQUIPMENT_ICON;

    public override Rarity Rarity() => fragmentId.rarity;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => Shown.NameText(characterId, configManager);

    public override HUDTextType NameTextType() => Shown.NameTextType();

    public override string RewardType() => Shown.RewardType();

    public override RewardType GetRewardType() => Player.RewardType.EquipmentFragment;

    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentFragmentDesc(fragmentId);

    /// <summary>
    /// Two certain fragments merge if their CollectId is the same. Anything else is left to Shown,
    /// so fragments known only by kind can be added to this one if the kind matches. The reverse
    /// doesn't hold, so it matters which reward is asked.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) =>
        other is EquipmentFragmentRewardLogic fragment ? fragment.fragmentId.CollectId == fragmentId.CollectId : Shown.IsSameInfo(other);

    /// <summary>
    /// Counts the fragments of the whole equipment type and not just those with this id.
    /// </summary>
    public override long? Owned(MainCharacterData hero) =>
        hero.inventoryData.GetCountEquipmentFragmentCollectDataWithType(fragmentId.equipmentType);

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<AddEquipmentFragmentSignal>().Dispatch(fragmentId, Quantity(), reason);
}
