/*
 * Offers the premium pass for purchase only while it is still locked, and hands the purchase a
 * callback that unlocks the pass.
 */
namespace Vitrail.Progress;

public sealed class UnLockPremiumBattlePassSignal : Signal;

public sealed class UnLockPremiumBattlePassCmd : AbsBattlePassCmd
{
    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private OnUnlockPremiumBattlePassSignal OnUnlockPremiumBattlePassSignal { get; set; }

    public override void Execute()
    {
        if (!Pass.IsUnlockPremium)
            PurchaseIAPSignal.Dispatch(new(BattlePassUtils.PACK_PREMIUM_SKU, BattlePassUtils.PACK_PREMIUM_PRICE, Unlock));
    }

    /// <summary>
    /// Marks the pass before the signal goes out, so that listeners already find it unlocked.
    /// </summary>
    private void Unlock()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        Pass.SetUnlockPremium();
        OnUnlockPremiumBattlePassSignal.Dispatch();
        Metrics.BattlePass.SendBattlePassUnlockPremium(Hero, ConfigManager, "BattlePass");
    }
}
