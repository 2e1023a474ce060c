/*
 * Plays gift codes through the game's own signal against the local backend and checks what the
 * hero receives and which toasts appear. Use sends a code and lets half a second pass, while
 * Server.Faults delays or replaces the reply of the claim function. Toasts gathers the messages in
 * order, so each test can compare the whole sequence at its end.
 */
namespace Vitrail.Game.Tests;

public sealed class GiftCodeTests : OnlineGame
{
    private const string Function = "claimNewGiftcode";

    /// <summary>
    /// The first reply is due after 12 s. At 10.5 s the same code is sent again in other letter
    /// case and is refused as claimed already, and by 13 s the late reply has come too. The hero
    /// has 300 souls more, not 600.
    /// </summary>
    [Fact]
    public void A_code_pays_once_even_when_its_reply_is_late_and_closes_its_popup()
    {
        StartOnline();
        var soul = Hero.GetSoul();
        Latest<ShowGiftCodePopupSignal>().Dispatch();
        Server.Faults.Delay(Function, 12);
        Use("firstLight");
        Pass(10);
        Use("FIRSTLIGHT");
        Pass(2);

        Assert.Equal([WaitResponseManager.TimeOutText, Text(ErrorCode.ALREADY_CLAIM_REWARD)], Toasts);
        Assert.Equal(soul + 300, Hero.GetSoul());
        Assert.False(Scenes.Find("GiftCodePopup") is { Active: true });
    }

    [Fact]
    public void Tickets_and_ad_free_time_are_counted_by_the_server_and_shown_as_what_the_code_brings()
    {
        StartOnline();
        // Fills challengeMetaData, whose ticket counts are read below.
        Latest<GetChallengeMetaDataSignal>().Dispatch();
        List<int> shown = [];
        Latest<AddRewardFromItemInfoSignal>().AddListener(grant => shown.AddRange(grant.ItemInfos.Select(reward => reward.Quantity())));
        Use("REDSPIRE");
        // The prepared reply stands in for the server's, so the next code can be any text.
        // ArenaTag carries both numbers: 15 becomes the ticket count and the gain of 4 is shown.
        // BossEntryKey has no gain, so its 7 serves as both. Subscription sets the end of the
        // ad-free time and, like Nothing, adds no entry to the list.
        Server.Faults.Answer(
            Function,
            """[{"type":"Subscription","amount":2000000000},{"type":"Nothing"},{"type":"ArenaTag","amount":15,"gain":4},{"type":"BossEntryKey","amount":7}]"""
        );
        Use("ANY");

        Assert.Equal([2, 4, 7], shown);
        var counts = LobbyAnnouncementsStaticData.challengeMetaData!;
        Assert.Equal((15, 5, 7), (counts.arena.currentTicket, counts.bloodTower.currentTicket, counts.bossMode.currentTicket));
        Assert.Equal((5, 2_000_000_000), (Hero.newBloodTowerData.ticket, Hero.GetEndTimeRemoveAds()));
    }

    [Fact]
    public void Each_reason_for_a_refusal_has_its_toast()
    {
        StartOnline();
        (Action Prepare, string Code, object Toast)[] cases =
        [
            (() => { }, " ", ErrorCode.EMPTY_INPUT),
            (() => { }, "OTHER", ErrorCode.UNDEFINED_GIFT_CODE),
            (() => Server.Faults.Answer(Function, "null"), "FIRSTLIGHT", GiftCodeOperation.ErrorCode.NOT_EXISTED_GIFT_CODE),
            (() => Server.Faults.Answer(Function, "\"<html>\""), "FIRSTLIGHT", ErrorCode.ERROR_PARSE_DATA),
            (() => StaticDataRunTime.SetUserID(""), "FIRSTLIGHT", ErrorCode.NEED_LOGGED_IN),
            (LeaveOnlyPlaceholder, "FIRSTLIGHT", "NEED_CREATE_CHARACTER_BEFORE_USE_GIFTCODE"),
        ];
        var soul = Hero.GetSoul();
        // The rows share one game and none undoes what it changed, so those that take away the
        // user id and the hero's data come last.
        foreach (var (prepare, code, _) in cases)
        {
            prepare();
            Use(code);
        }

        Assert.Equal(cases.Select(each => Text(each.Toast)), Toasts);
        // The code with the unreadable reply was sent again.
        Assert.Equal(soul + 300, Hero.GetSoul());
    }

    private static void LeaveOnlyPlaceholder()
    {
        Hero.userDeviceId = null;
        Shared<SaveAndLoadController>().SetTarget(null);
    }

    /// <summary>
    /// Half a second is enough for a reply that is not delayed; a delayed one needs a further Pass.
    /// </summary>
    private void Use(string code)
    {
        Latest<UseGiftCodeSignal>().Dispatch(code);
        Pass(0.5);
    }
}
