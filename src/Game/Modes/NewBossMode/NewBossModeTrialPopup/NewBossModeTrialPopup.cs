/*
 * Lists the trials of the boss mode as cards, built from the config each time the popup is shown.
 * The command that opens it has stored the season by then, so the cards can mark the trials that
 * pay double. The last picked trial gets the focus again, and a caller can ask to go straight on
 * to its levels.
 */
namespace Vitrail.Modes;

/// <summary>The trials side by side. They share their levels and differ in what they pay.</summary>
[FullScreen, BackTo<ShowChallengeModePopupSignal>]
public sealed class NewBossModeTrialPopup : AbsPopup<ShowNewBossModeTrialPopupParameter>
{
    [Child("resourceBar")]
    private readonly UserResourcesView userResourcesView;

    [Child]
    private readonly SceneObject trialChooseContainer;

    [Child]
    private readonly Button btnTooltip;

    private readonly List<NewBossModeTrialItemView> newBossModeTrialItemViews = [];

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowInfoPanelPopupSignal ShowInfoPanelPopupSignal { get; set; }

    [Inject]
    private ShowNewBossModeTrialPopupSignal ShowNewBossModeTrialPopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    /// <summary>Another vigil pays double.</summary>
    public override void OnNewDay()
    {
        // Dispatching the signal joins again, which fetches the new list of double trials;
        // redrawing alone would show the old one. The fresh parameter leaves ForceOpenSelect
        // false, so the player stays on the list.
        if (IsTopmost)
            ShowNewBossModeTrialPopupSignal.Dispatch(new());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        userResourcesView.AddListenerWhenBack(() => BackPopup());
        btnTooltip.Clicked += () =>
            ShowInfoPanelPopupSignal.Dispatch(new(btnTooltip.Owner, LocalizationText.GetString("BOSS_MODE_TOOLTIP")));
    }

    protected override void OnShowPopup(ShowNewBossModeTrialPopupParameter parameter)
    {
        userResourcesView.EnableBossEntryKey();
        var trials = ConfigManager.GetConfig<NewBossModeConfig>().GetTrials();
        newBossModeTrialItemViews.Fill(
            trialChooseContainer,
            AssetPaths.NEW_BOSS_MODE_TRIAL_ITEM_VIEW,
            trials,
            (card, trial) => card.Show(trial)
        );
        // If no card has the picked id, picked is null: the first card takes the focus, and
        // ForceOpenSelect opens nothing.
        var picked = newBossModeTrialItemViews.Find(card => card.TrialInfo?.TrialId == NewBossModeStaticDataManager.PickedTrial);
        (picked ?? newBossModeTrialItemViews.FirstOrDefault())?.FocusButton();
        if (parameter.ForceOpenSelect)
            picked?.Choose();
    }
}
