namespace Vitrail.Battle;

/// <summary>Loads the battle screen, the map's banner and the combo counter.</summary>
public sealed class InitBattleInterfaceLogic
{
    // NotBuilt.Yet(): the banner and the arena's own screen.
    public void Invoke(Action onFinish)
    {
        var camera = CameraUtils.GetCamera(CameraGroup.UI_1);
        var screen = TemplateUtils.InstantiateTemplate(camera, AssetPaths.BATTLE_UI_INTERFACE)!;
        screen.Get<BattleUIView>()!.Init();
        TemplateUtils.InstantiateTemplate(camera, ComboCounterViewTemplate.Path);
        if (DeveloperMode.IsOn)
            TemplateUtils.InstantiateTemplate(screen, SpawnToolTemplate.Path);
        onFinish();
    }
}
