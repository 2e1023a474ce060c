/*
 * Offers the sale of a piece that is neither worn nor locked and shows the income on the button. A
 * click prepares one SellEquipmentParameter, which is dispatched either directly or from the
 * confirm popup's callback.
 */
namespace Vitrail.Collection;

/// <summary>Sells a common piece at once, and any other after a question that lists the refunds.</summary>
public sealed class SellEquipmentButton : AbsPieceButton
{
    /// <summary>
    /// Set in OnCreated, which has to run before OnInit fills in the price.
    /// </summary>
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
        // Show writes the plain amount first; the plus sign then marks it as income, unlike the
        // costs on the enhance and evolve buttons.
        buttonWithPrice.lb_price.Text = $"+{buttonWithPrice.lb_price.Text}";
        buttonWithPrice.lb_price.Color = Look.Growth;
    }

    protected override void OnClickButton()
    {
        // Created at the click and captured by Sell, so the player's answer applies to the piece
        // in question even if the panel has moved on to another one meanwhile.
        var sale = new SellEquipmentParameter(Piece, UpdateUi: true, ShowReward: true);
        if (Piece.equipmentConfigId.rarity == Rarity.Common)
            Sell();
        else
            ShowConfirmPopupSignal.Dispatch(
                new(
                    EquipmentUtils.GetSellQuestion(Piece, Hero, ConfigManager),
                    LocalizationText.GetString("BTN_SELL"),
                    LocalizationText.CANCEL,
                    Sell
                )
                {
                    StartsOnLeft = true,
                }
            );

        // Shared by both paths, so a confirmed sale and an immediate one dispatch the same
        // parameter.
        void Sell() => SellEquipmentSignal.Dispatch(sale);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        buttonWithPrice = Get<ButtonWithPrice>()!;
        buttonWithPrice.lb_button.TextKey = "BTN_SELL";
    }
}

public sealed class SellButtonLogic() : InfoButtonLogic<SellEquipmentButton>(AssetPaths.BUTTON_WITH_PRICE3);
