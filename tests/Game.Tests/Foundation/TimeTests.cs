/*
 * Checks the clocks, server time requests, error conversion and duration texts of TimeUtils with a
 * clock set by hand and a fake server. Tests turn the clock by assigning device.Now, which does
 * not move by itself. A request is answered through Respond or Fail on the fake, and then Run.Step
 * gives the waiting code a chance to finish before the result is read. Time that passes through
 * Run.Step and time on the device are therefore separate, and several tests depend on that
 * difference.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Game.Tests;

public sealed class TimeTests : ContentRun
{
    /// <summary>
    /// Field initialisers run before the base constructor, so the TimeProvider override has a
    /// device to return even if the base class asks for it while constructing.
    /// </summary>
    private readonly Device device = new();
    private readonly Server server = new();

    public TimeTests()
    {
        // Run is read for its effect alone. The fake is registered afterwards, so nothing set up
        // by that read can replace it.
        _ = Run;
        Service.Set<IServerFunctions>(server);
    }

    protected override TimeProvider TimeProvider => device;

    [Fact]
    public void Clocks_follow_the_device_until_a_reference_arrives()
    {
        // The device stands at 19:30 UTC in a zone two hours ahead, hence 21:30 local time and a
        // difference of 7200 seconds.
        var local = new DateTime(2024, 3, 5, 21, 30, 0);
        Assert.Equal((local, local.AddHours(-2)), (TimeUtils.CurrentTime(), TimeUtils.CurrentUtcTime()));
        Assert.Equal(7200, TimeUtils.CurrentTimeInSecond() - TimeUtils.CurrentUtcTimeInSecond());
        Assert.Equal("21_5_3_2024", TimeUtils.FullTime());

        // With a reference set, the clocks count the time of the run from it: 1.5 seconds give
        // 1,000,001 in whole seconds, although the device went back three years. Local and UTC are
        // then equal. The server clock has had no timestamp yet and still follows the device.
        TimeUtils.SetTimeStamp(1_000_000);
        device.Now = device.Now.AddYears(-3);
        Run.Step(1.5);
        Assert.Equal((1_000_001, 1_000_001), (TimeUtils.CurrentTimeInSecond(), TimeUtils.CurrentUtcTimeInSecond()));
        Assert.Equal(device.Now.ToUnixTimeSeconds(), TimeUtils.CurrentServerTimeInSeconds());

        // Zero removes the reference, and the clocks return to the device, now three years back.
        TimeUtils.SetTimeStamp(0);
        Assert.Equal(local.AddYears(-3), TimeUtils.CurrentTime());
    }

    [Fact]
    public void The_server_is_asked_for_its_time_once()
    {
        var devices = device.Now.ToUnixTimeSeconds();
        var first = TimeUtils.GetCurrentServerTimestamp();
        // While the first request is pending, a second one completes at once with the device's
        // time and does not reach the server, so Calls is still 1 below.
        Assert.Equal(devices, Result(TimeUtils.GetCurrentServerTimestamp()));
        Assert.False(first.IsCompleted);

        // Five billion seconds do not fit in a 32-bit integer, so this also checks that the time
        // stays 64-bit on its way through.
        server.Respond(new(5_000_000_000));
        Run.Step();
        Assert.Equal(5_000_000_000, Result(first));
        Assert.Equal(1, server.Calls);
        Assert.Equal(new DateTime(2128, 6, 11), TimeUtils.CurrentServerTime().Date);

        // forceCheck sends a new request although the time is already known. A reply without a
        // value gives -1 instead of an exception.
        var forced = TimeUtils.GetCurrentServerTimestamp(forceCheck: true);
        server.Respond(new(null));
        Run.Step();
        Assert.Equal((-1, 2), (Result(forced), server.Calls));
    }

    [Fact]
    public void The_servers_time_goes_on_while_the_computer_sleeps()
    {
        TimeUtils.SetServerTimeStamp(1_000_000);
        // The turns add up: +8 gives 8 hours, -5 leaves 3, and -24 would give -21 but is held at
        // 0, so server time does not fall below the value that was set.
        foreach (var (hours, passed) in new[] { (8, 8), (-5, 3), (-24, 0) })
        {
            device.Now = device.Now.AddHours(hours);
            Assert.Equal(1_000_000 + passed * 3600, TimeUtils.CurrentServerTimeInSeconds());
        }
    }

    /// <summary>
    /// The server starts 20 hours ahead, and its clock stands still until the device has caught up:
    /// after 10 hours nothing has passed, after 30 hours 30 - 20 = 10 have, and turning back counts
    /// as nothing.
    /// </summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(30, 10)]
    [InlineData(-30, 0)]
    public void A_server_that_is_ahead_of_the_device_waits_for_it(int hoursTurned, int hoursPassed)
    {
        var server = device.Now.AddHours(20).UtcDateTime;
        TimeUtils.SetServerTimeStamp((long)(server - TimeUtils.epoch).TotalSeconds);
        device.Now = device.Now.AddHours(hoursTurned);
        Assert.Equal(server.AddHours(hoursPassed), TimeUtils.CurrentServerTime());
        Assert.Equal(TimeUtils.CurrentServerTime(), TimeUtils.CurrentUtcTime());
    }

    [Fact]
    public void A_failed_request_reports_the_reason_and_can_be_retried()
    {
        // The code sits in JSON that is itself a string inside the outer JSON, so it has to be
        // parsed twice.
        Assert.Equal(ErrorCode.BANNED_USER, Fail(() => server.Fail("""{"message": "{\"code\": 119}"}""")));
        Assert.Equal(ErrorCode.EXPIRED, Fail(() => server.Respond(null)));
        server.IsReachable = false;
        Assert.Equal(ErrorCode.NO_INTERNET, Fail(() => { }));
        // The unreachable case fails before the server is called, so only the first two requests
        // count. The second one also shows that a failure does not block the next request.
        Assert.Equal(2, server.Calls);
    }

    /// <summary>
    /// Code 50 is the result when no number can be read. A number without a name, such as 999, is
    /// kept and printed as digits, and a code is also read from a nested object or from a string
    /// such as "90".
    /// </summary>
    [Theory]
    [InlineData("plain text", 50, null)]
    [InlineData("""{"message": "text"}""", 50, null)]
    [InlineData("""{"message": "{\"code\": \"many\"}"}""", 50, null)]
    [InlineData("""{"message": "{\"code\": 999}"}""", 999, "errorCode: 999, error: 999, message: ")]
    [InlineData("""{"message": {"code": "90"}}""", 90, "errorCode: 90, error: NO_INTERNET, message: ")]
    public void Failures_carry_the_code_of_the_server(string message, int code, string? text)
    {
        var failure = NotificationException.Convert(new InvalidOperationException(message));
        Assert.Equal((ErrorCode)code, failure.errorCode);
        if (text != null)
            Assert.Equal(text + message, failure.ToString());
    }

    /// <summary>
    /// The texts stand in the order of the calls below. At 86400 seconds the h:m:s form wraps to
    /// 00:00:00, while the minute form runs on to 1440:00. The last two differ in zero minutes:
    /// 3600 is "1h" in one and "1h 0m" in the other.
    /// </summary>
    [Theory]
    [InlineData(0, "00:00", "00:00:00", "0m0s", "0s", "0h0m0s", "0m", "00h0m", "0s", "0s")]
    [InlineData(45, "00:45", "00:00:45", "0m45s", "45s", "0h0m45s", "0m", "00h0m", "45s", "45s")]
    [InlineData(125, "02:05", "00:02:05", "2m5s", "2m5s", "0h2m5s", "2m", "00h2m", "2m", "2m")]
    [InlineData(3600, "60:00", "01:00:00", "1h0m", "1h0m", "1h0m0s", "1h 0m", "1h 0m", "1h", "1h 0m")]
    [InlineData(3725, "62:05", "01:02:05", "1h2m", "1h2m", "1h2m5s", "1h 2m", "1h 2m", "1h 2m", "1h 2m")]
    [InlineData(86400, "1440:00", "00:00:00", "24h0m", "24h0m", "24h0m0s", "24h 0m", "24h 0m", "1d 0h", "1d 0h 0m")]
    [InlineData(86460, "1441:00", "00:01:00", "24h1m", "24h1m", "24h1m0s", "24h 1m", "24h 1m", "1d 0h 1m", "1d 0h 1m")]
    [InlineData(90061, "1501:01", "01:01:01", "25h1m", "25h1m", "25h1m1s", "25h 1m", "25h 1m", "1d 1h 1m", "1d 1h 1m")]
    public void Durations_are_written_for_the_player(int seconds, params string[] texts) =>
        Assert.Equal<string[]>(
            texts,
            [
                TimeUtils.TimeToString(seconds),
                TimeUtils.TimeToStringHms(seconds),
                TimeUtils.TimeToStringHmFormat(seconds, false),
                TimeUtils.TimeToStringHmFormat(seconds, true),
                TimeUtils.TimeToStringHmsFormat(seconds),
                TimeUtils.TimeToHoursFormat(seconds, false),
                TimeUtils.TimeToHoursFormat(seconds, true),
                TimeUtils.TimeToDayFormat(seconds),
                TimeUtils.TimeToDayFormatDecimal(seconds),
            ]
        );

    [Fact]
    public void A_day_ends_at_midnight()
    {
        // A new day means crossing a multiple of 86400 seconds: 86399 to 86400 does, 0 to 86399
        // does not.
        Assert.Equal((true, false), (TimeUtils.IsThroughNewDay(86399, 86400), TimeUtils.IsThroughNewDay(0, 86399)));
        Assert.Equal(new DateTime(2024, 3, 5), TimeUtils.GetCurrentDateTimeByFormat());
        Assert.Equal("1970-01-02", TimeUtils.GetDateTimeFormatToSendMetric(90000));
    }

    private static long Result(Task<long> request)
    {
        // Checked first because reading Result on an unfinished task would block the test.
        Assert.True(request.IsCompleted);
        return request.Result;
    }

    private ErrorCode Fail(Action answer)
    {
        // The request has to come before the answer, since Call creates the source that the answer
        // settles.
        var request = TimeUtils.GetCurrentServerTimestamp();
        answer();
        Run.Step();
        return Assert.IsType<NotificationException>(request.Exception!.InnerException).errorCode;
    }

    /// <summary>Two hours east of Greenwich.</summary>
    private sealed class Device : TimeProvider
    {
        public DateTimeOffset Now = new(2024, 3, 5, 19, 30, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(2), null, null);

        public override DateTimeOffset GetUtcNow() => Now;
    }

    private sealed class Server : IServerFunctions
    {
        /// <summary>
        /// Replaced on each call, so Respond and Fail settle the latest request. A source can be
        /// settled only once; a second answer to the same call throws.
        /// </summary>
        private TaskCompletionSource<ServerReply?> answer = new();

        public int Calls { get; private set; }
        public string ProjectId => "test";
        public bool IsReachable { get; set; } = true;

        public Task<ServerReply?> Call(string name, Dictionary<string, object?> parameters)
        {
            Calls++;
            answer = new();
            return answer.Task;
        }

        public void Respond(ServerReply? reply) => answer.SetResult(reply);

        public void Fail(string message) => answer.SetException(new InvalidOperationException(message));
    }
}
