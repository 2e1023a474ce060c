using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Battle;

/// <summary>The aether that a fighter gains by hits and spends on skills.</summary>
public sealed class AetherComponent : IComponent
{
    private int maxAether;
    private int aether;

    private AetherComponent(int maxAether, Stats? aetherGainUp)
    {
        this.maxAether = maxAether;
        AetherGainUpStats = aetherGainUp;
    }

    private event Action<int>? OnAdd;
    private event Action<int>? OnConsume;

    public Stats? AetherGainUpStats { get; }

    /// <summary>Null for fighters without a capacity.</summary>
    public static bool Create(StatsComponent statsComponent, [NotNullWhen(true)] out AetherComponent? component)
    {
        var stats = statsComponent.CharacterStats;
        component = stats.FindStats(StatsType.Aether) is { } capacity
            ? new(capacity.BakedIntValue, stats.FindStats(StatsType.AetherGainUpScale))
            : null;
        return component != null;
    }

    public bool IsAetherAvailable(int amount) => aether >= amount;

    /// <summary>Returns false, without spending, if there is not enough.</summary>
    public bool Consume(int amount)
    {
        if (!IsAetherAvailable(amount))
            return false;
        aether = Math.Max(0, aether - amount);
        OnConsume?.Invoke(amount);
        return true;
    }

    /// <summary>Listeners receive the whole amount, even if only part of it fits.</summary>
    public void Add(int amount)
    {
        aether = Math.Min(maxAether, aether + amount);
        OnAdd?.Invoke(amount);
    }

    public int ShowValue() => aether;

    public int ShowMaxValue() => maxAether;

    public void IncreaseMaxValueBy(int increment) => maxAether += increment;

    public void UpdateAether(int capacity) => maxAether = capacity;

    public void ListenOnAdd(Action<int> listener) => OnAdd += listener;

    public void ListenOnConsume(Action<int> listener) => OnConsume += listener;

    public void UnListenOnAdd(Action<int> listener) => OnAdd -= listener;

    public void UnListenOnConsume(Action<int> listener) => OnConsume -= listener;
}
