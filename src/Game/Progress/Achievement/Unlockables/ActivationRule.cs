/*
 * Holds the threshold rules of the engine's properties. UnlockableSystem asks IsNewValueAllowed
 * before it adds to a value, and a property asks IsActive to learn whether its goal is met.
 */
namespace Vitrail.Progress.Unlockables;

/// <summary>Decides when a property is active and which way its value may move.</summary>
public interface ActivationRule
{
    bool IsActive(int propertyValue, int activationValue);

    bool IsNewValueAllowed(int currentValue, int newValue);
}

/// <summary>
/// With an activation value of 10, 10 is still inactive and 11 is active.
/// </summary>
public sealed class ActiveIfGreaterThan : ActivationRule
{
    public bool IsActive(int propertyValue, int activationValue) => propertyValue > activationValue;

    public bool IsNewValueAllowed(int currentValue, int newValue) => newValue >= currentValue;
}

public sealed class ActiveIfGreaterThanOrEqual : ActivationRule
{
    public bool IsActive(int propertyValue, int activationValue) => propertyValue >= activationValue;

    public bool IsNewValueAllowed(int currentValue, int newValue) => newValue >= currentValue;
}

/// <summary>
/// Counts downwards, and an unchanged value is refused too.
/// </summary>
public sealed class ActiveIfLessThan : ActivationRule
{
    public bool IsActive(int propertyValue, int activationValue) => propertyValue < activationValue;

    public bool IsNewValueAllowed(int currentValue, int newValue) => newValue < currentValue;
}
