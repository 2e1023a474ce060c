/*
 * Replaces the clock stop of PausePopup with a hold on the dungeon logic, the battle timer, the
 * combo counter and the looping sounds. The base class calls Pause and UnPause only when the state
 * changes, so holds and releases stay paired. Both ways out end in Leave, which requests an ad,
 * adds the play time and goes to the lobby.
 */
namespace Vitrail.Battle;

/// <summary>The tower's pause, from which a climb can be put aside or given up. It stops the creatures, not the game time.</summary>
public sealed class BloodTowerPausePopup : PausePopup
{
    [Child]
    private readonly Button btnSaveExit;

    [Child]
    private readonly Button btnAbandon;

    [Inject]
    private ShowAdsInterstitialSignal ShowAdsInterstitialSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick(btnSaveExit, SaveAndExit);
        OnClick(btnAbandon, Abandon);
    }

    protected override void Pause()
    {
        HoldBattle(true);
        SoundManager.instance.AreLoopsHeld = true;
    }

    protected override void UnPause()
    {
        // The loops are let go even on leaving, since this flag sits on the shared SoundManager.
        // The battle stays held then, so that it does not run on during the exit.
        SoundManager.instance.AreLoopsHeld = false;
        if (!IsLeaving)
            HoldBattle(false);
    }

    private void HoldBattle(bool isHeld)
    {
        BattleUtils.PauseDungeonLogic(Driver.World, Driver.dungeonLogic, isHeld);
        Driver.GetSystem<DungeonTimerSystem>().SetEnable(!isHeld);
        Driver.GetSystem<ComboCounterSystem>().IsEnabled = !isHeld;
    }

    private void SaveAndExit() => Leave(nameof(SaveAndExit), PopupKey.ChallengeMode);

    private void Abandon()
    {
        // Comes before Leave, whose AddPlayTime may save, so that such a save already holds the
        // abandoned climb.
        NewBloodTowerUtils.Abandon(MainCharacterDataDungeon);
        Leave(nameof(Abandon), PopupKey.BloodTower);
    }

    /// <summary>
    /// The choice is the calling method's name and ends up in the ad's text, as in "Click
    /// SaveAndExit". Renaming either method changes that text.
    /// </summary>
    private void Leave(string choice, PopupKey screen)
    {
        ShowAdsInterstitialSignal.Dispatch(new((_, _) => { }, $"Blood Tower Pause popup - Click {choice}"));
        AddPlayTime();
        LeaveToLobby(screen);
    }
}
