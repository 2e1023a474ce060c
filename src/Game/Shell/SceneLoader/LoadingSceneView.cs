namespace Vitrail.Shell;

/// <summary>
/// Shows the loading progress, in front of one of the game's places, and offers a retry after a failure. Between scenes a hero runs through
/// the place.
/// </summary>
/// <param name="backgroundTextures">Paths of the places, one of which is shown.</param>
/// <param name="heroes">Paths of the heroes that may be shown.</param>
/// <param name="secondsForBar">How long the bar takes from one end to the other.</param>
public sealed class LoadingSceneView(string[] backgroundTextures, string[] heroes, float secondsForBar = 1) : View
{
    private const int maxNumTip = 7;
    private const float DriftPerSecond = 0.25f,
        EyeHeight = 1.9f;

    /// <summary>The speed that matches the clip, in units per second, and the runner's margin to the end of the place.</summary>
    private const float RunPerSecond = 6,
        LastSteps = 10;

    [Child]
    private readonly SceneObject tip;

    [Child]
    private readonly Label lb_tip;

    [Child]
    private readonly ProgressBar ProgressBar;

    [Child]
    private readonly SceneObject container;

    [Child]
    private readonly Camera bg;

    [Child]
    private readonly SceneObject problem;

    [Child]
    private readonly Label lb_problem;

    [Child]
    private readonly Button btn_retry;

    [Child]
    private readonly Button btn_other;

    private readonly RandomSource random = new((int)Clock.UtcNow.Ticks);
    private ClipPlayer? runner;
    private float goal;

    /// <summary>What the bar shows, 0 to 1.</summary>
    public float Progress => ProgressBar.Value;

    public void Active() => container.Active = true;

    public void EnableTip()
    {
        if (FilterTip() is not { Length: > 0 } tips)
            return;
        tip.Active = true;
        lb_tip.Text = tips[random.Range(0, tips.Length)];
    }

    /// <summary>Moves the bar on from where it is seen now.</summary>
    public void UpdateProgressBar(float amount, Action<float>? onChange = null, Action? onFinish = null)
    {
        var from = ProgressBar.Value;
        var tween = TweenValue.Begin(
            ProgressBar.Owner,
            amount * secondsForBar,
            from,
            from + amount,
            value =>
            {
                ProgressBar.Value = value;
                onChange?.Invoke(ProgressBar.Value);
            }
        );
        tween.Easing = Easing.Linear;
        if (onFinish != null)
            tween.Finished += _ => onFinish();
    }

    /// <summary>Offers two options, each with the key of its text.</summary>
    public void ShowProblem(string message, (string Key, Action Action) retry, (string Key, Action Action) other)
    {
        Active();
        problem.Active = true;
        lb_problem.Text = message;
        Offer(btn_retry, retry);
        Offer(btn_other, other);
    }

    public void ForceDestroy()
    {
        Owner.Destroy();
        Curtain.Rise();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InitBg();
        ProgressBar.Changed += ShowPercentage;
        ProgressBar.Value = 0;
        Curtain.Rise();
    }

    protected override void OnFrame()
    {
        var isRunning = runner != null && runner.Transform.LocalPosition.X < goal;
        var step = Vector3.Right * ((isRunning ? RunPerSecond : DriftPerSecond) * Clock.RealDelta);
        bg.Transform.LocalPosition += step;
        if (isRunning)
            runner!.Transform.LocalPosition += step;
        else
            runner?.CrossFade("Idle", 0.2f);
    }

    private void InitBg()
    {
        var path = backgroundTextures[random.Range(0, backgroundTextures.Length)];
        if (TemplateUtils.InstantiateTemplate(null, path) is not { } place)
            return;
        if (place.Get<Place>() is { } walkable)
        {
            bg.Transform.LocalPosition = new((walkable.Left + walkable.Right) / 2, EyeHeight);
            goal = walkable.Right - LastSteps;
            // Only a picture: the scene behind must not find ground here.
            walkable.DestroyNow();
        }
        place.Parent = Owner;
        place.SetLayerOfAll(Layers.Index(GameLayers.LoadingPicture));
        if (heroes.Length > 0)
            Send(heroes[random.Range(0, heroes.Length)]);
    }

    private void Send(string path)
    {
        if (TemplateUtils.InstantiateTemplate(null, path) is not { } hero)
            return;
        hero.Parent = Owner;
        hero.SetLayerOfAll(Layers.Index(GameLayers.LoadingPicture));
        hero.Transform.LocalPosition = new(bg.Transform.LocalPosition.X, 0);
        runner = hero.Get<ClipPlayer>();
        runner?.Play("Move");
    }

    public static string[] FilterTip() =>
        [
            .. Enumerable
                .Range(1, maxNumTip)
                .Select(number => LocalizationText.GetString($"LOADING_TIP_{number}", false))
                .Where(tip => tip != ""),
        ];

    private void ShowPercentage(float share) => ProgressBar.Owner.GetInChildren<Label>()!.Text = $"{(int)(share * 100)}%";

    private void Offer(Button button, (string Key, Action Action) way)
    {
        button.Owner.GetInChildren<Label>()!.Text = LocalizationText.GetString(way.Key);
        button.Clicked.Set(() =>
        {
            problem.Active = false;
            way.Action();
        });
    }
}
