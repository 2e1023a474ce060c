namespace Vitrail.Foundation;

/// <summary>The interface cameras, each made when the first screen needs it.</summary>
public static class CameraUtils
{
    private static readonly RunState<Dictionary<CameraGroup, SceneObject>> Rigs = new(() => []);

    /// <summary>Screens under the answered object are seen by the group's camera. It belongs to the scene on screen.</summary>
    public static SceneObject GetCamera(CameraGroup cameraGroup)
    {
        if (Rigs.Value.GetValueOrDefault(cameraGroup).IfAlive() is { } rig) return rig;
        var template = Templates.Find(GetCameraPath(cameraGroup)) ?? throw new ArgumentException($"There is no interface camera {cameraGroup}");
        return Rigs.Value[cameraGroup] = Templates.Instantiate(template, GameContext.Latest.view.Owner);
    }

    private static string GetCameraPath(CameraGroup cameraGroup) => $"UIPrefabs/Camera/UI{(int)cameraGroup}";
}
