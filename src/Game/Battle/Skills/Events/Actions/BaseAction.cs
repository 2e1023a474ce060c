namespace Vitrail.Battle;

/// <summary>What an event of a skill does. Elements read it and never change it.</summary>
public abstract class BaseAction(ActionType type)
{
    public string actionType = type.ToString();

    public ActionType ShowActionType() => actionType.Parse<ActionType>();
}
