namespace Vitrail.Battle;

/// <summary>A fighter's health, and the hits that wait to be dealt.</summary>
public sealed class HealthComponent : IComponent
{
    private const int TrialHealth = 9999999;

    private readonly Stats hpScale;
    private int health;
    private int originalMaxHealth;

    /// <summary>The share of the maximum that shields have added; it outlasts changes of the health scale.</summary>
    private int addedMaxHealth;

    /// <param name="mainCharacterData">Set for a player's hero, who gets <see cref="TrialHealth"/> in a trial.</param>
    public HealthComponent(StatsComponent statsComponent, MainCharacterData? mainCharacterData, bool enableModifyHp)
    {
        var hp =
            statsComponent.CharacterStats.FindStats(StatsType.Hp)
            ?? throw new EntityCreationException("HealthComponent: cannot find Hp stats");
        hpScale =
            statsComponent.BuffStats.FindStats(StatsType.HpScale)
            ?? throw new EntityCreationException("HealthComponent: cannot find HpScale stats");
        SetHealthTo(mainCharacterData != null && IsTrial ? TrialHealth : Numbers.ToInt(hp.BakedFloatValue));
    }

    public event Action? OnChangeHealth;

    public event EventHandler? DeathHandler;

    public int Health
    {
        get => health;
        set
        {
            ChangeHealth(value);
            OnChangeHealth?.Invoke();
        }
    }

    public int MaxHealth { get; set; }

    /// <summary>0 to 1.</summary>
    public float Percent { get; private set; }

    /// <summary>What <see cref="Percent"/> was before the last change.</summary>
    public float BeforePercent { get; private set; }

    /// <summary>The source of the last hit.</summary>
    public CharacterId? LatestDamageReceiveFrom { get; set; }

    /// <summary>Hits that the damage system hasn't dealt yet.</summary>
    public List<DamageFromAttack> ReceivedDamages { get; } = [];

    /// <summary>Healing that hasn't been shown yet.</summary>
    public List<HealthRecovery> HealthRecoveryHistory { get; } = [];

    public bool IsAlive => Health > 0;
    public bool IsDead => !IsAlive;
    public bool IsFullHealth => Health >= MaxHealth;
    public bool IsBeatable => true;

    private static bool IsTrial => GameContext.Active is [var shared, ..] && shared.InjectionBinder.Find<GlobalData>() is { IsTrial: true };

    public static float CalculatePercent(int health, int maxHealth) => health < 1 || maxHealth < 1 ? 0 : (float)health / maxHealth;

    public void SetHealthTo(int value)
    {
        originalMaxHealth = value;
        MaxHealth = value + addedMaxHealth;
        Health = value;
    }

    public void ReceiveDamage(DamageFromAttack damage) =>
        ReceivedDamages.Add(damage ?? throw new ArgumentNullException(nameof(damage), "Damage is null"));

    public void NotifyDeath() => NotifyDeath(this, EventArgs.Empty);

    public void NotifyDeath(object sender, EventArgs args) => DeathHandler?.Invoke(sender, args);

    public void IncreaseMaxHealthBy(int value)
    {
        addedMaxHealth += value;
        MaxHealth += value;
        Health = Math.Min(MaxHealth, Health);
    }

    public void DecreaseMaxHealthBy(int value) => IncreaseMaxHealthBy(-value);

    /// <param name="fraction">Of the maximum health, 0 to 1.</param>
    public void RecoverHealthByPercent(float fraction, bool saveInHistory) => RecoverHealthBy(ShareOfMaximum(fraction), saveInHistory);

    /// <summary>The dead cannot be healed.</summary>
    /// <param name="saveInHistory">Shows the healing; without it the change stays silent.</param>
    public void RecoverHealthBy(int amount, bool saveInHistory)
    {
        if (IsAlive)
            Recover(amount, saveInHistory);
    }

    /// <summary>Heals even the dead.</summary>
    /// <param name="fraction">Of the maximum health, 0 to 1.</param>
    public void Revive(float fraction) => Recover(ShareOfMaximum(fraction), saveInHistory: true);

    public void ClearHealthRecoveryHistory() => HealthRecoveryHistory.Clear();

    /// <summary>Recomputes the maximum after the health scale has changed.</summary>
    public void Update()
    {
        MaxHealth = Numbers.Round((hpScale.BakedFloatValue + 1) * originalMaxHealth) + addedMaxHealth;
        Health = Math.Min(MaxHealth, Health);
    }

    private int ShareOfMaximum(float fraction) => Numbers.ToInt(MathF.Ceiling(Math.Clamp(fraction, 0, 1) * MaxHealth));

    private void Recover(int amount, bool saveInHistory)
    {
        var healed = Math.Min(Health + amount, MaxHealth);
        if (saveInHistory)
        {
            HealthRecoveryHistory.Add(new(amount));
            Health = healed;
        }
        else
        {
            ChangeHealth(healed);
        }
    }

    private void ChangeHealth(int value)
    {
        BeforePercent = CalculatePercent(health, MaxHealth);
        health = Math.Max(0, value);
        Percent = CalculatePercent(health, MaxHealth);
    }

    public readonly record struct HealthRecovery(int Value);
}
