/*
 * Tells four kinds of battle apart; Adventure is the zero default.
 */
namespace Vitrail.Battle;

public enum DungeonMode
{
    Adventure = 0,
    BossMode = 1,
    PvpMode = 2,
    BloodTowerMode = 3,
}
