namespace Vitrail.Modes;

/// <summary>Sells tickets of which the server's day brings free ones, and says when.</summary>
public abstract class AbsBuyDailyTicketPopup : AbsBuyTicketPopup
{
    [Child]
    protected readonly BuyTicketView adTicketView;

    [Child]
    private readonly Countdown freeTimer;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name, string title, string description, string icon) =>
        BuyTicketView.BuildPopup(name, title, description, icon, notes: Kit.Countdown("freeTimer", "ARCANA_FREE_IN"));

    protected override void OnActivated()
    {
        base.OnActivated();
        freeTimer.Start(TimeSpan.SecondsPerDay - TimeUtils.CurrentServerTimeInSeconds() % TimeSpan.SecondsPerDay);
    }
}
