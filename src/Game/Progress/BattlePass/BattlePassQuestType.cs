/*
 * Splits the quests by how often they reset; BattlePassQuestView makes a tab per value, in this
 * order.
 */
namespace Vitrail.Progress;

public enum BattlePassQuestType
{
    Daily = 0,
    Weekly = 1,
}
