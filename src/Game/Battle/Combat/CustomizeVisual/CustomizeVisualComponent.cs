namespace Vitrail.Battle;

/// <summary>Applies a hero's equipment and costume visuals in battle.</summary>
public sealed class CustomizeVisualComponent : PromiseComponent
{
    private readonly MainCharacterData mainCharacterData;
    private readonly SceneObjectComponent sceneObjectComponent;
    private readonly Promise creationPromise;

    /// <remarks>If that fails, the hero keeps the default visuals.</remarks>
    public CustomizeVisualComponent(
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        SceneObjectComponent sceneObjectComponent
    )
    {
        this.mainCharacterData = mainCharacterData;
        this.sceneObjectComponent = sceneObjectComponent;
        ConfigManager = configManager;
        ShownWeapon = EquipmentCollectData = EquipmentUtils.GetMainWeapon(mainCharacterData);
        creationPromise = sceneObjectComponent
            .GetCreationPromise()
            .Then(() =>
                Utils.ReplaceAllVisual(
                    sceneObjectComponent.SceneObject!,
                    mainCharacterData,
                    configManager,
                    isShowOff: false,
                    isShowVfx: true
                )
            )
            .Catch(error => DLog.LogException(error));
    }

    public ConfigManager ConfigManager { get; }

    /// <summary>The main weapon at the start of the battle.</summary>
    public EquipmentCollectData? EquipmentCollectData { get; }

    /// <summary>The weapon in the hero's hand, by which effects take their looks.</summary>
    public EquipmentCollectData? ShownWeapon { get; private set; }

    public Promise GetCreationPromise() => creationPromise;

    public void ReplaceWeapon(int playStyle, EquipmentCollectData equipmentCollectData)
    {
        ShownWeapon = equipmentCollectData;
        Utils.ReplaceWeapon(
            sceneObjectComponent.SceneObject!,
            playStyle,
            equipmentCollectData,
            mainCharacterData,
            ConfigManager,
            isShowOff: false,
            isShowVfx: true
        );
    }

    /// <summary>That of the main weapon, or the hero's own without one.</summary>
    public int GetWeaponStyleThatIsCurrentlyInUse()
    {
        var id = mainCharacterData.CharacterId();
        return EquipmentCollectData is { equipmentConfigId: var weapon }
            ? EquipmentUtils.GetWeaponStyle(weapon, id, ConfigManager)
            : ConfigManager.GetConfig<HeroAndMonsterConfig>().FindBasicStats(id).defaultPlayStyle;
    }
}
