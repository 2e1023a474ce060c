namespace Vitrail.Shell;

/// <summary>What the scenes of one run hand to each other. Never saved.</summary>
public sealed class GlobalData
{
    /// <summary>The contexts that open scenes brought with them, the oldest first.</summary>
    private readonly List<GameContext> listContext = [];

    private PopupKey popupAfterLoadMainScene;
    private EnterDungeonFrom enterDungeonFrom;

    public LevelUpCacheData LevelUpCacheData { get; } = new();

    /// <summary>The battle that was unlocked last.</summary>
    public DungeonId? NewDungeonUnlocked { get; set; }

    /// <summary>New pieces; whoever shows them clears the list.</summary>
    public List<EquipmentCollectData> ListEquipmentObtained { get; } = [];

    public void SetPopupShowAfterLoadMainScene(PopupKey popupKey) => popupAfterLoadMainScene = popupKey;

    public PopupKey GetPopupShowAfterLoadMainScene() => popupAfterLoadMainScene;

    public void ResetPopupShowAfterLoadMainScene() => popupAfterLoadMainScene = PopupKey.MainScene;

    public void SetEnterDungeonFrom(EnterDungeonFrom from) => enterDungeonFrom = from;

    public EnterDungeonFrom GetEnterDungeonFrom() => enterDungeonFrom;

    public void ResetEnterDungeonFrom() => enterDungeonFrom = EnterDungeonFrom.WorldMap;

    public void AddLastestContext(GameContext context) => listContext.Add(context);

    public void RemoveLastestContext(GameContext context) => listContext.Remove(context);

    /// <summary>The context of the scene that came last; the first one of the run when no scene has its own.</summary>
    public GameContext GetLastestContext() => listContext.Count > 0 ? listContext[^1] : GameContext.First;

    public void ObtainEquipment(EquipmentCollectData item) => ListEquipmentObtained.Add(item);
}
