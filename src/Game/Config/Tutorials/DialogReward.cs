/*
 * Describes one row of a conversation's reward table and turns it into the reward logic that
 * grants it. The item type decides how the remaining columns are read, and they are parsed only
 * when a branch needs them.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Something that is handed over in a conversation.</summary>
public sealed class DialogReward
{
    /// <summary>
    /// The equipmentType column holds an equipment, essence or catalyst name depending on itemType,
    /// so it must be parsed with the matching converter.
    /// </summary>
    [JsonInclude]
    private string itemType,
        equipmentType,
        rarity;

    [JsonInclude]
    private int visualId;

    public ItemType GetItemType() => itemType.ToItemType();

    public Rarity GetRarity() => rarity.ToRarity();

    /// <summary>Materials name their own kind in its place.</summary>
    public EquipmentType GetEquipmentType() => GetItemType() == ItemType.Equipment ? equipmentType.ToEquipmentType() : EquipmentType.Weapon;

    /// <summary>
    /// Equipment ignores the quantity, and blood reads neither rarity nor kind. Item types without
    /// a branch give null, which callers must expect.
    /// </summary>
    public AbsRewardLogic? GetRewardLogic(int quantity) =>
        GetItemType() switch
        {
            ItemType.Equipment => new EquipmentRewardLogic(new(GetEquipmentType(), GetRarity(), visualId)),
            ItemType.Blood => new BloodRewardLogic(quantity),
            ItemType.EquipmentEssence => new EquipmentEssenceRewardLogic(
                new(equipmentType.ToEquipmentEssenceType(), GetRarity()),
                quantity
            ),
            ItemType.EquipmentCatalyst => new EquipmentCatalystRewardLogic(
                new(equipmentType.ToEquipmentCatalystType(), GetRarity()),
                quantity
            ),
            _ => null,
        };
}
