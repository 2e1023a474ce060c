/*
 * Decides what follows a loss by where the battle was entered from, not by its dungeon mode. An
 * arena duel has three of its systems switched off, and one from character selection shows a
 * tooltip. Other battles run Effect, which spreads the slow motion, a delay and the popup over
 * time, so Execute returns before the popup opens.
 */
namespace Vitrail.Battle;

public sealed class PlayDungeonLoseEffectSignal : Signal;

/// <summary>Slows a lost battle down, takes the controls away and opens the loss popup. Duels have no such popup.</summary>
public sealed class PlayDungeonLoseEffectCmd : Command
{
    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        switch (GlobalData.GetEnterDungeonFrom())
        {
            case EnterDungeonFrom.Arena:
                Driver.GetSystem<AISystem>().IsEnabled = false;
                Driver.GetSystem<HeroStateMachineSystem>().IsEnabled = false;
                Driver.GetSystem<DamageSystem>().IsEnabled = false;
                break;
            case EnterDungeonFrom.PvpCharacterSelection:
                ShowTooltipPopupSignal.Dispatch(new("Finish"));
                break;
            default:
                Tasks.Run(Effect(), owner: Driver);
                break;
        }
    }

    private IEnumerator<Wait> Effect()
    {
        // If the asset cannot be loaded, the timings fall back to the defaults of a new instance.
        var timing = Resources.Load<DungeonLoseByTimeEffectEditor>(AssetPaths.DUNGEON_LOSE_BY_TIME_EFFECT_EDITOR) ?? new();
        // The fade is given the length of both waits below together.
        SoundManager.instance.FadeOutBgm(timing.SCALE_TIME_DURATION + timing.DELAY_AFTER_RESUME_SCALE);
        CameraUtils.SetCameraEnabled(CameraGroup.UI_1, false);
        UserButtonInputLayout.instance?.HidePetReminder();
        // ResurrectCommand switches this timer on again if the hero comes back.
        Driver.GetSystem<DungeonTimerSystem>().SetEnable(false);

        Clock.Scale = timing.SCALE_TIME;
        yield return Wait.Seconds(timing.SCALE_TIME_DURATION);
        // Has to be reset here, because ResurrectCommand does not touch the clock and a resumed
        // battle would stay slow.
        Clock.Scale = 1;
        yield return Wait.Seconds(timing.DELAY_AFTER_RESUME_SCALE);

        // The charge is checked when the popup is shown, not when the battle was lost. Without a
        // hero the answer is false.
        ShowPopupUtils.GetPopup<DungeonLosePopup>(
            AssetPaths.DUNGEON_LOSE_POPUP,
            CameraGroup.UI_2,
            popup => popup.Show(ResurrectCommand.CanResurrect(Driver.LiveHero))
        );
    }
}
