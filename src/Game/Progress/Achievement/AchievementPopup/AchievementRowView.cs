/*
 * Fills one reusable row of the achievement list and sends a claim when its button is pressed.
 * OnShow keeps the data it is given and has AchievementUtils turn it into texts, icon, progress
 * and reward. A click only dispatches ClaimAchievementSignal with that data; the row itself
 * changes when it is shown again.
 */
namespace Vitrail.Progress;

/// <summary>One quest or achievement: its progress, its reward and the button that claims it.</summary>
public sealed class AchievementRowView : SimpleWraptContentRowView
{
    /// <summary>
    /// Also used by BigQuestView, so that claimed rows and claimed chests fade alike.
    /// </summary>
    public const float ClaimedAlpha = 0.5f;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly Label lb_progress;

    [Child]
    private readonly ProgressBar progressBar;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Button btn_claim;

    [Child]
    private readonly SceneObject img_claimed;

    /// <summary>
    /// Null until the first OnShow, then replaced whenever the row is given other data.
    /// </summary>
    public AchievementRowData? achievementRowData { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AchievementLogic AchievementLogic { get; set; }

    [Inject]
    private ClaimAchievementSignal ClaimAchievementSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Added once here and not in OnShow, which runs again for each reuse and would pile up
        // handlers, sending several claims for one click.
        btn_claim.Clicked += Claim;
    }

    protected override void OnShow(WrapContentData data, int index)
    {
        achievementRowData = (AchievementRowData)data;
        var item = achievementRowData.achievementItem;
        lb_name.Text = AchievementUtils.GetAchievementName(item);
        lb_desc.Text = AchievementUtils.GetAchievementDescription(item);
        AchievementUtils.GetAchievementIcon(sp_icon, item);
        AchievementUtils.UpdateProgress(progressBar, lb_progress, item, AchievementLogic);
        AchievementUtils.UpdateReward(itemView, item, Hero, ConfigManager);
        // Button, tick and alpha are set on every show, also to their off state, because a reused
        // row still carries those of its previous item.
        btn_claim.Owner.Active = AchievementUtils.IsCanClaim(item, Hero, AchievementLogic);
        img_claimed.Active = AchievementUtils.HasClaim(item, Hero);
        Get<Widget>()!.Alpha = img_claimed.Active ? ClaimedAlpha : 1;
    }

    private void Claim()
    {
        if (achievementRowData != null)
            ClaimAchievementSignal.Dispatch(achievementRowData);
    }
}
