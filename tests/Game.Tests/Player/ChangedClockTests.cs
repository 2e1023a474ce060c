/*
 * Turns the clock by up to a year and checks that gifts, letters, timers and subscriptions follow
 * the date that is valid in the end. DailyGifts pairs each free gift of the lobby with its
 * condition and a way to open it. Gifts lists the waiting ones by name, and ClaimGifts plays
 * through them with the confirm key until none is left. Each test starts the game first and
 * advances the hero where gifts are concerned.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>What the player can claim after he has changed the device's clock.</summary>
public sealed class ChangedClockTests : OnlineGame
{
    private const int MaxPresses = 40;

    /// <summary>
    /// The clock goes 365 days ahead and 364 back, which ends one day after the start. All that was
    /// claimed or timed in the wrong year must not block that day.
    /// </summary>
    [Fact]
    public void What_was_claimed_on_a_wrong_date_comes_again_on_the_day_after_it_was_set_right()
    {
        StartOnline();
        Lobbies.Advance(Hero, 40);
        SendLetter();
        TurnClock(TimeSpan.FromDays(365));
        EnterLobby();
        var gifts = Gifts();
        Assert.Equal(5, gifts.Count);
        ClaimGifts();
        SendLetter();
        // Starts the free ticket's timer on the wrong date. After the way back it would have about
        // a year to run if it were taken as it stands.
        Hero.shopVendorData.UpdateFreeTokenTimer(TimeUtils.CurrentTimeInSecond());
        Assert.True(ShopUtils.SecondsToFreeTicket(Hero, Latest<ConfigManager>()) > 0);

        Shared<SaveAndLoadController>().ForceSave();
        TurnClock(TimeSpan.FromDays(-364));
        StartAtTitle();
        Play(Shared<SaveAndLoadController>().LoadUserData());
        EnterLobby();
        Assert.Equal(gifts, Gifts());
        Assert.InRange(ShopUtils.SecondsToFreeTicket(Hero, Latest<ConfigManager>()), int.MinValue, 0);
        List<string> claimed = [];
        Latest<ClaimAllMailRewardSignal>().Dispatch(new(reply => claimed = reply.claimedIds));
        Pass(0.5);
        // One letter was sent before the leap and one during it. Neither may be lost, the first as
        // too old or the second as not yet due.
        Assert.Equal(2, claimed.Count(id => id.StartsWith(Letter.Event, StringComparison.Ordinal)));
    }

    [Fact]
    public void The_servers_next_day_lights_its_gifts_though_the_clock_was_turned_back()
    {
        StartOnline();
        Lobbies.Advance(Hero, 40);
        EnterLobby();
        ClaimGifts();
        Latest<ShowMainScenePopupSignal>().Dispatch();
        TurnClock(TimeSpan.FromHours(-20));
        Pass(2);
        Assert.Empty(Gifts());

        var untilMidnight = TimeSpan.FromHours(15);
        // The two turns, 20 hours back and 15 forward, leave the clock five hours behind. The game
        // itself is then stepped by fifteen hours to reach the server's next day.
        TurnClock(untilMidnight);
        Game.Step(untilMidnight.TotalSeconds);
        Pass(4);
        Assert.Contains("btnCheckInEvent", Gifts());
    }

    /// <summary>
    /// A year ahead the subscriptions give nothing and the keys are as before. Back on the day
    /// after the start they have to bring at least one key more, so passing the end must not have
    /// removed them.
    /// </summary>
    [Fact]
    public void A_subscription_outlives_a_date_after_its_end()
    {
        StartOnline();
        foreach (var product in Latest<ConfigManager>().GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts())
            Server.Tickets.Subscribe(UserId, product);
        var keys = Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count;
        TurnClock(TimeSpan.FromDays(365));
        Assert.Equal(keys, Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count);
        TurnClock(TimeSpan.FromDays(-364));
        Assert.InRange(Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count, keys + 1, int.MaxValue);
    }

    private static void SendLetter() =>
        Server.Family<Mailbox>().Send(UserId, Letter.Event, [new() { type = nameof(ItemType.Nectar), amount = 1 }]);

    /// <summary>What the day gives without a video, with the way to its screen.</summary>
    private static (string Name, bool IsWaiting, Action Open)[] DailyGifts
    {
        get
        {
            var tables = Latest<ConfigManager>();
            // The cast to a nullable type makes FirstOrDefault return null when no tab has a free
            // offer. Without it the result would be the enum's zero value, which looks like a real
            // tab.
            var tab = Enum.GetValues<ShopTabType>()
                .Cast<ShopTabType?>()
                .FirstOrDefault(each => ShopUtils.HasFreeOffer(each!.Value, Hero, tables));
            return
            [
                Listed(
                    "btnFreeDailyAds",
                    tables
                        .GetConfig<IAAConfig>()
                        .GetFreeRewardsAdConfig()
                        .Exists(step => IaaUtils.IsWaiting(step, Hero) && !IaaUtils.NeedsVideo(step, Hero))
                ),
                Listed("btnDailyLogin", DailyLoginUtils.CanClaim(Hero, tables, TimeUtils.CurrentServerTimeInSeconds())),
                Listed("btnCheckInEvent", LobbyAnnouncementsStaticData.HasNotifyClaimCheckInReward()),
                Listed("btnShopCard", ShopCardUtils.IsFreeDrawAvailable(ShopCardPackType.Weapon, Hero)),
                ("shop", tab != null, () => Latest<ShowShopResourceSignal>().Dispatch(new(tab!.Value, TriggerReason.LOBBY))),
            ];

            // The button is looked up only when the gift is opened, so the list can be read while
            // another screen is in front.
            static (string, bool, Action) Listed(string button, bool isWaiting) =>
                (button, isWaiting, () => Interface.Press(Scenes.Find(button)!));
        }
    }

    private static List<string> Gifts() => [.. DailyGifts.Where(gift => gift.IsWaiting).Select(gift => gift.Name)];

    private void EnterLobby()
    {
        Lobbies.SkipAnnouncements(Hero);
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
        Pass(2);
    }

    /// <summary>Opens the screen of each gift. The confirm key alone claims it there and goes back, without a video or a price.</summary>
    private void ClaimGifts()
    {
        var videos = 0;
        Latest<WatchVideoSignal>().AddListener(_ => videos++);
        // Opens a waiting gift from the lobby and otherwise presses whatever has the focus. It
        // goes on after the last gift until the lobby is in front again, and the limit ends a
        // screen that the key cannot leave.
        for (var press = 0; press < MaxPresses && (Gifts().Count > 0 || !IsLobbyInFront()); press++)
        {
            if (IsLobbyInFront())
                Array.Find(DailyGifts, gift => gift.IsWaiting).Open();
            else
                Interface.Press(Focus.Current!.Owner);
            Pass(1.5);
        }
        Assert.Empty(Gifts());
        // The lobby has to be reached again, and no video may have been asked for on the way.
        Assert.Equal((true, 0), (IsLobbyInFront(), videos));

        static bool IsLobbyInFront() => PopupNotifyManager.IsInFront(Scenes.FindFirst<MainScenePopup>(includeInactive: true));
    }
}
