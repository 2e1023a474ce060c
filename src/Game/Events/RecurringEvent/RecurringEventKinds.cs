/*
 * Holds the enums that the event screens share, with every value written out so that reordering
 * members changes no number.
 */
namespace Vitrail.Events;

/// <summary>What counts for a challenge; servers send the name.</summary>
public enum CHALLENGE_TYPE
{
    normal = 0,
    daily = 1,
    weekly = 2,
    monthly = 3,
    vantle_card = 4,
    golden_card = 5,
    ads = 6,
    client_progress = 7,
}

public enum RecurringEventTabType
{
    OVERVIEW = 0,
    CHALLENGES = 1,
    SPIN = 2,
    SHOP = 3,
    /// <summary>
    /// Means "no tab", for example when an event has no visible ones. It sits between real tabs, so
    /// a numeric range can't filter it out.
    /// </summary>
    NONE = 4,
    SALE_OFF = 5,
    PROGRESS_CHALLENGE = 6,
    BUNDLE = 7,
    CHECK_IN = 8,
}

public enum RewardSpinTier
{
    UNCOMMON = 1,
    MAGIC = 2,
    RARE = 3,
    EPIC = 4,
}

public enum SPIN_X1_BUTTON_STATUS
{
    CAN_NOT_REQUEST = 0,
    DAILY_FREE = 1,
    DAILY_ADS = 2,
    NORMAL = 3,
}

/// <summary>
/// RecurringEventItemLayout uses the member's name as the sprite's name in the event atlas, so a
/// rename must match the atlas.
/// </summary>
public enum EVENT_ASSET_LAYOUT_ID
{
    menu_tab_highlight_main = 0,
    menu_tab_highlight_sub = 1,
    menu_tab_bg = 2,
    event_button_spin_x10 = 3,
    event_button_spin_x1 = 4,
    event_spin_ticket = 5,
    event_shop_token = 6,
    shop_tab_bg = 7,
    shop_tab_highlight = 8,
    shop_itemview_bg = 9,
    shop_itemview_border = 10,
}

public enum LEADERBOARD_TYPE
{
    DAILY = 0,
    TOTAL = 1,
}
