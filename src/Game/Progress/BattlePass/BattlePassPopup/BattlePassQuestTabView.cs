/*
 * One tab of the quest list, for the daily or the weekly quests. Setup binds it to its type once;
 * Show then runs on each change of tab.
 */
namespace Vitrail.Progress;

public sealed class BattlePassQuestTabView : AbsBattlePassView
{
    [Child]
    private readonly Label label;

    [Child]
    private readonly SceneObject notification;

    private BattlePassQuestType questType;

    public void Setup(BattlePassQuestType type, Action onClick)
    {
        questType = type;
        Owner.Name = $"tab_{type}";
        label.TextKey = type == BattlePassQuestType.Daily ? "ACHIEVEMENT_TAB_DAILYQUEST" : "ACHIEVEMENT_TAB_WEEKLYQUEST";
        // Adds a handler, so a second Setup would make one press run both.
        Get<PressArea>()!.Clicked += onClick;
    }

    public void Show(BattlePassQuestType selected)
    {
        if (selected == questType)
            Get<Toggle>()!.Value = true;
        notification.Active = Pass.GetQuests(questType).Exists(quest => quest.CanClaim);
    }
}
