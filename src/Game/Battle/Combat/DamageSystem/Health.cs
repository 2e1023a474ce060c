/*
 * Tracks a health value against a maximum that can be changed until Update puts the original back.
 */
namespace Vitrail.Battle;

/// <summary>A named amount of health that belongs to no entity.</summary>
public sealed class Health(string name, int health, int maxHealth)
{
    private readonly int originalMaxHealth = maxHealth;

    public string Name { get; } = name;
    public int CurrentHealth
    {
        get;
        // Only the lower bound is enforced here; a value above MaxHealth stays until
        // RecoverHealthBy or Update caps it.
        set => field = Math.Max(0, value);
    } = Math.Max(0, health);
    public int MaxHealth { get; set; } = maxHealth;

    /// <summary>0 to 1.</summary>
    public float Percent => HealthComponent.CalculatePercent(CurrentHealth, MaxHealth);
    public bool IsAlive => CurrentHealth > 0;
    public bool IsDead => !IsAlive;
    public bool IsFullHealth => CurrentHealth >= MaxHealth;

    /// <param name="fraction">Of the maximum, 0 to 1.</param>
    public void RecoverHealthBy(float fraction) =>
        CurrentHealth = Math.Min(MaxHealth, CurrentHealth + Numbers.ToInt(MathF.Ceiling(Math.Clamp(fraction, 0, 1) * MaxHealth)));

    /// <summary>Restores the original maximum.</summary>
    public void Update()
    {
        // Restored before the cap below, which needs the original maximum: with an original of
        // 100, 150 of 200 becomes 100 of 100.
        MaxHealth = originalMaxHealth;
        CurrentHealth = Math.Min(MaxHealth, CurrentHealth);
    }

    public override string ToString() => $"Health '{Name}': {CurrentHealth}/{MaxHealth} ~ {Percent}%";
}

public readonly record struct HealthPoint(int Value);
