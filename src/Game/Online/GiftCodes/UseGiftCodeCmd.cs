/*
 * Checks a typed gift code and sends it to the server. The checks run in a fixed order, first the
 * hero, then the user id, then the code itself, and the first that fails shows its own message and
 * sends nothing. A reply goes on through UseGiftCodeResultSignal, and errors come to OnError.
 */
namespace Vitrail.Online;

/// <summary>A code as the player typed it.</summary>
public sealed class UseGiftCodeSignal : Signal<string>;

public sealed class UseGiftCodeCmd : Command
{
    [Inject]
    private string Code { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private UseGiftCodeResultSignal UseGiftCodeResultSignal { get; set; }

    public override void Execute()
    {
        if (FindHero() is not { } hero)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NEED_CREATE_CHARACTER_BEFORE_USE_GIFTCODE")));
        else if (string.IsNullOrWhiteSpace(StaticDataRunTime.GetUserId()))
            ServerRequest.ShowError(ErrorCode.NEED_LOGGED_IN);
        else if (string.IsNullOrWhiteSpace(Code))
            ServerRequest.ShowError(ErrorCode.EMPTY_INPUT);
        else
            GiftCodeAPI
                .ClaimNewGiftcode(hero, Code)
                .Place(ServerRequest.Claim with { OnError = OnError }, GiftCodeOperation.Use, UseGiftCodeResultSignal.Dispatch);
    }

    private void OnError(ErrorCode code)
    {
        // BANNED_EVENT takes the same route as a reply, with what the operation makes of "null" as
        // its result, so it is handled and reported with the other outcomes. Other errors are only
        // shown.
        if (code == ErrorCode.BANNED_EVENT)
            UseGiftCodeResultSignal.Dispatch(GiftCodeOperation.Use("null"));
        else
            ServerRequest.ShowError(code);
    }

    /// <summary>Before a game is opened a placeholder is bound, which has no device id and is never saved.</summary>
    private MainCharacterData? FindHero() =>
        InjectionBinder.Find<MainCharacterData>() is { } hero
        && (hero.userDeviceId != null || Service.Get<SaveAndLoadController>()?.target != null)
            ? hero
            : null;
}
