namespace Vitrail.Battle;

/// <summary>A popup over a battle, from which the player can start that battle again or leave it.</summary>
public abstract class AbsBattlePopup : AbsPopup
{
    [Inject]
    protected DungeonLogicBehaviour Driver { get; private set; }

    [Inject]
    protected DungeonId DungeonId { get; private set; }

    [Inject]
    protected MainCharacterData MainCharacterData { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected GlobalData GlobalData { get; private set; }

    [Inject]
    protected ShowTooltipPopupSignal ShowTooltipPopupSignal { get; private set; }

    /// <summary>
    /// The battle is ending. The scene stays for some more frames, in which a second press must not be charged or counted.
    /// </summary>
    protected bool IsLeaving { get; set; }

    protected override bool EnableBack => !IsLeaving;

    protected EnterDungeonFrom Origin => GlobalData.GetEnterDungeonFrom();

    /// <summary>The price of a retry; 0 outside the adventure.</summary>
    protected int CostStamina => DungeonId.IsAdventureMode() ? ConfigManager.GetConfig<DungeonConfig>().FindNode(DungeonId).costStamina : 0;

    [Inject]
    protected SaveAndLoadController SaveAndLoadController { get; private set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private LoadMainSceneSignal LoadMainSceneSignal { get; set; }

    [Inject]
    private ConsumeStaminaKeySignal ConsumeStaminaKeySignal { get; set; }

    protected void OnClick(Button button, Action action) =>
        button.Clicked += () =>
        {
            if (!IsLeaving)
                action();
        };

    protected void ShowCostStamina(CostStaminaView view)
    {
        view.SetupCost(CostStamina);
        view.Owner.Active = CostStamina > 0;
    }

    /// <summary>Without enough stamina the player is offered more, and nothing else happens.</summary>
    protected void PayStamina(Action onPaid) => ConsumeStaminaKeySignal.Dispatch(new(CostStamina, onPaid, DungeonId));

    protected void ShowToast(string key) => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(key)));

    protected void RestartBattle()
    {
        IsLeaving = true;
        WorldMapUtils.AddTryCount(DungeonId, MainCharacterData);
        new RestartBattleLogic(Driver).Invoke();
    }

    protected void LeaveToLobby(PopupKey screen)
    {
        IsLeaving = true;
        GlobalData.SetPopupShowAfterLoadMainScene(screen);
        LoadMainSceneSignal.Dispatch();
    }

    protected void LeaveToOrigin()
    {
        IsLeaving = true;
        if (Origin == EnterDungeonFrom.DungeonSelector)
            Driver.BackToDungeonSelector();
        else if (Origin == EnterDungeonFrom.BossModeSelection)
            Driver.BackToBossModeSelector();
        else if (Origin == EnterDungeonFrom.BloodTowerSelection)
            Driver.BackToBloodTowerSelector();
        else
            DungeonOrigin.Of(Origin, DungeonId).Return(GlobalData, SceneLoader, LoadMainSceneSignal);
    }
}
