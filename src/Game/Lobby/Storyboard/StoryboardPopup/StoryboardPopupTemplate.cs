/*
 * Builds the story popup on its own layer: a mask with alpha 0, the shade, letterbox bands with
 * the subtitle in the lower one, and a skip button that is hidden at first. The names shade,
 * lb_subtitle and buttonSkip match the child fields of StoryboardPopup, which drives them during
 * play.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.STORYBOARD_POPUP)]
internal sealed class StoryboardPopupTemplate : ITemplate
{
    /// <summary>Above every interface camera and below the loading screen.</summary>
    public const int PictureCameraOrder = 90;

    public SceneObject Build(string path)
    {
        var layer = Layers.Index(GameLayers.Story);
        var popup = InterfaceView
            .Create("StoryboardPopup", layer, PictureCameraOrder + 1)
            .With(new StoryboardPopup())
            .With(
                Kit.Mask(alpha: 0),
                Kit.Mask("shade", alpha: 1),
                Kit.Column("letterbox", Band("top", 64), Kit.Spacer(), Band("bottom", 112, Kit.Text("lb_subtitle", TextLook.Question)))
                    .Fill(),
                Kit.Button("buttonSkip", "BTN_SKIP", Tone.Violet, height: 44)
                    .Control(GameControls.Back)
                    .Dock(Pivot.TopRight, 22, 10)
                    .Hidden()
            );
        // Runs last, so that it reaches the children added above.
        popup.SetLayerOfAll(layer);
        return popup;
    }

    private static SceneObject Band(string name, int height, params IEnumerable<SceneObject> children) =>
        Kit.Container(name, new PlainForm(Look.Night, 0), new ColumnFlow(), children).Padding(60, 8).Height(height).Stretch();
}
