namespace Vitrail.Modes;

/// <summary>The duellists face each other; then the battle is entered. It can't be left.</summary>
[FullScreen]
public sealed class ArenaMatchingInfoPopup : AbsPopup<EmptyShowPopupParameter>
{
    private const float Seconds = 3;

    [Child]
    private readonly ArenaUserInfoView view1;

    [Child]
    private readonly ArenaUserInfoView view2;

    private TaskHandle? wait;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ArenaEnterBattleSignal ArenaEnterBattleSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    protected override bool EnableBack => false;

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        var duel = NewArenaUtils.CharacterBattleInfo!;
        view1.Show(duel.SelfInfo, duel.SelfData, ConfigManager);
        view2.Show(duel.EnemyInfo, duel.EnemyData, ConfigManager);
        SetActiveCharacterModelSignal.Dispatch(false);
        // A late reply may show the popup a second time.
        wait?.Stop();
        wait = Tasks.WaitThenInvoke(Seconds, ArenaEnterBattleSignal.Dispatch, owner: this);
    }
}
