/*
 * Wraps a single reward in a popup parameter, with an optional callback for hiding.
 */
namespace Vitrail.Foundation;

public static partial class MiscExtension
{
    public static ShowRewardPopupParameter ToShowRewardPopupParameter(this AbsRewardLogic reward, Action? onHide = null) =>
        new(reward, onHide);
}
