namespace Vitrail.Lobby;

public sealed class ChallengeModeMediator : Mediator<ChallengeModePopup>
{
    [Inject]
    private UpdateChallengeModeStatusSignal UpdateChallengeModeStatusSignal { get; set; }

    protected override void OnRegister() => UpdateChallengeModeStatusSignal.AddListener(view.UpdateModeStatus);

    protected override void OnRemove() => UpdateChallengeModeStatusSignal.RemoveListener(view.UpdateModeStatus);
}
