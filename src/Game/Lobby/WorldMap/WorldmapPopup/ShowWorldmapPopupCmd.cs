/*
 * Opens the world map at a node chosen by the caller's ShowWorldMapType. The parameter works out
 * that node when it is constructed, so later changes to the entered dungeon or the progress do not
 * move it.
 */
namespace Vitrail.Lobby;

public sealed class ShowWorldMapPopupSignal : Signal<ShowWorldmapShowPopupParameter>;

/// <param name="showInfo">Opens the popup of the target node at once.</param>
public sealed class ShowWorldmapShowPopupParameter(
    ShowWorldMapType type,
    bool showInfo,
    InjectionBinder injectionBinder,
    DungeonId? specificNodeId = null
) : AbsShowPopupParameter
{
    private readonly DungeonId? nodeTarget = type == ShowWorldMapType.SpecificNode ? specificNodeId : FindTarget(type, injectionBinder);

    public bool showInfo { get; } = showInfo;

    /// <summary>
    /// Covers a hero without open nodes, and SpecificNode passed without an id: both lead to node 1
    /// of map 4 on Normal.
    /// </summary>
    public DungeonId GetNodeTarget() => nodeTarget ?? new(WorldMapUtils.MAP_START, 1, Difficulty.Normal);

    private static DungeonId? FindTarget(ShowWorldMapType type, InjectionBinder binder)
    {
        // A dungeon outside maps 4 to 7, such as a boss battle, has no place on this screen and
        // counts as none.
        var entered = binder.Find<DungeonId>() is { MapId: >= WorldMapUtils.MAP_START and <= WorldMapUtils.MAP_HIGHEST } id ? id : null;
        var highest = binder.Find<MainCharacterData>()?.worldMapData.GetHighestNodePlayable()?.dungeonId;
        return type == ShowWorldMapType.CurrentNode ? entered ?? highest : highest ?? entered;
    }
}

public sealed class ShowWorldmapPopupCmd : AbsShowPopupCmd<WorldmapPopup, ShowWorldmapShowPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.WORLDMAP_POPUP;
}
