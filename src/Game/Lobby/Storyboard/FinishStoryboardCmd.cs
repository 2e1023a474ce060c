/*
 * Closes the loop that CheckShowStoryboardCmd opens: it logs the story under its type and dungeon,
 * the same pair by which that command asks whether a hero has seen it.
 */
namespace Vitrail.Lobby;

public sealed class FinishStoryboardSignal : Signal<FinishStoryboardParameter>;

public sealed record FinishStoryboardParameter(LoadStoryboardType LoadStoryboardType, DungeonId DungeonId);

/// <summary>Records a story as seen and ends its music.</summary>
public sealed class FinishStoryboardCmd : Command
{
    [Inject]
    private FinishStoryboardParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        var (type, dungeonId) = Parameter;
        Hero.storyboardData.AddLogStoryboard(type, dungeonId);
        // After an entry story the map's own music starts without a fade; the win types and
        // Special end in silence.
        if (type is LoadStoryboardType.Enter_One or LoadStoryboardType.Enter_Loop)
            SoundManager.instance.PlayBgm(InitBgmCmd.GetBgm(dungeonId.MapId), fadeTime: 0);
        else
            SoundManager.instance.StopBgm();
        // Saved after the log entry is added, so that the save contains it.
        SaveAndLoadController.SaveFrame();
        DLog.Log($"Add Story board data: {type}_{dungeonId}");
    }
}
