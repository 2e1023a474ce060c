/*
 * Takes a costume off the hero's PvE preset, then tells listeners, saves and plays a sound. It
 * mirrors EquipCostumeCmd, but sends nothing to the metrics.
 */
namespace Vitrail.Collection;

/// <summary>Empties the costume's slot, whichever costume is worn there.</summary>
public sealed class UnEquipCostumeSignal : Signal<CostumeCollectData>;

public sealed class UnEquipCostumeCmd : Command
{
    [Inject]
    private CostumeCollectData Costume { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnUnEquipCostumeSignal OnUnEquipCostumeSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        Hero.pvePresetData.UnEquipCostume(Costume, Hero, ConfigManager);
        // The slot must be emptied first: listeners that read the preset would otherwise still
        // find the costume worn.
        OnUnEquipCostumeSignal.Dispatch(Costume);
        // Save comes after the change, so that the emptied slot is part of what is written.
        SaveAndLoadController.Save();
        SoundManager.instance.PlaySfx(Sfx.UnEquipArmor, checkInterrupt: true);
    }
}
