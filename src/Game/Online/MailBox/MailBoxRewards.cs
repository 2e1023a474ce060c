namespace Vitrail.Online;

internal static class MailBoxRewards
{
    /// <summary>Needs no view: the reply to a claim may come after the mailbox has gone with its scene.</summary>
    public static void Grant(IEnumerable<MailBoxRewardData> rewards)
    {
        var binder = GameContext.Latest.InjectionBinder;
        var logics = RecurringEventUtils.GenerateListRewardLogic(
            binder.GetInstance<ConfigManager>(),
            binder.GetInstance<MainCharacterData>(),
            rewards
        );
        if (logics.Count > 0)
            binder.GetInstance<AddRewardFromItemInfoSignal>().Dispatch(new(logics, () => { }, showPopup: true, AddReason.AdsShop));
    }
}
