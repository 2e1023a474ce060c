/*
 * Puts a new weapon into a hero's hand during battle. The command gets the entity and the weapon
 * injected, the same two types that SwitchWeaponSignal carries. It changes the combo style,
 * announces the weapon, then brings stats, auto-cast skills and the visible weapon into line with
 * it.
 */
namespace Vitrail.Battle;

/// <summary>A hero has cast its switch skill; carries the weapon to take up.</summary>
public sealed class SwitchWeaponSignal : Signal<Entity, EquipmentCollectData>;

/// <summary>The switch has taken effect; carries the weapon now in hand.</summary>
public sealed class OnSwitchWeaponSignal : Signal<EquipmentCollectData>;

public sealed class SwitchWeaponCmd : Command
{
    [Inject]
    private Entity Entity { get; set; }

    [Inject]
    private EquipmentCollectData Weapon { get; set; }

    [Inject]
    private OnSwitchWeaponSignal OnSwitchWeaponSignal { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    public override void Execute()
    {
        var style = EquipmentUtils.GetWeaponStyle(Weapon.equipmentConfigId, Hero.CharacterId(), ConfigManager);
        Entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.SetCurrentComboStyle(style, Weapon);
        // Whatever runs during this dispatch meets the new combo style, but still the previous
        // weapon's stats and visual.
        OnSwitchWeaponSignal.Dispatch(Weapon);
        WeaponStats.UpdateStat(Entity, Weapon, Hero, ConfigManager);
        // Comes after the stats, so that skills cast here start from the new weapon's values.
        EquipmentSkillUtils.CastSkillIfSkillIsAutoCast(Entity, AutoCastAction.AutoCastWith.StartDungeon, Hero, ConfigManager);
        Entity.GetComponent<CustomizeVisualComponent>()?.ReplaceWeapon(style, Weapon);
        DungeonDataManager.IncreaseSwapCastingCount();
    }
}
