/*
 * Turns one reward into the parameter that RewardPopup takes, with an optional hide callback.
 */
namespace Vitrail.Lobby;

public static class RewardPopupExtensions
{
    public static ShowRewardPopupParameter ToShowRewardPopupParameter(this AbsRewardLogic reward, Action? onHide = null) =>
        new(reward, onHide);
}
