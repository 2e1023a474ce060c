namespace Vitrail.Lobby;

public sealed class FinishSetupMainContextSignal : Signal;

/// <summary>Opens the lobby on the screen that the previous scene asked for.</summary>
public sealed class FinishSetupMainContextCmd : Command
{
    private static readonly string[] BattleScreens =
    [
        "UIPrefabs/Battle/BattleInterface",
        AssetPaths.DUNGEON_START_CONTAINER,
        AssetPaths.USER_BUTTON_INPUT_LAYOUT,
    ];

    [Inject]
    private PreLoadBackgroundManager PreLoadBackgroundManager { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    public override void Execute()
    {
        var key = GlobalData.GetPopupShowAfterLoadMainScene();
        GlobalData.ResetPopupShowAfterLoadMainScene();
        // Before the model is built, which would show the lent companion.
        PetUtils.ResetPetTryOutData(Hero);
        // The scene of a battle that was paid for may not have opened.
        Hero.RefundStaminaAhead();
        PreloadAssets();
        SoundManager.instance.PlayBgm(Bgm.Main, 0);
        PopupManager.FirstSelectCharacter = false;

        if (key == PopupKey.Adventure)
        {
            Get<ShowWorldMapPopupSignal>().Dispatch(new(ShowWorldMapType.CurrentNode, showInfo: false, InjectionBinder));
            SceneLoader.FinishLoadingScene();
            return;
        }
        // The background closes the loading screen once the hero's model is there.
        Get<ShowMainScenePopupSignal>().Dispatch();
        OpenOverLobby(key);
    }

    private void OpenOverLobby(PopupKey key)
    {
        switch (key)
        {
            case PopupKey.Inventory:
                Get<ShowInventoryPopupSignal>().Dispatch(new(InventoryTab.Equipment));
                break;
            case PopupKey.Achievement:
                Get<ShowAchievementPopupSignal>().Dispatch();
                break;
            case PopupKey.ShopCard:
                Get<ShowShopCardPopupSignal>().Dispatch(new(ShopCardPackType.Weapon, TriggerReason.LOSE_POPUP));
                break;
            case PopupKey.PVP:
                Get<ShowArenaPopupSignal>().Dispatch();
                break;
            case PopupKey.BossMode:
                Get<ShowNewBossModeTrialPopupSignal>()
                    .Dispatch(new() { ForceOpenSelect = true, EnterTrigger = BOSSMODE_ENTER_TRIGGER.RELOAD });
                SceneLoader.FinishLoadingScene();
                break;
            case PopupKey.Costume:
                Get<ShowCostumePopupSignal>().Dispatch();
                break;
            case PopupKey.ShopPack:
                Get<ShowShopResourceSignal>().Dispatch(new(ShopTabType.Pack, TriggerReason.UNDEFINED));
                break;
            case PopupKey.ShopSoul:
                Get<ShowShopResourceSignal>().Dispatch(new(ShopTabType.Soul, TriggerReason.UNDEFINED));
                break;
            case PopupKey.PetInventory:
                Get<ShowPetPopupSignal>().Dispatch();
                break;
            case PopupKey.BloodTower:
                SceneLoader.AfterFinishLoadingScene(() => Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.RELOAD));
                break;
            case PopupKey.ChallengeMode:
                SceneLoader.AfterFinishLoadingScene(Get<ShowChallengeModePopupSignal>().Dispatch);
                break;
        }
    }

    private void PreloadAssets()
    {
        Get<PreloadInventoryPopupSignal>().Dispatch();
        PreLoadBackgroundManager.LoadFullAssetsCharacter(Hero.CharacterId());
        foreach (var path in BattleScreens)
            PreLoadBackgroundManager.LoadAssetsPath(path);
        if (Hero.worldMapData.GetHighestNodePlayable()?.dungeonId is not { } id)
            return;

        Panorama.Preload(WorldmapRegionView.BackgroundPath(Region.Of(id)));
        var node = ConfigManager.GetConfig<DungeonConfig>().FindNode(id);
        DungeonTemplateConfigLoader.LoadCameraTemplate(id.MapId, node.camera).Catch(LogSkipped);
        DungeonTemplateConfigLoader.LoadTerrainTemplate(id.MapId, node.terrain).Catch(LogSkipped);
        DungeonTemplateConfigLoader.LoadTerrainColliderTemplate(id.MapId, node.terrainCollider).Catch(LogSkipped);
        DungeonTemplateConfigLoader
            .LoadSpawnDefault(id.MapId, node.spawner)
            .Then(spawner => PreloadMonsters(id, spawner))
            .Catch(LogSkipped);
    }

    private void PreloadMonsters(DungeonId id, DungeonSpawnConfig spawner)
    {
        var stats = ConfigManager.GetConfig<HeroAndMonsterConfig>();
        foreach (var (monsterId, levels) in spawner.configObject.ListLevelsByMonsterId())
        {
            var monster = new CharacterId(monsterId);
            foreach (var level in levels)
                PreLoadBackgroundManager.LoadAITag(stats.FindLevelBasedStats(id.GetDungeonMode(), id.Difficulty, monster, level).ai);
            PreLoadBackgroundManager.LoadFullAssetsCharacter(monster);
        }
    }

    /// <summary>Only information: the battle reports the fault when it needs the asset.</summary>
    private static void LogSkipped(Exception error) => DLog.Log($"Preload skipped: {error.Message}");

    private T Get<T>() => InjectionBinder.GetInstance<T>();
}
