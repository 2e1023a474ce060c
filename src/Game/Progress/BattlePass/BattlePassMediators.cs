/*
 * Connects the pass screens to the two signals that announce changes. The base class injects both,
 * and each mediator picks in OnRegister the ones its view depends on and the method that answers
 * them. The mediators hold no state; the views read the pass again themselves.
 */
namespace Vitrail.Progress;

public abstract class AbsBattlePassMediator<TView> : Mediator<TView>
    where TView : View
{
    [Inject]
    protected OnRefreshBattlePassSignal Refreshed { get; private set; }

    [Inject]
    protected OnUnlockPremiumBattlePassSignal PremiumUnlocked { get; private set; }
}

public sealed class BattlePassProgressMediator : AbsBattlePassMediator<BattlePassProgressView>
{
    protected override void OnRegister() => Listen(Refreshed, view.Show);
}

public sealed class BattlePassQuestMediator : AbsBattlePassMediator<BattlePassQuestView>
{
    protected override void OnRegister() => Listen(Refreshed, view.ReShow);
}

public sealed class BattlePassContentMediator : AbsBattlePassMediator<BattlePassContentView>
{
    /// <summary>
    /// Listens to both, because the view's premium button depends on the unlock and its claim
    /// button on experience and claims.
    /// </summary>
    protected override void OnRegister()
    {
        Listen(Refreshed, view.Reshow);
        Listen(PremiumUnlocked, view.Reshow);
    }
}

public sealed class BattlePassTabMediator : AbsBattlePassMediator<BattlePassTabView>
{
    protected override void OnRegister() => Listen(Refreshed, view.UpdateData);
}

public sealed class BuyLevelBattlePassMediator : AbsBattlePassMediator<BuyLevelBattlePassPopup>
{
    /// <summary>
    /// Closes the popup on any refresh, whatever caused it.
    /// </summary>
    protected override void OnRegister() => Listen(Refreshed, view.Hide);
}

public sealed class PanelBattlePassMediator : AbsBattlePassMediator<PanelBattlePassPopup>
{
    protected override void OnRegister() => Listen(PremiumUnlocked, view.Unlocked);
}
