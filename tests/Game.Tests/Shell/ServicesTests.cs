/*
 * Runs a whole game against exchangeable platform services and checks what it does with them: the
 * reminders planned on leaving, the repeated country lookup and the remote settings read from a
 * file. Each test calls Start, which creates the game with the test's temporary folder, settable
 * clock and notification recorder and then steps towards the title. Whatever is read on the way
 * there, such as the settings file, must be in place before that call. Dispose ends the game
 * before it deletes the folder.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class ServicesTests : IDisposable
{
    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private readonly FixedTime time = new();
    private readonly LocalNotifications notifications = new();
    private GameRun? game;

    /// <summary>
    /// The expected texts hold the day in May and the time. At 19:59:59 the 20:00 reminder still
    /// falls on day 1, while 11:00 has passed and moves to day 2. At exactly 20:00:00 the hour
    /// counts as passed.
    /// </summary>
    [Theory]
    [InlineData("19:59:59", "RemindOpen 1 20:00", "FreeStuff 2 11:00")]
    [InlineData("20:00:00", "RemindOpen 2 20:00", "FreeStuff 2 11:00")]
    [InlineData("10:59:00", "RemindOpen 1 20:00", "FreeStuff 1 11:00")]
    public void Reminders_are_scheduled_twice_a_day_after_leaving(string leftAt, params string[] expected)
    {
        Start(LocalServices.Create());
        time.Now = new(DateTime.Parse($"2030-05-01T{leftAt}"), TimeSpan.Zero);
        Pause(true);
        Assert.Equal(expected, notifications.Planned.Select(planned => $"{planned.Intent} {planned.At:%d HH:mm}"));
        Assert.All(notifications.Planned, planned => Assert.Equal(TimeSpan.FromDays(1), planned.Every));

        Pause(false);
        Assert.Empty(notifications.Planned);

        // Closing a minimised window does not schedule notifications twice.
        Pause(true);
        game!.Dispose();
        Assert.Equal(2, notifications.Planned.Count);
    }

    /// <summary>
    /// With 2 failures the third request still succeeds; with 9 the game gives up after the third
    /// and the callback is not called.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 3)]
    [InlineData(9, 3)]
    public void The_country_is_asked_for_three_times_at_most(int failures, int asked)
    {
        var service = new UnreliableCountryService(failures);
        Start(LocalServices.Create() with { Country = service });
        List<string> found = [];
        new GetCountryApi(
            (_, country) => found.Add($"{country.CountryName}, {country.CountryCode}, {country.timeZone}, {country.hasFound}")
        ).Start();
        // Retries need frames to pass. The loop does not stop at the first answer, so a fourth
        // request within it would be counted too.
        for (var frame = 0; frame < 400; frame++)
            game!.Step();
        Assert.Equal(asked, service.Requests);
        Assert.Equal(failures < 3 ? ["Austria, AT, Europe/Vienna, True"] : [], found);
    }

    [Fact]
    public void Settings_from_outside_replace_the_defaults()
    {
        Directory.CreateDirectory(Path.Combine(data.FullName, "services"));
        File.WriteAllText(
            Path.Combine(data.FullName, "services", "settings.json"),
            """{ "giftcode_enable": 2, "enable_buy_costume": "61_62", "key_add_free_bosskey": 5, "enable_free_daily_ads": false }"""
        );
        Start(LocalServices.Create());
        var settings = GameContext.First.InjectionBinder.GetInstance<FirebaseRemoteConfigServices>();

        Assert.Equal((false, true, false), (settings.IsGiftCodeEnable(), settings.IsShopCardEnable(), settings.GetFreeDailyAdsCondition()));
        // The value "61_62" names the costumes that are refused: 62 is among them, 63 is not.
        Assert.Equal((false, true), (settings.EnableCostumeFromRemoteConfig(62), settings.EnableCostumeFromRemoteConfig(63)));
        Assert.Equal("FeatureUnlockConfig_A_4", settings.GetConfigName(CONFIG_TYPE.FEATURE_UNLOCK_CONFIG));
        // FreeBossKey takes its 5 from the file; no key there names the other two rewards.
        Assert.Equal((5, 3, 0), (Max(AdRewardReason.FreeBossKey), Max(AdRewardReason.FreePVPTicket), Max(AdRewardReason.RaidBloodTower)));

        static int Max(AdRewardReason reason) => GameContext.First.InjectionBinder.GetInstance<AdsCounter>().GetMaxAdPerDay(reason);
    }

    public void Dispose()
    {
        game?.Dispose();
        data.Delete(recursive: true);
    }

    /// <summary>Runs to the title, where all services are initialized.</summary>
    private void Start(PlatformServices services)
    {
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                TimeProvider = time,
                Services = services with { Notifications = notifications },
                LogToConsole = false,
            }
        );
        // The limit of 600 frames ends the loop when the title is not reached, instead of hanging
        // the test run.
        for (var frame = 0; frame < 600 && Scenes.ActiveName != PromiseSceneManager.SPLASH_SCENE; frame++)
            game.Step();
    }

    /// <summary>
    /// The step gives the game a frame to react to the change before the caller looks at the
    /// result.
    /// </summary>
    private void Pause(bool isPaused)
    {
        Application.SetPaused(isPaused);
        game!.Step();
    }

    /// <summary>
    /// Time stands still unless a test sets Now, and the zone is UTC, so local hours do not depend
    /// on the machine.
    /// </summary>
    private sealed class FixedTime : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => Now;
    }

    private sealed class UnreliableCountryService(int failures) : ICountryService
    {
        public int Requests { get; private set; }

        /// <summary>
        /// The call is counted before the comparison: with 2 failures, requests 1 and 2 are
        /// rejected and 3 is resolved. The spaces around the country's name must be gone when the
        /// callback gets it.
        /// </summary>
        public Promise<string> GetCountry(string fields) =>
            ++Requests <= failures
                ? Promise<string>.Rejected(new IOException("no answer"))
                : Promise<string>.Resolved("""{ "country": " Austria ", "countryCode": "AT", "timezone": "Europe/Vienna" }""");
    }
}
