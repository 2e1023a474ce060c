/*
 * Defines two separate sets of constants: the family an offer belongs to and the condition that
 * switches it on. The explicit numbers keep each value when members are moved or inserted.
 */
namespace Vitrail.Economy;

/// <summary>The families of offers.</summary>
public enum PackCategory
{
    Started = 0,
    Arcana = 1,
    Blood = 2,
    Essence = 3,
    Aeon = 4,
    Equipment = 5,
    Soul = 6,
    Potion = 7,
    Offer = 8,
}

/// <summary>What decides whether an offer is on.</summary>
public enum PackConditionCategory
{
    AlwaysTrue = 0,
    TryMap = 1,
    WinMap = 2,
    LoseMap = 3,
    LoopLose = 4,
    Cooldown = 5,
    ConsumeStaminaAfterOpenAds = 6,
    ConsumeStaminaAfterOfferPack = 7,
    ConsumeStaminaAfterBuyPack = 8,
    ConsumeStaminaAfterExpiredPack = 9,
    UnlockMapAndBuyPack = 10,
    PlayingTime = 11,
}
