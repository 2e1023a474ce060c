namespace Vitrail.Battle;

/// <summary>The pool of interface objects that follow things in the world.</summary>
public static class HUDPool
{
    // NotBuilt.Yet(): Spawn, Recycle and a root of its own.
    public static SceneObject GetRoot() => CameraUtils.GetCamera(CameraGroup.UI_1);
}
