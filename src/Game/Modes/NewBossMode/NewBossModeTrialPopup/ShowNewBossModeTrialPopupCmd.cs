namespace Vitrail.Modes;

public sealed class ShowNewBossModeTrialPopupSignal : Signal<ShowNewBossModeTrialPopupParameter>;

public sealed class ShowNewBossModeTrialPopupParameter : AbsShowPopupParameter
{
    public bool ForceOpenSelect { get; set; }
    public BOSSMODE_ENTER_TRIGGER EnterTrigger { get; set; } = BOSSMODE_ENTER_TRIGGER.LOBBY;
}
