/*
 * Opens the claim popup for one gift, on the UI_3 camera. The parameter carries the gift's index
 * and the server time by which the claim is judged.
 */
namespace Vitrail.Events;

public sealed class ShowDailyLoginClaimRewardSignal : Signal<DailyLoginRewardParameter>;

/// <param name="day">The index of the gift, from 0.</param>
/// <param name="timespan">The server's time, in UTC seconds since 1970.</param>
public sealed class DailyLoginRewardParameter(int day, int timespan) : AbsShowPopupParameter
{
    public int day { get; } = day;
    public int timespan { get; } = timespan;
}

public sealed class ShowDailyLoginClaimRewardCmd : AbsShowPopupCmd<DailyLoginClaimRewardView, DailyLoginRewardParameter>
{
    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        // The popup indexes the list directly, which would throw out of range. With seven gifts,
        // index 6 opens the last one, while 7 or -1 opens nothing.
        if (DailyLoginUtils.Gifts(ConfigManager).ElementAtOrDefault(parameter.day) != null)
            base.Execute();
    }

    protected override string GetAssetPath() => AssetPaths.LOGIN_REWARD_VIEW;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
