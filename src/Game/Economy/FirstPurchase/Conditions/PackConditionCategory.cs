/*
 * Names the kinds of offer condition. PackConditionMethod compares these names with the text in
 * the table, so renaming a member leaves its conditions without logic, and they no longer hold.
 */
namespace Vitrail.Economy;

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
