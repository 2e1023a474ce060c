/*
 * Takes the player to the lobby: the command asks SceneLoader for the main scene, empties the
 * combat buff container if there is one, and then sends a signal for each listed tutorial.
 */
namespace Vitrail.Shell;

/// <summary>The player enters the lobby.</summary>
public sealed class LoadMainSceneSignal : Signal;

public sealed class LoadMainSceneCmd : Command
{
    /// <summary>
    /// Dispatched from first to last, so the order here is the order of the signals.
    /// </summary>
    private static readonly TutorialName[] Tutorials =
    [
        TutorialName.PLAY_ADVENTURE,
        TutorialName.ARENA_LOGIN_TUTORIAL,
        TutorialName.BLOODTOWER_TUTORIAL,
        TutorialName.INVENTORY_MERGE_NEW,
        TutorialName.INVENTORY_UPGRADE_NEW,
        TutorialName.PLAY_ADVENTURE_44,
        TutorialName.BOSS_MODE,
        TutorialName.PLAY_ADVENTURE_HIGHEST_NODE,
        TutorialName.AEON_EQUIP_ITEM,
        TutorialName.ARCANA_TUTORIAL,
        TutorialName.EQUIP_ITEM,
        TutorialName.FORCE_ENTER_INVENTORY,
    ];

    [Inject]
    private AddTutorialQueueSignal AddTutorialQueueSignal { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    public override void Execute()
    {
        // Only starts the switch, and is ignored during another one; the steps below run either
        // way, before the lobby is ready.
        SceneLoader.LoadScene(new() { SceneName = nameof(SceneName.Main) });
        InjectionBinder.Find<BuffSkillCombatContainer>()?.Clear();
        foreach (var name in Tutorials)
            AddTutorialQueueSignal.Dispatch(name, _ => { });
    }
}
