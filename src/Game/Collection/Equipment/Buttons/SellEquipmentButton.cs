namespace Vitrail.Collection;

/// <summary>Sells a common piece at once, and any other after a question that lists the refunds.</summary>
public sealed class SellEquipmentButton : AbsPieceButton
{
    private ButtonWithPrice buttonWithPrice;

    [Inject]
    private SellEquipmentSignal SellEquipmentSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.CharacterEquip];

    private int Price => EquipmentUtils.GetSellIncome(Piece, Hero, ConfigManager);

    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) =>
        !EquipmentUtils.IsEquipEquipment(piece, hero) && !EquipmentUtils.IsLocked(piece, hero);

    protected override void OnInit()
    {
        buttonWithPrice.Show(ItemType.Blood, Price);
        buttonWithPrice.lb_price.Text = $"+{buttonWithPrice.lb_price.Text}";
        buttonWithPrice.lb_price.Color = Look.Growth;
    }

    protected override void OnClickButton()
    {
        var sale = new SellEquipmentParameter(Piece, UpdateUi: true, ShowReward: true);
        if (Piece.equipmentConfigId.rarity == Rarity.Common)
            Sell();
        else
            ShowConfirmPopupSignal.Dispatch(
                new(Question(), LocalizationText.GetString("BTN_SELL"), LocalizationText.CANCEL, Sell) { StartsOnLeft = true }
            );

        void Sell() => SellEquipmentSignal.Dispatch(sale);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        buttonWithPrice = Get<ButtonWithPrice>()!;
        buttonWithPrice.lb_button.TextKey = "BTN_SELL";
    }

    private string Question()
    {
        var id = Piece.equipmentConfigId;
        var name = Markup.Colored(EquipmentUtils.GetName(id, Hero.CharacterId(), ConfigManager), id.rarity.ToColor());
        var refunds = RewardUtils
            .Merge(EquipmentUtils.ReturnMaterialEquipment(Piece, ConfigManager))
            .Append(EquipmentUtils.ReturnCatalystSell(Piece, Hero, ConfigManager, returnBaseCatalyst: true))
            .Where(refund => refund.Quantity() > 0)
            .Select(refund =>
                $"{refund.NameText(Hero.CharacterId(), ConfigManager)} {Markup.Colored($"{refund.Quantity()}", Look.Shortage)}"
            )
            .ToArray();
        var question = string.Format(LocalizationText.GetString("DO_YOU_WANT_SELL_EQUIPMENT"), name, Price.ToNumberQuantityFormat());
        return refunds.Length == 0 ? question : string.Join('\n', [question, LocalizationText.GetString("SELL_ALSO_GET"), .. refunds]);
    }
}

public sealed class SellButtonLogic() : InfoButtonLogic<SellEquipmentButton>(AssetPaths.BUTTON_WITH_PRICE3);
