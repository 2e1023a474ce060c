namespace Vitrail.Lobby;

/// <summary>Plays the story of a battle's start or end, if it has one that is due.</summary>
public sealed class CheckShowStoryboardSignal : Signal<StoryboardParameter>;

/// <param name="start">Runs before a story is shown.</param>
/// <param name="finish">Runs exactly once: when the story closes, or at once if there is none.</param>
public sealed record StoryboardParameter(DungeonId DungeonId, StatusLoadStoryBoard StatusLoadStoryBoard, Action? start, Action? finish);

public sealed class CheckShowStoryboardCmd : Command
{
    [Inject]
    private StoryboardParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowStoryboardPopupSignal ShowStoryboardPopupSignal { get; set; }

    public override void Execute()
    {
        if (ConfigManager.GetConfig<StoryboardConfig>().GetStoryboards(Parameter.DungeonId).Find(IsDue) is not { } storyboard)
        {
            Parameter.finish?.Invoke();
            return;
        }
        Parameter.start?.Invoke();
        ShowStoryboardPopupSignal.Dispatch(new(Parameter, storyboard));
    }

    private bool IsDue(StoryboardInfo info) =>
        !string.IsNullOrEmpty(info.Path)
        && (Parameter.StatusLoadStoryBoard, info.LoadStoryboardType) switch
        {
            (StatusLoadStoryBoard.Entry, LoadStoryboardType.Enter_Loop) or (StatusLoadStoryBoard.Exit, LoadStoryboardType.Win_Loop) => true,
            (StatusLoadStoryBoard.Exit, LoadStoryboardType.Win_One) => !HasSeen(Hero, info),
            // A save can be older than the story of a battle that it has won.
            (StatusLoadStoryBoard.Entry, LoadStoryboardType.Enter_One) => !HasSeen(Hero, info)
                && !FeatureUtils.IsUnlockFeature(info.DungeonRequire, Hero),
            (StatusLoadStoryBoard.Entry, LoadStoryboardType.Special) => !UserData.mainCharacterDatas.Exists(hero => HasSeen(hero, info)),
            _ => false,
        };

    private bool HasSeen(MainCharacterData hero, StoryboardInfo info) =>
        hero.storyboardData.EnableStoryboard(info.LoadStoryboardType, Parameter.DungeonId);
}
