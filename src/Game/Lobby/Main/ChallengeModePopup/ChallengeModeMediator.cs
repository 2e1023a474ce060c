namespace Vitrail.Lobby;

public sealed class ChallengeModeMediator : Mediator<ChallengeModePopup>
{
    [Inject]
    private UpdateChallengeModeStatusSignal UpdateChallengeModeStatusSignal { get; set; }

    protected override void OnRegister() => Listen(UpdateChallengeModeStatusSignal, view.UpdateModeStatus);
}
