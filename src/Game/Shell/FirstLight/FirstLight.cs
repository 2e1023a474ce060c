namespace Vitrail.Shell;

/// <summary>A scene to look at: the rose window turns slowly, and the arrow keys move it under the light.</summary>
public static class FirstLight
{
    public const string SceneName = "FirstLight";

    public static IEnumerable<SceneObject> Build()
    {
        yield return new("Camera", new Camera { LayerMask = 1 << GameLayers.Default, Background = Color.Parse("2a1f45") });
        yield return new("RoseWindow", new RoseWindow());
    }
}
