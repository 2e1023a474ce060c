/*
 * Sets the listed parts of the caster active, then the others inactive, so a name in both lists
 * ends up off; names not found are skipped.
 */
namespace Vitrail.Battle;

/// <summary>Shows and hides parts of the caster.</summary>
public sealed class SceneObjectOnOff : ImmediatelyFinishedLoopable
{
    public SceneObjectOnOff(SceneObjectOnOffAction action, Skills.Character caster)
    {
        foreach (var name in action.ListTurnOnSceneObjectsName())
            caster.SceneObject.FindNearest(name)?.Active = true;
        foreach (var name in action.ListTurnOffSceneObjectsName())
            caster.SceneObject.FindNearest(name)?.Active = false;
    }
}
