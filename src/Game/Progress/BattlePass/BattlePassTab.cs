/*
 * Tells a BattlePassTabView whether its dot follows rewards or quests.
 */
namespace Vitrail.Progress;

public enum BattlePassTab
{
    Rewards = 0,
    Quests = 1,
}
