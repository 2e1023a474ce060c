/*
 * Opens the feature that an announcement links to. The boss trial and the arena are entered
 * through an unlock check, the event popups receive the link's key as the event id, and a target
 * without a case of its own goes to QuickPathManager. Signals are taken from the binder inside the
 * case that needs them, so a run resolves only what its target uses.
 */
namespace Vitrail.Online;

/// <summary>Follows the link of an announcement.</summary>
public sealed class AnnouncementQuickPathAccessSignal : Signal<AnnouncementQuickPathAccessParameter>;

/// <param name="Cookie">The link's key, such as the id of an event.</param>
public sealed record AnnouncementQuickPathAccessParameter(string Cookie, QuickPathName quickPathName);

public sealed class AnnouncementQuickPathAccessCmd : HeroCmd
{
    [Inject]
    private AnnouncementQuickPathAccessParameter Parameter { get; set; }

    public override void Execute()
    {
        switch (Parameter.quickPathName)
        {
            // LinkData.TryGetTarget accepts any defined name, so a link of "None" gets as far as
            // this and ends with a log line.
            case QuickPathName.None:
                Log.Info("None Quick Path");
                break;
            case QuickPathName.Boss:
                EnterIfUnlocked(FeatureName.BossMode, EnterBossTrial);
                break;
            case QuickPathName.Arena:
                EnterIfUnlocked(FeatureName.Arena, Get<ShowArenaPopupSignal>().Dispatch);
                break;
            case QuickPathName.Achievement:
                Get<ShowAchievementPopupSignal>().Dispatch();
                break;
            case QuickPathName.RecurringEvent:
                Get<ShowRecurringPopupSignal>().Dispatch(new() { eventId = Parameter.Cookie }, _ => { });
                break;
            case QuickPathName.SaleOffEvent:
                Get<ShowSaleOffEventPopupSignal>().Dispatch(new() { eventId = Parameter.Cookie }, _ => { });
                break;
            case QuickPathName.CheckInEvent:
                Get<ShowCheckInEventPopupSignal>().Dispatch(Parameter.Cookie);
                break;
            default:
                Get<QuickPathManager>().OpenPath(Parameter.quickPathName);
                break;
        }
    }

    private T Get<T>() => InjectionBinder.GetInstance<T>();

    /// <summary>
    /// The enter action is handed over as a callback and not called here, so that a locked feature
    /// can be answered with a tooltip instead.
    /// </summary>
    private void EnterIfUnlocked(FeatureName feature, Action enter) =>
        FeatureUtils.CheckAndShowErrorUnlock(feature, Hero, ConfigManager, Get<ShowTooltipPopupSignal>(), enter);

    /// <summary>It counts as the click that the boss trial's tutorial asks for.</summary>
    private void EnterBossTrial()
    {
        Get<ShowNewBossModeTrialPopupSignal>().Dispatch(new());
        Get<UserData>().tutorialData.SetClickBossMode();
        Get<TutorialManager>().SetCompleteTutorial(TutorialName.COMBAT_4_6_EXIT);
    }
}
