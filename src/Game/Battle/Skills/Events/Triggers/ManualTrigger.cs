namespace Vitrail.Battle;

/// <summary>Fires only when the skill's class triggers it.</summary>
public class ManualTrigger() : BaseTrigger(TriggerType.Manual)
{
    /// <summary>By which the class finds the event.</summary>
    public string cookie;
}
