/*
 * Fills the card of one trial with its name, picture, rewards and double mark, and opens the
 * trial's levels when its button is clicked. The popup that lists the cards calls Show first, and
 * may then focus the card or choose it in the player's place.
 */
namespace Vitrail.Modes;

/// <summary>The card of one trial.</summary>
public sealed class NewBossModeTrialItemView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Sprite spBigImage;

    [Child]
    private readonly Button btnGo;

    [Child]
    private readonly TrialRewardsView tableReward;

    [Child]
    private readonly SceneObject spX2Big;

    public NewBossModeConfig.Trial? TrialInfo { get; private set; }

    [Inject]
    private ShowNewBossModeSelectLevelPopupSignal ShowNewBossModeSelectLevelPopupSignal { get; set; }

    public void Show(NewBossModeConfig.Trial trial)
    {
        TrialInfo = trial;
        lbName.Text = LocalizationText.GetString(trial.LocalizeName);
        spBigImage.SpriteName = trial.BigImage;
        tableReward.Show(trial.TrialId, trial.TrialRewards, hideQuantity: true);
        spX2Big.Active = NewBossModeUtils.IsPickedMultiplyTrial(trial.TrialId);
    }

    public void FocusButton() => Focus.Enter(btnGo.Owner);

    /// <summary>
    /// Needs an earlier Show, which sets TrialInfo. The signal carries no data, so PickedTrial must
    /// be written before the dispatch for the level popup to know its trial.
    /// </summary>
    public void Choose()
    {
        NewBossModeStaticDataManager.PickedTrial = TrialInfo!.TrialId;
        ShowNewBossModeSelectLevelPopupSignal.Dispatch();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnGo.Clicked += Choose;
    }
}
