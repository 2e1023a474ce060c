namespace Vitrail.Backend;

/// <summary>Makes the next call of a name go wrong, for tests. Without a fault, a call runs and answers in the next frame.</summary>
public sealed class Faults
{
    private readonly Dictionary<string, Fault> next = [];

    /// <summary>The call runs at once; its reply comes so many seconds of the engine's clock later.</summary>
    public void Delay(string name, double seconds) => next[name] = new(Seconds: seconds);

    public void Refuse(string name, ErrorCode code) => next[name] = new(Code: code);

    /// <summary>The call doesn't run, and this is its reply.</summary>
    public void Answer(string name, string json) => next[name] = new(Json: json);

    /// <summary>The call never runs and never answers.</summary>
    public void Silence(string name) => next[name] = new(IsSilent: true);

    /// <summary>The call runs but never answers.</summary>
    public void LoseReply(string name) => next[name] = new(Seconds: double.PositiveInfinity);

    public void Clear() => next.Clear();

    /// <summary>Runs a call in the next frame, under the fault that is set for its name.</summary>
    public async Task<T?> Run<T>(string name, Func<T> work)
    {
        var fault = next.Remove(name, out var set) ? set : new();
        await Task.Yield();
        if (fault.IsSilent)
            await Pass(double.PositiveInfinity);
        if (fault.Code is { } code)
            throw new Refusal(code);
        var reply = fault.Json == null ? work() : Json.Read<T>(fault.Json);
        await Pass(fault.Seconds);
        return reply;
    }

    private static async Task Pass(double seconds)
    {
        if (double.IsPositiveInfinity(seconds))
            await new TaskCompletionSource().Task;
        for (var end = Clock.ActiveTime + seconds; Clock.ActiveTime < end; )
            await Task.Yield();
    }

    private sealed record Fault(double Seconds = 0, ErrorCode? Code = null, string? Json = null, bool IsSilent = false);
}
