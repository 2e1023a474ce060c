/*
 * Refreshes the title's buttons and texts each time UpdateTitleSceneSignal is dispatched.
 */
namespace Vitrail.Shell;

public sealed class TitleSceneMediator : Mediator<TitleSceneView>
{
    [Inject]
    private UpdateTitleSceneSignal UpdateTitleSceneSignal { get; set; }

    protected override void OnRegister() => Listen(UpdateTitleSceneSignal, view.UpdateData);
}
