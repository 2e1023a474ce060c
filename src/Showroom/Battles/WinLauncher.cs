/*
 * Registers one scene per entry of a table, each of which enters a dungeon and ends it with a
 * prepared result. Opening a scene creates a WinOnStart, which makes a hero, enters the battle and
 * then polls each frame until loading is over and there is an entity to control. Only then does it
 * stop the dungeon logic, run the entry's win action and destroy itself. The win actions take
 * their services from the latest game context, so they work only after that context has been set
 * up.
 */
namespace Vitrail.Showroom;

/// <summary>For tours: "open Win/Tower" enters a battle and wins it at once, with the given results.</summary>
public static class WinLauncher
{
    /// <summary>The one whose hero is led by tutorials.</summary>
    private const string Lesson = "Lesson";

    /// <summary>
    /// The key becomes the part of the scene name after "Win/". The actions are only stored here
    /// and look up services when run, so this table can be built before a game context exists.
    /// InstantClear enters 4_1 but shows the popup for 4_12.
    /// </summary>
    private static readonly Dictionary<string, (string Dungeon, Action Win)> Wins = new()
    {
        [Lesson] = ("4_1_Normal", () => WinAdventure(drops: 1)),
        ["First"] = ("4_1_Normal", () => WinAdventure(drops: 1)),
        ["Loot"] = ("4_2_Hard", () => WinAdventure(drops: 14)),
        ["Trial"] = ("100_1_Normal", WinTrial),
        ["Tower"] = ("1000_104_Normal", WinTowerRoom),
        ["TowerTop"] = ("1000_110_Normal", WinTowerRoom),
        ["TowerNextRoom"] = ("1000_104_Normal", PreviewNextTowerRoom),
        ["Tutorial"] = ("4_1_Normal", ShowTutorialPopup),
        ["InstantClear"] = ("4_1_Normal", () => Bound<ShowInstantClearDungeonPopupSignal>().Dispatch(new(new("4_12_Normal")))),
    };

    private static DungeonDataManager Record => Bound<DungeonDataManager>();

    /// <summary>
    /// The inner lambda runs when a scene is opened, so each opening gets a fresh WinOnStart. The
    /// object has to outlive the change to the battle scene, because its frames there do the
    /// winning.
    /// </summary>
    public static void RegisterScenes()
    {
        foreach (var (name, (dungeon, win)) in Wins)
            Scenes.Register(
                $"Win/{name}",
                () => [new(nameof(WinLauncher), new WinOnStart(new(dungeon), win, isLed: name == Lesson)) { Survives = true }]
            );
    }

    private static T Bound<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    /// <summary>
    /// Loot asks for 14 drops and so gets a time of 200; First and Lesson ask for 1 and get 47.
    /// Drops are taken from the end of the list, leaving out the very last, and a shorter list
    /// simply gives fewer. They are recorded before the signal, so its listeners find them.
    /// </summary>
    private static void WinAdventure(int drops)
    {
        Bound<DungeonLogicBehaviour>().GetSystem<DungeonTimerSystem>().OverrideSetDeltaTime(drops > 1 ? 200 : 47);
        foreach (var drop in PopupsPage.OneOfEach().Reverse().Skip(1).Take(drops))
            Record.AddRewardObtained(drop);
        Bound<OnAdventureWinSignal>().Dispatch();
    }

    private static void WinTrial()
    {
        NewBossModeStaticDataManager.PickedTrial = 1;
        Bound<PlayDungeonWinEffectSignal>().Dispatch(Record.GetBossModeWinParameter(1, Difficulty.Normal));
    }

    private static void WinTowerRoom() => Bound<OnBloodTowerWinSignal>().Dispatch();

    /// <summary>
    /// Wins first, then waits for the continue button to be active, since the popup looked up by
    /// its type name has to exist by then.
    /// </summary>
    private static void PreviewNextTowerRoom()
    {
        WinTowerRoom();
        Tasks.Run(OpenRoomView());

        static IEnumerator<Wait> OpenRoomView()
        {
            yield return Wait.Until(() => Scenes.Find("btnContinue") is { ActiveInScene: true });
            Scenes.Find(nameof(BloodTowerDungeonWinPopup))!.Get<BloodTowerDungeonWinPopup>()!.TryToOpenRoomView();
        }
    }

    /// <summary>
    /// Shows the popup directly instead of dispatching a win. The disabled TutorialManager is bound
    /// before the popup is created, so that whatever asks for one from then on gets that.
    /// </summary>
    private static void ShowTutorialPopup()
    {
        GameContext.Latest.InjectionBinder.BindValue(new TutorialManager(Bound<UserData>(), enable: false));
        CameraUtils.SetCameraEnabled(CameraGroup.UI_1, false);
        var result = Record.GetAdventureWinParameter(Bound<MainCharacterData>(), Bound<ConfigManager>());
        ShowPopupUtils.GetPopup<DungeonWinPopup>(AssetPaths.TUTORIAL_DUNGEON_WIN_POUP, CameraGroup.UI_2, popup => popup.ShowPopup(result));
    }

    private sealed class WinOnStart(DungeonId id, Action win, bool isLed) : Component
    {
        protected override void OnStarted()
        {
            var hero = isLed ? Lobbies.CreatePupil(wins: 0) : BattleLauncher.CreateHero();
            hero.AddLevel(0.55f);
            // The difficulty is part of the loop condition, so a Normal dungeon skips the loop.
            // For 4_2_Hard, every node of map 4 gets one star on Normal before the battle is
            // entered.
            for (var node = 1; id.Difficulty > Difficulty.Normal && node <= WorldMapUtils.NUM_OF_NODE_IN_MAP; node++)
                WorldMapUtils.UpdateNodeProgress(hero, Bound<ConfigManager>(), new(id.MapId, node, Difficulty.Normal), stars: 1);
            BattleLauncher.Enter(id, hero);
        }

        protected override void OnFrame()
        {
            if (Bound<SceneLoader>().IsLoading || Logic.instance?.EntityToControl == null)
                return;
            Bound<DungeonLogicBehaviour>().dungeonLogic.Stop();
            win();
            // Without this the win would be repeated on the next frame.
            Owner.DestroyNow();
        }
    }
}
