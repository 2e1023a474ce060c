/*
 * Checks which tutorials are admitted to the queue, which of them a request starts, and how the
 * first one leads into battle. Begin binds a fresh hero and a TutorialManager whose factory
 * creates recorders instead of real tutorials. Queue and Request then speak to the manager through
 * signals, as the game does. A tutorial has to be queued before a request can start it, and
 * completion bars it from both.
 */
using Vitrail.Showroom;
using static Vitrail.Lobby.TutorialName;

namespace Vitrail.Game.Tests;

public class TutorialEngineTests : BattleSceneRun
{
    /// <summary>
    /// The names in the order in which Request sends them. The expected answers depend on progress,
    /// as the same five are asked for each time.
    /// </summary>
    private static readonly TutorialName[] LobbyOrder =
    [
        EQUIP_ITEM,
        PLAY_ADVENTURE_HIGHEST_NODE,
        AEON_EQUIP_ITEM,
        ARCANA_TUTORIAL,
        FORCE_ENTER_INVENTORY,
    ];

    /// <summary>
    /// One list is shared by all recorders and handed out by Request, which empties it at the start
    /// of each call.
    /// </summary>
    private readonly List<TutorialName> started = [];
    private MainCharacterData hero = null!;
    private TutorialManager manager = null!;

    [Fact]
    public void A_tutorial_is_admitted_once_and_never_after_its_completion()
    {
        Begin();
        // A request without a place in the queue starts nothing. Below, the second attempt to
        // queue the same name is refused as well.
        Assert.Empty(Request(COMBAT_4_1_WIN));
        Assert.Equal((true, false, false), (Queue(COMBAT_4_1_WIN), Queue(COMBAT_4_1_WIN), Queue(PLAY_ADVENTURE)));
        Assert.Equal([COMBAT_4_1_WIN], Request(COMBAT_4_1_WIN));

        manager.SetCompleteTutorial(COMBAT_4_1_WIN);
        Assert.Equal(["COMBAT_4_1_WIN"], manager.UserData.tutorialData.listIdsCompleted);
        Assert.False(Queue(COMBAT_4_1_WIN));
        Assert.Empty(Request(COMBAT_4_1_WIN));

        // A disabled manager admits nothing, and neither does a hero of group 2 with an enabled
        // one.
        Begin(enable: false);
        Assert.False(Queue(COMBAT_4_1_WIN));
        Begin(groupId: 2);
        Assert.False(Queue(COMBAT_4_1_WIN));
    }

    [Fact]
    public void The_lobby_offers_its_tutorials_by_the_hero_s_progress()
    {
        Begin();
        Assert.All(LobbyOrder, name => Assert.True(Queue(name)));
        Assert.Equal([PLAY_ADVENTURE_HIGHEST_NODE], Request(LobbyOrder));

        // From here each win or completion must change which single tutorial is offered. With
        // nodes 3 to 6 won it is AEON_EQUIP_ITEM, and with node 7 none is left.
        Win(3);
        Assert.Equal([ARCANA_TUTORIAL], Request(LobbyOrder));
        manager.SetCompleteTutorial(ARCANA_TUTORIAL);
        Assert.Equal([EQUIP_ITEM], Request(LobbyOrder));
        Win(4);
        Assert.Equal([FORCE_ENTER_INVENTORY], Request(LobbyOrder));
        Win(5);
        Win(6);
        Assert.Equal([AEON_EQUIP_ITEM], Request(LobbyOrder));
        Win(7);
        Assert.Empty(Request(LobbyOrder));
    }

    [Fact]
    public void The_first_tutorial_enters_its_battle_with_a_lent_hero_until_the_first_node_is_won()
    {
        Begin();
        Win(1);
        Assert.False(Queue(FIRST_TUTORIAL));

        // Starts again with a new hero, because the win above has closed the first tutorial for
        // the previous one.
        Begin();
        Assert.True(Queue(FIRST_TUTORIAL));
        // The hero for the battle is bound under a name of its own. It must not be among the
        // player's characters, or the loan would become a possession.
        var lent = Battle.Get<MainCharacterData>(EntryContextInjectionName.MainCharacterDataEnterDungeon);
        Assert.Equal(new("0_2_Normal"), Battle.Get<DungeonId>());
        Assert.DoesNotContain(lent, manager.UserData.mainCharacterDatas);
        Assert.NotEqual(0, lent.pvePresetData.GetCostume(CostumeType.Body));
    }

    [Fact]
    public void Winning_the_first_tutorial_completes_it_and_enters_the_first_node()
    {
        Begin();
        manager.AddQueue(FIRST_TUTORIAL);
        // The battle is 4_2_Normal, whose successor would be 4_3_Normal. Arriving in 4_1_Normal
        // therefore proves that the tutorial decides where the win leads.
        Battle.Enter(new("4_2_Normal"), hero);
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        Assert.True(manager.UserData.tutorialData.HasCompletedTutorial(FIRST_TUTORIAL));

        Battle.StepUntil(() => Battle.Get<SceneLoader>().IsLoading, maxSeconds: 3);
        Assert.Equal(new("4_1_Normal"), Battle.Get<DungeonId>());
    }

    /// <summary>
    /// The player is bound first, because the manager is built on the UserData that is current at
    /// that moment. Calling it again replaces hero and manager, so earlier wins and completions no
    /// longer count.
    /// </summary>
    private void Begin(bool enable = true, int groupId = 1)
    {
        BattleLauncher.BindPlayer(hero = BattleLauncher.CreateHero(groupId));
        manager = new(Battle.Get<UserData>(), enable, (name, owner) => new RecordedTutorial(name, owner, started));
        GameContext.First.InjectionBinder.BindShared(manager);
    }

    /// <summary>
    /// Records a win with one star in Normal difficulty of map 4, for the given node only; the
    /// nodes before it are not filled in.
    /// </summary>
    private void Win(int nodeId)
    {
        var id = new DungeonId(4, nodeId, Difficulty.Normal);
        WorldMapUtils.AddTryCount(id, hero);
        WorldMapUtils.UpdateNodeProgress(hero, Battle.Get<ConfigManager>(), id, 1);
    }

    /// <summary>
    /// The answer has to come during Dispatch. If the callback did not run, reading the value would
    /// throw instead of passing for a refusal.
    /// </summary>
    private bool Queue(TutorialName name)
    {
        bool? result = null;
        Battle.Get<AddTutorialQueueSignal>().Dispatch(name, isAdmitted => result = isAdmitted);
        return result!.Value;
    }

    /// <summary>
    /// Returns the shared list itself, so a result must be read before the next call empties it.
    /// </summary>
    private List<TutorialName> Request(params TutorialName[] names)
    {
        started.Clear();
        foreach (var name in names)
            Battle.Get<AddTutorialRequestSignal>().Dispatch(name, new RhombusTutorialShapePoint(null));
        return started;
    }

    /// <summary>
    /// Has no actions of its own and only notes its activation, so the tests see the manager's
    /// decision without any tutorial interface.
    /// </summary>
    private sealed class RecordedTutorial(TutorialName ownName, TutorialManager manager, List<TutorialName> started)
        : BaseTutorial(ownName, manager)
    {
        protected override void ActionChains() { }

        public override void ActiveTutorial(TutorialName name, ITutorialShapePoint? shapePoint) => started.Add(name);
    }
}
