namespace Vitrail.Lobby;

/// <summary>One way to get more keys or tickets: what a purchase gives, what it costs and how many are left today.</summary>
public sealed class BuyTicketView : View
{
    [Child]
    private readonly Label lbRemainPurChase;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly SceneObject wgDisableBuy;

    private Button btnBuy;

    public Action onClick { get; set; } = () => { };

    public void RegisterBuy(Action action) => onClick = action;

    public void SetTitle(string text) => lbTitle.Text = text;

    /// <summary>Without a purchase left it can't be pressed.</summary>
    public void Show(int number, int max)
    {
        lbRemainPurChase.Text = $"{number}/{max}";
        lbRemainPurChase.Color = number > 0 ? Look.Cream : Look.Shortage;
        wgDisableBuy.Active = number < 1;
        btnBuy.SetUsable(number > 0);
    }

    /// <summary>Not for the card for a video.</summary>
    public void ShowCurrency(ResourcesType type, int value) => btnBuy.Get<ButtonWithPrice2>()!.ShowPrice(type, value);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy = Owner.GetInChildren<Button>()!;
        btnBuy.Clicked += () => onClick();
    }

    /// <summary>For templates: a window with the card "buy" for Soul beside a card for a video.</summary>
    /// <param name="notes">Below the description.</param>
    public static SceneObject BuildPopup(
        string name,
        string title,
        string description,
        string icon,
        string videoCard = "adTicketView",
        params SceneObject[] notes
    ) =>
        Kit.Popup(
            name,
            title,
            [
                Kit.Text("lb_desc", description),
                .. notes,
                Kit.Row(
                        Build("buy", icon, Kit.OfferButton("buy_button")),
                        Build(videoCard, icon, Kit.VideoButton($"{videoCard}_button", height: 56))
                    )
                    .Gap(Look.Margin),
            ]
        );

    private static SceneObject Build(string name, string icon, SceneObject button) =>
        Kit.Glass(
                name,
                Kit.Icon("sp_item", icon, 104),
                Kit.Column(Kit.Text("lbTitle", TextLook.Title), Kit.Text("lbRemainPurChase", TextLook.Strong)).Gap(2),
                button.Stretch(),
                Kit.Group("wgDisableBuy").Fill().Hidden()
            )
            .Padding(20, 16)
            .Grow()
            .With(new BuyTicketView());
}
