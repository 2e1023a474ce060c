/*
 * Builds the object of one map node: the holder of the highlight, the pressable stone with its
 * picture, lock, name and stars, and the reward preview. The names match the [Child] fields of
 * WorldmapNodeView. Make is static and takes no path, so a node can also be built directly,
 * without going through its asset.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.WORLDMAP_NODE_VIEW)]
internal sealed class WorldmapNodeViewTemplate : ITemplate
{
    public const int Size = 72;

    public SceneObject Build(string path) => Make();

    /// <summary>The stone lies above depth 0, at which the highlight is drawn.</summary>
    public static SceneObject Make() =>
        Kit.Group("WorldMapNodeView", Size, Size)
            .With(new WorldmapNodeView())
            .With(
                Kit.Group("fxHighestNode").Scaled(0.85f),
                Kit.Group("objectClick", Size, Size)
                    .With(new PressArea())
                    .With(new Button())
                    .With(
                        new SceneObject("sp_bg", new Sprite(AtlasNames.ATLAS_ELEMENT, "icon_node_normal", Size)),
                        new SceneObject("sp_boss", new Sprite(AtlasNames.ATLAS_ELEMENT, "", 60)).At(0, 3),
                        Kit.Icon("sp_lock", "lock", 30),
                        Kit.Text("lb_name", "", TextLook.Button, 54),
                        Kit.Group("stars").With(Star(-25, -32), Star(0, -39), Star(25, -32))
                    )
                    .Depth(1),
                Preview().At(0, 72).Depth(1)
            );

    /// <summary>
    /// WorldmapNodeView lights the stars by index, so the order of the calls in Make, from left to
    /// right, is the order in which they fill.
    /// </summary>
    private static SceneObject Star(int x, int y) => Kit.Icon("star", "star-empty", 27).At(x, y);

    /// <summary>Arrow keys go from node to node; the node popup shows the same reward.</summary>
    private static SceneObject Preview() => Kit.Item("wgPreviewReward", 54).ForPointers();
}
