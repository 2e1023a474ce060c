/*
 * Changes what the hero wears in the PvE preset, then tells listeners, saves and plays a sound.
 * The signal's payload is injected into the command as Costume, so it must be an entry that the
 * inventory already holds.
 */
namespace Vitrail.Collection;

/// <summary>Wears a costume in place of any other in its slot.</summary>
public sealed class EquipCostumeSignal : Signal<CostumeCollectData>;

public sealed class EquipCostumeCmd : Command
{
    [Inject]
    private CostumeCollectData Costume { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private OnEquipCostumeSignal OnEquipCostumeSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        // Sent before the preset changes, so the Hero passed to the metrics still wears the
        // previous costume.
        Metrics.Costume.SendEquipCostume(Hero, ConfigManager, Costume.costumeConfigId.visualId);
        Hero.pvePresetData.EquipCostume(Costume, Hero, ConfigManager);
        // Follows the change to the preset, so a listener that asks HasEquipCostume gets the new
        // state.
        OnEquipCostumeSignal.Dispatch(Costume);
        SaveAndLoadController.Save();
        SoundManager.instance.PlaySfx(Sfx.EquipArmor, checkInterrupt: true);
    }
}
