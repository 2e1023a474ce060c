namespace Vitrail.Progress;

public sealed class BattlePassQuestItemView : AbsPassQuestItemView
{
    [Child]
    private readonly Sprite spIcon;

    [Inject]
    private ClaimBattlePassQuestSignal ClaimBattlePassQuestSignal { get; set; }

    /// <summary>Hides the view if there is no quest.</summary>
    public void Show(BattlePassQuestProgress? quest)
    {
        Owner.Active = quest != null;
        if (quest == null || ConfigManager.GetConfig<BattlePassConfig>().FindItemWithId(quest.PropertyId) is not { } item)
            return;
        AchievementUtils.GetAchievementIcon(spIcon, item);
        lbTitle.Text = AchievementUtils.GetAchievementDescription(item);
        lbExp.Text = $"EXP {item.Exp}";
        ShowProgress(quest.GetProgressValue(), quest.MaxValue, quest.IsClaimed);
        btnClaim.Clicked.Set(() => ClaimBattlePassQuestSignal.Dispatch(item.Id));
    }
}
