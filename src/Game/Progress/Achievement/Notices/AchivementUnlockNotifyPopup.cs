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
    private readonly Label lb_goal;

    [Child]
    private readonly SceneObject fxAnchor;

    private SceneObject? fx;
    private Action? onFinish;
    private float elapsed;
    private (object? Screen, bool HasHint) placedOver;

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
        itemView.Show(notice);
        (lb_text.Text, lb_goal.Text) = (notice.desc, notice.goal);
        Place();
        fx ??= EffectType.AchievementComplete.Instantiate(fxAnchor, 1, updateRenderqueue: true);
        fx.PlayFx();
    }

    protected override void OnFrame()
    {
        if (placedOver != FindScreen())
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

    /// <summary>
    /// What the notice lies over. The result of a battle has a popup of its own, which comes some seconds later. While a boss enters, the
    /// battle's controls are hidden, and its name stands in their place.
    /// </summary>
    private (object? Screen, bool HasHint) FindScreen() =>
        (
            PopupManager.HasPopupShow ? PopupManager.GetLastShowPopup()
            : Logic.instance is DungeonLogicBehaviour && BattleUIView.Instance is { } controls && Interface.IsOnScreen(controls.Owner)
                ? controls
            : null,
            TutorialPopup.IsPointing
        );

    /// <summary>It covers no counter, text, button or hint: in a battle it lies beside the stick, otherwise where a row has room.</summary>
    private void Place()
    {
        placedOver = FindScreen();
        wg.Anchors.Clear();
        if (placedOver.Screen is BattleUIView)
            wg.Owner.Dock(Pivot.BottomLeft, 310, Look.Margin);
        else
        {
            var (x, y) = FindRoom();
            wg.Owner.Dock(Pivot.TopLeft, x, y);
        }
    }

    /// <summary>Behind the title if there is room before the counters; otherwise below the title, or at the bottom.</summary>
    private (int X, int Y) FindRoom()
    {
        const int header = 8,
            step = 8;
        wg.Get<Flow>()?.Reposition();
        var (screen, parts) = (Interface.ScreenRect, new ShownParts(Owner));
        var (width, height) = (wg.Width, wg.Height);
        int[] rows = [header, header + height + Look.Margin, Interface.Height - height - header];
        return (
            from y in rows
            from x in Enumerable.Range(0, (Interface.Width - width) / step - 2).Select(index => Look.Margin + index * step)
            select (X: x, Y: y)
        ).MinBy(corner => parts.CoveredBy(PlaceAt(corner.X, corner.Y).Inflated(Look.Gap)));

        Rect PlaceAt(int x, int y) => new(screen.Left + x, screen.Top - y - height, screen.Left + x + width, screen.Top - y);
    }
}
