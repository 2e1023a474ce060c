/*
 * Lists places in the game for analytics, with explicit numbers from 0.
 */
namespace Vitrail.Online;

public enum LocationSendMetric
{
    info_panel = 0,
    adventure = 1,
    boss_mode = 2,
    lobby = 3,
}
