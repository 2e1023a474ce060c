namespace Vitrail.Online;

/// <summary>
/// What a command or view does around a server call: it covers the screen, waits with a time-out, parses the reply, reports
/// a failure and releases the screen. Start from one of the presets.
/// </summary>
/// <example>
/// <code>
/// ServerRequest.Claim.Send&lt;BattlePassJoinData&gt;(BattlePassAPI.JoinSeason(Hero, purchases), OnJoined);
/// (ServerRequest.Query with { Timeout = 30 }).Send&lt;Board&gt;(ArenaAPI.GetLeaderboard(Hero), Show);
/// </code>
/// </example>
public sealed record ServerRequest
{
    private ServerRequest() { }

    /// <summary>For calls that only read: a reply after the time-out, or after the scene that asked has gone, is dropped.</summary>
    public static ServerRequest Query { get; } = new() { DropsLateReply = true };

    /// <summary>
    /// For calls that the server books: a reply is delivered however late it is, and waits for the hero who asked; see
    /// <see cref="ClaimDelivery"/>. What costs Soul or brings goods is a <see cref="ServerOrder"/>, which also outlives the run.
    /// </summary>
    public static ServerRequest Claim { get; } = new();

    /// <summary>For calls that the player doesn't wait for: no overlay, no time-out and no toast.</summary>
    public static ServerRequest Background { get; } = new() { ShowsOverlay = false, OnError = _ => { } };

    /// <summary>Seconds of game time until the overlay goes with its toast.</summary>
    public float Timeout { get; init; } = WaitResponseManager.TIMEOUT;

    /// <summary>Without the overlay there is no time-out.</summary>
    public bool ShowsOverlay { get; init; } = true;

    public bool DropsLateReply { get; init; }

    /// <summary>Replaces the toast. It is also called for a failure that comes after the time-out.</summary>
    public Action<ErrorCode> OnError { get; init; } = ShowError;

    public Action? OnTimeout { get; init; }

    /// <summary>Toasts the text of a code, or the number of one without a name.</summary>
    public static void ShowError(ErrorCode code) =>
        GameContext.Latest.InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.GetString($"{code}")));

    /// <summary>Calls <paramref name="onReply"/> at most once, and never together with <see cref="OnError"/>.</summary>
    /// <typeparam name="T">The reply's record. Null in a member that is not declared nullable counts as ERROR_PARSE_DATA.</typeparam>
    public void Send<T>(Task<string> call, Action<T> onReply)
        where T : class => _ = Run(call, Parse<T>, onReply);

    /// <summary>For a reply that is no plain record. Whatever <paramref name="parse"/> throws counts as ERROR_PARSE_DATA.</summary>
    public void Send<T>(Task<string> call, Func<string, T> parse, Action<T> onReply)
        where T : class => _ = Run(call, parse, onReply);

    /// <summary>For a reply that is not read.</summary>
    public void Send(Task<string> call, Action<string>? onReply = null) => _ = Run(call, text => text, onReply);

    private async Task Run<T>(Task<string> call, Func<string, T> parse, Action<T>? onReply)
        where T : class
    {
        var scene = GameContext.Latest;
        var hero = scene.InjectionBinder.GetInstance<MainCharacterData>();
        var overlay = ShowsOverlay ? scene.InjectionBinder.GetInstance<WaitResponseController>() : null;
        var pending = overlay?.OnSendRequest(RequestName.Request, timeOut: Timeout);
        if (pending != null && OnTimeout != null)
            overlay!.OnListenResponseTimeout(pending, OnTimeout);
        try
        {
            if (await Receive(call, parse) is not { } reply || onReply == null)
                return;
            // A popup that opened between two scenes would belong to neither.
            while (GameContext.Latest == GameContext.First && scene != GameContext.First)
                await Task.Yield();
            if (!DropsLateReply)
                ClaimDelivery.Deliver(hero, () => onReply(reply));
            else if (pending is not { HasTimedOut: true } && GameContext.Active.Contains(scene))
                onReply(reply);
        }
        catch (Exception error)
        {
            // This task is not awaited, so a fault in a callback would go unnoticed.
            Log.Error(error);
        }
        finally
        {
            overlay?.OnServerResponse(pending!);
        }
    }

    private async Task<T?> Receive<T>(Task<string> call, Func<string, T> parse)
        where T : class
    {
        try
        {
            var text = await call;
            return string.IsNullOrWhiteSpace(text) ? throw new InvalidDataException("Denite from server") : parse(text);
        }
        catch (NotificationException failure)
        {
            Log.Info($"{failure}");
            OnError(failure.errorCode);
        }
        catch (Exception error)
        {
            Log.Error($"The reply is no {typeof(T).Name}", error);
            OnError(ErrorCode.ERROR_PARSE_DATA);
        }
        return null;
    }

    /// <summary>Throws unless the text is a complete record, or an array of such.</summary>
    public static T Parse<T>(string text)
        where T : class
    {
        var reply = Json.Read<T>(text);
        foreach (var record in reply as object?[] ?? [reply])
            if ((record == null ? "" : NullCheck.FindViolation(record)) is { } path)
                throw new InvalidDataException($"{typeof(T).Name}{path} is null");
        return reply!;
    }
}
