/*
 * Names the kinds of cookie; Cookie.From parses these names from text, so renaming a member breaks
 * texts that hold the old name.
 */
namespace Vitrail.Progress;

/// <summary>The circumstances that are reported with a metric.</summary>
public enum CookieName
{
    Undefined = 0,
    MonsterId = 1,
    PlayMode = 2,
    Difficulty = 3,
    DungeonId = 4,
    MapId = 5,
    StatType = 6,
    StatValue = 7,
    EquipmentType = 8,
    UpgradeNumber = 9,
    Rarity = 10,
    Number = 11,
    Count = 12,
    WeaponStyle = 13,
    AeonId = 14,
    ShopCardPack = 15,
    MultipleOpen = 16,
    QuestType = 17,
    FloorId = 18,
}
