namespace Vitrail.Battle;

/// <summary>Shows and hides parts of the caster, by their names with commas between.</summary>
public class SceneObjectOnOffAction() : BaseAction(ActionType.SceneObjectOnOff)
{
    private const string None = "none_";

    public string turnOnSceneObjects = None;
    public string turnOffSceneObjects = None;

    public string[] ListTurnOnSceneObjectsName() => List(turnOnSceneObjects);

    public string[] ListTurnOffSceneObjectsName() => List(turnOffSceneObjects);

    private static string[] List(string names) => names == None ? [] : names.Split(',');
}
