/*
 * Rewards one piece of equipment given by its config id, and remembers the actual piece once it is
 * in the bag. Icon and name are worked out from the id for the character that asks, and the rarity
 * is part of the id. Grant dispatches AddEquipmentSignal and notes the time on the inventory.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Player;

public sealed class EquipmentRewardLogic(EquipmentConfigId equipmentConfigId) : AbsRewardLogic
{
    public EquipmentConfigId equipmentConfigId = equipmentConfigId;

    /// <summary>The piece in the bag, once the reward has been granted.</summary>
    [JsonIgnore]
    public EquipmentCollectData? Granted { get; private set; }

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        string.Format(
            LocalizationText.OBTAINED_EQUIPMENT_NOTIFY,
            NameTextType().HudTextInfo()?.color ?? Color.White,
            NameText(characterId, configManager)
        );

    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetIconName(equipmentConfigId, characterId, configManager);

    public override string AtlasName() => AtlasNames.EQUIPMENT_ICON;

    public override Rarity Rarity() => equipmentConfigId.rarity;

    public override string NameText(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetName(equipmentConfigId, characterId, configManager);

    public override RewardType GetRewardType() => Player.RewardType.Equipment;

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder)
    {
        // The callback stores the piece in this object, which is also the one AddRewardToInventory
        // returns, so whoever receives the granted list can read it from Granted. Until the
        // callback has run, Granted is null.
        binder.GetInstance<AddEquipmentSignal>().Dispatch(new(hero, equipmentConfigId, piece => Granted = piece), reason);
        hero.inventoryData.lastTimeAddEquipment = TimeUtils.CurrentUtcTimeInSecond();
    }
}
