namespace Vitrail.Progress;

public sealed class AchievementBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnClaimAchievementSignal>();
        commandBinder.Bind<ClaimAchievementSignal, ClaimAchievementCmd>();
        commandBinder.Bind<ClaimAllAchievementSignal, ClaimAllAchievementCmd>();
        commandBinder.Bind<ClaimBigQuestSignal, ClaimBigQuestCmd>();

        // NotBuilt.Yet(): the commands that open the achievement screen and the notice popup.
        injectionBinder.BindSingleton<ShowAchievementPopupSignal>();
        injectionBinder.BindSingleton<ShowAchievementUnlockPopupSignal>();
    }
}

public sealed class ShowAchievementPopupSignal : Signal;
