/*
 * Ends a battle that failed during setup. Execute settles the stamina first, since the outcome
 * picks the message, then closes the loading screen, leaves the scene and queues the popup. The
 * popup has to wait for the next scene, because the context that is current now belongs to the
 * battle being left.
 */
namespace Vitrail.Battle;

/// <summary>The battle could not be set up.</summary>
public sealed class AbortDungeonSignal : Signal;

/// <summary>Refunds the stamina, takes the player back to where the battle was entered and says why.</summary>
public sealed class AbortDungeonCmd : Command
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private LoadMainSceneSignal LoadMainSceneSignal { get; set; }

    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop RootLoop { get; set; }

    public override void Execute()
    {
        var message = LocalizationText.GetString(RefundStamina() ? "BATTLE_LOAD_FAILED_REFUND" : "BATTLE_LOAD_FAILED");
        SceneLoader.ForceFinishLoadingScene();
        GoBack();
        // The wait outlasts the battle's view, so it runs on the loop of the entry context.
        RootLoop.Timing!.Run(ShowAfterArrival(message));
    }

    private bool RefundStamina()
    {
        var payment = GlobalData.StaminaPayment;
        // Cleared before the checks, so one payment is never refunded twice, and a payment for
        // another dungeon or without cost is dropped too.
        GlobalData.StaminaPayment = null;
        if (payment is not { Cost: > 0 } || !payment.DungeonId.Equals(DungeonId))
            return false;

        payment.Hero.RefundStaminaAhead();
        SaveAndLoadController.Save();
        return true;
    }

    private void GoBack()
    {
        var origin = DungeonOrigin.Of(GlobalData.GetEnterDungeonFrom(), DungeonId);
        if (Scenes.IsKnown(origin.SceneName))
            origin.Return(GlobalData, SceneLoader, LoadMainSceneSignal);
        else
            Scenes.Load(PromiseSceneManager.SPLASH_SCENE).Done();
    }

    private IEnumerator<Wait> ShowAfterArrival(string message)
    {
        // Taken before the first wait, while the latest context is still the battle's.
        var battle = GameContext.Latest.view;
        yield return Wait.Until(() => !battle.IsAlive && !SceneLoader.IsLoading);

        // A scene that was loaded directly starts its context in the next frame.
        yield return Wait.Frame;
        // Read again on purpose: by now the latest context is that of the scene the player arrived
        // in.
        GameContext.Latest.InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(message));
    }
}
