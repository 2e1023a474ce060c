namespace Vitrail.Shell;

public sealed class TitleSceneMediator : Mediator<TitleSceneView>
{
    [Inject]
    private UpdateTitleSceneSignal UpdateTitleSceneSignal { get; set; }

    protected override void OnRegister() => UpdateTitleSceneSignal.AddListener(view.UpdateData);

    protected override void OnRemove() => UpdateTitleSceneSignal.RemoveListener(view.UpdateData);
}
