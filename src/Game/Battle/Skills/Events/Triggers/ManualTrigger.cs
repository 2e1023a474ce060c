namespace Vitrail.Battle;

/// <summary>Fires only when the class of the skill says so.</summary>
public class ManualTrigger() : BaseTrigger(TriggerType.Manual)
{
    /// <summary>By which the class finds the event.</summary>
    public string cookie;
}
