namespace Vitrail.Battle;

/// <summary>Decides whether one skill of one combatant can be cast now, and pays for it.</summary>
public sealed class SkillCastingRequirement
{
    public SkillCastingRequirement(Resource[] resources, Condition[] conditions)
    {
        Resources = resources ?? throw new NullReferenceException("Cooldown param is null");
        Conditions = conditions ?? throw new NullReferenceException("Conditions param is null");
    }

    /// <summary>Can always be cast and costs nothing.</summary>
    public static SkillCastingRequirement None => new([], []);

    public Resource[] Resources { get; }
    public Condition[] Conditions { get; }

    public bool IsAllConditionsMeet => Array.TrueForAll(Conditions, condition => condition.IsMeet);
    public bool IsCastable => IsAllConditionsMeet && Array.TrueForAll(Resources, resource => resource.IsAvailable);

    /// <summary>Why the skill can't be cast.</summary>
    public string Reasons =>
        Array.Find(Resources, resource => !resource.IsAvailable)?.ShowReasonForUnavailability()
        ?? Array.Find(Conditions, condition => !condition.IsMeet)?.Reason
        ?? "Unknown";

    public void Update(float dt)
    {
        foreach (var condition in Conditions)
            condition.Update(dt);
        foreach (var resource in Resources)
            resource.Update(dt);
    }

    /// <summary>Spends the resources of these names; one that is short is an error.</summary>
    public void Consume(params ReadOnlySpan<Resource.Name> names)
    {
        foreach (var resource in Resources)
            if (names.Contains(resource.ShowName()))
                resource.Consume();
    }

    /// <summary>Spends everything.</summary>
    public void Consume()
    {
        foreach (var resource in Resources)
            resource.Consume();
    }

    /// <summary>-1 for a skill without charges.</summary>
    public int GetCurrentCharge()
    {
        foreach (var resource in Resources)
        {
            if (resource is RecoverableChargeResource recoverable)
                return recoverable.GetCurrentCharge();
            if (resource is NonRecoverableChargeResource lasting)
                return lasting.GetCurrentCharge();
        }
        return -1;
    }

    /// <summary>Adds non-recovering charges.</summary>
    public void SetMaxCharge(int amount)
    {
        foreach (var resource in Resources)
            if (resource is NonRecoverableChargeResource charges)
                charges.SetMaxCharge(amount);
    }

    /// <summary>How far the next charge is from coming back, from 1 to 0; -1 for a skill whose charges don't.</summary>
    public float GetCurrentChargeRemainingPercentage() => Find<RecoverableChargeResource>()?.RemainingPercentage ?? -1;

    public TimeCooldownResource? GetTimeCooldownResource() => Find<TimeCooldownResource>();

    public AetherResource? GetAetherResource() => Find<AetherResource>();

    /// <summary>What the button of the skill shows. Charges go before a cooldown.</summary>
    public void GetCooldownInfo(out bool hasCooldown, out float remainingPercentage, out float duration)
    {
        (hasCooldown, remainingPercentage, duration) = (false, 0, 0);
        foreach (var resource in Resources)
        {
            switch (resource)
            {
                case NonRecoverableChargeResource:
                    (hasCooldown, remainingPercentage, duration) = (false, 0, 0);
                    return;
                case RecoverableChargeResource charge:
                    (hasCooldown, remainingPercentage, duration) = Info(charge.Duration, charge.RemainingPercentage);
                    return;
                case TimeCooldownResource cooldown:
                    (hasCooldown, remainingPercentage, duration) = Info(cooldown.Duration, cooldown.RemainingPercentage);
                    break;
            }
        }
    }

    private static (bool HasCooldown, float RemainingPercentage, float Duration) Info(float duration, float remainingPercentage) =>
        duration > 0 ? (true, remainingPercentage, duration) : (false, 0, duration);

    private T? Find<T>()
        where T : Resource
    {
        foreach (var resource in Resources)
            if (resource is T found)
                return found;
        return null;
    }
}
