/*
 * Turns lobby actions such as account requests, gift codes, equipment, costumes, pets and arena
 * rewards into metrics. Each sender passes Metrics a key and a lambda, so hero and configManager
 * are read when the lambda runs, while plain arguments keep the values of the call. Lists are
 * joined from shared parameter blocks and the private helpers below, which keep related events
 * alike in fields and order. The two static helpers at the end of the public part send nothing:
 * one compares times and the other turns a count into a range label.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about actions in the lobby and its screens.</summary>
public sealed class CoreloopAnalytics(Metrics metrics)
{
    /// <summary>
    /// Comes to 604,800, and is a long to match the timestamps it is compared with.
    /// </summary>
    private const long SecondsInWeek = 7 * TimeSpan.SecondsPerDay;

    /// <param name="requestType">"log_in", "load", "save" or "log_out".</param>
    /// <param name="accountSettingTime">Whole seconds since the settings opened.</param>
    public void SendAccountRequest(MainCharacterData hero, string requestType, double requestCount, double accountSettingTime) =>
        metrics.SendMetric(
            "Coreloop_AccountRequest",
            () =>
                [
                    .. Hero(hero),
                    ("requestType", requestType),
                    ("requestCount", requestCount),
                    ("accountSettingTime", accountSettingTime),
                    MoneySpent(hero),
                    .. Highest(hero),
                ]
        );

    /// <param name="requestResult">"completed" or "failed".</param>
    public void SendAccountRequestResult(
        MainCharacterData hero,
        string requestType,
        double requestCount,
        double accountSettingTime,
        string requestResult,
        double requestTime,
        string serviceProvider
    ) =>
        metrics.SendMetric(
            "Coreloop_AccountRequestResult",
            () =>
                [
                    .. Hero(hero),
                    ("requestType", requestType),
                    ("requestResult", requestResult),
                    ("requestTime", requestTime),
                    ("requestCount", requestCount),
                    ("accountSettingTime", accountSettingTime),
                    MoneySpent(hero),
                    .. Highest(hero),
                    ("service_provider", serviceProvider),
                ]
        );

    /// <summary>
    /// Shares its whole list with the start of the response event, so the two can be matched by
    /// user and code.
    /// </summary>
    public void SendGiftCode_Request(MainCharacterData hero, string giftCode) =>
        metrics.SendMetric("Coreloop_GiftCodeRequest", () => GiftCode(hero, giftCode));

    /// <summary>
    /// The outcome is appended after the request's fields; resultString may be null, and the
    /// parameter is then still present with a null value.
    /// </summary>
    public void SendGiftCode_Response(MainCharacterData hero, string giftCode, string? resultString, string resultCode) =>
        metrics.SendMetric(
            "Coreloop_GiftCodeResponse",
            () => [.. GiftCode(hero, giftCode), ("result_string", resultString), ("result_code", resultCode)]
        );

    /// <param name="content">The name of the news tab.</param>
    public void SendNewsView(MainCharacterData hero, ConfigManager configManager, string content) =>
        metrics.SendMetric("Coreloop_NewsView", () => [.. News(hero, configManager), ("newPopup", "manual"), ("newPopupContent", content)]);

    /// <summary>
    /// Carries the same hero fields as SendNewsView but no "newPopup" entry, so only the view event
    /// tells how the news was opened.
    /// </summary>
    public void SendNewsClick(MainCharacterData hero, ConfigManager configManager, string content) =>
        metrics.SendMetric("Coreloop_NewsClick", () => [.. News(hero, configManager), ("newPopupContent", content)]);

    /// <summary>
    /// The quantity is passed on unchanged, without a sign for the direction; the key alone
    /// separates gains from the spending reported by SendFragmentOut.
    /// </summary>
    public void SendFragmentIn(MainCharacterData hero, ConfigManager configManager, EquipmentType type, AddReason source, int quantity) =>
        metrics.SendMetric(
            "Coreloop_FragmentIn",
            () => [.. Hero(hero), ("type", type), ("quantity", quantity), ("source", source), .. Standing(hero, configManager)]
        );

    /// <summary>
    /// Mirrors SendFragmentIn field by field, but "source" holds a ConsumeReason here and an
    /// AddReason there, so its values must be read together with the event key.
    /// </summary>
    public void SendFragmentOut(
        MainCharacterData hero,
        ConfigManager configManager,
        EquipmentType type,
        ConsumeReason source,
        int quantity
    ) =>
        metrics.SendMetric(
            "Coreloop_FragmentOut",
            () => [.. Hero(hero), ("type", type), ("quantity", quantity), ("source", source), .. Standing(hero, configManager)]
        );

    /// <summary>
    /// Sends the same item fields as SendAddEquipment under another key, and leaves out the money
    /// spent.
    /// </summary>
    public void AddEarnEquipment(MainCharacterData hero, EquipmentConfigId item, AddReason source) =>
        metrics.SendMetric("Coreloop_EarnEquipment", () => [.. NewEquipment(hero, item, source), .. Highest(hero)]);

    /// <summary>
    /// MoneySpent sits between the item fields and the Highest block; otherwise the list equals
    /// that of AddEarnEquipment.
    /// </summary>
    public void SendAddEquipment(MainCharacterData hero, EquipmentConfigId item, AddReason source) =>
        metrics.SendMetric("Coreloop_AddEquipment", () => [.. NewEquipment(hero, item, source), MoneySpent(hero), .. Highest(hero)]);

    /// <summary>
    /// WeaponPair builds the full list, as it does for the costume variant and the combat swap, so
    /// a change there reaches all of them and only the key tells them apart.
    /// </summary>
    public void SendEquip2Weapon(MainCharacterData hero, int playStyle1, int playStyle2) =>
        metrics.SendMetric("Coreloop_Equip2Weapon", () => WeaponPair(hero, playStyle1, playStyle2));

    /// <summary>
    /// Viewing an upgrade, viewing an evolution and dismantling share one list, so a field added to
    /// one has to be added to the others if they are to stay comparable.
    /// </summary>
    public void SendViewUpgrade(MainCharacterData hero, EquipmentType type, Rarity rarity) =>
        metrics.SendMetric("Coreloop_ViewUpgrade", () => [.. Hero(hero), ("equipment_type", type), ("rarity", rarity), .. Highest(hero)]);

    public void SendViewEvolve(MainCharacterData hero, EquipmentType type, Rarity rarity) =>
        metrics.SendMetric("Coreloop_ViewEvolve", () => [.. Hero(hero), ("equipment_type", type), ("rarity", rarity), .. Highest(hero)]);

    public void SendDissembleEquipment(MainCharacterData hero, EquipmentType type, Rarity rarity) =>
        metrics.SendMetric(
            "Coreloop_DissembleEquipment",
            () => [.. Hero(hero), ("equipment_type", type), ("rarity", rarity), .. Highest(hero)]
        );

    /// <summary>
    /// The reason is recorded only when a costume is added; the equip and unequip events have no
    /// "source".
    /// </summary>
    public void SendAddCostume(MainCharacterData hero, CostumeType type, int costumeId, AddReason source) =>
        metrics.SendMetric(
            "Coreloop_AddCostumeItem",
            () => [.. Hero(hero), ("type", type), ("costumeId", costumeId), ("source", source), .. Highest(hero)]
        );

    /// <summary>
    /// Only the costume type is sent, whereas the unequip events also name the costume by its id.
    /// </summary>
    public void SendEquipCostume(MainCharacterData hero, CostumeType type) =>
        metrics.SendMetric("Coreloop_EquipCostume", () => [.. Hero(hero), ("type", type), .. Highest(hero)]);

    /// <summary>
    /// Identifies the two weapons by play style, so the costumes themselves do not appear among the
    /// arguments.
    /// </summary>
    public void SendEquip2WeaponCostume(MainCharacterData hero, int playStyle1, int playStyle2) =>
        metrics.SendMetric("Coreloop_Equip2WeaponCostume", () => WeaponPair(hero, playStyle1, playStyle2));

    /// <summary>
    /// The three unequip events carry equal lists and differ in their keys; the caller has to pick
    /// the method that fits the slot, as nothing here derives it from the type.
    /// </summary>
    public void SendUnEquipCostume(MainCharacterData hero, CostumeType type, int costumeId) =>
        metrics.SendMetric("Coreloop_UnEquipCostume", () => [.. Hero(hero), ("type", type), ("costumeId", costumeId), .. Highest(hero)]);

    public void SendUnEquipMainWeaponCostume(MainCharacterData hero, CostumeType type, int costumeId) =>
        metrics.SendMetric(
            "Coreloop_UnEquipMainWeaponCostume",
            () => [.. Hero(hero), ("type", type), ("costumeId", costumeId), .. Highest(hero)]
        );

    /// <summary>The blank at the end is part of the key.</summary>
    public void SendUnEquipSubWeaponCostume(MainCharacterData hero, CostumeType type, int costumeId) =>
        metrics.SendMetric(
            "Coreloop_UnEquipSubWeaponCostume ",
            () => [.. Hero(hero), ("type", type), ("costumeId", costumeId), .. Highest(hero)]
        );

    /// <summary>
    /// Has no value of its own beyond the Hero and Highest blocks, like the four tap and view
    /// events that follow; the key is the whole message.
    /// </summary>
    public void SendTapButtonAdvDifficulty(MainCharacterData hero) =>
        metrics.SendMetric("Coreloop_TapButtonAdvDifficulty", () => [.. Hero(hero), .. Highest(hero)]);

    public void SendTapButtonBossDifficulty(MainCharacterData hero) =>
        metrics.SendMetric("Coreloop_TapButtonBossDifficulty", () => [.. Hero(hero), .. Highest(hero)]);

    public void SendTapBossMode(MainCharacterData hero) =>
        metrics.SendMetric("Coreloop_TapBossMode", () => [.. Hero(hero), .. Highest(hero)]);

    public void SendViewCharacterSelection(MainCharacterData hero) =>
        metrics.SendMetric("Coreloop_ViewCharacterSelection", () => [.. Hero(hero), .. Highest(hero)]);

    public void SendViewPetScene(MainCharacterData hero) =>
        metrics.SendMetric("Coreloop_ViewPetScene", () => [.. Hero(hero), .. Highest(hero)]);

    /// <summary>
    /// The chosen difficulty comes after the Highest block, while most events here put their own
    /// value before it; SendSelectBossDifficulty keeps the same order.
    /// </summary>
    public void SendSelectAdvDifficulty(MainCharacterData hero, Difficulty difficulty) =>
        metrics.SendMetric("Coreloop_SelectAdvDifficulty", () => [.. Hero(hero), .. Highest(hero), ("difficulty", difficulty)]);

    public void SendSelectBossDifficulty(MainCharacterData hero, Difficulty difficulty) =>
        metrics.SendMetric("Coreloop_SelectBossDifficulty", () => [.. Hero(hero), .. Highest(hero), ("difficulty", difficulty)]);

    /// <summary>
    /// The selected id comes from the argument and not from hero, so it can name another hero than
    /// the one whose data fills the blocks. SendPlayHero works alike.
    /// </summary>
    public void SendTapHero(MainCharacterData hero, int selectedHeroId) =>
        metrics.SendMetric("Coreloop_TapHero", () => [.. Hero(hero), ("selectedHeroId", selectedHeroId), .. Highest(hero)]);

    public void SendPlayHero(MainCharacterData hero, int selectedHeroId) =>
        metrics.SendMetric("Coreloop_PlayHero", () => [.. Hero(hero), ("selectedHeroId", selectedHeroId), .. Highest(hero)]);

    public void SendTryMode(MainCharacterData hero, PopupKey popupKey) =>
        metrics.SendMetric("Coreloop_TryMode", () => [.. Hero(hero), ("popupKey", popupKey), .. Highest(hero)]);

    public void SendPackItemView(MainCharacterData hero, string packName) =>
        metrics.SendMetric("Coreloop_ViewPackItem", () => [.. Hero(hero), ("packName", packName), .. Highest(hero)]);

    /// <summary>
    /// Ownership, power and level describe the pet on screen and come from the caller, while
    /// ViewedPet adds figures for the strongest owned pet. "petPower" and "maxPetPower" can
    /// therefore differ in one event.
    /// </summary>
    public void SendViewPet(
        MainCharacterData hero,
        ConfigManager configManager,
        PetConfigId pet,
        string petOwned,
        int petPower,
        int petLevel
    ) => metrics.SendMetric("Coreloop_ViewPet", () => ViewedPet(hero, configManager, pet, petOwned, petPower, petLevel));

    /// <summary>
    /// Uses the same ViewedPet list as SendViewPet, so the opening of the level-up view differs
    /// from a plain view by key only.
    /// </summary>
    public void SendViewPetLevelUp(
        MainCharacterData hero,
        ConfigManager configManager,
        PetConfigId pet,
        string petOwned,
        int petPower,
        int petLevel
    ) => metrics.SendMetric("Coreloop_ViewPetLevelUp", () => ViewedPet(hero, configManager, pet, petOwned, petPower, petLevel));

    /// <summary>
    /// Names the pet but not its new level.
    /// </summary>
    public void SendLevelUpPet(MainCharacterData hero, PetConfigId pet) =>
        metrics.SendMetric("Coreloop_LevelUpPet", () => [.. Hero(hero), ("petId", pet.ToCharacterId()), .. Highest(hero)]);

    /// <summary>
    /// The equipped pet is given by id only; the power and level in this event belong to the
    /// strongest owned pet, which may be another one.
    /// </summary>
    public void SendEquipPet(MainCharacterData hero, ConfigManager configManager, PetConfigId pet) =>
        metrics.SendMetric(
            "Coreloop_EquipPet",
            () => [.. Hero(hero), ("petId", pet.ToCharacterId()), .. Standing(hero, configManager), .. OwnedPets(hero, configManager)]
        );

    /// <summary>
    /// The reward amounts are the caller's arguments, but Fragments and Essences are read from the
    /// hero when the lambda runs. Whether those balances include the reward thus depends on whether
    /// it was credited before that moment, so moving the call relative to the credit changes their
    /// meaning.
    /// </summary>
    public void SendArenaReward(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonCode,
        string rank,
        string tier,
        string rewardType,
        string rewardRank,
        string rewardTier,
        int bloodReward,
        int soulReward,
        int destructionEssence,
        int enduranceEssence,
        int sentinelEssence
    ) =>
        metrics.SendMetric(
            "Coreloop_ArenaReward",
            () =>
                [
                    .. Hero(hero),
                    MoneySpent(hero),
                    .. Highest(hero),
                    ("season_code", seasonCode),
                    Attack(hero, configManager),
                    ("rank", rank),
                    ("tier", tier),
                    ("reward_type", rewardType),
                    ("reward_rank", rewardRank),
                    ("reward_tier", rewardTier),
                    ("Blood_Reward", bloodReward),
                    ("Soul_Reward", soulReward),
                    ("Destruction_Essence", destructionEssence),
                    ("Endurance_Essence", enduranceEssence),
                    ("Sentinel_Essence", sentinelEssence),
                    Fragments(hero),
                    Essences(hero),
                    Hp(hero, configManager),
                    Defense(hero, configManager),
                    .. PetPower(hero, configManager),
                ]
        );

    /// <summary>
    /// Exactly seven days counts: a difference of 604,800 gives true and 604,799 gives false. Both
    /// times must be in seconds and the earlier one comes first; in the reverse order the
    /// difference is negative and the result false.
    /// </summary>
    public static bool CheckIfTimeDiffIsMoreThan7Days(long earlierSeconds, long laterSeconds) =>
        laterSeconds - earlierSeconds >= SecondsInWeek;

    /// <summary>
    /// Groups counts into three labels, tested from the top: 0 and negative numbers give "0_0", 3
    /// gives "1_4", and 5 gives "5_999". The last arm takes everything above 4, so 1200 gets
    /// "5_999" as well.
    /// </summary>
    public static string FormatCountRange(int count) =>
        count switch
        {
            <= 0 => "0_0",
            <= 4 => "1_4",
            _ => "5_999",
        };

    /// <summary>
    /// Common head of both gift code events. It uses the single HighestNodeValue parameter in place
    /// of the Highest block, and UserId takes no hero because it does not depend on the one passed
    /// in.
    /// </summary>
    private static Data GiftCode(MainCharacterData hero, string giftCode) =>
        [.. Hero(hero), MoneySpent(hero), HighestNodeValue(hero), ("giftcode", giftCode), UserId()];

    /// <summary>
    /// Common head of the view and click events for news; each caller appends its own fields after
    /// it, so the hero's figures are laid out alike in both.
    /// </summary>
    private static Data News(MainCharacterData hero, ConfigManager configManager) =>
        [
            .. Hero(hero),
            HighestNode(hero),
            Attack(hero, configManager),
            Defense(hero, configManager),
            .. PetPower(hero, configManager),
            Fragments(hero),
            Essences(hero),
            Hp(hero, configManager),
            MoneySpent(hero),
        ];

    /// <summary>
    /// Describes the item by type, rarity and visual id, all read from its config id, so the two
    /// events for new equipment cannot disagree about them.
    /// </summary>
    private static Data NewEquipment(MainCharacterData hero, EquipmentConfigId item, AddReason source) =>
        [
            .. Hero(hero),
            ("equipment_type", item.equipmentType),
            ("rarity", item.rarity),
            ("equipmentVisualId", item.visualId),
            ("source", source),
        ];

    /// <summary>
    /// Joins progress and possessions for the fragment and pet events; a change here alters all of
    /// them at once.
    /// </summary>
    private static Data Standing(MainCharacterData hero, ConfigManager configManager) =>
        [.. Highest(hero), .. Possessions(hero, configManager)];

    /// <summary>
    /// Places the caller's figures for the viewed pet between the hero's standing and the summary
    /// from OwnedPets, which is worked out anew from the inventory for each event.
    /// </summary>
    private static Data ViewedPet(
        MainCharacterData hero,
        ConfigManager configManager,
        PetConfigId pet,
        string petOwned,
        int petPower,
        int petLevel
    ) =>
        [
            .. Hero(hero),
            ("petId", pet.ToCharacterId()),
            .. Standing(hero, configManager),
            ("petOwned", petOwned),
            ("petPower", petPower),
            ("petLevel", petLevel),
            .. OwnedPets(hero, configManager),
        ];

    /// <summary>
    /// Summarises the collection by its size and by the pet with the highest main attack. Power,
    /// level and id all come from that one pet: with one pet of attack 500 at level 3 and another
    /// of attack 400 at level 9, the event says 500 and 3, not 9.
    /// </summary>
    private static Data OwnedPets(MainCharacterData hero, ConfigManager configManager)
    {
        var pets = hero.inventoryData.GetAllPetCollectData();
        // MaxBy gives null for an empty collection, which the fallbacks below turn into power 0,
        // level 0 and a null id. On equal attack the first pet in the list wins.
        var strongest = pets.MaxBy(pet => PetUtils.GetMainAttack(pet, configManager));
        return
        [
            ("numberPet", pets.Count),
            ("maxPetPower", strongest == null ? 0 : Numbers.ToInt(PetUtils.GetMainAttack(strongest, configManager))),
            ("maxPetLevel", strongest?.enhanceLevel ?? 0),
            ("maxPetID", strongest?.petConfigId.ToCharacterId()),
        ];
    }
}
