namespace Vitrail.Online;

/// <summary>A row of the settings that opens the gift-code popup.</summary>
public sealed class GiftCodeLogic : View
{
    [Inject]
    private ShowGiftCodePopupSignal ShowGiftCodePopupSignal { get; set; }

    public static SceneObject Build() => Kit.Button("btn_giftCode", "GIFT_CODE", Tone.Blue).With(new GiftCodeLogic());

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += () => ShowGiftCodePopupSignal.Dispatch();
    }
}
