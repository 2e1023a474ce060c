/*
 * Exercises the mailbox from the popup down to the local server: paging, claims, late replies and
 * the time after which letters end. SendGifts puts letters straight into the server's mailbox,
 * Open and Turn work the popup and let replies arrive, and Rows and Page read what is on show. A
 * fault is spent on the next call of its function, so it has to be set just before the request it
 * is meant for.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class MailBoxTests : OnlineGame
{
    /// <summary>
    /// Looked up at each use, since a popup that was opened again may be another object.
    /// </summary>
    private static MailBoxTabDetailInfo Popup => Scenes.FindFirst<MailBoxTabDetailInfo>()!;
    private static List<SceneObject> Rows => [.. Popup.Owner.FindNearest("table")!.Children.Where(row => row.Active)];
    private static string Page => Popup.Owner.FindNearest("lb_page")!.Get<Label>()!.Text;

    /// <summary>
    /// The hero starts with two letters, so 21 gifts make 23 in pages of ten. A refused request
    /// leaves the page number alone, and the next press asks for the same page. After one more gift
    /// there are 24, which leaves 4 on page 3.
    /// </summary>
    [Fact]
    public void Pages_are_fetched_in_turn_and_a_failed_request_skips_none()
    {
        StartOnline();
        SendGifts(21);
        Open();
        Assert.Equal(("1", 10), (Page, Rows.Count));

        Server.Faults.Refuse("mailbox-listMailbox", ErrorCode.EXPIRED);
        Turn("btnNext");
        Assert.Equal("1", Page);
        Assert.Equal([Text(ErrorCode.EXPIRED)], Toasts);
        Turn("btnNext");
        // This error is taken as the end of the list: the page stays, the toast says so and the
        // button is disabled until the mailbox is opened afresh.
        Server.Faults.Refuse("mailbox-listMailbox", ErrorCode.FETCH_NEW_MAIL_FAIL);
        Turn("btnNext");
        Assert.Equal(("2", Text("NO_MORE_MAIL")), (Page, Toasts[^1]));
        Assert.False(Scenes.Find("btnNext")!.Get<Button>()!.CanBePressed);

        // A new mail moves all others, so the cache starts afresh.
        SendGifts(1);
        Open();
        Turn("btnNext");
        Turn("btnNext");
        Assert.Equal(("3", 4), (Page, Rows.Count));
        Turn("btnPrevious");
        Assert.Equal(("2", 10), (Page, Rows.Count));
    }

    /// <summary>
    /// The new gift moves the clicked letter down while its claim is under way. Paying by position
    /// would give the gift's 7 souls; the hero must get the letter's 100.
    /// </summary>
    [Fact]
    public void A_late_claim_pays_the_mail_that_was_clicked_and_pays_it_once()
    {
        StartOnline();
        var soul = Hero.GetSoul();
        Open();
        Server.Faults.Delay("mailbox-claimReward", 14);
        Turn("btnClaim");
        SendGifts(1);
        Open();
        Assert.Equal(soul, Hero.GetSoul());
        Pass(15);
        Assert.Equal(soul + 100, Hero.GetSoul());
        Assert.Equal([WaitResponseManager.TimeOutText], Toasts);
        // Of the three rows only the gift that was just sent can still be claimed.
        Assert.Equal([true, false, false], Rows.Select(row => row.FindNearest("btnClaim")!.Active));
    }

    [Fact]
    public void A_list_from_before_a_claim_offers_nothing_that_was_claimed()
    {
        StartOnline();
        Open();
        // Set after Open, whose own list request would otherwise use up the delay.
        Server.Faults.Delay("mailbox-listMailbox", 2);
        // This reply describes the mailbox before the claim but is added to the cache after it,
        // about 2 s later. Merging it must not bring back the gifts as unclaimed.
        ServerRequest.Background.Send<MailBoxData>(
            MailBoxAPI.GetMailBoxData(Hero, MailBoxCacheStaticData.Of(Hero).RequestFor(1)),
            MailBoxCacheStaticData.Of(Hero).AddNewMailPage
        );
        Pass(0.2);
        Turn("btnClaimAll");
        Pass(2.5);
        Assert.False(MailBoxCacheStaticData.Of(Hero).HasGift);
    }

    /// <summary>
    /// Two kinds of claim wait together: 100 from the mail and 300 from the code make 400.
    /// Delivering twice shows that a delivered claim is not kept.
    /// </summary>
    [Fact]
    public void Late_claims_wait_for_their_hero_while_another_is_bound()
    {
        StartOnline();
        var (player, hero, soul) = (Latest<UserData>(), Hero, Hero.GetSoul());
        Open();
        Server.Faults.Delay("mailbox-claimReward", 2);
        Server.Faults.Delay("claimNewGiftcode", 2);
        Turn("btnClaim");
        Latest<UseGiftCodeSignal>().Dispatch("FIRSTLIGHT");
        GameContext.Latest.InjectionBinder.BindPlaceholderPlayer(Shared<ConfigManager>());
        Pass(3);
        Assert.Equal((0, soul), (Hero.GetSoul(), hero.GetSoul()));

        Play(player);
        ClaimDelivery.DeliverWaiting();
        ClaimDelivery.DeliverWaiting();
        Assert.Equal(soul + 400, hero.GetSoul());
    }

    [Fact]
    public void Only_letters_without_goods_to_claim_end_and_claim_all_pays_unfetched_pages_too()
    {
        StartOnline();
        var soul = Hero.GetSoul();
        Open();
        Assert.Equal(2, Rows.Count);
        // After 28.1 days the letter without goods has ended, and the open list drops it without
        // being opened again. The one with an unclaimed reward stays.
        TurnClock(TimeSpan.FromDays(28.1));
        Pass(0.2);
        Assert.Single(Rows);

        SendGifts(12);
        Open();
        // Twelve gifts don't fit on the one page fetched so far, so the sum of 334 is reached only
        // if the others are paid as well.
        Turn("btnClaimAll");
        const int welcome = 100,
            seasonGift = 150;
        Assert.Equal(soul + welcome + seasonGift + 12 * 7, Hero.GetSoul());
        Assert.True(MailBoxCacheStaticData.Of(Hero).IsAllClaimed);
        TurnClock(TimeSpan.FromDays(28.1));
        Open();
        Assert.Single(Rows);
    }

    [Fact]
    public void A_late_claim_leaves_time_to_read_the_letter_and_later_claims_add_none()
    {
        StartOnline();
        Open();
        // Each round sends one gift and claims all. The second shows the first round's three
        // letters and the new gift, so letters claimed late were kept. By the third, 28.2 days
        // after those claims, the count falls to 3; had later claims renewed the old letters, it
        // would have grown.
        foreach (var (days, letters) in new[] { (28.1, 3), (14.1, 4), (14.1, 3) })
        {
            TurnClock(TimeSpan.FromDays(days));
            SendGifts(1);
            Latest<ClaimAllMailRewardSignal>().Dispatch(new(_ => { }));
            Pass(0.6);
            Open();
            Assert.Equal(letters, Rows.Count);
        }
    }

    [Fact]
    public void A_letter_shows_all_its_gifts_and_each_seasons_gift_waits_for_a_late_opener()
    {
        StartOnline();
        const int seasons = 3;
        // Asks the server something in each season while the mailbox stays closed, so the season
        // letters gather unread.
        for (var season = 0; season <= seasons; season++)
        {
            TurnClock(TimeSpan.FromDays(Calendar.DaysPerSeason));
            Latest<GetChallengeMetaDataSignal>().Dispatch();
            Pass(0.3);
        }
        ItemType[] kinds =
        [
            ItemType.Soul,
            ItemType.Blood,
            ItemType.StaminaKey,
            ItemType.Nectar,
            ItemType.Oculus,
            ItemType.GoldenCard,
            ItemType.WingToken,
            ItemType.VantleTicket,
        ];
        Server
            .Family<Mailbox>()
            .SendLeft(UserId, Letter.Event, kinds.Select(kind => new RecurringEventRewardData { type = $"{kind}", amount = 1 }));
        Open();
        // Counts the item views in use per letter, so a row that cut off some of the eight gifts
        // would lower the sum.
        var gifts = Rows.ConvertAll(row => row.GetAllInChildren<ItemView>().Count(view => view.IsActive));
        Assert.Equal(
            kinds.Length + Letter.All[Letter.Welcome].Rewards.Length + seasons * Letter.All[Letter.Season].Rewards.Length,
            gifts.Sum()
        );
    }

    /// <summary>
    /// Seven souls a gift keep these apart from the 100 and 150 of the game's own letters in the
    /// sums.
    /// </summary>
    private static void SendGifts(int count)
    {
        for (var i = 0; i < count; i++)
            Server.Family<Mailbox>().Send(UserId, Letter.Season, [new() { type = nameof(ItemType.Soul), amount = 7 }]);
    }

    private void Open()
    {
        Latest<ShowMailBoxPopupSignal>().Dispatch();
        Pass(0.6);
    }

    /// <summary>
    /// The wait lets an undelayed reply arrive and the rows be rebuilt before they are read.
    /// </summary>
    private void Turn(string button)
    {
        Press(button);
        Pass(0.6);
    }
}
