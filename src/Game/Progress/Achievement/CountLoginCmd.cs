namespace Vitrail.Progress;

/// <summary>Counts today's login for the chosen hero, because the day may have begun with another one in play.</summary>
public sealed class CountLoginCmd : Command
{
    [Inject]
    private AchievementLogic AchievementLogic { get; set; }

    public override void Execute() => AchievementLogic.CountLogin();
}
