/*
 * Draws one chapter: Show fills the labels and the background, lights the opened part of the path,
 * moves the anchors onto the background's stops and gives each anchor's WorldmapNodeView its id.
 * FocusNode relies on the same order of anchors.
 */
namespace Vitrail.Lobby;

/// <summary>The picture of a chapter with its name and its nodes.</summary>
public sealed class WorldmapRegionView : View
{
    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_chapter;

    [Child]
    private readonly Label lb_place;

    [Child]
    private readonly Panorama bg;

    [Child]
    private readonly List<SceneObject> nodes;

    [Inject]
    private MainCharacterData Hero { get; set; }

    public static string BackgroundPath(Region region) => $"Textures/BG/bg_map{region.MapId}_chap{region.Chapter}";

    public void Show(Region region)
    {
        lb_name.Text = WorldMapUtils.GetMapNameLocalization(region.Nodes.First());
        lb_chapter.Text = $"{WorldMapUtils.GetMapName(region.MapId)} {LocalizationText.GetString("CHAPTER")} {region.Chapter}";
        lb_place.Text = LocalizationText.GetString($"MAP_{region.MapId}_CHAPTER_{region.Chapter}_NAME");
        bg.Show(BackgroundPath(region));
        // Counts up to the first locked node, with the next chapter's first node as one more stop:
        // ten open nodes and an open next chapter give 11.
        bg.LitStops = region.Nodes.Append(region.Next.Nodes.First()).TakeWhile(IsOpen).Count();
        foreach (var (anchor, stop) in nodes.Zip(bg.Stops))
            anchor.At(stop.X, stop.Y);
        foreach (var (anchor, id) in nodes.Zip(region.Nodes))
            ViewAt(anchor).Show(id);
    }

    /// <summary>
    /// NodeId counts from 1 and wraps by the number of anchors: with 10 of them, node 11 is at
    /// index 0.
    /// </summary>
    public void FocusNode(DungeonId id) => Focus.Enter(ViewAt(nodes[(id.NodeId - 1) % nodes.Count]).objectClick.Owner);

    private static WorldmapNodeView ViewAt(SceneObject anchor) => anchor.GetInChildren<WorldmapNodeView>()!;

    /// <summary>
    /// The limit is tested first, so no progress is looked up for a map beyond MAP_HIGHEST.
    /// </summary>
    private bool IsOpen(DungeonId id) =>
        id.MapId <= WorldMapUtils.MAP_HIGHEST && Hero.worldMapData.GetNodeProgress(id).status != NodeStatus.Lock;
}
