/*
 * Plays a story scene from a template path and then hands control back to whoever asked.
 * OnShowPopup deactivates the entities, hides an open title scene, starts the sound and passes the
 * new scene to InitChains; OnFrame then follows the scene's clock. The skip button and the end of
 * the scene both lead to Hide, which brings the entities back and reports the finish through the
 * signal and the request's callback.
 */
namespace Vitrail.Lobby;

/// <summary>Plays one story over everything else and takes all input meanwhile. It is not on the popup stack.</summary>
public sealed class StoryboardPopup : View
{
    /// <summary>Seconds until the story can be skipped, so that a press meant for the screen before does not skip it.</summary>
    private const float showButtonTimer = 1;

    [Child]
    private readonly Button buttonSkip;

    [Child]
    private readonly Label lb_subtitle;

    [Child]
    private readonly Widget shade;

    /// <summary>
    /// Null while no story runs. After Hide, scene still refers to the destroyed instance, so this
    /// field is the one to test.
    /// </summary>
    private ShowStoryboardParameter? playing;
    private StoryboardScene? scene;
    private List<SceneObject> hiddenEntities = [];

    [Inject]
    private FinishStoryboardSignal FinishStoryboardSignal { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    /// <summary>A request that arrives while a story plays is finished without being shown.</summary>
    public void OnShowPopup(ShowStoryboardParameter parameter)
    {
        if (playing != null)
        {
            parameter.Parameter.finish?.Invoke();
            return;
        }
        playing = parameter;
        DLog.Log($"Storyboard:OnShowPopup: {parameter.StoryboardInfo.Path}");
        if (TemplateUtils.LoadTemplate(parameter.StoryboardInfo.Path) is not { } template)
        {
            // The request is already stored in playing, so Hide goes through and still dispatches
            // the signal and calls finish, although no scene was made.
            Hide();
            return;
        }
        hiddenEntities = [.. Scenes.FindAll<EntityReference>().Select(reference => reference.Owner)];
        hiddenEntities.ForEach(body => body.Active = false);
        PopupManager.GetPopupShow<TitleSceneView>()?.Hide();
        SoundManager.instance.PlayStoryboard(parameter.Parameter.DungeonId, fadeTime: 0);
        InitChains(Templates.Instantiate(template, Owner.Parent).Get<StoryboardScene>()!);
    }

    public void Hide()
    {
        if (playing is not var (request, info))
            return;
        DLog.Log("Hide storyboard!");
        // Cleared before the callbacks below, so that a second Hide returns at the check above and
        // finish can request the next story at once.
        playing = null;
        scene.IfAlive()?.Owner.DestroyNow();
        Owner.Active = false;
        // Entities may have been destroyed while the story ran.
        foreach (var body in hiddenEntities.Where(body => body.IsAlive))
            body.Active = true;
        hiddenEntities.Clear();
        Curtain.Rise();
        FinishStoryboardSignal.Dispatch(new(info.LoadStoryboardType, request.DungeonId));
        request.finish?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        buttonSkip.Clicked += Hide;
    }

    protected override void OnFrame()
    {
        if (playing == null || scene == null)
            return;
        shade.Alpha = scene.Darkness;
        // The end is tested first, so a scene of 1 second or less finishes without offering the
        // skip button.
        if (scene.Time >= scene.Duration)
            Hide();
        else if (scene.Time >= showButtonTimer)
            buttonSkip.Owner.Active = true;
    }

    private void InitChains(StoryboardScene instance)
    {
        scene = instance;
        Owner.Active = true;
        buttonSkip.Owner.Active = false;
        shade.Alpha = 1;
        DLog.Log($"Duration storyboard {instance.Duration}");
        instance.Play(lb_subtitle);
    }
}
