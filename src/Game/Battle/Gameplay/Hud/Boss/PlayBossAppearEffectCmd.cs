/*
 * Plays a boss's entrance: input and AI stop, the camera flies to the spawn position, the name and
 * a black mask appear, and the battle resumes. Execute pauses and calls Play, which hangs the
 * later steps on camera callbacks: Reached runs Present, Left hides the name, and Finished fades
 * the mask out and calls Finish. Finish undoes the pause and can also be reached from the time
 * limit or an exception, so it has to cope with parts that were not created. BossIntroState tells
 * a second boss's command that an intro is already running.
 */
namespace Vitrail.Battle;

/// <summary>Stops the battle while the camera visits a boss that has just appeared.</summary>
public sealed class PlayBossAppearEffectCmd : Command
{
    /// <summary>Seconds beyond its planned length after which an intro that got stuck is ended.</summary>
    private const float GraceSeconds = 2;

    private BossAppearConfig config;
    private BossNamePopup? namePopup;
    private BlackMaskPopup? blackMask;
    private SceneObject? zoomTarget;
    private TaskHandle? timeLimit;

    [Inject]
    private Entity Entity { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DisableInputAndAISignal DisableInputAndAISignal { get; set; }

    [Inject]
    private DungeonId Dungeon { get; set; }

    [Inject]
    private BossIntroState Intro { get; set; }

    private CameraCinematics Cinematics => Driver.camera.GetOrAdd<CameraCinematics>();

    public override void Execute()
    {
        // This one node has no intro, and the battle is not paused there either.
        if (Dungeon is { MapId: 5, NodeId: 10 })
            return;

        // A boss that appears during an intro shares it, but has to be paused as well.
        var isShared = Intro.IsPlaying;
        // The flag must be read before this call sets it, or every boss would count as sharing an
        // intro and none would play.
        PauseAll(true);
        if (isShared)
            return;

        try
        {
            Play();
        }
        catch (Exception error)
        {
            // The battle is paused by now, so a failure has to end in Finish or it would stay that
            // way.
            DLog.LogException(error);
            Finish();
        }
    }

    private void Play()
    {
        config = Templates.Find(AssetPaths.BOSS_APPEAR_CONFIG)!.Get<BossAppearConfig>()!;
        var name = Utils.GetCharacterName(Entity.GetComponent<SkillComponent>()!.CharacterId);
        var animation = Entity.GetComponent<AnimationComponent>()!.Animation!;
        // The longer of the two counts: a minimum of 2 seconds and an animation of 3 give 3.
        var hold = MathF.Max(config.MIN_HOLD_DURATION, animation.Duration(config.BOSS_ANIMATION_NAME));

        // The first interface camera is off during the intro.
        ShowPopupUtils.GetPopup<BossNamePopup>(AssetPaths.BOSS_NAME_POPUP, CameraGroup.UI_2, popup => namePopup = popup);
        // The camera stays for the hold plus the mask's fade, because Present starts the mask only
        // when the hold is over.
        var target = FlyToBoss(hold + config.SHOW_BLACK_MASK_DURATION);
        target.Reached = () => Present(name, animation, hold);
        target.Left = () => namePopup?.Hide();
        Cinematics.Finished = () => ShowBlackMask(config.HIDE_BLACK_MASK_DURATION, 1, 0, Finish);

        // The planned length: flying 1 second, holding 3.5, returning 1 and fading 0.5 make 6, so
        // the limit strikes after 8.
        var seconds = target.EaseInDuration + target.HoldDuration + Cinematics.ReturnDuration + config.HIDE_BLACK_MASK_DURATION;
        timeLimit = Tasks.WaitThenInvoke(seconds + GraceSeconds, Finish, Driver);
    }

    private CinematicTarget FlyToBoss(float holdSeconds)
    {
        // The place comes from the spawn arguments, not from where the boss stands now.
        var spawn = Entity.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs.GetEntry<Vector3>(TemplateArgsName.Position);
        zoomTarget = SceneObject.Create(nameof(zoomTarget));
        zoomTarget.Active = false;
        zoomTarget.Transform.Position = spawn + Vector3.Up * config.BOSS_OFFSET_Y;

        Cinematics.ClearTargets();
        Cinematics.ReturnDuration = config.MOVE_CAMERA_BACK_TO_MAIN_CHARACTER_DURATION;
        var target = Cinematics.AddTarget(zoomTarget.Transform, config.MOVE_CAMERA_TO_BOSS_DURATION, holdSeconds);
        Cinematics.Play();
        return target;
    }

    private void Present(string name, Animation animation, float hold)
    {
        namePopup?.Show(name, config.DELAY_SHOW_BOSS_NAME_WHEN_CAEMRA_REACHED_TARGET);
        Tasks.WaitThenInvoke(hold, () => ShowBlackMask(config.SHOW_BLACK_MASK_DURATION, 0, 1), zoomTarget);

        // A boss that is busy with an entrance of its own keeps it.
        if (animation.IsIdlePlaying() && animation.Duration(config.BOSS_ANIMATION_NAME) > 0)
        {
            animation.PlayAnimation(config.BOSS_ANIMATION_NAME);
            animation.QueueIdle();
        }
    }

    /// <summary>
    /// Only a fade to 0 lets the popup disable itself; after the fade to 1 the mask stays up until
    /// the camera is back.
    /// </summary>
    private void ShowBlackMask(float duration, float fromAlpha, float toAlpha, Action? onFinish = null) =>
        ShowPopupUtils.GetPopup<BlackMaskPopup>(
            AssetPaths.BLACK_MASK_POPUP,
            CameraGroup.UI_2,
            mask => (blackMask = mask).Show(duration, fromAlpha, toAlpha, disableWhenFinish: toAlpha == 0, onFinish)
        );

    private void Finish()
    {
        // Stopped first, so that the limit cannot end the same intro a second time.
        timeLimit?.Stop();
        // The battle may have been restarted while the mask faded.
        if (!Driver.camera.IsAlive)
            return;
        // Dropped so that a camera run ending later does not start the mask and Finish again.
        Cinematics.Finished = null;
        Cinematics.ClearTargets();
        zoomTarget?.Destroy();
        namePopup?.Hide();
        blackMask?.Hide();
        PauseAll(false);
    }

    /// <summary>
    /// The flag is not counted: two bosses may both set it, and the one Finish of the shared intro
    /// clears it.
    /// </summary>
    private void PauseAll(bool pause)
    {
        Intro.IsPlaying = pause;
        CameraUtils.GetCamera(CameraGroup.UI_1).GetInChildren<Camera>(includeInactive: true)!.Enabled = !pause;
        DisableInputAndAISignal.Dispatch(pause);
    }
}

/// <summary>Shared by the intros of one battle.</summary>
public sealed class BossIntroState
{
    public bool IsPlaying { get; set; }
}
