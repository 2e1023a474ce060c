namespace Vitrail.Economy;

/// <summary>
/// The rewards that a save may hold, in stock or still to be shown. Saves contain these class names, so a renamed class needs its old
/// name too.
/// </summary>
public static class SavedRewardTypes
{
    public static void Register() =>
        TypeNames.RegisterWithNested(
            "Reward",
            typeof(BloodRewardLogic),
            typeof(SoulRewardLogic),
            typeof(ExpRewardLogic),
            typeof(NectarRewardLogic),
            typeof(AeonOculusRewardLogic),
            typeof(ArenaCoinRewardLogic),
            typeof(GoldenCardRewardLogic),
            typeof(VantleTicketRewardLogic),
            typeof(WingTokenRewardLogic),
            typeof(StaminaKeyRewardLogic),
            typeof(BossEntryKeyRewardLogic),
            typeof(BloodTowerKeyRewardLogic),
            typeof(ArenaTagRewardLogic),
            typeof(EquipmentRewardLogic),
            typeof(EquipmentFragmentRewardLogic),
            typeof(EquipmentEssenceRewardLogic),
            typeof(EquipmentCatalystRewardLogic),
            typeof(PetRewardLogic),
            typeof(PotionRewardLogic),
            typeof(CharacterRewardLogic)
        );
}
