namespace Vitrail.Progress;

/// <summary>Announces an achievement or a find for a moment. It takes no input and closes by itself.</summary>
public sealed class AchivementUnlockNotifyPopup : AbsPopup<ShowAchievementUnlockParameter>
{
    private const float ShowSeconds = 2.4f;
    private const float FadeSeconds = 0.2f;

    private static readonly RunState<AchivementUnlockNotifyPopup?> Latest = new(() => null);

    [Child]
    private readonly Widget wg;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_text;

    [Child]
    private readonly SceneObject fxAnchor;

    private SceneObject? fx;
    private Action? onFinish;
    private float elapsed;
    private bool isPlacedInBattle;

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    /// <summary>Whether a notice is on the screen.</summary>
    public static bool IsShown => Latest.Value.IfAlive()?.Owner.ActiveInScene == true;

    protected override bool EnableBack => false;

    /// <summary>The screen below keeps the back key.</summary>
    protected override bool AddToListShow => false;

    protected override void OnShowPopup(ShowAchievementUnlockParameter notice)
    {
        (onFinish, elapsed, wg.Alpha, Latest.Value) = (notice.OnClose, 0, 0, this);
        Place();
        itemView.Show(notice);
        lb_text.Text = notice.desc;
        fx ??= EffectType.AchievementComplete.Instantiate(fxAnchor, 1, updateRenderqueue: true);
        fx.PlayFx();
    }

    protected override void OnFrame()
    {
        if (isPlacedInBattle != IsOverBattle())
            Place();
        elapsed += Clock.RealDelta;
        wg.Alpha = Math.Clamp(MathF.Min(elapsed, ShowSeconds - elapsed) / FadeSeconds, 0, 1);
        if (elapsed < ShowSeconds)
            return;

        Hide();
        onFinish?.Invoke();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        fx.StopFx();
        if (elapsed < ShowSeconds)
            InjectionBinder.Find<AchievementUnlockNotify>()?.Clear();
    }

    /// <summary>Whether the screen of a battle can be seen: its result has a popup of its own, which comes some seconds later.</summary>
    private bool IsOverBattle() =>
        Logic.instance is DungeonLogicBehaviour driver
        && BattleUIView.Instance != null
        && (driver.dungeonLogic.Result == DungeonResult.Undefined || !PopupManager.HasPopupShow);

    /// <summary>It covers no counter, button or hint: in a battle it lies beside the stick, otherwise over the title.</summary>
    private void Place()
    {
        isPlacedInBattle = IsOverBattle();
        wg.Anchors.Clear();
        if (isPlacedInBattle)
            wg.Owner.Dock(Pivot.BottomLeft, 310, Look.Margin);
        else
            wg.Owner.Dock(Pivot.TopLeft, 184, 8);
    }
}
