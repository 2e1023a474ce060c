/*
 * Offers the sale of an equipment piece that is neither worn nor locked. OnCreated fetches the
 * price widget, OnInit then binds the piece and the hero, and the price and the click handler work
 * from those fields. The sale itself is only dispatched as a signal, either straight from the
 * click or as the callback of the confirm popup.
 */
namespace Vitrail.Collection;

/// <summary>Sells a common piece at once, and any other after a question that lists the refunds.</summary>
public sealed class SellEquipmentButton : AbsButtonView
{
    private EquipmentCollectData piece;
    private MainCharacterData hero;
    private ButtonWithPrice buttonWithPrice;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SellEquipmentSignal SellEquipmentSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.CharacterEquip];

    /// <summary>
    /// Worked out at each read from the bound piece and hero, so it must not be read before OnInit
    /// has set both.
    /// </summary>
    private int Price => EquipmentUtils.GetSellPrice(piece, hero.CharacterId(), ConfigManager);

    /// <summary>
    /// Judges by its arguments alone and not by the fields, so it does not depend on OnInit having
    /// run.
    /// </summary>
    protected override bool IsValid(ICollectData data, MainCharacterData hero) =>
        data is EquipmentCollectData item && !EquipmentUtils.IsEquipEquipment(item, hero) && !EquipmentUtils.IsLocked(item, hero);

    protected override void OnInit(ICollectData data, MainCharacterData hero)
    {
        (piece, this.hero) = ((EquipmentCollectData)data, hero);
        buttonWithPrice.Show(ItemType.Blood, Price);
        // Puts the plus sign before the text that the label holds after Show, hence the order of
        // these lines.
        buttonWithPrice.lb_price.Text = $"+{buttonWithPrice.lb_price.Text}";
        buttonWithPrice.lb_price.Color = Look.Growth;
    }

    protected override void OnClickButton()
    {
        // Built before the popup opens, so a confirmed sale concerns the piece that was clicked
        // even if OnInit has since bound the button to another.
        var sale = new SellEquipmentParameter(piece, UpdateUi: true, ShowReward: true);
        if (piece.equipmentConfigId.rarity == Rarity.Common)
            Sell();
        else
            ShowConfirmPopupSignal.Dispatch(new(Question(), LocalizationText.GetString("BTN_SELL"), LocalizationText.CANCEL, Sell));

        void Sell() => SellEquipmentSignal.Dispatch(sale);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The template must carry a ButtonWithPrice on the same object as this view, as the lines
        // below and OnInit use it without a null check.
        buttonWithPrice = Get<ButtonWithPrice>()!;
        buttonWithPrice.lb_button.TextKey = "BTN_SELL";
    }

    private string Question()
    {
        var id = piece.equipmentConfigId;
        // A rarity without a HUD configuration gets the cream colour.
        var name = Markup.Colored(EquipmentUtils.GetName(id, hero.CharacterId(), ConfigManager), EquipmentUtils.GetHudConfigForRarity(id.rarity)?.color ?? Look.Cream);
        // The catalyst refund is appended after the merge, so it keeps its own line. Refunds of
        // quantity 0 are dropped; if none remains, the text is the question alone.
        var refunds = RewardUtils.Merge(EquipmentUtils.ReturnMaterialEquipment(piece, ConfigManager))
            .Append(EquipmentUtils.ReturnCatalystSell(piece, hero, ConfigManager, returnBaseCatalyst: true))
            .Where(refund => refund.Quantity() > 0)
            .Select(refund => $"{refund.NameText(hero.CharacterId(), ConfigManager)} {Markup.Colored($"{refund.Quantity()}", Look.Shortage)}");
        var question = string.Format(LocalizationText.GetString("DO_YOU_WANT_SELL_EQUIPMENT"), name, Price.ToNumberQuantityFormat());
        return string.Join('\n', refunds.Prepend(question));
    }
}

public sealed class SellButtonLogic() : InfoButtonLogic<SellEquipmentButton>(AssetPaths.BUTTON_WITH_PRICE3);
