/*
 * Wires the achievement feature together: request signals are bound to the commands that handle
 * them, and the popup to its mediator. OnClaimAchievementSignal has no command here;
 * AchievementPopupMediator listens to it.
 */
namespace Vitrail.Progress;

public sealed class AchievementBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // A single instance is needed, because sender and listener meet only on the same signal
        // object.
        injectionBinder.BindSingleton<OnClaimAchievementSignal>();
        commandBinder.Bind<ClaimAchievementSignal, ClaimAchievementCmd>();
        commandBinder.Bind<ClaimAllAchievementSignal, ClaimAllAchievementCmd>();
        commandBinder.Bind<ClaimBigQuestSignal, ClaimBigQuestCmd>();
        commandBinder.Bind<SettleQuestsSignal, SettleQuestsCmd>();
        commandBinder.Bind<ShowAchievementPopupSignal, ShowAchievementPopupCmd>();
        commandBinder.Bind<ShowAchievementUnlockPopupSignal, ShowAchievementUnlockNotifyPopupCmd>();
        mediationBinder.Bind<AchievementPopup, AchievementPopupMediator>();
    }
}
