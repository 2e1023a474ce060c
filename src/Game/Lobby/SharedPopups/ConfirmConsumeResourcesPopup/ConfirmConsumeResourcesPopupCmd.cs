/*
 * Carries a purchase question to ConfirmConsumeResourcesPopup. The signal transports a parameter
 * with the texts, rewards, price and callbacks, and the command supplies the asset path and camera
 * group. The parameter's properties have no setters, so a caller passes everything to the
 * constructor.
 */
namespace Vitrail.Lobby;

public sealed class ConfirmConsumeResourcesPopupSignal : Signal<ShowConfirmConsumeResourcesPopupParameter>;

/// <param name="characterId">The hero for whom the icons are drawn.</param>
/// <param name="price">What the right button takes.</param>
/// <param name="rewardLogics">At most <see cref="ConfirmConsumeResourcesPopup.MaxItems"/>.</param>
public sealed class ShowConfirmConsumeResourcesPopupParameter(
    string content,
    string lbRight,
    string lbLeft,
    CharacterId characterId,
    List<AbsRewardLogic> rewardLogics,
    (ResourcesType Currency, int Amount) price,
    Action? onClickRight,
    Action? onClickLeft = null
) : AbsShowPopupParameter
{
    public string Content { get; } = content;
    public string LbRight { get; } = lbRight;
    public string LbLeft { get; } = lbLeft;
    public CharacterId CharacterId { get; } = characterId;
    /// <summary>
    /// Held by reference and not copied. The popup pairs it with its item views by position.
    /// </summary>
    public List<AbsRewardLogic> RewardLogics { get; } = rewardLogics;
    /// <summary>
    /// The popup only displays the price and picks a picture for the currency; the payment is left
    /// to OnClickRight.
    /// </summary>
    public (ResourcesType Currency, int Amount) Price { get; } = price;
    public Action? OnClickRight { get; } = onClickRight;
    /// <summary>
    /// Null by default, in which case the left button just closes the popup.
    /// </summary>
    public Action? OnClickLeft { get; } = onClickLeft;
}

public sealed class ConfirmConsumeResourcesPopupCmd
    : AbsShowPopupCmd<ConfirmConsumeResourcesPopup, ShowConfirmConsumeResourcesPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.CONFIRM_CONSUME_RESOURCES_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
