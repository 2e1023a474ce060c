/*
 * Defines the numbers for kinds of rewards, for how they are shown, and for the narrower choices
 * within equipment, essences, catalysts, costumes and fragments. The sets overlap, so a number has
 * meaning only with its enum.
 */
namespace Vitrail.Lobby;

public enum RewardType
{
    BloodBonusAds = 0,
    Pet = 1,
    Costume = 2,
    Nectar = 3,
    Character = 4,
    EquipmentEssence = 5,
    EquipmentFragment = 6,
    Equipment = 7,
    Exp = 8,
    RandomEquipment = 9,
    Soul = 10,
    BossEntryKey = 11,
    Obscure = 12,
    NewEquipmentFragment = 13,
    Blood = 14,
    StaminaKey = 15,
    /// <summary>
    /// None is 16 and not 0, so an unset RewardType reads as BloodBonusAds.
    /// </summary>
    None = 16,
    EquipmentCatalyst = 17,
    BloodTowerKey = 18,
    ArenaCoin = 19,
    VantleTicket = 20,
    PackItem = 21,
    GoldenCard = 22,
    Potion = 23,
    Oculus = 24,
    ArenaTag = 25,
    RecurringEventToken = 26,
    RecurringSpinTicket = 27,
    WingToken = 28,
    RecurringChallengePoint = 29,
}

/// <summary>One popup for each reward, or one that lists them all.</summary>
public enum ShowRewardType
{
    EachItem = 0,
    AllItem = 1,
}

/// <summary>All and AllNew are tied to no slot.</summary>
public enum EquipmentRewardType
{
    Weapon = 0,
    Helmet = 1,
    ChestArmor = 2,
    Pant = 3,
    Amulet = 4,
    Ring = 5,
    All = 6,
    AllNew = 7,
    /// <summary>
    /// The slots aren't contiguous: Wing comes after All and AllNew, so a check for less than All
    /// misses it.
    /// </summary>
    Wing = 8,
}

public enum EssenceRewardType
{
    Atk = 0,
    Hp = 1,
    Def = 2,
    All = 3,
    AllNew = 4,
}

public enum CatalystRewardType
{
    Atk = 0,
    Hp = 1,
    Def = 2,
    All = 3,
    AllNew = 4,
}

public enum CostumeRewardType
{
    Weapon = 0,
    Body = 1,
    Head = 2,
}

public enum FragmentType
{
    None = 0,
    Equipment = 1,
    Pet = 2,
}
