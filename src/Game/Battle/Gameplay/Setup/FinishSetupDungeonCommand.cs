namespace Vitrail.Battle;

/// <summary>Tells the systems that the battle stands and closes the loading screen.</summary>
public sealed class FinishSetupDungeonCommand : Command
{
    [Inject]
    private DungeonLogicBehaviour DungeonLogicBehaviour { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private ShowArenaBattleEffectSignal ShowArenaBattleEffectSignal { get; set; }

    public override void Execute()
    {
        DungeonLogicBehaviour.GetSystem<DungeonNavigationSystem>().FinishSetupDungeon(DungeonLogicBehaviour);
        DungeonLogicBehaviour.GetSystem<DungeonEffectGoNextStageSystem>().FinishSetupDungeon(DungeonLogicBehaviour);
        BattleWarmUp.PromoteLoadedObjects();
        DLog.Log("Load Scene Dungeon said finish - dungeon");

        // The loading bar takes a moment to fill, and nothing may happen before the player sees it.
        Clock.Scale = 0;
        SceneLoader.AfterFinishLoadingScene(OnBattleVisible);
    }

    private void OnBattleVisible()
    {
        Clock.Scale = 1;
        if (DungeonId.IsPvpMode())
            ShowArenaBattleEffectSignal.Dispatch();
    }
}
