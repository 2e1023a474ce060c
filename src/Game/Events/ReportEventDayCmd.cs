namespace Vitrail.Events;

/// <summary>A day of the server is over. What is left of ended events is paid by what it is told here.</summary>
public sealed class ReportEventDaySignal : Signal;

public sealed class ReportEventDayCmd : HeroCmd
{
    [Inject]
    private UserData UserData { get; set; }

    public override void Execute()
    {
        Event7DayQuestProgress.ReportDay(Hero, ConfigManager);
        OfflineEarnings.Report(Hero, UserData);
    }
}
