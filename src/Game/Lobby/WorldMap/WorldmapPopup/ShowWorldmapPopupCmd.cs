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
    // NotBuilt.Yet(): the target node.
    public ShowWorldMapType type { get; } = type;
    public bool showInfo { get; } = showInfo;
    public InjectionBinder InjectionBinder { get; } = injectionBinder;
    public DungeonId? specificNodeId { get; } = specificNodeId;
}
