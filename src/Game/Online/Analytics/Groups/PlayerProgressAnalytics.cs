/*
 * Builds the parameter lists for events on dungeon wins, deaths and tutorial steps, and hands them
 * to Metrics under fixed event names. The lists sit in lambdas, so what is taken from the hero is
 * read when Metrics runs the lambda, while plain numbers such as the battle time are fixed at the
 * call. Shared blocks such as Hero, Highest and Node come from ParameterBlocks; TutorialStep and
 * Items hold lists that two methods have in common, and the Format helpers pack an item into one
 * string. SendWinItems returns its list instead of passing it to Metrics, and FindRange is a
 * separate calculation that touches no event.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about tutorial steps and progress in the adventure.</summary>
public sealed class PlayerProgressAnalytics(Metrics metrics)
{
    /// <summary>
    /// Id and level come from the pet passed in, not from a lookup on the hero, and are read when
    /// the lambda runs.
    /// </summary>
    public void QueueHighestPetLevel(MainCharacterData hero, PetCollectData pet, DungeonId dungeonId) =>
        metrics.QueueMetric(
            "PlayerProgress_HighestPetLevel",
            () =>
                [
                    .. Hero(hero),
                    ("petId", pet.petConfigId.ToCharacterId()),
                    ("petLevel", pet.enhanceLevel),
                    Node(dungeonId),
                    NodeValue(dungeonId),
                    .. Highest(hero),
                ]
        );

    /// <summary>
    /// Takes only HighestNode, where the events before and after it spread the whole Highest block.
    /// </summary>
    public void QueueFirstTimeReward(MainCharacterData hero, DungeonId dungeonId) =>
        metrics.QueueMetric(
            "PlayerProgress_GetFirstTimeReward",
            () => [.. Hero(hero), Node(dungeonId), HighestNode(hero), NodeValue(dungeonId)]
        );

    /// <summary>
    /// Weapons are packed as label_rarity_level_style and the other slots as label_rarity_level. An
    /// empty slot still gets its key, with -1 for the missing parts, so the equipment keys are the
    /// same whatever the hero wears.
    /// </summary>
    public void QueueWinNodeFirstTime(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int battleTime,
        int tryCount
    ) =>
        metrics.QueueMetric(
            "PlayerProgress_WinNodeFirstTime",
            () =>
                [
                    .. Hero(hero),
                    Node(dungeonId),
                    ("battle_time", battleTime),
                    ("try_count", tryCount),
                    .. Highest(hero),
                    NodeValue(dungeonId),
                    ("mainWeapon", FormatWeapon("MainWeapon", EquipmentUtils.GetMainWeapon(hero), hero, configManager)),
                    ("subWeapon", FormatWeapon("SubWeapon", EquipmentUtils.GetSubWeapon(hero), hero, configManager)),
                    ("helmet", FormatSlot("Helmet", hero, EquipmentType.Helmet)),
                    ("chest", FormatSlot("Chest", hero, EquipmentType.ChestArmor)),
                    ("pant", FormatSlot("Pant", hero, EquipmentType.Pant)),
                    ("amulet", FormatSlot("Amulet", hero, EquipmentType.Amulet)),
                    ("ring", FormatSlot("Ring", hero, EquipmentType.Ring)),
                    Catalysts(hero),
                    Essences(hero),
                ]
        );

    /// <summary>
    /// Damage, remaining health, blood and the counters are the caller's figures, while stats,
    /// fragments and essences are worked out from the hero. A null attacker is passed on as it is,
    /// with its key still present.
    /// </summary>
    public void SendDieNode(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int battleTime,
        CharacterId? attacker,
        int damageTaken,
        int remainHp,
        int bloodDrop,
        int tryCount,
        int deathCount
    ) =>
        metrics.SendMetric(
            "PlayerProgress_DieNode",
            () =>
                [
                    .. Hero(hero),
                    Node(dungeonId),
                    ("battle_time", battleTime),
                    ("attacker", attacker),
                    HighestNode(hero),
                    NodeValue(dungeonId),
                    Fragments(hero),
                    Essences(hero),
                    .. Stats(hero, configManager),
                    ("damage_taken", damageTaken),
                    ("remain_hp", remainHp),
                    ("blood_drop", bloodDrop),
                    .. PetPower(hero, configManager),
                    ("try_count", tryCount),
                    ("death_count", deathCount),
                ]
        );

    /// <summary>
    /// Lists attack, defense and health one by one instead of spreading Stats. Gear is given by
    /// name here, while Items takes the power from the same AchievementUtils lookups. The pet id is
    /// interpolated, so the parameter holds text whatever type CollectId has.
    /// </summary>
    public void SendDieMatch(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int remainHp,
        int battleTime,
        int tryCount
    ) =>
        metrics.SendMetric(
            "PlayerProgress_DieMatch",
            () =>
                [
                    .. Hero(hero),
                    ("mode", dungeonId.GetDungeonMode()),
                    Attack(hero, configManager),
                    Defense(hero, configManager),
                    Hp(hero, configManager),
                    ("remain_hp", remainHp),
                    ("match_value", dungeonId.GetMatchValue()),
                    ("battle_time", battleTime),
                    ("try_count", tryCount),
                    ("aeon_level", AchievementUtils.GetPetInfo(hero).Level),
                    ("aeon_id", $"{AchievementUtils.GetPetInfo(hero).CollectId}"),
                    ("weapon", AchievementUtils.GetNameAndPowerOfEquipment(hero, configManager, EquipmentType.Weapon).Name),
                    ("sub_weapon", AchievementUtils.GetNameAndPowerOfSubWeapon(hero, configManager).Name),
                    ("ring_skill_id", AchievementUtils.GetAllNameSkillAttachEquipment(hero, configManager, EquipmentType.Ring)),
                    ("amulet_skill_id", AchievementUtils.GetAllNameSkillAttachEquipment(hero, configManager, EquipmentType.Amulet)),
                ]
        );

    /// <summary>
    /// Shares Items with SendWinItems, so a key added there shows up in both records.
    /// </summary>
    public void SendDieItems(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int tryCount,
        int bloodDrop,
        bool resurrected
    ) => metrics.SendMetric("PlayerProgress_DieItems", () => Items(hero, configManager, dungeonId, tryCount, bloodDrop, resurrected));

    /// <summary>Only builds the record: this event has no key and reaches no receiver.</summary>
    public Data SendWinItems(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int tryCount,
        int bloodDrop,
        bool resurrected
    ) => [.. Items(hero, configManager, dungeonId, tryCount, bloodDrop, resurrected)];

    /// <param name="step">"Step_" and the name of the stage.</param>
    public void SendTutorial(MainCharacterData hero, string step, int stepSeconds, int tutorialSeconds) =>
        metrics.SendMetric("PlayerProgress_Tutorial", () => TutorialStep(hero, step, stepSeconds, tutorialSeconds));

    /// <summary>
    /// Carries the same parameters as the event above; only the event name tells a skipped step
    /// from a finished one.
    /// </summary>
    public void SendSkipTutorial(MainCharacterData hero, string step, int stepSeconds, int tutorialSeconds) =>
        metrics.SendMetric("PlayerProgress_SkipTutorial", () => TutorialStep(hero, step, stepSeconds, tutorialSeconds));

    /// <summary>
    /// The three combat tutorial events carry the step alone, with no hero block, so they can be
    /// sent without hero data.
    /// </summary>
    public void SendCombatTutorialStart(string step) => metrics.SendMetric("tutorial_combat_start", () => [("step", step)]);

    public void SendCombatTutorialEnd(string step) => metrics.SendMetric("tutorial_combat_end", () => [("step", step)]);

    public void SendCombatTutorialSkip(string step) => metrics.SendMetric("tutorial_combat_skip", () => [("step", step)]);

    /// <summary>
    /// The node is the one the caller names, unlike the upgrade and merge events below, which
    /// derive it from the hero's highest dungeon.
    /// </summary>
    public void SendTutorialNextNode(DungeonId dungeonId) => metrics.SendMetric("tutorial_node_next", () => [Node(dungeonId)]);

    /// <summary>
    /// No dungeon is passed in: the node is that of HighestDungeon(hero), so it shows how far the
    /// hero has got.
    /// </summary>
    public void SendTutorialUpgradeStart(MainCharacterData hero) =>
        metrics.SendMetric("tutorial_upgrade_start", () => [Node(HighestDungeon(hero))]);

    public void SendTutorialUpgradeScreen(MainCharacterData hero) =>
        metrics.SendMetric("tutorial_upgrade_screen", () => [Node(HighestDungeon(hero))]);

    public void SendTutorialUpgradeClick(MainCharacterData hero, string step) =>
        metrics.SendMetric("tutorial_upgrade_click", () => [("step", step), Node(HighestDungeon(hero))]);

    public void SendTutorialMergeClick(MainCharacterData hero, string step) =>
        metrics.SendMetric("tutorial_merge_click", () => [("step", step), Node(HighestDungeon(hero))]);

    public void SendTutorialPlayAdventure(string step) => metrics.SendMetric("tutorial_adventure", () => [("step", step)]);

    public void SendTutorialAdventureFinishMap(string step) => metrics.SendMetric("tutorial_adventure_finish_map", () => [("step", step)]);

    /// <summary>The bucket that holds the value, counted from <paramref name="min"/>; the last one when none does.</summary>
    public static (int Lower, int Upper) FindRange(int value, int min, int max, int step)
    {
        // A span shorter than one step is a single bucket, returned whole and without looking at
        // the value: min 0, max 5 and step 10 give (0, 5).
        if (max - min < step)
            return (min, max);
        // Walks up bucket by bucket, and needs a positive step to advance. Both ends count as
        // inside, so a shared edge belongs to the lower bucket: with min 0, max 25 and step 10,
        // the value 10 gives (0, 10) and 11 gives (10, 20). A value below min matches no bucket
        // and so ends in the last one, just like a value above max.
        var lower = min;
        while (lower + step < max && (value < lower || value > lower + step))
            lower += step;
        // The last bucket may be narrower than a step, so its upper end is cut at max: in the same
        // example 23 gives (20, 25), not (20, 30).
        return (lower, Math.Min(lower + step, max));
    }

    /// <summary>
    /// Both times are in the caller's hands; nothing is measured or checked here.
    /// </summary>
    private static Data TutorialStep(MainCharacterData hero, string step, int stepSeconds, int tutorialSeconds) =>
        [.. Hero(hero), MoneySpent(hero), .. Highest(hero), ("step", step), ("step_time", stepSeconds), ("tutorial_time", tutorialSeconds)];

    /// <summary>
    /// Begins with ShortHero rather than Hero. The key strings are what receivers see and differ
    /// from the slot names in places: boosts_power holds the power of the Pant slot. The sub weapon
    /// needs its own lookup because it is not fetched by an EquipmentType.
    /// </summary>
    private static Data Items(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int tryCount,
        int bloodDrop,
        bool resurrected
    ) =>
        [
            .. ShortHero(hero),
            ("mode", dungeonId.GetDungeonMode()),
            ("match_value", dungeonId.GetMatchValue()),
            ("try_count", tryCount),
            ("weapon_power", Power(hero, configManager, EquipmentType.Weapon)),
            ("sub_weapon_power", AchievementUtils.GetNameAndPowerOfSubWeapon(hero, configManager).Power),
            ("chest_power", Power(hero, configManager, EquipmentType.ChestArmor)),
            ("helm_power", Power(hero, configManager, EquipmentType.Helmet)),
            ("boosts_power", Power(hero, configManager, EquipmentType.Pant)),
            ("amulet_power", Power(hero, configManager, EquipmentType.Amulet)),
            ("ring_power", Power(hero, configManager, EquipmentType.Ring)),
            ("blood_drop", bloodDrop),
            ("resurect", resurrected),
        ];

    private static int Power(MainCharacterData hero, ConfigManager configManager, EquipmentType slot) =>
        AchievementUtils.GetNameAndPowerOfEquipment(hero, configManager, slot).Power;

    /// <summary>
    /// The name is only the label in the text; the slot alone decides which item is looked up, so
    /// the two must be kept in step by the caller.
    /// </summary>
    private static string FormatSlot(string name, MainCharacterData hero, EquipmentType slot) =>
        FormatItem(name, EquipmentUtils.GetEquippedEquipment(hero, slot));

    /// <summary>
    /// Rarity is written as its enum number, so renumbering Rarity changes the output. An item of
    /// rarity number 3 at level 12 under the label Ring gives Ring_3_12, and no item gives
    /// Ring_-1_-1.
    /// </summary>
    private static string FormatItem(string name, EquipmentCollectData? item) =>
        item == null ? $"{name}_-1_-1" : $"{name}_{(int)item.equipmentConfigId.rarity}_{item.enhanceLevel}";

    /// <summary>
    /// Adds the style as a fourth part, so a missing main weapon gives MainWeapon_-1_-1_-1.
    /// </summary>
    private static string FormatWeapon(string name, EquipmentCollectData? weapon, MainCharacterData hero, ConfigManager configManager)
    {
        // The null check must come first, since the lookup reads the weapon's config id. The style
        // also depends on the hero's character, not on the weapon alone.
        var style = weapon == null ? -1 : EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, hero.CharacterId(), configManager);
        return $"{FormatItem(name, weapon)}_{style}";
    }
}
