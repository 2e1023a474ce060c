/*
 * Wires up the battle pass: signals to the commands that carry them out, and views to the
 * mediators that keep them current. Two signals have no command here; they are bound as singletons
 * and announce changes to the mediators. A user's action therefore goes out through a command
 * signal, and its effect comes back to the screens through one of those two.
 */
namespace Vitrail.Progress;

/// <summary>The experience or the claims of the pass have changed.</summary>
public sealed class OnRefreshBattlePassSignal : Signal;

public sealed class OnUnlockPremiumBattlePassSignal : Signal;

public sealed class BattlePassBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // Singletons, so that the sender and the mediators hold the same signal; a listener on
        // another instance would hear nothing.
        injectionBinder.BindSingleton<OnRefreshBattlePassSignal>();
        injectionBinder.BindSingleton<OnUnlockPremiumBattlePassSignal>();
        commandBinder.Bind<ClaimAllBattlePassRewardSignal, ClaimAllBattlePassRewardCmd>();
        commandBinder.Bind<BuyBattlePassLevelSignal, BuyBattlePassLevelCmd>();
        commandBinder.Bind<ClaimBattlePassRewardSignal, ClaimBattlePassRewardCmd>();
        commandBinder.Bind<UnLockPremiumBattlePassSignal, UnLockPremiumBattlePassCmd>();
        commandBinder.Bind<CheckNextDayBattlePassSignal, CheckNextDayBattlePassCmd>();
        commandBinder.Bind<ShowBattlePassPopupSignal, ShowBattlePassPopupCmd>();
        commandBinder.Bind<ClaimBattlePassQuestSignal, ClaimBattlePassQuestCmd>();
        // Each mediator is typed for the view it is paired with here.
        mediationBinder.Bind<BattlePassProgressView, BattlePassProgressMediator>();
        mediationBinder.Bind<BattlePassQuestView, BattlePassQuestMediator>();
        mediationBinder.Bind<BattlePassContentView, BattlePassContentMediator>();
        mediationBinder.Bind<BuyLevelBattlePassPopup, BuyLevelBattlePassMediator>();
        mediationBinder.Bind<BattlePassTabView, BattlePassTabMediator>();
        mediationBinder.Bind<PanelBattlePassPopup, PanelBattlePassMediator>();
    }
}
