namespace Vitrail.Foundation;

/// <summary>The interface cameras, each made when the first screen needs it.</summary>
public static class CameraUtils
{
    private static readonly RunState<Dictionary<CameraGroup, SceneObject>> Rigs = new(() => []);

    /// <summary>Screens under the returned object are rendered by the group's camera. It belongs to the current scene.</summary>
    public static SceneObject GetCamera(CameraGroup cameraGroup)
    {
        var scene = GameContext.Latest.view.Owner;
        if (Rigs.Value.GetValueOrDefault(cameraGroup).IfAlive() is { } rig)
        {
            // One that was made between two scenes would keep every later screen for ever.
            if (rig.Parent != scene)
                rig.Parent = scene;
            return rig;
        }
        var template =
            Templates.Find(GetCameraPath(cameraGroup)) ?? throw new ArgumentException($"There is no interface camera {cameraGroup}");
        return Rigs.Value[cameraGroup] = Templates.Instantiate(template, scene);
    }

    private static string GetCameraPath(CameraGroup cameraGroup) => $"UIPrefabs/Camera/UI{(int)cameraGroup}";

    /// <summary>The screens of a disabled camera are neither seen nor pressed.</summary>
    public static void SetCameraEnabled(CameraGroup cameraGroup, bool isEnabled) =>
        GetCamera(cameraGroup).GetInChildren<Camera>(includeInactive: true)!.Enabled = isEnabled;
}
