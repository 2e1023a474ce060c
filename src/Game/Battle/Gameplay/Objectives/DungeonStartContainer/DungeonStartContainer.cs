/*
 * Fills and plays a banner that hides itself when its fade ends. OnCreated records the newest
 * banner for the static accessor and hooks up the hiding; OnStarted then calls Show, which chooses
 * the texts by trial, map and mode. Callers can replace them through SetTexts.
 */
namespace Vitrail.Battle;

/// <summary>The banner that names the place when a battle begins.</summary>
public sealed class DungeonStartContainer : View
{
    /// <summary>It has no name of its own; the first tutorial sets the texts.</summary>
    private const int TutorialMapId = 0;

    private static readonly RunState<DungeonStartContainer?> Latest = new(() => null);

    [Child]
    public readonly Label lb_mainText;

    [Child]
    public readonly Label lb_subText;

    [Child]
    private readonly TweenAlpha container;

    /// <summary>
    /// Null before a banner is created and after the latest one is destroyed.
    /// </summary>
    public static DungeonStartContainer? instance => Latest.Value.IfAlive();

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    public void Show()
    {
        // In PvP the banner stays inactive, although the texts are still set.
        Owner.Active = !DungeonId.IsPvpMode();
        // Tested before the map, since a trial can also run on map 0, where the next case would
        // leave the texts empty.
        if (GlobalData.IsTrial)
            SetTexts("", LocalizationText.GetString("MAP_TRY"));
        else if (DungeonId.MapId == TutorialMapId)
            SetTexts("", "");
        else
            SetTexts(WorldMapUtils.GetMapNameLocalization(DungeonId), NodeName());
        // Plays the fade from its beginning, also when Show is called again.
        container.Restart();
    }

    public void SetTexts(string main, string sub) => (lb_mainText.Text, lb_subText.Text) = (main, sub);

    public void Hide() => Owner.Active = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        Latest.Value = this;
        container.Finished.Add(Hide);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Show();
    }

    private string NodeName() =>
        DungeonId.GetDungeonMode() switch
        {
            DungeonMode.BloodTowerMode => NewBloodTowerUtils.GetMapName(DungeonId),
            DungeonMode.BossMode => WorldMapUtils.GetBossModeMapLevelName(MainCharacterData),
            _ => WorldMapUtils.GetNodeName(DungeonId.MapId, DungeonId.NodeId),
        };
}
