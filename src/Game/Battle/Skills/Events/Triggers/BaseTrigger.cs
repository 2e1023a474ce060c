/*
 * Keeps the trigger's kind as text and parses it on request.
 */
namespace Vitrail.Battle;

public abstract class BaseTrigger(TriggerType type)
{
    public string triggerType = type.ToString();

    public TriggerType ShowTriggerType() => triggerType.Parse<TriggerType>();
}
