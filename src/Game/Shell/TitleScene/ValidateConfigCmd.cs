/*
 * Checks two configurations, then brings the heroes of a save in line with the tables. Execute
 * hands the configuration to two validators, moves the unlocks of four heroes from the device's
 * preferences into UserData, and last goes through the save's heroes to adjust sub stats and wing
 * tokens. The steps share the two injected objects, so both must be set before Execute runs.
 */
namespace Vitrail.Shell;

/// <summary>Fits a save to the tables of today.</summary>
public sealed class ValidateConfigCmd : Command
{
    /// <summary>Before saves knew them, unlocked heroes were kept on the device, each under its name.</summary>
    private const string OldUnlock = "CharacterUnlockData_";

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    public override void Execute()
    {
        ValidateDungeonConfigLogic.Validate(ConfigManager);
        PackConditionMethod.Validate(ConfigManager.GetConfig<PackConfig>());
        foreach (var character in new[] { Character.Durud, Character.Morvak, Character.Zoriv, Character.Dazave })
            ValidateUnlockCharacter(character);
        foreach (var hero in UserData.mainCharacterDatas)
        {
            ValidateSubStat(hero);
            ValidateWingKeyData(hero);
        }
    }

    private void ValidateUnlockCharacter(Character character)
    {
        // Only a stored 1 counts. The key is set to 0 after the transfer, so a later run returns
        // here and does not unlock the hero again.
        if (PlayerPrefsX.GetInt(OldUnlock + character) != 1)
            return;
        UserData.SetUnlockCharacter(character);
        PlayerPrefsX.SetInt(OldUnlock + character, 0);
    }

    private void ValidateSubStat(MainCharacterData hero)
    {
        foreach (var piece in hero.inventoryData.GetAllEquipmentCollectDatas())
        {
            hero.inventoryData.AddSubStats(new EquipmentCollectId(piece.collectId).CollectId);
            SubStatsUtils.ValidSubStats(piece, hero, ConfigManager);
        }
    }

    private void ValidateWingKeyData(MainCharacterData hero)
    {
        // Limit and interval are read from the table on each run, so a changed table also reaches
        // heroes that were saved earlier.
        var wingToken = ConfigManager.GetConfig<KeyConfig>().GetWingTokenConfig();
        hero.SetWingTokenConfig(wingToken.Max, wingToken.intervalInSeconds);
    }
}
