/*
 * Shows the cached shop offers with a countdown to the season's end. OnShow also resets the scroll
 * position and the countdown, while a row's callback runs ShowItem alone, so the list stays where
 * the player had scrolled.
 */
using ArenaShopItem = Vitrail.Modes.ShowArenaPopupCmd.ArenaShopItem;

namespace Vitrail.Modes;

/// <summary>The season's offers for arena coins; those that are sold out come last.</summary>
public sealed class ArenaContentShop : AbsArenaContent
{
    private const int MaxItem = 20;

    [Child]
    private readonly ScrollView scShop;

    [Child]
    private readonly SceneObject tbShop;

    [Child]
    private readonly Countdown remain;

    protected override void OnShow()
    {
        ShowItem();
        scShop.ResetPosition();
        remain.Start(NewArenaUtils.SeasonSecondsLeft);
    }

    private void ShowItem()
    {
        // Offers without matching goods are left out. The rest go by itemId, and a sold-out one
        // counts as int.MaxValue.
        var offers = NewArenaUtils
            .shopItemsRemoteCache.Where(offer => NewArenaUtils.FindGoods(offer, Hero, ConfigManager) != null)
            .OrderBy(offer => NewArenaUtils.IsSoldOut(offer, Hero, ConfigManager) ? int.MaxValue : offer.itemId);
        // The limit applies after sorting, so sold-out offers are the first to fall out beyond 20.
        Fill<ArenaShopItemView, ArenaShopItem>(
            tbShop,
            AssetPaths.ARENA_SHOP_ITEM_VIEW,
            [.. offers.Take(MaxItem)],
            (row, offer) => row.ShowRemoteItem(offer, ShowItem)
        );
    }
}
