namespace Vitrail.Lobby;

/// <summary>A chain of stages, each of which points at one control and waits for the player.</summary>
public abstract class BaseTutorial(TutorialName tutorialName, TutorialManager tutorialManager)
{
    protected const float DimAlpha = 0.3f;

    private readonly List<TutorialStage> allStages = [];
    private TaskHandle? routine;

    public TutorialName TutorialName => tutorialName;

    /// <summary>Null when the chain has ended.</summary>
    public TutorialStage? CurrentStage => allStages.FirstOrDefault();

    /// <summary>Whole seconds, for analytics.</summary>
    public virtual int AllTimeTutorial => 0;

    public virtual int StepTime => 0;

    protected static MainCharacterData Hero => Get<MainCharacterData>();
    protected static Online.Analytics.PlayerProgressAnalytics Analytics => Get<Metrics>().PlayerProgress;

    protected TutorialManager TutorialManager => tutorialManager;
    protected TutorialPopup TutorialPopup { get; private set; }
    protected ITutorialShapePoint? ShapePoint { get; private set; }

    /// <summary>Runs the chain from its first stage. The mask stays hidden until a stage shows something.</summary>
    public virtual void ActiveTutorial(TutorialName name, ITutorialShapePoint? shapePoint)
    {
        ShapePoint = shapePoint;
        var camera = name switch
        {
            TutorialName.WORLDMAP_EXIT or TutorialName.CARD_SHOP_BOUGHT_EXIT => CameraGroup.UI_5,
            TutorialName.INVENTORY_MERGE_NEW => CameraGroup.UI_3,
            _ => CameraGroup.UI_2,
        };
        ShowPopupUtils.GetPopup<TutorialPopup>(AssetPaths.TUTORIAL_POPUP, camera, Begin);
    }

    /// <summary>Ends the chain without completing the tutorial.</summary>
    public void ClearAllStage()
    {
        routine?.Stop();
        allStages.Clear();
    }

    protected static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    /// <summary>Adds the stages; none if the shape point is not the expected one.</summary>
    protected abstract void ActionChains();

    /// <summary>A callback is dropped if the chain has moved on, or its scene has gone, before its turn comes.</summary>
    protected void AddTutorialStage(string suffix, Action onStart, Action onProcess)
    {
        TutorialStage? stage = null;
        allStages.Add(stage = new(() => Run(onStart), () => Run(onProcess), $"{TutorialName}{suffix}"));

        void Run(Action callback)
        {
            if (CurrentStage == stage && TutorialPopup.IsAlive)
                callback();
        }
    }

    /// <summary>Replaces the stage's earlier routine. It ends with the stage.</summary>
    protected void RunInStage(IEnumerator<Wait> steps)
    {
        routine?.Stop();
        routine = Tasks.Run(steps, owner: TutorialPopup.Owner.Parent);
    }

    protected void NextStage()
    {
        routine?.Stop();
        if (allStages.Count > 0)
            allStages.RemoveAt(0);
        CurrentStage?.StartStage();
    }

    protected void Complete() => TutorialManager.SetCompleteTutorial(TutorialName);

    protected bool IsCompleted(TutorialName name) => TutorialManager.UserData.tutorialData.HasCompletedTutorial(name);

    private void Begin(TutorialPopup popup)
    {
        TutorialPopup = popup;
        popup.SetTutorial(this);
        ClearAllStage();
        ActionChains();
        CurrentStage?.StartStage();
    }
}
