/*
 * Checks how a single server call ends for the player and the caller: with one toast, no data and
 * a free screen on failure, and with a released screen even if the callback throws. Faults are set
 * on the simulated server for one function, and passing game time lets replies and timeouts
 * happen.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class ServerRequestTests : OnlineGame
{
    private const string Function = "getLobbyInfo";

    [Fact]
    public void Every_failure_ends_in_one_toast_and_a_released_screen()
    {
        StartOnline();
        (Action Spoil, string Toast)[] cases =
        [
            (() => Server.Faults.Refuse(Function, ErrorCode.BANNED_USER), Text(ErrorCode.BANNED_USER)),
            (() => Server.Faults.Refuse(Function, (ErrorCode)777), "777"),
            (() => Server.Faults.Answer(Function, "null"), Text(ErrorCode.BANNED_EVENT)),
            (() => Server.Faults.Answer(Function, "<html>"), Text(ErrorCode.EXPIRED)),
            (() => Server.Faults.Answer(Function, "\"<html>\""), Text(ErrorCode.ERROR_PARSE_DATA)),
            (() => Server.Faults.Answer(Function, """{"arena":null}"""), Text(ErrorCode.ERROR_PARSE_DATA)),
            (() => Server.Faults.Silence(Function), WaitResponseManager.TimeOutText),
            (() => Server.Faults.Delay(Function, 2), WaitResponseManager.TimeOutText),
            (() => Server.IsReachable = false, Text(ErrorCode.NO_INTERNET)),
        ];
        // The case without a connection has to stay last, as nothing in the loop makes the server
        // reachable again.
        foreach (var (spoil, toast) in cases)
        {
            Toasts.Clear();
            spoil();
            ChallengeMetaData? reply = null;
            (ServerRequest.Query with { Timeout = 1 }).Send<ChallengeMetaData>(ServerAPI.APISend(Hero, [], Function), data => reply = data);
            // Longer than the timeout of 1 and the delay of 2, so a late reply would have had time
            // to bring a second toast or reach the callback.
            Pass(3);

            Assert.Equal([toast], Toasts);
            Assert.Null(reply);
            Assert.False(IsWaiting);
        }
    }

    [Fact]
    public void A_fault_in_the_callback_is_logged_and_releases_the_screen()
    {
        StartOnline();
        Server.Faults.Delay(Function, 1);
        ServerRequest.Query.Send(ServerAPI.APISend(Hero, [], Function), _ => throw new InvalidOperationException("in the callback"));
        // Half of the delay: the screen must still be held before the callback has run.
        Pass(0.5);
        Assert.True(IsWaiting);
        Pass(1.5);

        Assert.False(IsWaiting);
        Assert.Contains(Lines, line => line.StartsWith('!') && line.Contains("in the callback"));
    }

    /// <summary>
    /// The caller's dictionary is changed in place, and only once the connection is known to be
    /// there. Offline the call fails at once and leaves "other" in it.
    /// </summary>
    [Fact]
    public void The_user_id_replaces_the_callers_but_only_with_a_connection()
    {
        StartOnline();
        var parameters = new Dictionary<string, object?> { ["userId"] = "other" };
        Server.IsReachable = false;
        Assert.IsType<NotificationException>(ServerAPI.APISend(Hero, parameters, Function).Exception?.InnerException);
        Assert.Equal("other", parameters["userId"]);

        Server.IsReachable = true;
        Assert.False(ServerAPI.APISend(Hero, parameters, Function).IsCompleted);
        Assert.Equal($"{Application.DeviceId}_1_{Hero.timeCreateCharacter}", parameters["userId"]);
    }
}
