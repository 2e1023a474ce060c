/*
 * Holds what one row shows: a level and the parsed rewards of its two cells.
 */
namespace Vitrail.Progress;

public sealed record BattlePassItemData(IReadOnlyList<AbsRewardLogic> RewardLogics);

public sealed record BattlePassRowData(int level, BattlePassItemData ItemFree, BattlePassItemData ItemPremium);
