/*
 * Decides whether a requested tutorial may start now and, if so, hands it to the tutorial manager
 * with its shape point. Execute checks what holds for every name: the hero's group, a present
 * manager, a recorded creation version and no forced finish. IsDue then adds the condition of the
 * single name, read from the completed tutorials and from the hero's progress on the first map.
 */
using static Vitrail.Lobby.TutorialName;

namespace Vitrail.Lobby;

/// <summary>Asks to start an admitted tutorial on the screen that the shape point carries.</summary>
public sealed class AddTutorialRequestSignal : Signal<TutorialName, ITutorialShapePoint>;

public sealed class AddTutorialRequestCmd : Command
{
    /// <summary>
    /// PLAY_ADVENTURE_HIGHEST_NODE gives way to these: it is due only while none of them is. It
    /// must not be listed itself, or IsDue would call itself without end.
    /// </summary>
    private static readonly TutorialName[] LobbyTutorials = [ARCANA_TUTORIAL, AEON_EQUIP_ITEM, EQUIP_ITEM, FORCE_ENTER_INVENTORY];

    [Inject]
    private TutorialName Name { get; set; }

    [Inject]
    private ITutorialShapePoint? ShapePoint { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    private MainCharacterData Hero => UserData.GetCurrentCharacter()!;

    public override void Execute()
    {
        if (Hero.groupId != Character.Davoziv.ToInt() || TutorialManager == null)
            return;
        var isNewUser = !string.IsNullOrEmpty(Hero.versionCreateCharacter);
        var enable = IsDue(Name);
        DLog.Log($"Tutorial request {Name} Enable : {enable} IsNewUser : {isNewUser}");
        if (isNewUser && enable && !TutorialUtils.IsForceFinishFinalTutorial(Hero))
            TutorialManager.AddRequest(Name, ShapePoint);
    }

    /// <summary>
    /// The order of the arms matters. The first two stand before the check for completion, so those
    /// names can be due again after they were completed; the names below it are due at most until
    /// completion. A name without an arm is due until then.
    /// </summary>
    private bool IsDue(TutorialName name) =>
        name switch
        {
            COMBAT_4_1_LOSE or COMBAT_4_2_LOSE or COMBAT_4_3_LOSE => !IsCompleted(INVENTORY_MERGE_NEW),
            FORCE_ENTER_INVENTORY => !(IsCompleted(INVENTORY_MERGE_NEW) && IsCompleted(INVENTORY_UPGRADE_NEW)) && HasJustWon(4),
            _ when IsCompleted(name) => false,
            PLAY_ADVENTURE_44 => IsCompleted(INVENTORY_UPGRADE_NEW) && HasJustWon(3),
            BOSS_MODE => Hero.featureUnlockedData.HasUnlocked(FeatureName.BossMode),
            ARCANA_TUTORIAL => HasJustWon(3),
            EQUIP_ITEM => IsCompleted(ARCANA_TUTORIAL) && HasJustWon(3),
            AEON_EQUIP_ITEM => PetUtils.GetPetEquipped(Hero) == null && HasJustWon(6),
            INVENTORY_MERGE_NEW => HasJustWon(4),
            PLAY_ADVENTURE_HIGHEST_NODE => !LobbyTutorials.Any(IsDue),
            _ => true,
        };

    private bool IsCompleted(TutorialName name) => UserData.tutorialData.HasCompletedTutorial(name);

    /// <summary>That node of the first map is won and the next one has not been tried.</summary>
    private bool HasJustWon(int nodeId) => Node(nodeId).status > NodeStatus.Unlocked && Node(nodeId + 1).nodeCombatLogInfo.tryCount < 1;

    private NodeProgress Node(int nodeId) => Hero.worldMapData.GetNodeProgress(new(WorldMapUtils.MAP_START, nodeId, Difficulty.Normal));
}
