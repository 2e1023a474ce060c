/*
 * Builds single parameters, and blocks of several, from the hero's current state. The small
 * methods return one Parameter, mostly through the implicit conversion from a pair of name and
 * value, which picks the kind from the value's type; the larger blocks splice these together.
 * MetricsUtils.AddDefaultParam assembles its levels from the same parts, so renaming a parameter
 * here renames it there too. Nothing is cached: each call reads the hero again.
 */
namespace Vitrail.Online.Analytics;

/// <summary>The parameters that several events share, read from the hero when the event is built.</summary>
internal static class ParameterBlocks
{
    private const int SecondsInMinute = 60;

    public static Data Type1(MainCharacterData hero, ConfigManager configManager) =>
        new DefaultData(DefaultDataType.Type1, hero, configManager);

    public static Data Type2(MainCharacterData hero, ConfigManager configManager) =>
        new DefaultData(DefaultDataType.Type2, hero, configManager);

    public static Data Type3(MainCharacterData hero, ConfigManager configManager) =>
        new DefaultData(DefaultDataType.Type3, hero, configManager);

    /// <summary>
    /// Unlike the default parameters of MetricsUtils, this block gives the playing time in seconds
    /// and has neither the user id nor the highest node.
    /// </summary>
    public static Data Hero(MainCharacterData hero) => [.. ShortHero(hero), .. Wallet(hero), PlaySeconds(hero)];

    public static Data ShortHero(MainCharacterData hero) => [HeroId(hero), HeroLevel(hero)];

    public static Data Wallet(MainCharacterData hero) => [("blood", hero.GetBlood()), ("soul", hero.GetSoul())];

    public static Data Highest(MainCharacterData hero) => [HighestNode(hero), HighestNodeValue(hero)];

    public static Data Stats(MainCharacterData hero, ConfigManager configManager)
    {
        // The tuple arrives as attack, defense, hp, while the block lists hp before defense. Keep
        // the names matched when changing either order.
        var (attack, defense, hp) = StatUtils.GetFinalStats(hero, configManager);
        return [("attack", Numbers.ToInt(attack)), ("hp", Numbers.ToInt(hp)), ("defense", Numbers.ToInt(defense))];
    }

    public static Data Possessions(MainCharacterData hero, ConfigManager configManager) =>
        [Fragments(hero), Essences(hero), .. Stats(hero, configManager), .. PetPower(hero, configManager)];

    /// <summary>Names the pet by its number in the inventory, "no" without one.</summary>
    public static Data PetPower(MainCharacterData hero, ConfigManager configManager)
    {
        // The power comes first in this tuple and the id second, the reverse of the order in which
        // they are sent.
        var (power, id) = AchievementUtils.GetPetInfo(hero, configManager);
        return [("aeon_id", id), ("aeon_power", power)];
    }

    /// <summary>Names the pet by its kind, "null" without one.</summary>
    public static Data PetLevel(MainCharacterData hero) =>
        [("aeon_id", PetUtils.GetPetIdForTracking(hero)), ("aeon_level", PetUtils.GetPetLevelForTracking(hero))];

    /// <summary>
    /// The smaller play style goes first, so a pair gives the same type whichever way round it is
    /// passed: 3 and 1 become "1_3", as do 1 and 3.
    /// </summary>
    public static Data WeaponPair(MainCharacterData hero, int playStyle1, int playStyle2) =>
        [.. Hero(hero), ("type", $"{Math.Min(playStyle1, playStyle2)}_{Math.Max(playStyle1, playStyle2)}"), .. Highest(hero)];

    /// <summary>
    /// Without a user id the parameter is still sent, as text with a null value, because the
    /// conversion treats null as text.
    /// </summary>
    public static Parameter UserId() => ("game_user_id", StaticDataRunTime.HasUserId() ? StaticDataRunTime.GetUserId() : null);

    /// <summary>
    /// Calls the constructor directly because the conversion from a pair would mark a long as an
    /// integer, and this id has to go out as text.
    /// </summary>
    public static Parameter HeroId(MainCharacterData hero) => new("heroId", ParameterKind.Text, (long)hero.groupId);

    public static Parameter HeroLevel(MainCharacterData hero) => ("heroLevel", Numbers.ToInt(hero.level));

    public static Parameter PlaySeconds(MainCharacterData hero) => ("playTime", hero.playTime);

    /// <summary>
    /// Has the same name as PlaySeconds but another unit: 120 seconds are sent as 2 here and as 120
    /// there. Swapping the two changes the meaning of "playTime" without any error.
    /// </summary>
    public static Parameter PlayMinutes(MainCharacterData hero) => ("playTime", hero.playTime / SecondsInMinute);

    public static Parameter MoneySpent(MainCharacterData hero) => ("realMoneySpend", hero.realMoneySpend);

    public static Parameter Attack(MainCharacterData hero, ConfigManager configManager) =>
        ("attack", Numbers.ToInt(StatUtils.GetFinalAtk(hero, configManager)));

    public static Parameter Hp(MainCharacterData hero, ConfigManager configManager) =>
        ("hp", Numbers.ToInt(StatUtils.GetFinalHp(hero, configManager)));

    public static Parameter Defense(MainCharacterData hero, ConfigManager configManager) =>
        ("defense", Numbers.ToInt(StatUtils.GetFinalDef(hero, configManager)));

    public static Parameter Fragments(MainCharacterData hero) =>
        ("fragment_quantity", hero.inventoryData.GetAllEquipmentFragmentCollectDataToString());

    public static Parameter Essences(MainCharacterData hero, string name = "essence_quantity") =>
        (name, hero.inventoryData.GetAllEquipmentEssenceCollectDataToString());

    public static Parameter Catalysts(MainCharacterData hero) =>
        ("catalyst", hero.inventoryData.GetAllEquipmentCatalystCollectDataToString());

    /// <summary>
    /// A null id gives a parameter with a null value, so the name is present even when there is no
    /// node.
    /// </summary>
    public static Parameter Node(DungeonId? id, string name = "node") => (name, id?.GetMatchValue());

    /// <summary>
    /// The null check has to come before the call, since FormatNodeValue reads the members of the
    /// id.
    /// </summary>
    public static Parameter NodeValue(DungeonId? id, string name = "node_value") =>
        (name, id == null ? null : MetricsUtils.FormatNodeValue(id));

    public static Parameter HighestNode(MainCharacterData hero) => Node(HighestDungeon(hero), "highestNode");

    public static Parameter HighestNodeValue(MainCharacterData hero) => NodeValue(HighestDungeon(hero), "highest_node_value");

    /// <summary>
    /// Null when the world map has no playable node. HighestNode and HighestNodeValue pass that on
    /// as a null value, so the other parameters of the event are still sent.
    /// </summary>
    public static DungeonId? HighestDungeon(MainCharacterData hero) => hero.worldMapData.GetHighestNodePlayable()?.dungeonId;
}
