/*
 * Numbers the art slots of an event's menu tabs, spin buttons, currencies and shop, each with an
 * explicit value.
 */
namespace Vitrail.Events;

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
