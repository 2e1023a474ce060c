namespace Vitrail.Shell;

/// <summary>
/// Switches scenes behind the loading screen. The new scene reports its set-up progress and ends the loading; after a failure or time-out
/// the player can retry or leave.
/// </summary>
public sealed class SceneLoader
{
    /// <summary>What the scene itself, and what it needs, take of the bar.</summary>
    public const float SCENE_PERCENTAGE = 0.4f,
        ASSETS_PERCENTAGE = 0.6f;

    /// <summary>Real seconds without any progress after which something must have gone wrong.</summary>
    public const float TimeoutSeconds = 20;

    /// <summary>Enough for a full battle or a chapter of the world map.</summary>
    private const int VerticesOfFullScene = 200_000;

    private float curProgress;
    private LoadingSceneView? loadingSceneView;
    private LoadSceneRequest currentRequest;
    private bool inLoadingScene;
    private bool isFinishing;
    private Action? afterFinish;
    private double startLoadingTime,
        lastProgressTime;
    private string previousScene = PromiseSceneManager.SPLASH_SCENE,
        currentScene = "";

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    public bool IsLoading => inLoadingScene;

    /// <summary>Ignored while another scene is on its way.</summary>
    public void LoadScene(LoadSceneRequest request)
    {
        if (inLoadingScene)
            return;
        SoundManager.instance.StopBgm();
        SoundManager.instance.StopSfx();
        inLoadingScene = true;
        curProgress = 0;
        (isFinishing, afterFinish) = (false, null);
        currentRequest = request;
        GameLoop.Timing!.Run(LoadLoadingScene());
    }

    /// <param name="amount">Of what the new scene has to prepare, 0 to 1.</param>
    public void AddAssetsProgress(float amount, Action? onFinish = null) => AddProgress(ASSETS_PERCENTAGE * amount, onFinish);

    /// <param name="amount">Of the whole bar.</param>
    public void AddProgress(float amount, Action? onFinish = null)
    {
        if (amount == 0 || !inLoadingScene)
            return;
        // Restarting the bar would drop the action that ends the loading.
        if (isFinishing)
        {
            afterFinish += onFinish;
            return;
        }
        lastProgressTime = Clock.ActiveTime;
        loadingSceneView?.UpdateProgressBar(amount, shown => curProgress = shown, onFinish);
    }

    /// <summary>The new scene is ready: fills the bar and shows it.</summary>
    public void FinishLoadingScene() => AfterFinishLoadingScene(null);

    public void AfterFinishLoadingScene(Action? action)
    {
        afterFinish += action;
        if (!inLoadingScene || loadingSceneView == null || curProgress >= 1)
        {
            ForceFinishLoadingScene();
            return;
        }
        if (!isFinishing)
            AddProgress(1 - curProgress, ForceFinishLoadingScene);
        isFinishing = true;
    }

    /// <summary>Shows the new scene at once.</summary>
    public void ForceFinishLoadingScene()
    {
        var action = afterFinish;
        (inLoadingScene, isFinishing, afterFinish) = (false, false, null);
        ForceDestroyLoadingScreen();
        action?.Invoke();
    }

    public void ForceDestroyLoadingScreen()
    {
        if (loadingSceneView == null)
            return;
        loadingSceneView.ForceDestroy();
        loadingSceneView = null;
        var seconds = Clock.RealTime - startLoadingTime;
        Metrics.System.SendLoadingFinish(previousScene, currentScene, seconds);
        DLog.Log($"Loading Finish {previousScene}_{currentScene}_{seconds}");
        previousScene = currentScene;
    }

    private IEnumerator<Wait> LoadLoadingScene()
    {
        yield return Wait.For(Scenes.Load(PromiseSceneManager.LOADING_SCENE));
        loadingSceneView = Scenes.FindFirst<LoadingSceneView>(includeInactive: true)!;
        loadingSceneView.Active();
        if (currentRequest.enableTip)
            loadingSceneView.EnableTip();
        currentScene = currentRequest.SceneName;
        (startLoadingTime, lastProgressTime) = (Clock.RealTime, Clock.ActiveTime);
        Metrics.System.SendLoadingStart(previousScene, currentScene);
        DLog.Log($"Loading Start {previousScene}_{currentScene}");
        Drawing.ReserveVertices(VerticesOfFullScene);
        DoLoadSceneRequire(loadingSceneView);
    }

    private void DoLoadSceneRequire(LoadingSceneView view)
    {
        var before = 0f;
        GameLoop.Timing!.Run(
            PreloadScene(
                view,
                progress =>
                {
                    AddProgress((progress - before) * SCENE_PERCENTAGE);
                    before = progress;
                }
            )
        );
    }

    private IEnumerator<Wait> PreloadScene(LoadingSceneView view, Action<float> showProgress)
    {
        var loading = Scenes.LoadAdditive(currentScene);
        loading.Done.Then(() => Scenes.SetActive(loading.Name)).Catch(_ => { });
        while (loading.Progress < SceneLoading.ActivationProgress && !loading.Done.IsRejected)
        {
            showProgress(loading.Progress);
            yield return Wait.Frame;
        }
        if (!loading.Done.IsRejected)
        {
            showProgress(1);
            yield return Wait.Frame;
            loading.AllowActivation = true;
            yield return Wait.For(loading.Done);
        }
        // From here on the scene controls the loading screen, limited by the time-out.
        yield return Wait.Until(() =>
            view != loadingSceneView || loading.Done.IsRejected || Clock.ActiveTime - lastProgressTime > TimeoutSeconds
        );
        if (view == loadingSceneView)
            ShowLoadError(view);
    }

    private void ShowLoadError(LoadingSceneView view)
    {
        DLog.LogError($"Scene \"{currentScene}\" can't be entered");
        view.ShowProblem(
            LocalizationText.GetString("LOADING_SCENE_FAILED"),
            ("RETRY", () => StartAgain(currentScene)),
            ("BACK", () => StartAgain(previousScene))
        );
    }

    private void StartAgain(string sceneName)
    {
        loadingSceneView?.ForceDestroy();
        loadingSceneView = null;
        inLoadingScene = false;
        // The title needs no loading screen, and would not close one.
        if (sceneName == PromiseSceneManager.SPLASH_SCENE)
            Scenes.Load(sceneName).Done();
        else
            LoadScene(new() { SceneName = sceneName, enableTip = currentRequest.enableTip });
    }
}
