/*
 * Builds the popups of three prefab paths, which differ only in the component on the root object.
 * Build picks that component by path, names the root after its runtime type and gives it two
 * hidden rings, a circle and a rectangle.
 */
namespace Vitrail.Lobby;

[Template(ArenaPath)]
[Template(BloodTowerPath)]
[Template(EnhancePath)]
public sealed class ModeTutorialPopupTemplate : ITemplate
{
    public const string ArenaPath = "UIPrefabs/Tutorials/TutorialArenaPopup",
        BloodTowerPath = "UIPrefabs/Tutorials/TutorialBloodTowerPopup",
        EnhancePath = "UIPrefabs/Tutorials/TutorialEnhanceEvolvePopup";

    private const int Margin = 8;

    public SceneObject Build(string path)
    {
        // Every path but the first two ends at the enhance popup, so a further Template attribute
        // needs an arm of its own here.
        ModeTutorialPopup popup = path switch
        {
            ArenaPath => new TutorialArenaPopup(),
            BloodTowerPath => new TutorialBloodTowerPopup(),
            _ => new TutorialEnhanceEvolvePopup(),
        };
        return new SceneObject(popup.GetType().Name, new Panel(), popup).With(
            Marker("highLight", ShapePointType.CIRCLE),
            Marker("highLight2", ShapePointType.RECTANGLE)
        );
    }

    private static SceneObject Marker(string name, ShapePointType shape) =>
        Kit.HighlightRing(name, shape).Fill(-Margin, -Margin, -Margin, -Margin).Hidden();
}
