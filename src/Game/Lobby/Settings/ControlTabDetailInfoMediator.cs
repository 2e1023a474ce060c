namespace Vitrail.Lobby;

public sealed class ControlTabDetailInfoMediator : Mediator<ControlTabDetailInfo>
{
    [Inject]
    private UpdateUserInputLayoutSignal UpdateUserInputLayoutSignal { get; set; }

    protected override void OnRegister() => UpdateUserInputLayoutSignal.AddListener(view.UpdateData);

    protected override void OnRemove() => UpdateUserInputLayoutSignal.RemoveListener(view.UpdateData);
}
