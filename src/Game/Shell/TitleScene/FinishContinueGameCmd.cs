/*
 * Last command in the chain that starts a new or continued game. It requests the tutorial battle's
 * entry story and passes CheckTutorial as the callback, then sends the metric, asks for two
 * configs and dispatches the override step. Control goes on through CheckTutorial, which queues
 * the first tutorial and leaves the title according to the answer.
 */
namespace Vitrail.Shell;

/// <summary>Leaves the title: the opening story, then the first tutorial or the hero selection.</summary>
public sealed class FinishContinueGameCmd : Command
{
    private static readonly DungeonId TutorialBattle = new(0, 2, Difficulty.Normal);

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private CheckShowStoryboardSignal CheckShowStoryboardSignal { get; set; }

    [Inject]
    private AddTutorialQueueSignal AddTutorialQueueSignal { get; set; }

    [Inject]
    private LoadCharacterSelectionSceneSignal LoadCharacterSelectionSceneSignal { get; set; }

    [Inject]
    private InitConfigOverrideInResourcesSignal InitConfigOverrideInResourcesSignal { get; set; }

    [Inject]
    private DownloadConfigSignal DownloadPackConfigSignal { get; set; }

    public override void Execute()
    {
        CheckShowStoryboardSignal.Dispatch(new(TutorialBattle, StatusLoadStoryBoard.Entry, null, CheckTutorial));
        Metrics.System.SendTapToPlay();
        DownloadPackConfigSignal.Dispatch(CONFIG_TYPE.PACK_CONFIG);
        DownloadPackConfigSignal.Dispatch(CONFIG_TYPE.FEATURE_UNLOCK_CONFIG);
        InitConfigOverrideInResourcesSignal.Dispatch();
    }

    private void CheckTutorial() =>
        AddTutorialQueueSignal.Dispatch(
            TutorialName.FIRST_TUTORIAL,
            isQueued =>
            {
                // Exactly one way on: a queued tutorial only needs the loading scene finished,
                // otherwise the player goes to the hero selection.
                if (isQueued)
                    SceneLoader.ForceFinishLoadingScene();
                else
                    LoadCharacterSelectionSceneSignal.Dispatch();
            }
        );
}
