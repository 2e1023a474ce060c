/*
 * Shows a question with two answers, an optional title and an optional price. OnBeforeShowPopup
 * stores the parameter in "p" and OnShowPopup fills the view. The click handlers are attached
 * once, in OnCreated, so they and Hide find the current question through "p". MergeConfirmPopup
 * derives from this class and extends OnShowPopup.
 */
namespace Vitrail.Lobby;

/// <summary>Asks a question. Each button closes the popup before it runs its callback.</summary>
public class ConfirmPopup : AbsPopup<ShowConfirmPopupParameter>
{
    [Child]
    private readonly Label lb_content;

    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_left;

    [Child]
    public readonly Button btn_right;

    [Child]
    private readonly Label lb_left;

    [Child]
    private readonly Label lb_right;

    [Child]
    private readonly SceneObject priceBox;

    [Child]
    private readonly Sprite sp_price;

    [Child]
    private readonly Label lb_price;

    /// <summary>
    /// Replaced before each showing. Hide and both click handlers dereference it, so none of them
    /// may run before the first showing.
    /// </summary>
    private ShowConfirmPopupParameter p;

    protected override bool EnableBack => true;

    public override void Hide()
    {
        // The listeners run before the base class hides the popup. As both answers go through
        // Hide, they also run ahead of the answer's own callback.
        p.OnHidePopup?.Invoke();
        base.Hide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_left.Owner.Add(new CustomSound { sfx = Sfx.BtnCancel });
        btn_left.Clicked += ClickLeft;
        btn_right.Clicked += ClickRight;
    }

    protected override void OnBeforeShowPopup(ShowConfirmPopupParameter parameter) => p = parameter;

    protected override void OnShowPopup(ShowConfirmPopupParameter parameter)
    {
        lb_content.Text = parameter.Content;
        lb_left.Text = parameter.LbLeft;
        lb_right.Text = parameter.LbRight;
        lb_title.Text = parameter.ShowTitle ? parameter.LbTitle : "";
        // Both conditions must hold: a price of 50 without a call to SetSource leaves the box
        // hidden, and so does a source with a price of 0.
        priceBox.Active = parameter.price > 0 && parameter.source != null;
        lb_price.Text = parameter.price.ToNumberQuantityFormat();
        sp_price.SpriteName = parameter.source == ResourcesType.Blood ? "ruby-dust" : "sapphire";
        ApplyStyle(btn_left, parameter.SpriteNameLeft, Tone.Violet);
        ApplyStyle(btn_right, parameter.SpriteNameRight, Tone.Green);
        Focus.Enter((parameter.StartsOnLeft ? btn_left : btn_right).Owner);
    }

    /// <summary>Buttons are cut from glass; a picture only chooses the colour.</summary>
    private static void ApplyStyle(Button button, string? spriteName, Tone usual) =>
        button.Get<Shape>()!.Form = new ButtonForm(
            Look.Of(
                spriteName switch
                {
                    "cta_button" => Tone.Green,
                    "normal_button" => Tone.Violet,
                    "frame_27" => Tone.Blue,
                    _ => usual,
                }
            )
        );

    private void ClickLeft()
    {
        // The callback is read before Hide, because a hide listener may ask a new question and so
        // replace "p". Read afterwards, it could be the answer to that other question.
        var answer = p.OnClickLeft;
        Hide();
        answer?.Invoke();
    }

    private void ClickRight()
    {
        // Taken before Hide for the same reason as in ClickLeft; when it is null, the click only
        // closes the popup.
        var answer = p.OnClickRight;
        Hide();
        answer?.Invoke();
    }
}
