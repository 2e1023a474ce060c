namespace Vitrail.Battle;

/// <summary>Enters a battle: records the try, binds the dungeon and the hero in the root context and loads the battle scene.</summary>
public class EnterDungeonLogic
{
    private const int FallbackMap = 4;
    private const string FallbackSpawner = "spawner.map4_1";

    /// <summary>Enters at once.</summary>
    public EnterDungeonLogic(int mapId, int nodeId, Difficulty difficulty, MainCharacterData hero, EnterDungeonFrom from) =>
        Enter(mapId, nodeId, difficulty, hero, from);

    /// <param name="shouldEnterImmediately">False if the caller prepares the object and then calls <see cref="Enter"/>.</param>
    public EnterDungeonLogic(DungeonId dungeonId, MainCharacterData hero, EnterDungeonFrom from, bool shouldEnterImmediately)
    {
        if (shouldEnterImmediately)
            Enter(dungeonId.MapId, dungeonId.NodeId, dungeonId.Difficulty, hero, from);
    }

    /// <summary>Null if the run was not started through the entry scene.</summary>
    internal static EntryContext? RootContext => Service.Get<EntryContext>();

    public void Enter(int mapId, int nodeId, Difficulty difficulty, MainCharacterData hero, EnterDungeonFrom from)
    {
        StaticDataRunTime.LogEnterDungeon = true;
        var dungeonId = new DungeonId(mapId, nodeId, difficulty);
        WorldMapUtils.AddTryCount(dungeonId, hero);
        if (RootContext is not { } root)
        {
            DungeonTemplateConfigLoader
                .LoadSpawnDefault(FallbackMap, FallbackSpawner)
                .Then(() => Scenes.Load(PromiseSceneManager.DUNGEON_SCENE))
                .Done();
            return;
        }

        InjectDataBeforeEnter(root);
        var binder = root.InjectionBinder;
        binder.BindShared(dungeonId);
        binder.BindShared(hero, EntryContextInjectionName.MainCharacterDataEnterDungeon);
        binder.GetInstance<GlobalData>().SetEnterDungeonFrom(from);
        PerformAdditionalProcedure(root);
        binder.GetInstance<SceneLoader>().LoadScene(new() { SceneName = GetDungeonSceneName(), enableTip = true });
    }

    /// <summary>Runs before anything is bound.</summary>
    protected virtual void InjectDataBeforeEnter(EntryContext entryContext) { }

    /// <summary>Runs after the bindings, before the scene loads.</summary>
    protected virtual void PerformAdditionalProcedure(EntryContext entryContext) { }

    protected virtual string GetDungeonSceneName() => PromiseSceneManager.DUNGEON_SCENE;
}
