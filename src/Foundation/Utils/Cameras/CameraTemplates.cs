namespace Vitrail.Foundation;

/// <summary>The roots of all screens, one for each interface camera.</summary>
[Template("UIPrefabs/Camera/UI1")]
[Template("UIPrefabs/Camera/UI2")]
[Template("UIPrefabs/Camera/UI3")]
[Template("UIPrefabs/Camera/UI4")]
[Template("UIPrefabs/Camera/UI5")]
internal sealed class CameraTemplates : ITemplate
{
    public SceneObject Build(string path)
    {
        var group = path[^1] - '0';
        return InterfaceView.Create($"UI{group}", Layers.Index(GameLayers.Interface[group - 1]), group);
    }
}
