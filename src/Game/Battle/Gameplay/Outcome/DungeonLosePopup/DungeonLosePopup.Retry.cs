/*
 * Handles another try after a lost battle. Retry picks the payment by mode, and the next battle
 * waits for the callback that confirms it, except when the retry is free. Boss mode and the
 * adventure then restart the battle, while the blood tower begins a new run and goes on to the
 * choice of a buff. A player who cannot enter a boss or tower battle is offered a key, and this
 * popup stays open.
 */
namespace Vitrail.Battle;

// Each mode has its own price for another try.
public sealed partial class DungeonLosePopup
{
    private const int TicketPrice = 1;

    [Inject]
    private ConsumeBossModeTicketSignal ConsumeBossModeTicketSignal { get; set; }

    [Inject]
    private ShowBuyBossModeEntryKeyPopupSignal ShowBuyBossModeEntryKeyPopupSignal { get; set; }

    [Inject]
    private ConsumeTicketBloodTowerSignal ConsumeTicketBloodTowerSignal { get; set; }

    [Inject]
    private ShowBuyBloodTowerKeyPopupSignal ShowBuyBloodTowerKeyPopupSignal { get; set; }

    [Inject]
    private ShowSelectBuffBloodTowerSignal ShowSelectBuffBloodTowerSignal { get; set; }

    private BloodTowerId Room => NewBloodTowerUtils.GenerateBloodTowerId(DungeonId);

    /// <summary>For tutorials: this loss can be retried without stamina.</summary>
    public void OfferFreeRetry()
    {
        // Opening the popup clears this flag, so the call must come after Show. Retry looks at it
        // only after the boss and tower checks, so those modes still charge a ticket.
        isRetryFree = true;
        costStaminaRetryView.ShowFree();
    }

    public int GetCostStaminaRetry() => CostStamina;

    private void Retry()
    {
        if (DungeonId.IsBossMode())
            RetryBossMode();
        else if (DungeonId.IsBloodTowerMode())
            RetryBloodTower();
        else if (isRetryFree)
            HideAndRestart();
        else
            PayStamina(HideAndRestart);
    }

    private void HideAndRestart()
    {
        Hide();
        RestartBattle();
    }

    private void RetryBossMode()
    {
        if (!NewBossModeUtils.CanEnter(MainCharacterData))
        {
            ShowBuyBossModeEntryKeyPopupSignal.Dispatch();
            return;
        }
        ConsumeBossModeTicketSignal.Dispatch(OnBossKeySpent, ConsumeReason.InDungeon);
        var trial = MainCharacterData.newBossModeData;
        // The try goes to the level and difficulty entered last; without progress there, nothing
        // is counted.
        trial.GetProgress(trial.lastLevelEnter, trial.lastDifficultyEnter)?.AddTryCount();
    }

    /// <summary>After a late reply the battle may be gone.</summary>
    private void OnBossKeySpent()
    {
        if (IsActive && !IsLeaving)
            HideAndRestart();
    }

    private void RetryBloodTower()
    {
        if (NewBloodTowerUtils.CanEnter(MainCharacterData))
            ConsumeTicketBloodTowerSignal.Dispatch(Room, new(TicketPrice, OnTowerTicketAnswered));
        else
            ShowBuyBloodTowerKeyPopupSignal.Dispatch();
    }

    /// <summary>After a late reply the player may have left. The ticket still pays for a run.</summary>
    private void OnTowerTicketAnswered(bool wasSpent)
    {
        if (!wasSpent)
            return;
        WorldMapUtils.AddTryCount(DungeonId, MainCharacterData);
        // BeginRun has to stay first in the condition: the ticket is spent, so the run must begin
        // even if the popup has closed. Only the buff choice depends on the player still being
        // here.
        if (NewBloodTowerUtils.BeginRun(MainCharacterData, Room.FloorId, ConfigManager) && IsActive && !IsLeaving)
            ShowSelectBuffBloodTowerSignal.Dispatch();
    }
}
