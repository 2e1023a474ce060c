/*
 * Tests the sale, the check-in and the community link against the local server. EnterLobby starts
 * each test; the clock is then turned until the wanted event runs. Actions go through the game's
 * signals and buttons, while the Fetch methods ask the server for its own view, so a test can
 * compare what the game granted with what the server recorded. Faults are set just before the
 * purchase that they are to hit.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class SaleAndCheckInTests : OnlineGame
{
    private const string Purchase = "recurringEvent-purchaseSaleOffBundle";

    /// <summary>
    /// Asked anew at each use, because the id changes with the sale: after the clock is turned it
    /// names the one that runs then.
    /// </summary>
    private static string SaleId => Server.Family<Sale>().EventIdOf(UserId);

    [Fact]
    public void A_paid_pack_whose_reply_is_lost_is_delivered_once_from_the_lobby_and_opens_a_chest()
    {
        EnterLobby();
        // A new hero has no sale yet; it comes in the second week of his events.
        TurnClock(TimeSpan.FromDays(7));
        var pack = FetchSale().saleOffItems[0];
        var grants = 0;
        Latest<AddRewardFromItemInfoSignal>().AddListener(_ => grants++);

        // The server books the purchase but the game does not hear of it, so 11 seconds later
        // nothing has been granted. The first visit to the lobby has to deliver the pack, and the
        // second must not do so again.
        Server.Faults.LoseReply(Purchase);
        Latest<PurchaseSaleOffItemSignal>().Dispatch(new(SaleId, pack.itemId, pack.items, "receipt"));
        Pass(11);
        Assert.Equal(0, grants);
        for (var visit = 0; visit < 2; visit++)
        {
            Latest<ShowMainScenePopupSignal>().Dispatch();
            Pass(0.5);
        }
        var sale = FetchSale();
        Assert.Equal((1, 1, false), (grants, sale.userData.totalSaleOffBonus, sale.saleOffItems[0].isPurchasable));

        // The first chest is claimed twice and the second once, before any reply can arrive. One
        // pack opens just the first, so the grants rise from 1 to 2.
        foreach (var chest in new[] { 0, 0, 1 })
            Latest<ClaimSaleOffChestSignal>().Dispatch(new(SaleId, sale.saleOffChests[chest]));
        Pass(0.5);
        Assert.Equal(2, grants);
    }

    [Fact]
    public void A_paid_pack_whose_report_is_refused_is_not_charged_again()
    {
        EnterLobby();
        TurnClock(TimeSpan.FromDays(7));
        Latest<ShowSaleOffEventPopupSignal>().Dispatch(new() { eventId = SaleId }, _ => { });
        Pass(0.5);
        // The first two buttons lead to the refused purchase, the other two to the repeated one.
        // The loop checks before each press that the server has booked nothing, so it is the last
        // press that counts.
        Server.Faults.Refuse(Purchase, ErrorCode.EVENT_MAINTAINING);
        foreach (var button in new[] { "secretMask", "btnBuy", "btn_purchase", "btnBuy" })
        {
            Assert.Equal(0, FetchSale().userData.totalSaleOffBonus);
            Interface.Press(Scenes.FindAll<Button>().Last(each => each.Owner.Name == button).Owner);
            Pass(0.5);
        }
        // The missing store popup shows that the second attempt did not ask for payment again.
        Assert.Equal((1, null), (FetchSale().userData.totalSaleOffBonus, Scenes.FindFirst<StorePopup>()));
    }

    [Fact]
    public void Of_all_sales_only_the_latest_stays_in_the_heros_save()
    {
        EnterLobby();
        TurnClock(TimeSpan.FromDays(7));
        for (var sale = 0; sale < 3; sale++)
        {
            TurnClock(TimeSpan.FromDays(Calendar.DaysPerFortnight));
            Latest<ShowSaleOffEventPopupSignal>().Dispatch(new() { eventId = SaleId }, _ => { });
            Pass(0.5);
            // Each turn of the loop brings a sale with another id, whose entry must have replaced
            // the former one.
            Assert.Equal([SaleId], Hero.GetRecurringEventLocalData().listEventSaleOffCache.Keys);
        }
    }

    [Fact]
    public void Each_day_of_a_visit_opens_one_gift_and_a_clock_that_is_set_back_opens_none_again()
    {
        EnterLobby();
        List<int> claimed = [];
        // Added up, the visits fall on days 0, 0, 3, 17, 3 and 0, and each tries gifts 1 to 3. Day
        // 0 gives gift 1, its repetition nothing, day 3 gives gift 2, and day 17 gift 1 of the
        // next event. The two days in the past give nothing, which leaves 1, 2, 1.
        foreach (var days in new[] { 0, 0, 3, 14, -14, -3 })
        {
            TurnClock(TimeSpan.FromDays(days));
            for (var day = 1; day <= 3; day++)
            {
                // The callback runs after the loop, when the shared loop variable is already 4, so
                // it needs a copy of its own.
                var number = day;
                Latest<ClaimCheckInEventRewardSignal>()
                    .Dispatch(new(Server.Family<CheckIn>().EventIdOf(UserId), new() { day = day }, () => claimed.Add(number)));
            }
            Pass(0.3);
        }
        Assert.Equal([1, 2, 1], claimed);
    }

    [Fact]
    public void The_dust_of_gifts_and_offers_follows_the_furthest_difficulty()
    {
        EnterLobby();
        var furthest = Hero.worldMapData.GetNodeProgress(new("4_1_Nightmare"));
        ExpectMoreFurtherOn(() => FetchFestival().shopItems.Single(item => item.itemType == nameof(ItemType.Blood)).exchangeAmount);
        ExpectMoreFurtherOn(() => DustIn(FetchCheckIn().checkInRewards.SelectMany(day => day.items)));
        TurnClock(TimeSpan.FromDays(7));
        // Not every sale has dust in it, so up to 20 are tried until one does.
        for (var sale = 0; sale < 20 && SoldDust() == 0; sale++)
            TurnClock(TimeSpan.FromDays(Calendar.DaysPerFortnight));
        ExpectMoreFurtherOn(SoldDust);

        void ExpectMoreFurtherOn(Func<int> fetch)
        {
            furthest.status = NodeStatus.Lock;
            var before = fetch();
            furthest.status = NodeStatus.Unlocked;
            // With 500 before, 5000 to 10000 is accepted. With 0 before, the range runs from 1 to
            // 0 and nothing fits, so goods without dust fail the test.
            Assert.InRange(fetch(), Math.Max(1, 10 * before), 20 * before);
        }

        int SoldDust() => DustIn(FetchSale().saleOffItems.SelectMany(pack => pack.items));

        static int DustIn(IEnumerable<RecurringEventRewardData> goods) =>
            goods.Where(good => good.type == nameof(ItemType.Blood)).Sum(good => good.amount);
    }

    [Fact]
    public void The_community_is_listed_with_a_link_and_opens_it()
    {
        EnterLobby();
        Assert.Null(Server.Family<Community>().Describe(UserId));
        var folder = Directory.CreateDirectory(Path.Combine(Application.DataFolder, "services"));
        File.WriteAllText(Path.Combine(folder.FullName, "settings.json"), """{"community_event_link": "https://example.org/"}""");
        Service.Get<PlatformServices>()!.Settings.Fetch();
        Pass(0.3);
        List<Uri> opened = [];
        // Takes the link in place of the system's browser and reports it as opened.
        Application.OpenLinksWith(link =>
        {
            opened.Add(link);
            return true;
        });

        Latest<ShowEventPopupSignal>().Dispatch();
        Pass(1);
        Press("event_communityCheckIn");
        Pass(1);
        Press("btnPlatform");
        Assert.Equal([new("https://example.org/")], opened);
    }

    private void EnterLobby()
    {
        StartOnline();
        Lobbies.Advance(Hero, 8);
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
    }

    private RecurringEventServerData FetchSale() =>
        RecurringEventServerData.Parse(Fetch(RecurringEventAPI.GetEventSaleOffDetailsData(Hero, Latest<UserData>(), SaleId)));

    private RecurringEventServerData FetchFestival() =>
        RecurringEventServerData.Parse(
            Fetch(RecurringEventAPI.GetEventDetailsData(Hero, Latest<UserData>(), Server.Family<Festival>().EventIdOf(UserId)))
        );

    private CheckInEventServerData FetchCheckIn() =>
        ServerRequest.Parse<CheckInEventServerData>(
            Fetch(CheckInEventAPI.GetEventCheckInDetailsData(Hero, Latest<UserData>(), Server.Family<CheckIn>().EventIdOf(UserId)))
        );

    /// <summary>
    /// Result blocks this thread, and no frames are stepped while it does. The call therefore gets
    /// its 0.3 seconds first.
    /// </summary>
    private string Fetch(Task<string> call)
    {
        Pass(0.3);
        return call.Result;
    }
}
