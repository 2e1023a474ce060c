namespace Vitrail.Progress;

public sealed class BattlePassQuestItemView : AbsBattlePassView
{
    [Child]
    private readonly Sprite spIcon;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly Label lbExp;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly SceneObject obProgress;

    [Child]
    private readonly SceneObject obClaimed;

    [Inject]
    private ClaimBattlePassQuestSignal ClaimBattlePassQuestSignal { get; set; }

    /// <summary>Hides the view if there is no quest.</summary>
    public void Show(BattlePassQuestProgress? quest)
    {
        Owner.Active = quest != null;
        if (quest == null || Table.FindItemWithId(quest.PropertyId) is not { } item)
            return;
        AchievementUtils.GetAchievementIcon(spIcon, item);
        lbTitle.Text = AchievementUtils.GetAchievementDescription(item);
        lbExp.Text = $"EXP {item.Exp}";
        lbProgress.Text = $"{quest.GetProgressValue()}/{quest.MaxValue}";
        spProgress.Value = Math.Min(1, (float)quest.GetProgressValue() / quest.MaxValue);
        obClaimed.Active = quest.IsClaimed;
        obProgress.Active = !quest.IsClaimed && !quest.CanClaim;
        btnClaim.Owner.Active = quest.CanClaim;
        btnClaim.Clicked.Set(() => ClaimBattlePassQuestSignal.Dispatch(item.Id));
        Get<Widget>()!.Alpha = quest.IsClaimed ? AchievementRowView.ClaimedAlpha : 1;
    }
}
