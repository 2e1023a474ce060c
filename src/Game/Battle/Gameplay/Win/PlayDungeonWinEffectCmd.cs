/*
 * Decides how a won battle ends on screen. Execute claims boss rewards, then takes one of four
 * ways: the next dungeon after the first tutorial, a stopped duel for the arena, a tooltip for a
 * duel from character selection, or the full effect. The effect is a coroutine owned by the
 * dungeon driver, which slows time, hides the interface, zooms in and opens the popup. The zoom
 * reports its arrival through a callback, on which the coroutine waits with a time limit.
 */
namespace Vitrail.Battle;

public sealed class PlayDungeonWinEffectSignal : Signal<DungeonWinParameter>;

/// <summary>The victory sequence: slow motion, the zoom onto the hero, then the win popup.</summary>
public sealed class PlayDungeonWinEffectCmd : Command
{
    private const float SecondsAfterTutorial = 2.5f;
    private const float SecondsBeforeZoom = 0.1f;

    /// <summary>The popup opens then even if another cinematic still holds the camera.</summary>
    private const float MaxZoomWaitSeconds = 6;

    [Inject]
    private DungeonWinParameter Parameter { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    [Inject]
    private DisableInputAndAISignal DisableInputAndAiSignal { get; set; }

    [Inject]
    private ClaimRewardBossModeSignal ClaimRewardBossModeSignal { get; set; }

    [Inject]
    private ShowDungeonWinPopupSignal ShowDungeonWinPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    private Entity? EntityControl => Driver.LiveHero;
    /// <summary>
    /// Null when the hero, its component or a living scene object is missing, so that callers need
    /// one check only.
    /// </summary>
    private SceneObject? Body => EntityControl?.GetComponent<EntitySceneObjectComponent>()?.SceneObject.IfAlive();
    private CameraCinematics Cinematics => Driver.camera.GetOrAdd<CameraCinematics>();

    public override void Execute()
    {
        // Claimed before anything is shown, so that closing the game during the sequence loses nothing.
        if (DungeonId.IsBossMode())
            ClaimRewardBossModeSignal.Dispatch(new(Parameter.firstTimeRewards, Parameter.rewards));

        // The tutorial is tested first, so it wins over the place from which the dungeon was
        // entered.
        if (TutorialManager?.IsInTutorial(TutorialName.FIRST_TUTORIAL) == true)
            LeaveFirstTutorial(TutorialManager);
        else if (GlobalData.GetEnterDungeonFrom() == EnterDungeonFrom.Arena)
            StopDuel();
        else if (GlobalData.GetEnterDungeonFrom() == EnterDungeonFrom.PvpCharacterSelection)
            ShowTooltipPopupSignal.Dispatch(new("Finish"));
        else
            Tasks.Run(Effect(Templates.Find(AssetPaths.DUNGEON_WIN_EFFECT_EDITOR)!.Get<DungeonWinEffectEditor>()!), owner: Driver);
    }

    private void LeaveFirstTutorial(TutorialManager tutorials)
    {
        // Completed at once rather than after the delay, so the next dungeon is entered with the
        // tutorial already done.
        tutorials.SetCompleteTutorial(TutorialName.FIRST_TUTORIAL);
        Tasks.WaitThenInvoke(
            SecondsAfterTutorial,
            () => new EnterDungeonLogic().Enter(new(WorldMapUtils.MAP_START, 1, Difficulty.Normal), Hero, EnterDungeonFrom.WorldMap),
            owner: Driver
        );
    }

    /// <summary>
    /// Freezes the AI, the heroes and the damage, and opens no popup from here.
    /// </summary>
    private void StopDuel()
    {
        Driver.GetSystem<AISystem>().IsEnabled = false;
        Driver.GetSystem<HeroStateMachineSystem>().IsEnabled = false;
        Driver.GetSystem<DamageSystem>().IsEnabled = false;
        DLog.Log("UpdateResultBattle");
    }

    private IEnumerator<Wait> Effect(DungeonWinEffectEditor timing)
    {
        Driver.GetSystem<DungeonTimerSystem>().SetEnable(false);
        DisableInputAndAiSignal.Dispatch(true);
        if (UserButtonInputLayout.instance is { } controls)
        {
            controls.wg_Heal.Active = controls.wg_petSkill.Active = false;
            controls.HidePetReminder();
        }
        // The slow motion is skipped for the blood tower, and also when another cinematic is
        // already playing.
        if (!Cinematics.IsPlaying && GlobalData.GetEnterDungeonFrom() != EnterDungeonFrom.BloodTower)
            yield return Wait.For(Tasks.Run(SlowMotion(timing), owner: Driver));

        CameraUtils.SetCameraEnabled(CameraGroup.UI_1, false);
        HUDPool.GetRoot().Active = false;
        yield return Wait.Seconds(SecondsBeforeZoom);
        // The limit is a moment on the game clock. It is set after the slow motion, so that part
        // does not use up the 6 seconds.
        var (hasArrived, giveUpAt) = (false, Clock.Time + MaxZoomWaitSeconds);
        ZoomCamera(timing, () => hasArrived = true);
        // The jingle begins after the zoom.
        SoundManager.instance.FadeOutBgm(timing.ZOOM_DURATION);
        EntityControl?.GetComponent<HeroStateMachineComponent>()?.HeroStateMachine?.ChangeToIdleState();
        // Whichever comes first ends the wait, so a zoom that never reports its arrival cannot
        // keep the popup from opening.
        yield return Wait.Until(() => hasArrived || Clock.Time >= giveUpAt);

        // The popup stands at the hero's right.
        EntityControl?.GetComponent<MovementComponent>()?.ForceFacingDirection(Direction.Right);
        ShowDungeonWinPopupSignal.Dispatch(Parameter);
        // The popup's command also casts a victory skill, so the clip is started one frame after
        // the dispatch.
        yield return Wait.Frame;
        PlayVictory();
    }

    private static IEnumerator<Wait> SlowMotion(DungeonWinEffectEditor timing)
    {
        // The scale belongs to the shared clock, so it must return to 1 before the sequence goes
        // on.
        Clock.Scale = timing.SCALE_TIME;
        yield return Wait.Seconds(timing.SCALE_TIME_DURATION);
        Clock.Scale = 1;
        yield return Wait.Seconds(timing.DELAY_AFTER_RESUME_SCALE);
    }

    private void ZoomCamera(DungeonWinEffectEditor timing, Action onReached)
    {
        var zoom = SceneObject.Create("zoom").Transform;
        // The target is a fixed point taken now, so the camera does not follow the hero. Without a
        // body the zoom stays at the camera's own position.
        zoom.Position = Body is { } body ? body.Transform.Position + timing.ZOOM_TARGET_OFFSET : Driver.camera.Transform.Position;
        // Old targets are cleared only when nothing plays. Otherwise the zoom joins the targets of
        // the running cinematic, and its arrival can come late.
        if (!Cinematics.IsPlaying)
            Cinematics.ClearTargets();
        // The endless hold keeps the camera on the hero while the popup is open.
        Cinematics.AddTarget(zoom, timing.ZOOM_DURATION, holdDuration: float.MaxValue, timing.ZOOM_AMOUNT).Reached = onReached;
        Cinematics.Play();
    }

    private void PlayVictory()
    {
        const string clip = "Victory";
        // A negative duration is taken to mean that the hero has no such clip, and the animation
        // is left as it is.
        if (EntityControl?.GetComponent<AnimationComponent>()?.Animation is not { } animation || animation.Duration(clip) < 0)
            return;
        animation.PlayAnimation(clip);
        animation.QueueIdle();
    }
}
