/*
 * Defines the request for a reward tooltip and the command that opens it. The parameter carries
 * the reward and the point to ShopToolTipPopup, which formats the text and places the bubble.
 */
namespace Vitrail.Economy;

public sealed class ShowShopToolTipSignal : Signal<ShopRewardItemParameter>;

/// <param name="position">The point in the world above which the tooltip appears.</param>
public sealed class ShopRewardItemParameter(Vector3 position, AbsRewardLogic reward) : AbsShowPopupParameter
{
    public Vector3 position { get; } = position;
    public AbsRewardLogic reward { get; } = reward;
}

public sealed class ShowShopToolTipCmd : AbsShowPopupCmd<ShopToolTipPopup, ShopRewardItemParameter>
{
    protected override string GetAssetPath() => AssetPaths.SHOP_TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
