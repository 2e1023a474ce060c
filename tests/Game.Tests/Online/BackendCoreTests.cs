/*
 * Checks the local server's calendar, its ticket counts and the file that holds its state. Tests
 * move time with TurnClock and read the three counts together through Counts. Restart saves, waits
 * for the files and loads the game again, which shows what outlasts a quit.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class BackendCoreTests : OnlineGame
{
    private string StatePath => Path.Combine(Folder, "data", "services", "state.json");

    [Fact]
    public void A_clock_turned_back_brings_no_day_twice_unless_it_is_far_behind()
    {
        StartOnline();
        var day = Server.Calendar.Day;
        TurnClock(TimeSpan.FromDays(6));
        Assert.Equal(day + 6, Server.Calendar.Day);
        // Six days behind the latest day seen, the calendar stays where it is, even after a
        // restart.
        TurnClock(TimeSpan.FromDays(-6));
        Assert.Equal(day + 6, Server.Calendar.Day);
        Restart();
        Assert.Equal(day + 6, Server.Calendar.Day);
        // Now the clock is eight days behind the day held, which is far enough for the calendar to
        // follow it back.
        TurnClock(TimeSpan.FromDays(-2));
        Assert.Equal(day - 2, Server.Calendar.Day);
    }

    [Fact]
    public void Tickets_come_back_by_the_hour_or_by_the_day_and_allowances_run_out()
    {
        StartOnline();
        var tickets = Server.Tickets;
        tickets.Spend(UserId, ItemType.ArenaTag, 5);
        tickets.Spend(UserId, ItemType.BossEntryKey, 3);
        tickets.Buy(UserId, ItemType.BloodTowerTicket, 3, isForVideo: false);
        Assert.Equal(ErrorCode.INSUFFICIENT_KEYS, Assert.Throws<Refusal>(() => tickets.Spend(UserId, ItemType.BossEntryKey)).Code);
        Assert.Throws<Refusal>(() => tickets.Buy(UserId, ItemType.BloodTowerTicket, 1, isForVideo: false));

        TurnClock(TimeSpan.FromHours(3));
        // Arena tags return one every two hours: 12 - 5 = 7, then 8 after three hours and 9 after
        // four. The daily refill fills up to 3 but takes nothing away, so the tower keeps its 3 +
        // 3 = 6.
        Assert.Equal((8, 6, 0), Counts());
        TurnClock(TimeSpan.FromHours(1));
        Assert.Equal((9, 6, 0), Counts());
        TurnClock(TimeSpan.FromDays(1));
        Assert.Equal((12, 6, 3), Counts());
        Assert.Equal(3, tickets.Of(UserId, ItemType.BloodTowerTicket).PurchasesLeft);
    }

    [Fact]
    public void A_subscription_adds_its_keys_once_on_each_day_played()
    {
        StartOnline();
        var week = Shared<ConfigManager>().GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts()[0];
        Server.Tickets.Subscribe(UserId, week);
        // The first day gives 3 + 1 = 4. Six days later one more key is added, not six, since days
        // without play bring none. A day after that the week is over, and the surplus stays.
        Assert.Equal((12, 4, 4), Counts());
        TurnClock(TimeSpan.FromDays(6));
        Assert.Equal((12, 5, 5), Counts());
        TurnClock(TimeSpan.FromDays(1));
        Assert.Equal((12, 5, 5), Counts());
    }

    [Fact]
    public void The_state_is_written_only_after_the_save_and_survives_a_damaged_file()
    {
        StartOnline();
        var saves = Shared<SaveAndLoadController>();
        Server.Tickets.Spend(UserId, ItemType.ArenaTag, 5);
        // A folder in the place of the save file makes the save fail. The server's state must then
        // not be written either, or it would run ahead of the save.
        var blocked = Directory.CreateDirectory(saves.FilePath);
        saves.ForceSave();
        FileWriteQueue.Flush();
        Assert.False(File.Exists(StatePath));

        blocked.Delete();
        Restart(() => File.WriteAllText(StatePath, "{\"tick"));
        // 7 and not 12 arena tags: the spending is remembered although the state file was cut off.
        Assert.Equal((7, 3, 3), Counts());
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(StatePath)!, "*.kept"));
    }

    private static (int Arena, int Tower, int Trial) Counts() =>
        (
            Server.Tickets.Of(UserId, ItemType.ArenaTag).Count,
            Server.Tickets.Of(UserId, ItemType.BloodTowerTicket).Count,
            Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count
        );

    private void Restart(Action? meanwhile = null)
    {
        Shared<SaveAndLoadController>().ForceSave();
        // Waits for the queued writes, which could otherwise overwrite what meanwhile puts in a
        // file.
        FileWriteQueue.Flush();
        meanwhile?.Invoke();
        StartAtTitle();
        Play(Shared<SaveAndLoadController>().LoadUserData());
    }
}
