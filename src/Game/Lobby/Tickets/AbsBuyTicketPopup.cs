namespace Vitrail.Lobby;

/// <summary>A window that sells keys or tickets, a few times a day.</summary>
public abstract class AbsBuyTicketPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    protected readonly BuyTicketView buy;

    [Child]
    private readonly Button btn_close;

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    /// <summary>The day brings free tickets and its own prices, which the screen below shows.</summary>
    public override void OnNewDay() => Hide();

    /// <summary>Buys the next one.</summary>
    protected abstract void Buy();

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        buy.RegisterBuy(Buy);
    }

    /// <param name="title">What one purchase gives.</param>
    /// <param name="number">Purchases that are left today.</param>
    protected void Show(string title, int number, int max)
    {
        buy.SetTitle(title);
        buy.Show(number, max);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Focus.Enter(btn_close.Owner);
    }
}
