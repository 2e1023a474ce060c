namespace Vitrail.Showroom;

/// <summary>Scenes for looking at widgets, effects and movement. Only tours, tests and the developer mode load them.</summary>
public static class ShowroomScenes
{
    public static void Register()
    {
        Lobbies.Register();
        ArenaLauncher.Register();
        Templates.RegisterAll(typeof(ShowroomScenes).Assembly);
        Gallery.Register();
        BattleLauncher.RegisterScenes();
        LostBattles.Register();
        CrowdedBattle.Register();
        WinLauncher.RegisterScenes();
        TowerLauncher.RegisterScenes();
        InventoryLauncher.RegisterScenes();
        ItemPanelsLauncher.RegisterScenes();
        Scenes.Register(PracticeCrowd.SceneName, PracticeCrowd.Build);
        Scenes.Register(EffectStage.SceneName, EffectStage.Build);
    }
}
