/*
 * Turns a template path into a playable story: Build cuts the name out of the path, looks up its
 * shots and wraps them in a StoryboardScene with a camera of its own. A new story needs both a
 * [Template] line and a key in one of the three tables.
 */
namespace Vitrail.Lobby;

/// <summary>The stories that the storyboard table names.</summary>
[Template(Folder + "TheNightItBroke")]
[Template(Folder + "EmberQuarter")]
[Template(Folder + "DrownedCloisters")]
[Template(Folder + "Leadwood")]
[Template(Folder + "TheRose")]
[Template(Folder + "Foreman")]
[Template(Folder + "TwinBellows")]
[Template(Folder + "Glassblower")]
[Template(Folder + "MotherCarp")]
[Template(Folder + "PaleDaughter")]
[Template(Folder + "Needle")]
[Template(Folder + "Leviathan")]
[Template(Folder + "Unframed")]
[Template(Folder + "Thornking")]
[Template(Folder + "Gargoyle")]
[Template(Folder + "Archivist")]
[Template(Folder + "Choir")]
[Template(Folder + "TheHand")]
[Template(Folder + "TheScar")]
internal sealed class StoryboardTemplates : ITemplate
{
    private const string Folder = "UIPrefabs/Storyboard/";

    /// <summary>
    /// Names must be unique across the tables even when case is ignored, or building the dictionary
    /// throws.
    /// </summary>
    private static readonly Dictionary<string, StoryShot[]> Stories = new(
        [.. CityStories.All, .. QuarterStories.All, .. BossStories.All],
        StringComparer.OrdinalIgnoreCase
    );

    public SceneObject Build(string path)
    {
        // "UIPrefabs/Storyboard/Needle" becomes "Needle"; a name without shots throws at the
        // lookup below.
        var name = path[Folder.Length..];
        var eye = new Camera
        {
            LayerMask = Layers.Mask(GameLayers.StoryPicture),
            Order = StoryboardPopupTemplate.PictureCameraOrder,
            Background = Color.Black,
        };
        var story = new SceneObject(name, new StoryboardScene(Stories[name])).With(new SceneObject("eye", eye));
        // Set after the camera is attached, so that it covers the whole story object.
        story.SetLayerOfAll(Layers.Index(GameLayers.StoryPicture));
        return story;
    }
}
