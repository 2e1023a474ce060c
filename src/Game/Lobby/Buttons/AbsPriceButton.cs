namespace Vitrail.Lobby;

/// <summary>Only draws a price. The screen decides what a click does and whether the hero can pay.</summary>
public abstract class AbsPriceButton : Component
{
    private const int IconSize = 28;

    [Child]
    public Label lb_price;

    [Child]
    public Sprite sp_price;

    public Button Button => Get<Button>()!;

    protected void SetIcon(string atlas, string name)
    {
        sp_price.Owner.Active = true;
        sp_price.Show(atlas, name);
        sp_price.FitInto(IconSize, IconSize);
    }

    protected void SetIcon(CountedReward currency) => SetIcon(currency.Atlas, currency.Icon);

    protected void SetEventTokenIcon() => SetIcon(AtlasNames.ATLAS_ELEMENT, RecurringEventUtils.SelectedTokenEventIconName);
}
