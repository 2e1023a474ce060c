namespace Vitrail.Modes;

/// <summary>Offers more keys for a mode, after it has fetched the free ones of a day that began meanwhile.</summary>
public abstract class AbsOfferKeysCmd<TPopup> : AbsShowPopupCmd
    where TPopup : AbsBuyTicketPopup
{
    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected UserData UserData { get; private set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;

    /// <param name="fetched">The free keys. If there are any, nothing is sold.</param>
    /// <param name="refusal">The toast that takes the place of the offer, if there is a reason.</param>
    protected void Offer(CountedRewardLogic fetched, string? refusal)
    {
        if (fetched.Quantity() > 0)
            ShowTooltipPopupSignal.Dispatch(new(fetched.DescriptionNotify(Hero.CharacterId(), ConfigManager)));
        else if (refusal != null)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(refusal)));
        else
            GetInstance<TPopup>()?.ShowPopup(new EmptyShowPopupParameter());
    }
}
