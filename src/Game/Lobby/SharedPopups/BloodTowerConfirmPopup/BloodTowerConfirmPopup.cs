/*
 * Adds two texts and a row of rewards to the confirm popup, all taken from the same parameter.
 */
namespace Vitrail.Lobby;

/// <summary>Asks before a sweep of the tower and shows what it yields.</summary>
public sealed class BloodTowerConfirmPopup : ConfirmPopup
{
    public const int NUM_REWARD = 5;

    [Child]
    private readonly List<ItemView> rewardViews;

    [Child]
    private readonly Label label1;

    [Child]
    private readonly Label label2;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(ShowConfirmPopupParameter parameter)
    {
        base.OnShowPopup(parameter);
        (label1.Text, label2.Text) = (parameter.Lb1 ?? "", parameter.Lb2 ?? "");
        // The rewards are expected as the first of Objects. If that is missing or of another type,
        // an empty list is shown.
        rewardViews.ShowRewards(parameter.Objects?.FirstOrDefault() as List<AbsRewardLogic> ?? [], Hero, ConfigManager);
    }
}
