namespace Vitrail.Lobby;

/// <summary>The context of every developer scene. It shows one screen.</summary>
public sealed class DungeonSelectorContext(DungeonSelectorContextView contextView) : GameContext(contextView)
{
    protected override void mapBindings()
    {
        // Test heroes must neither start nor complete the player's tutorials.
        InjectionBinder.BindShared(new TutorialManager(new UserData(), enable: false));
        CommandBinder.Bind<InjectMainCharacterDataSignal, InjectMainCharacterDataCmd>().Then<InitAchievementLogicCommand>();
        CommandBinder.Bind<ShowGenerateEquipmentPopupSignal, ShowGenerateEquipmentPopupCmd>();
        CrossContextBindingConfig.MapBindings(this);
    }

    protected override void Launch()
    {
        var camera = CameraUtils.GetCamera(CameraGroup.UI_1);
        TemplateUtils.InstantiateTemplate(camera, ((DungeonSelectorContextView)view).Screen)?.SetLayerOfAll(camera.Layer);
    }
}
