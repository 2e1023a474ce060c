namespace Vitrail.Battle;

/// <summary>Fires whenever its id is called while its phase runs.</summary>
public class EventBasedTrigger() : BaseTrigger(TriggerType.Event)
{
    public int id;
}
