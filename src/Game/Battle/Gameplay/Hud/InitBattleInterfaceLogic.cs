/*
 * Instantiates the battle screen under the UI_1 camera, using the arena template for both arena
 * entries, and initialises it before the banner and combo counter are added. The callback runs
 * synchronously as the last step, so an exception on the way leaves it uncalled.
 */
namespace Vitrail.Battle;

/// <summary>Loads the battle screen, the map's banner and the combo counter.</summary>
public sealed class InitBattleInterfaceLogic
{
    public void Invoke(EnterDungeonFrom from, Action onFinish)
    {
        var camera = CameraUtils.GetCamera(CameraGroup.UI_1);
        var isArena = from is EnterDungeonFrom.PvpCharacterSelection or EnterDungeonFrom.Arena;
        var screen = TemplateUtils.InstantiateTemplate(camera, isArena ? BattleUIViewTemplate.ArenaPath : AssetPaths.BATTLE_UI_INTERFACE)!;
        screen.Get<BattleUIView>()!.Init();
        TemplateUtils.InstantiateTemplate(camera, AssetPaths.DUNGEON_START_CONTAINER);
        TemplateUtils.InstantiateTemplate(camera, ComboCounterViewTemplate.Path);
        if (DeveloperMode.IsOn)
            TemplateUtils.InstantiateTemplate(screen, SpawnToolTemplate.Path);
        onFinish();
    }
}
