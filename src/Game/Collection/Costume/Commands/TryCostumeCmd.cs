namespace Vitrail.Collection;

public sealed class TryCostumeSignal : Signal<CostumeConfigId[]>;

/// <summary>Enters the trial battle with a temporary hero, who wears the costumes and is never saved.</summary>
public sealed class TryCostumeCmd : Command
{
    [Inject]
    private CostumeConfigId[] Collects { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        var trial = UserDataUtils.CreateCharacter(Hero.groupId, 1, ConfigManager);
        foreach (var costume in Collects)
            trial.pvePresetData.EquipCostume(trial.inventoryData.AddCostume(costume), trial, ConfigManager);
        LendWeapon(trial);
        TrialEquipment.LendPants(trial);
        LendCopy(trial, EquipmentUtils.GetEquippedEquipment(Hero, EquipmentType.Wing));
        new EnterDungeonLogic().Enter(WorldMapUtils.TRY_DUNGEON_ID, trial, EnterDungeonFrom.CostumeSelectionTry);
    }

    private static void LendCopy(MainCharacterData trial, EquipmentCollectData? piece)
    {
        if (piece != null)
            TrialEquipment.Lend(trial, piece.equipmentConfigId);
    }

    /// <summary>A weapon skin shows only on a weapon of its style; clothes are tried with the player's own weapon.</summary>
    private void LendWeapon(MainCharacterData trial)
    {
        if (Collects.Any(costume => costume.costumeType is CostumeType.Body or CostumeType.Head))
        {
            LendCopy(trial, EquipmentUtils.GetMainWeapon(Hero));
            return;
        }

        var style = (PlayStyle)(Collects.LastOrDefault()?.costumeType ?? CostumeType.Weapon1);
        TrialEquipment.LendWeapon(trial, TrialEquipment.GetCostumeWeapon(Hero.groupId.ToCharacter(), style));
    }
}
