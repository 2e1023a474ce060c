/*
 * Wraps a PetConfigId as a reward: PetUtils turns the id into icon, name and description, and the
 * rarity is read from the id itself. Granting goes through AddPetSignal, so this class does not
 * touch the hero's pets directly. RandomPetRewardLogic uses instances of it as its options.
 */
namespace Vitrail.Player;

public sealed class PetRewardLogic(PetConfigId petConfigId) : AbsRewardLogic
{
    public PetConfigId petConfigId = petConfigId;

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        string.Format(LocalizationText.OBTAINED_EQUIPMENT_NOTIFY, Color.White, NameText(characterId, configManager));

    public override string IconName(CharacterId characterId, ConfigManager configManager) => PetUtils.GetPetIconName(petConfigId);

    /// <summary>The large picture of cards.</summary>
    public string IconNameShopCard() => PetUtils.GetPetIconName(petConfigId, isShopCard: true);

    public override string AtlasName() => AtlasNames.PET_ICON;

    public override Rarity Rarity() => petConfigId.rarity;

    public override string NameText(CharacterId characterId, ConfigManager configManager) =>
        PetUtils.GetPetName(petConfigId, configManager);

    public override string RewardType() => LocalizationText.PET;

    public override RewardType GetRewardType() => Player.RewardType.Pet;

    public override string Desc(CharacterId characterId, ConfigManager configManager) => PetUtils.GetPestDesc(petConfigId, configManager);

    /// <summary>
    /// Ownership is judged by the whole config id, not by the kind of pet alone.
    /// </summary>
    public override bool IsCopy(MainCharacterData hero) => PetUtils.HasPetWithPetConfigId(hero, petConfigId);

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder)
    {
        // The signal carries only the id; neither the hero nor the reason goes along.
        binder.GetInstance<AddPetSignal>().Dispatch(petConfigId);
        // Written directly to the hero that was passed in, in UTC seconds, for each grant, even if
        // the pet is a copy.
        hero.inventoryData.lastTimeAddAeon = TimeUtils.CurrentUtcTimeInSecond();
    }
}
