/*
 * Each showing looks up the node's config and the hero's progress for the given id, keeps both in
 * fields and fills the child views from them. The start button reads the same fields, so
 * EnterDungeon needs a popup that has been shown. From there control runs through callbacks: the
 * inventory check, the stamina payment, then the battle. ShowConsumable redraws the potion slots
 * alone, without a new showing.
 */
namespace Vitrail.Lobby;

/// <summary>Describes an adventure node and starts its battle.</summary>
public sealed class NodeInfoPopup : AbsPopup<ShowNodeInfoParameter>
{
    [Child]
    public Button btn_start;

    [Child("mask")]
    private readonly PressArea btn_mask;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Label lblRecomendedCP;

    [Child]
    private readonly List<DungeonGetStarConditionView> objective;

    [Child]
    private readonly SceneObject firstClear;

    [Child]
    private readonly List<ItemView> table_firstTime;

    [Child]
    private readonly List<ItemView> table_consumable;

    [Child]
    private readonly NodeDropsView drops;

    [Child]
    private readonly CostStaminaView costStaminaView;

    [Child]
    private readonly InstantClearView instantClear;

    /// <summary>
    /// Null until the first showing, which creates it; later showings reuse it.
    /// </summary>
    private SceneObject? fxStart;
    private NodeProgress progress;
    private DungeonConfig.Node node;

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private ConsumeStaminaKeySignal ConsumeStaminaKeySignal { get; set; }

    [Inject]
    private ShowSimpleMessagePopupSignal ShowSimpleMessagePopupSignal { get; set; }

    [Inject]
    private ShowPotionEquipPopupSignal ShowPotionEquipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    public void EnterDungeon()
    {
        if (SceneLoader.IsLoading)
            return;

        // The local functions below capture this id, so a late callback still enters the node that
        // was pressed. The cost, in contrast, is read from the node field when Pay runs.
        var id = progress.dungeonId;
        DLog.Log($"Select Dungeon: {id.MapId} {id.NodeId} {id.Difficulty}");
        // The connection is tested only for dungeons that meet the remote condition. Offline, the
        // player gets a message, and neither the effect nor the payment starts.
        if (Utils.DoesThisDungeonRequireInternet(id, new(RemoteConfig.GetInternetRequireCondition())) && !Utils.HasConnection())
        {
            ShowSimpleMessagePopupSignal.Dispatch(new(LocalizationText.GetString("INTERNET_REQUIRE")));
            return;
        }

        fxStart.PlayFx();
        // Both callbacks are Pay, so whichever of them the check calls, the stamina step comes
        // next.
        InventoryUtils.CheckInventoryIsFull(InjectionBinder, Hero, Pay, Pay);

        // Enter travels inside the signal, so the battle begins only when the handler of the
        // payment calls it.
        void Pay() => ConsumeStaminaKeySignal.Dispatch(new(node.costStamina, Enter, id));

        void Enter() => new EnterDungeonLogic().Enter(id, Hero, EnterDungeonFrom.WorldMap);
    }

    public void ShowConsumable() => WorldMapUtils.ShowConsumable(table_consumable, Hero, ConfigManager);

    /// <summary>
    /// Handlers are added here and not in OnShowPopup, which runs at each showing and would add
    /// them again.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_mask.Clicked.Add((SceneObject clicked) => Hide(clicked));
        btn_start.Clicked += EnterDungeon;
        WorldMapUtils.LetChoosePotions(table_consumable, ShowPotionEquipPopupSignal);
    }

    protected override void OnShowPopup(ShowNodeInfoParameter parameter)
    {
        var id = parameter.DungeonId;
        node = ConfigManager.GetConfig<DungeonConfig>().FindNode(id);
        progress = Hero.worldMapData.GetNodeProgress(id);
        fxStart ??= EffectType.ButtonStartBattle.Instantiate(btn_start.Owner, 3, updateRenderqueue: true);
        // The effect may still be playing from an earlier showing; it should run only once
        // EnterDungeon has passed its checks.
        fxStart.StopFx();
        lb_title.Text = WorldMapUtils.GetNodeName(id.MapId, id.NodeId);
        ShowObjectives();
        // The position of a view is also the index of its reward. With five views and two rewards,
        // views 2 to 4 stay hidden.
        foreach (var (index, view) in table_firstTime.Index())
            view.ShowFirstClearReward(progress, index, Hero, ConfigManager);
        // This has to follow the loop, because it asks which views the loop left active; with
        // none, the whole section disappears.
        firstClear.Active = table_firstTime.Exists(view => view.Owner.Active);
        drops.Show(node);
        ShowConsumable();
        costStaminaView.SetupCost(node.costStamina);
        StatUtils.SetRecommendedCP(node.recommendedCP, lblRecomendedCP, Hero, ConfigManager);
        instantClear.Show(progress, node.costStamina);
        Focus.Enter(btn_start.Owner);
    }

    private void ShowObjectives()
    {
        // The index ties each row to its flag: 0 for all objectives, 1 for the time, 2 for the
        // health left. Until a win has written the flags, a status of TwoStar marks rows 0 and 1
        // as completed.
        objective[0].Show(new CompleteAllObjectiveStarRule(progress.IsCompletedStar(0)));
        objective[1].Show(new ClearWithinTimeStarRule(node.timeThreshold, progress.IsCompletedStar(1)));
        objective[2].Show(new RemainingHpStarRule((float)node.hpThreshold, progress.IsCompletedStar(2)));
    }
}
