/*
 * Carries an item and its tab to a list row, and on with the claim signal.
 */
namespace Vitrail.Progress;

public sealed record AchievementRowData(AchievementItem achievementItem, AchievementTabType AchievementTabType) : WrapContentData;
