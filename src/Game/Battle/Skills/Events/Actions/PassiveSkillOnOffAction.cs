namespace Vitrail.Battle;

/// <summary>Switches a running skill of the caster.</summary>
public class PassiveSkillOnOffAction() : BaseAction(ActionType.PassiveSkillOnOff)
{
    /// <summary>The text of its id.</summary>
    public string id = "";
    public bool state;
}
