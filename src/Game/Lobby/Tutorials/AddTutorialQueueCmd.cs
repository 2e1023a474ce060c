/*
 * Decides whether a tutorial may enter the queue and reports the answer to the caller. Admission
 * needs a TutorialManager, the conditions of MayQueue and a positive answer from AddQueue. After
 * an admission the game is saved, and the first tutorial also goes straight into its battle.
 */
namespace Vitrail.Lobby;

/// <summary>Asks to admit a tutorial; the callback receives whether it was admitted.</summary>
public sealed class AddTutorialQueueSignal : Signal<TutorialName, Action<bool>>;

public sealed class AddTutorialQueueCmd : Command
{
    private const int LentWeapon = 120;
    private const int LentCostume = 2027;

    private static readonly DungeonId TutorialBattle = new(0, 2, Difficulty.Normal);
    /// <summary>
    /// The first tutorial is admitted only while this is the hero's highest playable node.
    /// </summary>
    private static readonly DungeonId FirstNode = new(WorldMapUtils.MAP_START, 1, Difficulty.Normal);

    [Inject]
    private TutorialName Name { get; set; }

    [Inject]
    private Action<bool> Callback { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    /// <summary>
    /// Read anew at each use; a current character must exist.
    /// </summary>
    private MainCharacterData Hero => UserData.GetCurrentCharacter()!;
    private DungeonId? HighestNode => Hero.worldMapData.GetHighestPlayableNode(Difficulty.Normal)?.dungeonId;

    public override void Execute()
    {
        // The order matters: AddQueue is reached only when there is a manager and the conditions
        // hold, so a refused tutorial is not queued.
        var isAdmitted = TutorialManager is { } manager && MayQueue(manager.UserData.tutorialData) && manager.AddQueue(Name);
        // Called for a refusal too, and before the save and the battle.
        Callback(isAdmitted);
        if (!isAdmitted)
            return;
        SaveAndLoadController.SaveFrame();
        if (Name == TutorialName.FIRST_TUTORIAL)
            EnterTutorialBattle();
    }

    /// <summary>
    /// No tutorial is admitted unless the hero's group is Davoziv. The first one also needs the
    /// remote switch, and without a playable node HighestNode is null and it is refused. The end of
    /// the blood tower tutorial needs that tutorial completed; names not listed pass.
    /// </summary>
    private bool MayQueue(TutorialData data) =>
        Hero.groupId == Character.Davoziv.ToInt()
        && Name switch
        {
            TutorialName.FIRST_TUTORIAL => FirstNode.Equals(HighestNode) && RemoteConfig.GetTutorial1RemoteConfig(),
            TutorialName.BLOODTOWER_TUTORIAL or TutorialName.ARENA_LOGIN_TUTORIAL => ScriptableObjectData.TutorialConfig.IsUnlockNode(
                Name,
                HighestNode
            ),
            TutorialName.BLOODTOWER_TUTORIAL_END => data.HasCompletedTutorial(TutorialName.BLOODTOWER_TUTORIAL),
            _ => true,
        };

    /// <summary>The battle is fought by a temporary hero with lent equipment, who is never saved.</summary>
    private void EnterTutorialBattle()
    {
        // The hero selection, which otherwise unlocks the first hero, is not on this way.
        TutorialManager!.UserData.SetUnlockCharacter(Character.Davoziv);
        var hero = UserDataUtils.CreateCharacter(Character.Davoziv.ToInt(), 1, ConfigManager);
        // The item is added first because equipping takes what AddEquipment returns. It goes into
        // the temporary hero's inventory, not the player's own.
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Ultimate, LentWeapon)));
        hero.pvePresetData.EquipCostume(hero.inventoryData.AddCostume(new(CostumeType.Body, LentCostume)), hero, ConfigManager);
        new EnterDungeonLogic().Enter(TutorialBattle, hero, EnterDungeonFrom.WorldMap);
    }
}
