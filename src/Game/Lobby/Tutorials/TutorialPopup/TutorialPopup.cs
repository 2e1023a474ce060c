namespace Vitrail.Lobby;

/// <summary>The mask of all tutorials: it dims the screen, highlights one control and takes the press in the control's place.</summary>
[StaysOverScreens]
public sealed class TutorialPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Widget spBackground;

    [Child("spBackground")]
    private readonly PressArea wCollider;

    [Child]
    private readonly TutorialHighlight spPoint;

    [Child]
    private readonly TutorialHint hint;

    [Child]
    private readonly Button btnSkip;

    private static readonly RunState<TutorialPopup?> Latest = new(() => null);

    private BaseTutorial? baseTutorial;
    private Action? onPress;

    /// <summary>Whether a tutorial points at something.</summary>
    public static bool IsPointing => Latest.Value.IfAlive()?.Target != null;

    /// <summary>What is pointed at; null if nothing is.</summary>
    public SceneObject? Target { get; private set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>A hint that leaves the screen usable leaves it the back key too.</summary>
    protected override bool AddToListShow => wCollider.Enabled || baseTutorial is FirstTutorial;

    private PressArea PointArea => spPoint.Get<PressArea>()!;

    /// <summary>The last tutorial to start owns the mask; the one before ends.</summary>
    public void SetTutorial(BaseTutorial tutorial)
    {
        baseTutorial?.ClearAllStage();
        baseTutorial = tutorial;
        Hide();
    }

    /// <param name="blocks">Presses beside the highlight do not reach the screen.</param>
    public void Open(bool blocks)
    {
        wCollider.Enabled = blocks;
        SetShowButtonSkip(baseTutorial is FirstTutorial);
        ShowPopup(new EmptyShowPopupParameter());
    }

    /// <summary>Takes all presses, without dimming the screen or highlighting anything.</summary>
    public void Hold()
    {
        if (Owner.Active && Target == null)
            return;
        HideAllHighlight();
        Open(blocks: true);
        UpdateAlphaBackground(0);
    }

    public override void Hide()
    {
        HideAllHighlight();
        base.Hide();
    }

    public override void ExecuteBack()
    {
        if (baseTutorial is FirstTutorial)
            SkipTutorial();
        else if (AddToListShow)
            // Over the mask, wherever that is.
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.BACK_NOT_THIS_TIME) { CameraGroup = CameraGroup.UI_5 });
    }

    /// <summary>Shows a picture of the control above the mask, and follows the control from now on.</summary>
    public void CopySizeAndPosition(ShapePointType shape, SceneObject control, bool takesPresses)
    {
        PointAt(control);
        spPoint.Show(shape, control);
        (PointArea.Enabled, PointArea.AcceptsFocus) = (takesPresses, false);
        spPoint.Get<KeyBinding>()!.Control = null;
        FollowTarget();
    }

    /// <summary>Chooses where the label goes, without a highlight.</summary>
    public void PointAt(SceneObject control)
    {
        (Target, Latest.Value) = (control, this);
        if (Drawing.CameraOf(control.Layer)?.Order <= Drawing.CameraOf(Owner.Layer)?.Order)
            return;
        // The mask would lie under a control of a higher camera.
        Owner.Parent = control.GetInParents<InterfaceView>()!.Owner;
        Owner.SetLayerOfAll(control.Layer);
        onEnable();
    }

    /// <param name="textKey">Null for no hint.</param>
    /// <param name="control">Its key is shown below the text.</param>
    public void SetLabel(string? textKey, string control)
    {
        if (textKey == null)
            hint.Owner.Active = false;
        else
            hint.Show(textKey, control);
        FollowTarget();
    }

    /// <summary>On a screen that stays usable the confirm key goes on following the focus, which starts on the highlight.</summary>
    public void AcceptConfirmKey()
    {
        (PointArea.AcceptsFocus, PointArea.ShowsFocus) = (true, !wCollider.Enabled);
        if (wCollider.Enabled)
            spPoint.Get<KeyBinding>()!.Control = GameControls.Confirm;
        Focus.Enter(spPoint.Owner);
    }

    /// <summary>Replaces the earlier listener; it is called at most once.</summary>
    public void ListenOnNextPress(Action listener) => onPress = listener;

    public void HideAllHighlight()
    {
        (Target, onPress) = (null, null);
        spPoint.Owner.Active = hint.Owner.Active = false;
    }

    public void UpdateAlphaBackground(float alpha) => spBackground.Alpha = alpha;

    public void SetShowButtonSkip(bool isShown) => btnSkip.Owner.Active = isShown;

    public void SendTutorialMetric(BaseTutorial tutorial) =>
        Metrics.PlayerProgress.SendTutorial(Hero, StepOf(tutorial), tutorial.StepTime, tutorial.AllTimeTutorial);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSkip.Clicked += SkipTutorial;
        wCollider.AcceptsFocus = false;
        wCollider.Clicked += OnClickBG;
        PointArea.Clicked += OnClickPoint;
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) { }

    protected override void OnLateFrame()
    {
        FollowTarget();
        if (DeveloperMode.IsOn && Input.WasPressed(Key.P) && Target != null)
            spPoint.Owner.Active = !spPoint.Owner.Active;
    }

    private static string StepOf(BaseTutorial tutorial) => $"Step_{tutorial.CurrentStage?.StepName}";

    private void FollowTarget()
    {
        if (Target.IfAlive()?.Get<Widget>() is not { } widget)
            return;
        var rect = widget.RectIn(widget.Owner.GetInParents<InterfaceView>()!.Transform);
        if (spPoint.Owner.Active)
            rect = spPoint.Cover(rect);
        if (hint.Owner.Active)
            hint.PlaceAt(rect);
    }

    private void OnClickBG()
    {
        if (spPoint.Owner.Active)
            spPoint.PlayFocusEffect();
    }

    private void OnClickPoint()
    {
        var listener = onPress;
        onPress = null;
        listener?.Invoke();
    }

    private void SkipTutorial()
    {
        if (TutorialManager?.IsInTutorial(TutorialName.FIRST_TUTORIAL) != true || !btnSkip.Owner.Active)
            return;
        Clock.Scale = 0;
        var question = new ShowConfirmPopupParameter(
            LocalizationText.GetString("YOU_WANT_SKIP_TUTORIAL"),
            LocalizationText.GetString("BTN_CONTINUE"),
            LocalizationText.GetString("BTN_SKIP"),
            onClickRight: null,
            onClickLeft: Skip
        );
        question.ListenOnHideEvent(() => Clock.Scale = 1);
        ShowConfirmPopupSignal.Dispatch(question);
    }

    private void Skip()
    {
        var tutorial = baseTutorial!;
        Metrics.PlayerProgress.SendCombatTutorialSkip(tutorial.CurrentStage?.StepName ?? "");
        Metrics.PlayerProgress.SendSkipTutorial(Hero, StepOf(tutorial), tutorial.StepTime, tutorial.AllTimeTutorial);
        tutorial.ClearAllStage();
        TutorialManager!.SetCompleteTutorial(TutorialName.FIRST_TUTORIAL);
        new EnterDungeonLogic().Enter(new(WorldMapUtils.MAP_START, 1, Difficulty.Normal), Hero, EnterDungeonFrom.WorldMap);
    }
}
