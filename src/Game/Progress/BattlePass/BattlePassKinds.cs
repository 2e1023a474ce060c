/*
 * Numbers the quest periods and the tabs of the pass.
 */
namespace Vitrail.Progress;

public enum BattlePassQuestType
{
    Daily = 0,
    Weekly = 1,
}

public enum BattlePassTab
{
    Rewards = 0,
    Quests = 1,
}
