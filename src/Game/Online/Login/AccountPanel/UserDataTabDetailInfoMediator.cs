/*
 * Calls UpdateData on the tab's view whenever RefreshUserTabSignal is dispatched, so that senders
 * need no reference to the view.
 */
namespace Vitrail.Online;

/// <summary>The linked methods have changed.</summary>
public sealed class RefreshUserTabSignal : Signal;

public sealed class UserDataTabDetailInfoMediator : Mediator<UserDataTabDetailInfo>
{
    [Inject]
    private RefreshUserTabSignal RefreshUserTabSignal { get; set; }

    protected override void OnRegister() => Listen(RefreshUserTabSignal, view.UpdateData);
}
