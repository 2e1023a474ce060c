/*
 * Fills one quest row: icon, title and experience come from the quest's table entry, progress and
 * claimed state from the hero's own record.
 */
namespace Vitrail.Progress;

public sealed class BattlePassQuestItemView : AbsPassQuestItemView
{
    [Child]
    private readonly Sprite spIcon;

    [Inject]
    private ClaimBattlePassQuestSignal ClaimBattlePassQuestSignal { get; set; }

    public void Show(BattlePassQuestProgress quest)
    {
        // Never null for quests from BattlePassQuestView, which drops those without a table entry.
        var item = ConfigManager.GetConfig<BattlePassConfig>().FindItemWithId(quest.PropertyId)!;
        AchievementUtils.GetAchievementIcon(spIcon, item);
        lbTitle.Text = AchievementUtils.GetAchievementDescription(item);
        lbExp.Text = $"EXP {item.Exp}";
        ShowProgress(quest.GetProgressValue(), quest.MaxValue, quest.IsClaimed);
        btnClaim.Clicked.Set(() => ClaimBattlePassQuestSignal.Dispatch(item.Id));
    }
}
