/*
 * Turns a target name into the opening of a screen. OpenPath first picks an action and then runs
 * it; some actions dispatch a signal directly, while others pass through a feature check that gets
 * the action as an argument. Signals and data come from the binder at the time of use.
 */
namespace Vitrail.Lobby;

/// <summary>Leads from any screen to another: the go button of a quest, the link of an announcement.</summary>
public sealed class QuickPathManager
{
    /// <summary>
    /// Looked up at each use, so a newer game context is picked up without rebuilding this object.
    /// </summary>
    private static InjectionBinder Binder => GameContext.Latest.InjectionBinder;

    /// <summary>A locked target tells where it opens. Targets without a screen of their own do nothing.</summary>
    public void OpenPath(QuickPathName target)
    {
        // The arms only choose. Arcana gives a plain dispatch and Boss a dispatch wrapped in a
        // check, while None, RecurringEvent, SaleOffEvent, CheckInEvent and ChallengeMetric give
        // null, so nothing runs.
        Action? open = target switch
        {
            QuickPathName.Adventure => () => Get<ShowWorldMapPopupSignal>().Dispatch(new(ShowWorldMapType.CurrentNode, false, Binder)),
            QuickPathName.Arcana => () => Get<ShowShopCardPopupSignal>().Dispatch(new(ShopCardPackType.Weapon, TriggerReason.UNDEFINED)),
            QuickPathName.BloodTower => JoinBloodTower,
            QuickPathName.Boss => Gated(FeatureName.BossMode, () => Get<ShowNewBossModeTrialPopupSignal>().Dispatch(new())),
            QuickPathName.Inventory => () => Get<ShowInventoryPopupSignal>().Dispatch(new(InventoryTab.Equipment)),
            QuickPathName.Arena => Gated(FeatureName.Arena, () => Get<ShowArenaPopupSignal>().Dispatch()),
            QuickPathName.Aeon => Gated(FeatureName.Pet, () => Get<ShowPetPopupSignal>().Dispatch()),
            QuickPathName.Achievement => () => Get<ShowAchievementPopupSignal>().Dispatch(),
            QuickPathName.Shop => () => Get<ShowShopResourceSignal>().Dispatch(new(ShopTabType.Currency, TriggerReason.RECURRING_EVENT)),
            _ => null,
        };
        open?.Invoke();
    }

    /// <summary>
    /// Returns a delegate, so the check happens when the path is opened. The opening action is
    /// handed to the check, which also gets the tooltip signal for a locked feature.
    /// </summary>
    private static Action Gated(FeatureName feature, Action open) =>
        () =>
            FeatureUtils.CheckAndShowErrorUnlock(
                feature,
                Get<MainCharacterData>(),
                Get<ConfigManager>(),
                Get<ShowTooltipPopupSignal>(),
                open
            );

    /// <summary>
    /// The tower has a joining check of its own, which is given every signal that it may need, so
    /// it isn't wrapped in Gated.
    /// </summary>
    private static void JoinBloodTower() =>
        NewBloodTowerUtils.CheckAndJoinBloodTower(
            Get<MainCharacterData>(),
            Get<ConfigManager>(),
            Get<ShowTooltipPopupSignal>(),
            Get<ShowSelectBuffBloodTowerSignal>(),
            Get<ShowNewBloodTowerPopupSignal>(),
            Get<ShowConfirmPopupSignal>(),
            TriggerReason.SHORTCUT
        );

    private static T Get<T>() => Binder.GetInstance<T>();
}
