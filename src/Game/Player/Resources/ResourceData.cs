using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>A currency as a ledger: what came in and what went out for each reason. The balance follows from these.</summary>
public sealed class ResourceData
{
    /// <summary>Named after the first currency; every ledger has these keys.</summary>
    [JsonInclude]
    private Dictionary<string, long> logAddSoul = [];

    [JsonInclude]
    private Dictionary<string, long> logConsumeSoul = [];

    /// <summary>Reasons for which something was taken without the balance falling.</summary>
    [JsonInclude]
    private List<string> buyItemButNotConsume = [];

    /// <summary>All that ever came in.</summary>
    [JsonIgnore]
    public long TotalValue => logAddSoul.Values.Sum();

    /// <summary>What is left, never less than 0.</summary>
    [JsonIgnore]
    public long Value => Math.Max(0, TotalValue - logConsumeSoul.Values.Sum());

    /// <summary>The balance as most of the game counts it.</summary>
    [JsonIgnore]
    public int Count => (int)Math.Min(Value, int.MaxValue);

    public void Add(long amount, AddReason reason) => Record(logAddSoul, reason.ToString(), amount);

    public void Consume(long amount, ConsumeReason reason) => Record(logConsumeSoul, reason.ToString(), amount);

    public long GetValueFrom(AddReason reason) => Record(logAddSoul, reason.ToString(), 0);

    /// <summary>Remembers a reason that took something although the balance did not fall.</summary>
    public void CheckDelta(long change, ConsumeReason reason)
    {
        if (change >= 0 && !buyItemButNotConsume.Contains(reason.ToString()))
            buyItemButNotConsume.Add(reason.ToString());
    }

    /// <summary>Adds a positive amount; other values are ignored.</summary>
    public void Gain(long amount, AddReason reason)
    {
        if (amount > 0)
            Add(amount, reason);
    }

    /// <summary>Subtracts a positive amount and checks that the balance fell; other values are ignored.</summary>
    public void Spend(long amount, ConsumeReason reason)
    {
        if (amount <= 0)
            return;
        var before = Value;
        Consume(amount, reason);
        CheckDelta(Value - before, reason);
    }

    private static long Record(Dictionary<string, long> log, string reason, long amount) =>
        log[reason] = log.GetValueOrDefault(reason) + amount;
}
