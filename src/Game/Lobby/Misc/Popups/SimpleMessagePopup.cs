/*
 * Shows a message with one confirm button. Dispatching the signal with a parameter is meant to run
 * the command, which names the asset path and camera group; the template under that same path
 * builds the scene object and attaches the popup. OnCreated wires the button once, while
 * OnShowPopup stores the parameter of the current showing, which the button's handler reads later.
 */
namespace Vitrail.Lobby;

/// <param name="Callback">Runs when the player confirms, but not when he goes back.</param>
public sealed class ShowSimpleMessagePopupParameter(string Content, Action? Callback = null) : AbsShowPopupParameter
{
    public string Content { get; set; } = Content;
    public Action? Callback { get; set; } = Callback;
}

/// <summary>Tells the player something that he has to confirm.</summary>
public sealed class SimpleMessagePopup : AbsPopup<ShowSimpleMessagePopupParameter>
{
    [Child]
    private readonly Label lb_content;

    [Child]
    private readonly Button btn_confirm;

    /// <summary>
    /// Set by OnShowPopup and read by OnHide, so a click answers the latest showing.
    /// </summary>
    private ShowSimpleMessagePopupParameter p;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_confirm.Clicked += OnHide;
    }

    protected override void OnShowPopup(ShowSimpleMessagePopupParameter parameter)
    {
        p = parameter;
        lb_content.Text = parameter.Content;
        Focus.Enter(btn_confirm.Owner);
    }

    private void OnHide()
    {
        // The callback runs before Hide, so the popup is still up while it works, and an exception
        // in it would leave the popup open.
        p.Callback?.Invoke();
        Hide();
    }
}

[Template(AssetPaths.SIMPLEMESSAGE_POPUP)]
internal sealed class SimpleMessagePopupTemplate : ITemplate
{
    /// <summary>
    /// The names given to the label and button must equal the popup's Child fields.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Popup("SimpleMessagePopup", 520, 280, canClose: false)
            .With(new SimpleMessagePopup())
            .With(
                Kit.Text("lb_content", "", TextLook.Question, 440, 130).At(0, 38),
                Kit.Button("btn_confirm", "OK", Tone.Green, 210).At(0, -86).Says("BTN_OK")
            );
}

public sealed class ShowSimpleMessagePopupSignal : Signal<ShowSimpleMessagePopupParameter>;

public sealed class ShowSimpleMessagePopupCmd : AbsShowPopupCmd<SimpleMessagePopup, ShowSimpleMessagePopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.SIMPLEMESSAGE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
