namespace Vitrail.Foundation.SceneParts;

/// <summary>The button of a developers' component, in the top left corner of the screen.</summary>
public static class CornerButton
{
    /// <summary>The caller destroys the returned object.</summary>
    public static SceneObject Show(string name, string text, Action onClick)
    {
        var rig = CameraUtils.GetCamera(CameraGroup.UI_4);
        var button = Templates.Instantiate(Kit.Button(name, text).Dock(Pivot.TopLeft, 0, 0), rig);
        button.SetLayerOfAll(rig.Layer);
        button.Get<Button>()!.Clicked += onClick;
        return button;
    }
}
