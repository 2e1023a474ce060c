/*
 * Raises the hero's counter for a kind of request and sends it to analytics, and later sends the
 * outcome with the current count. Hero and metrics are looked up in the latest context at each
 * call, so the hero must still be bound when a result is sent. Both reports include the time since
 * the account panel was opened, which NotePanelOpened has to record beforehand.
 */
namespace Vitrail.Online;

/// <summary>Counts account requests and reports them to analytics. A kind is a request key of <see cref="LoginAccountData"/>.</summary>
internal static class AccountReports
{
    private static MainCharacterData Hero => GameContext.Latest.InjectionBinder.GetInstance<MainCharacterData>();
    private static Metrics Metrics => GameContext.Latest.InjectionBinder.GetInstance<Metrics>();
    private static int AccountSettingTime => SecondsSince(StaticDataRunTime.GetTimeOpenPopup(typeof(UserDataTabDetailInfo)));

    public static void NotePanelOpened() => StaticDataRunTime.SetTimeOpenPopup(typeof(UserDataTabDetailInfo));

    public static void CountRequest(string kind)
    {
        // Raised before it is sent, so a hero's first request of a kind is reported as 1, not 0.
        Hero.loginAccountData.Increment(kind);
        Metrics.Coreloop.SendAccountRequest(Hero, kind, Hero.loginAccountData.GetCount(kind), AccountSettingTime);
    }

    /// <param name="startTime">The game time of the request.</param>
    public static void SendResult(string kind, bool isCompleted, double startTime) =>
        Metrics.Coreloop.SendAccountRequestResult(
            Hero,
            kind,
            Hero.loginAccountData.GetCount(kind),
            AccountSettingTime,
            isCompleted ? LoginAccountData.KEY_RESULT_REQUEST_SUCCESS : LoginAccountData.KEY_RESULT_REQUEST_FAIL,
            SecondsSince(startTime),
            LoginUtils.GetDBVersionProvider()
        );

    /// <summary>
    /// Gives whole seconds: a start at 10.0 and a clock at 12.7 make 3.
    /// </summary>
    private static int SecondsSince(double time) => Numbers.Round((float)(Clock.Time - time));
}
