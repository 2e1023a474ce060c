namespace Vitrail.Shell;

/// <summary>The first screen that waits for the player.</summary>
public static class TitleScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var layer = Layers.Index(GameLayers.Interface[0]);
        var view = InterfaceView.Create(nameof(SceneName.Title), layer, order: 1);
        view.With(Kit.Backdrop(), Kit.Text("lb_title", "VITRAIL", TextLook.Number, 600).At(0, 60));
        view.SetLayerOfAll(layer);
        return [view];
    }
}
