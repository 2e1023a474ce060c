/*
 * Draws one map node for a given id and, when it is clicked, opens its popup or explains that it
 * is locked. Show has to store the id before anything else, because Record, ShowStone and
 * ShowHighlight all read it. The view can be shown again for another id: each part is set anew,
 * and the old highlight is removed first.
 */
namespace Vitrail.Lobby;

/// <summary>A node on the world map: its stone, stars, boss and the preview of its first-clear reward.</summary>
public sealed class WorldmapNodeView : View
{
    /// <summary>
    /// Set as the normal scale of the button, so a boss node is drawn a quarter larger than the
    /// others.
    /// </summary>
    private const float BossScale = 1.25f;

    /// <summary>By difficulty.</summary>
    private static readonly EffectType[] EffectSelect =
    [
        EffectType.HighestNodeUnlock,
        EffectType.HighestNodeUnlockHard,
        EffectType.HighestNodeUnlockHell,
        EffectType.CurrentBossNodeSelectNightmare,
    ];

    [Child]
    public Button objectClick;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Sprite sp_bg;

    [Child]
    private readonly Sprite sp_boss;

    [Child]
    private readonly SceneObject sp_lock;

    [Child]
    private readonly SceneObject fxHighestNode;

    [Child]
    private readonly List<Sprite> stars;

    [Child]
    private readonly ItemView wgPreviewReward;

    public DungeonId DungeonId { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowNodeInfoPopupSignal ShowNodeInfoPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// Looked up again at each read, so a click is judged by the progress of that moment and not by
    /// that of the last Show.
    /// </summary>
    private NodeProgress Record => Hero.worldMapData.GetNodeProgress(DungeonId);

    public void Show(DungeonId id)
    {
        DungeonId = id;
        ShowStone(isLocked: Record.status == NodeStatus.Lock);
        ShowHighlight();
        foreach (var (index, star) in stars.Index())
        {
            star.Owner.Active = Record.status != NodeStatus.Lock;
            // A status is also the number of stars: TwoStar is 2, so stars 0 and 1 are full and
            // star 2 is empty.
            star.SpriteName = index < (int)Record.status ? "star" : "star-empty";
        }

        var rewards = ConfigManager.GetConfig<DungeonFirstTimeRewardConfig>().GetFirstTimeReward(id);
        // PreviewReward counts from 1, so 1 becomes index 0. A value of 0, or a node without
        // rewards, becomes -1, for which ShowFirstClearReward leaves the view hidden.
        wgPreviewReward.ShowFirstClearReward(Record, (rewards?.PreviewReward ?? 0) - 1, Hero, ConfigManager);
    }

    public void OnClickNode()
    {
        if (Record.status == NodeStatus.Lock)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("CLICK_NODE_LOCK")));
        else
            ShowNodeInfoPopupSignal.Dispatch(new(DungeonId));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        objectClick.Clicked += OnClickNode;
    }

    private void ShowStone(bool isLocked)
    {
        // An empty icon name means that the node has no boss. An open boss node shows its picture
        // instead of the short name; a locked node shows neither.
        var boss = WorldMapUtils.GetMapIcon(DungeonId);
        sp_bg.SpriteName = DifficultyItemView.IconOf(DungeonId.Difficulty);
        sp_bg.IsGrey = sp_lock.Active = isLocked;
        sp_boss.SpriteName = isLocked ? "" : boss;
        lb_name.Text = isLocked || boss != "" ? "" : WorldMapUtils.GetShortName(DungeonId);
        objectClick.CanBePressed = !isLocked;
        objectClick.NormalScale = boss == "" ? 1 : BossScale;
    }

    private void ShowHighlight()
    {
        // Clears the effect of an earlier Show, which would otherwise pile up. The copy is needed
        // because destroying an effect changes the children that the loop walks through.
        foreach (var effect in fxHighestNode.Children.ToArray())
            effect.DestroyNow();
        // NodeProgress defines no equality of its own, so this asks whether both are the same
        // object. A node that already has a star gets no highlight, even if it is the highest one.
        if (Record.status == NodeStatus.Unlocked && Record == Hero.worldMapData.GetHighestNodePlayable())
            EffectSelect[(int)DungeonId.Difficulty].PlayInPanel(fxHighestNode, depth: 0);
    }
}
