/*
 * Names the failures of the unlock engine: three for ids that were never defined, one for a value
 * its rule refuses.
 */
namespace Vitrail.Progress.Unlockables;

public sealed class EntityNotFoundException(int id) : Exception($"Entity id {id}");

public sealed class PropertyNotFoundException(int id) : Exception($"Property id {id}");

public sealed class MetricNotFoundException(int id) : Exception($"Metric id {id}");

/// <summary>
/// The message shows the step, not the total: from 7 to 5 it reads '-2'.
/// </summary>
public sealed class NotAllowedNewValueException(int propertyId, int currentValue, int newValue)
    : Exception($"Property id '{propertyId}' value '{newValue - currentValue}'")
{
    public int PropertyId { get; } = propertyId;
    public int CurrentValue { get; } = currentValue;
    public int NewValue { get; } = newValue;
}
