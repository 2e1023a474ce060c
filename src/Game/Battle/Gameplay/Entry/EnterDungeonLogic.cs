namespace Vitrail.Battle;

/// <summary>Enters a battle: records the try, binds the dungeon and the hero in the root context and loads the battle scene.</summary>
public class EnterDungeonLogic
{
    private const int FallbackMap = 4;
    private const string FallbackSpawner = "spawner.map4_1";

    /// <summary>Null if the run was not started through the entry scene.</summary>
    internal static EntryContext? RootContext => Service.Get<EntryContext>();

    public virtual void Enter(DungeonId dungeonId, MainCharacterData hero, EnterDungeonFrom from)
    {
        StaticDataRunTime.LogEnterDungeon = true;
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
