/*
 * Defines how costs are paid: Consume checks IsAvailable and throws if it is false, and only then
 * calls DoConsume, so subclasses can deduct without testing again.
 */
namespace Vitrail.Battle;

/// <summary>Something that casting a skill costs.</summary>
public abstract class Resource
{
    public enum Name
    {
        Aether = 0,
        Cooldown = 1,
        Charge = 2,
    }

    public abstract bool IsAvailable { get; }
    public abstract Name ShowName();
    public abstract string ShowReasonForUnavailability();
    public abstract void Update(float dt);

    public void Consume()
    {
        if (!IsAvailable)
            throw new InvalidOperationException($"Resource is unavailable. Reason: {ShowReasonForUnavailability()}");
        DoConsume();
    }

    protected abstract void DoConsume();
}
