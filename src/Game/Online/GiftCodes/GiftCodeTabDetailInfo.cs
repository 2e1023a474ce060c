/*
 * Takes a gift code from the settings panel and hands it on. The claim button and submitting the
 * text field both lead to ClaimGiftCode, which caches the code, reports the request and dispatches
 * UseGiftCodeSignal.
 */
namespace Vitrail.Online;

/// <summary>The gift-code panel of the settings.</summary>
public sealed class GiftCodeTabDetailInfo : AbsTabDetailInfo
{
    [Child]
    private readonly TextInput input;

    [Child]
    private readonly Button btn_claim;

    [Inject]
    private UseGiftCodeSignal UseGiftCodeSignal { get; set; }

    public static SceneObject Build() => GiftCodeForm.Build("giftCodeTab").With(new GiftCodeTabDetailInfo());

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_claim.Clicked += ClaimGiftCode;
        input.Submitted.Add(ClaimGiftCode);
    }

    protected override void OnShow() => input.Text = "";

    private void ClaimGiftCode()
    {
        if (!Utils.HasConnection())
        {
            ServerRequest.ShowError(ErrorCode.NO_INTERNET);
            return;
        }
        // UseGiftCodeResultCommand reads this cached code when it reports the outcome, so it is
        // set before the dispatch.
        StaticDataRunTime.SetCacheGiftcode(input.Text);
        var binder = GameContext.Latest.InjectionBinder;
        binder.GetInstance<Metrics>().Coreloop.SendGiftCode_Request(binder.GetInstance<MainCharacterData>(), input.Text);
        UseGiftCodeSignal.Dispatch(input.Text);
    }
}
