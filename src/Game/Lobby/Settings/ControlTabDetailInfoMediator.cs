/*
 * Refreshes the control tab's preview through UpdateData each time UpdateUserInputLayoutSignal is
 * dispatched.
 */
namespace Vitrail.Lobby;

public sealed class ControlTabDetailInfoMediator : Mediator<ControlTabDetailInfo>
{
    [Inject]
    private UpdateUserInputLayoutSignal UpdateUserInputLayoutSignal { get; set; }

    protected override void OnRegister() => Listen(UpdateUserInputLayoutSignal, view.UpdateData);
}
