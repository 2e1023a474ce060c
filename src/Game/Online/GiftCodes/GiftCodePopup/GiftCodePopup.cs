/*
 * Takes a gift code from the player and dispatches it through UseGiftCodeSignal, whether the
 * button is clicked or the field is submitted.
 */
namespace Vitrail.Online;

public sealed class GiftCodePopup : AbsPopup
{
    [Child("input")]
    private readonly TextInput InputField;

    [Child]
    private readonly Button btn_claim;

    [Child]
    private readonly Button btn_close;

    [Child("mask")]
    private readonly SceneObject btn_mask;

    [Inject]
    private UseGiftCodeSignal UseGiftCodeSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        // The mask may have no button of its own, so one is added before the next line relies on
        // it.
        BindCloseButton(btn_mask.GetOrAdd<Button>());
        btn_mask.Get<Button>()!.Scales = false;
        btn_claim.Clicked += Claim;
        InputField.Submitted.Add(Claim);
    }

    /// <summary>
    /// Clears what was typed at an earlier showing.
    /// </summary>
    protected override void OnShowPopup(AbsShowPopupParameter parameter) => InputField.Text = "";

    private void Claim() => UseGiftCodeSignal.Dispatch(InputField.Text);
}
