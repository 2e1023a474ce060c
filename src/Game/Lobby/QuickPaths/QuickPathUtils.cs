/*
 * Maps the metric that a quest or achievement counts to the place where it can be raised. The
 * result is meant for QuickPathManager.OpenPath: WIN_PVP gives Arena, whose opening is then
 * checked against the feature lock. The static import lets the metric names stand without their
 * enum's name.
 */
using static Vitrail.Progress.MetricName;

namespace Vitrail.Lobby;

/// <summary>
/// A metric that isn't listed falls to None, for which OpenPath does nothing, so a new metric needs
/// an arm here before its link leads anywhere. Similar names can part ways: REACH_HERO_LEVEL leads
/// to Adventure, but REACH_ATK_LEVEL to Inventory.
/// </summary>
public static class QuickPathUtils
{
    /// <summary>
    /// Extends the type itself and not an instance, so the call is written as
    /// Utils.AdapterAchievementMetricToQuickPath.
    /// </summary>
    extension(Utils)
    {
        /// <summary>The screen where the player can progress an achievement or quest.</summary>
        public static QuickPathName AdapterAchievementMetricToQuickPath(MetricName metric) =>
            metric switch
            {
                DIE
                or CLEAR_A_DUNGEON
                or KILL_A_MONSTER
                or COMPLETE_A_MAP_3_STARS
                or REACH_SOUL
                or REACH_BLOOD
                or REACH_HERO_LEVEL
                or CLEAR_A_DUNGEON_WITHOUT_HIT
                or CLEAR_A_DUNGEON_WITHOUT_SKILL
                or CLEAR_A_DUNGEON_COMBO
                or CLEAR_A_DUNGEON_HP_LOSS
                or CLEAR_A_DUNGEON_TIMER
                or CLEAR_A_DUNGEON_EQUIP_AEON
                or CLEAR_A_DUNGEON_FIRST_TRY
                or CLEAR_A_DUNGEON_WITHOUT_HEALING_RESURRECT
                or CLEAR_A_DUNGEON_WITH_1_WEAPON
                or KILL_A_BOSS
                or RESURRECT_IN_DUNGEON
                or HEALING_IN_DUNGEON
                or CONSUME_STAMINA
                or PLAY_ADVENTURE => QuickPathName.Adventure,
                VIEW_A_ADS or OPEN_A_SHOPCARD => QuickPathName.Arcana,
                CLEAR_A_BLOOD_TOWER or FIGHTING_A_BLOOD_TOWER or CONSUME_BLOOD_TOWER_KEY => QuickPathName.BloodTower,
                CLEAR_A_BOSSMODE or FIGHTING_A_BOSSMODE => QuickPathName.Boss,
                REACH_ATK_LEVEL
                or REACH_HP_LEVEL
                or REACH_DEF_LEVEL
                or UPGRADE_AN_EQUIPMENT
                or EVOLVE_AN_EQUIPMENT
                or RECYCLE_EQUIPMENT
                or ASCEND_AN_EQUIPMENT
                or MERGE_EQUIPMENT => QuickPathName.Inventory,
                ENTER_A_ARENA or WIN_PVP => QuickPathName.Arena,
                FINISH_A_QUEST or COMPLETE_ALL_DAILY_QUEST => QuickPathName.Achievement,
                CONSUME_SOUL => QuickPathName.Shop,
                _ => QuickPathName.None,
            };
    }
}
