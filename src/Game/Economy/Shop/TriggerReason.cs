/*
 * Tells the ways into a shop apart; the numbers are explicit, so reordering the members leaves
 * them unchanged.
 */
namespace Vitrail.Economy;

/// <summary>Why a shop was opened.</summary>
public enum TriggerReason
{
    UNDEFINED = 0,
    LOBBY = 1,
    INFO_POPUP = 2,
    RELOAD = 3,
    CLICK_TAB = 4,
    SHORTCUT_INVENTORY = 5,
    LOSE_POPUP = 6,
    RESOURCE_BAR = 7,
    SHORTCUT = 8,
    RECURRING_EVENT = 9,
}
