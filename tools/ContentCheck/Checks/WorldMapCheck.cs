/*
 * Turns the dungeon nodes into map ids, then checks that the element atlas holds their icons and
 * those of the difficulties, and that each region's background loads with the right number of
 * stops.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every chapter has a picture with a stop for each node, and every boss and difficulty has its icon.</summary>
public sealed class WorldMapCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        var atlas = Atlas.Find(AtlasNames.ATLAS_ELEMENT)!;
        var nodes = check.Tables.GetConfig<DungeonConfig>().GetAllNodes().Select(WorldMapUtils.ToDungeonId).ToList();
        var icons = nodes.Select(WorldMapUtils.GetMapIcon).Concat(Enum.GetValues<Difficulty>().Select(DifficultyItemView.IconOf));
        // An empty name means there is no icon to look for.
        foreach (var icon in icons.Distinct().Where(icon => icon != ""))
            check.Expect(atlas.Contains(icon), AtlasNames.ATLAS_ELEMENT, icon, "the world map lacks this picture");

        var chapters = nodes.Where(id => id.MapId is >= WorldMapUtils.MAP_START and <= WorldMapUtils.MAP_HIGHEST).Select(Region.Of);
        // Many nodes share one background, so Distinct loads each once; Try turns an exception
        // while loading into a fault under that path.
        foreach (var path in chapters.Select(WorldmapRegionView.BackgroundPath).Distinct())
            check.Try(path, "", () => CheckPicture(check, path));
    }

    private static void CheckPicture(ContentCheck check, string path)
    {
        var picture = new Panorama();
        picture.Show(path);
        check.Expect(picture.Stops.Count == WorldMapUtils.NUM_OF_NODE_IN_CHAPTER, path, "stops", "a chapter needs one for each node");
    }
}
