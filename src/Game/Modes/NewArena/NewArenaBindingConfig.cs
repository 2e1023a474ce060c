/*
 * Binds the arena's signals to the commands that handle them: opening popups, claiming quests and
 * rewards, buying in the shop or buying tickets, and taking a duel from its start to its result.
 * Everything goes through the command binder; the injection and mediation binders are left
 * untouched. A new arena signal needs its pair here before a dispatch can reach its command.
 */
namespace Vitrail.Modes;

public sealed class NewArenaBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowArenaPopupSignal, ShowArenaPopupCmd>();
        commandBinder.Bind<NewArenaClaimQuestSignal, NewArenaClaimQuestCmd>();
        commandBinder.Bind<NewArenaPurchaseInShopSignal, NewArenaPurchaseInShopCmd>();
        commandBinder.Bind<ShowBuyArenaTagPopupSignal, ShowBuyArenaTagPopupCmd>();
        commandBinder.Bind<BuyArenaTagSignal, BuyArenaTagCmd>();
        commandBinder.Bind<ShowArenaRewardPopupSignal, ShowArenaRewardPopupCmd>();
        commandBinder.Bind<ArenaClaimDailyRewardSignal, ArenaClaimDailyRewardCmd>();
        commandBinder.Bind<ShowReceiveRewardArenaSignal, ShowReceiveRewardArenaCmd>();
        commandBinder.Bind<StartArenaDuelSignal, StartArenaDuelCmd>();
        commandBinder.Bind<ShowArenaMatchingInfoPopupSignal, ShowArenaMatchingInfoPopupCmd>();
        commandBinder.Bind<ArenaEnterBattleSignal, ArenaEnterBattleCmd>();
        commandBinder.Bind<ShowArenaBattleEffectSignal, ShowArenaBattleEffectCmd>();
        commandBinder.Bind<ShowFinishArenaBattlePopupSignal, ShowFinishArenaBattlePopupCmd>();
    }
}
