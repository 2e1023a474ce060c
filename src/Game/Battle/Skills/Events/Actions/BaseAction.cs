namespace Vitrail.Battle;

/// <summary>What an event of a skill does. Elements read it and never change it.</summary>
public abstract class BaseAction(ActionType type)
{
    public string actionType = type.ToString();

    public ActionType ShowActionType() => actionType.Parse<ActionType>();

    /// <summary>Receives the time scale of the skill at every cast.</summary>
    public virtual void SetScaleTime(float value) { }

    /// <summary>Effects that the action may show, for preloading before the battle.</summary>
    public virtual IEnumerable<string> ListAllTemplatePaths() => [];

    public virtual IEnumerable<string> ListAllMaterialPaths() => [];
}
