/*
 * Builds the three tables about battles: what each dungeon is, what the first win pays, and what
 * collected stars pay. Battle records come from the adventure and then from the other modes, and
 * each is projected into an anonymous row for its table. Place in the combined list gives a battle
 * its numeric id, while its text id is the dictionary key, so both the order and the uniqueness of
 * battles matter. Strength drives the experience, blood and recommended power of a row, and Beyond
 * only the scale of its monsters' stats. Loot is defined for maps 4 to 7 alone, and other battles
 * get null there.
 */
namespace Vitrail.Tables;

/// <summary>Every battle: the adventure, the prologue, the practice room, the yard, the boss mode and the tower.</summary>
public sealed class DungeonTables : ITableGenerator
{
    /// <summary>Every battle of the adventure has as many stages; in the last one waits the boss, where there is one.</summary>
    private const int StagesOfBattle = 3;

    /// <summary>Battles of the adventure that end with a boss, by map and node.</summary>
    private static readonly HashSet<(int Map, int Node)> BossNodes =
        [(4, 6), (4, 13), (4, 20), (5, 7), (5, 10), (5, 14), (5, 20), (6, 8), (6, 14), (6, 20), (7, 6), (7, 13), (7, 20)];

    /// <summary>What monsters leave behind, by difficulty and map: mostly one rarity, sometimes the next.</summary>
    private static readonly Rarity[][] Finds =
    [
        [Rarity.Common, Rarity.Common, Rarity.Uncommon, Rarity.Uncommon],
        [Rarity.Magic, Rarity.Magic, Rarity.Magic, Rarity.Magic],
        [Rarity.Rare, Rarity.Rare, Rarity.Rare, Rarity.Rare],
        [Rarity.Rare, Rarity.Legendary, Rarity.Legendary, Rarity.Legendary],
    ];

    /// <summary>Winning it starts the tutorial for merging breastplates and enhancing the result, which needs essence.</summary>
    private const string BattleBeforeForge = "4_4_Normal";

    /// <summary>The first battle is fought with an Ultimate weapon; with this bonus a footman survives two blows but not a skill.</summary>
    private const double LentWeaponAdvantage = 6;

    /// <summary>
    /// Enum.GetValues sorts by numeric value, so this order decides which ids each difficulty gets.
    /// The values also index the rows of Finds.
    /// </summary>
    private static readonly Difficulty[] Difficulties = Enum.GetValues<Difficulty>();

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // Position plus one becomes the numeric id. A battle inserted in the middle renumbers all
        // after it; with the adventure in front, changes elsewhere leave its ids alone.
        Battle[] battles = [.. Adventure(), .. Elsewhere()];
        // Objectives are numbered before they are filtered, so a battle has the same id here as in
        // dungeons. Stages count from 1: battle 2 of map 0 gets KillAllEnemy.1 and KillAllEnemy.2.
        yield return ("DungeonConfig", new
        {
            dungeons = battles.Index().ToDictionary(battle => battle.Item.Id, battle => Node(battle.Index + 1, battle.Item)),
            dungeonObjectives = battles.Index().Where(battle => battle.Item.Map.IsAdventure()).ToDictionary(battle => battle.Item.Id, battle => new
            {
                id = battle.Index + 1,
                mapId = battle.Item.Map,
                nodeId = battle.Item.Node,
                difficulty = battle.Item.Difficulty,
                objectives = Enumerable.Range(1, battle.Item switch { { Map: 0, Node: 2 } => 2, { Map: 0 } => 1, _ => StagesOfBattle }).Select(stage => $"{GoalType.KillAllEnemy}.{stage}"),
            }),
        });
        // Only the adventure can go through FirstReward, because a boss there looks up its find by
        // map.
        yield return ("DungeonFirstTimeRewardConfig", new { rewards = Adventure().ToDictionary(battle => battle.Id, FirstReward) });
        yield return ("RewardStarProgressConfig", new { rewards = StarRewards().ToDictionary(reward => reward.Key, reward => reward.Reward) });
    }

    /// <summary>
    /// Difficulty is the outermost loop, so ids run through all maps of one difficulty before the
    /// next begins.
    /// </summary>
    private static IEnumerable<Battle> Adventure() =>
        from difficulty in Difficulties
        from map in ProgressionCurve.Maps
        from node in Enumerable.Range(1, ProgressionCurve.BattlesInMap)
        select new Battle(map, node, difficulty)
        {
            Place = SpawnerTables.PlaceOf(map, node),
            Strength = ProgressionCurve.Battle(difficulty, map, node),
            Beyond = ProgressionCurve.BeyondChapterStart(ProgressionCurve.Battle(difficulty, map, node)),
        };

    private static IEnumerable<Battle> Elsewhere()
    {
        // Strength keeps its default of 1 here, so the lent weapon raises only the monsters' scale
        // and not the recommended power.
        yield return new(0, 2, Difficulty.Normal) { Place = SpawnerTables.PlaceOf(0, 2), Beyond = LentWeaponAdvantage };
        yield return new(0, 3, Difficulty.Normal) { Place = SpawnerTables.PlaceOf(0, 3) };
        for (var node = 0; node <= 2; node++) yield return new(99, node, Difficulty.Normal) { Place = SpawnerTables.PlaceOf(99, node) };
        // Chapels count from 1 but the bosses from 0, so Chapel1 takes Bosses[0]. The catalog
        // needs at least BossModeMaps bosses.
        foreach (var difficulty in Difficulties)
            for (var chapel = 1; chapel <= MonsterTables.BossModeMaps; chapel++)
                yield return new(100, chapel, difficulty) { Place = $"Chapel{chapel}", Strength = MonsterTables.BossModeBattle(difficulty, MonsterCatalog.Bosses[chapel - 1], 1) };
        for (var floor = 1; floor <= BloodTowerFloors.Floors; floor++)
        {
            for (var room = 1; room <= BloodTowerFloors.RoomsOfFloor; room++)
            {
                var difficulty = BloodTowerFloors.DifficultyOf(floor);
                var strength = BloodTowerFloors.BattleOf(floor, room);
                // Floor and room share one node number: floor 3, room 2 is 302, which stays unique
                // while a floor has fewer than 100 rooms. Beyond is the extra attack as a share of
                // the difficulty's base battle: 1.5 times its attack gives 0.5, an equal one 0.
                yield return new(1000, floor * 100 + room, difficulty)
                {
                    Place = "RedSpire",
                    Strength = strength,
                    Beyond = ProgressionCurve.Attack(strength) / ProgressionCurve.Attack(BloodTowerFloors.BattleOf(difficulty)) - 1,
                };
            }
        }
    }

    private static object Node(int id, Battle battle)
    {
        var isAdventure = battle.Map is >= 4 and <= 7;
        // Common is a mere filler outside the adventure. The arguments of Only and Each are
        // evaluated even when the result is null, so a valid rarity is needed, and FindOf would
        // fail on those maps.
        var find = isAdventure ? FindOf(battle) : Rarity.Common;

        // Each chapter recommends the armour of one of the five sets.
        var set = (int)(battle.Strength - 1) / ProgressionCurve.BattlesInChapter % EquipmentCatalog.Sets.Length + 1;
        // Chance, id and maximum of a drop are parallel arrays and must keep equal lengths. For
        // equipment, the first entry is the usual find and the second one rarity above it,
        // likelier from a boss.
        return new
        {
            id,
            mapId = battle.Map,
            nodeId = battle.Node,
            difficulty = battle.Difficulty,
            camera = IsBoss(battle) ? $"{battle.Place}Boss" : battle.Place,
            spawner = SpawnerOf(battle),
            terrain = battle.Place,
            terrainCollider = battle.Place,
            exp = Only(ExperienceCurve.OfBattle((int)battle.Strength)),
            blood = Only(ProgressionCurve.Blood(battle.Strength)),
            timeThreshold = IsBoss(battle) ? 180 : 120,
            hpThreshold = 0.5,
            equipmentDropChance = Each(0.35, IsBoss(battle) ? 0.4 : 0.06),
            equipmentId = Each(RewardIds.AnyPiece(find), RewardIds.AnyPiece(find + 1)),
            maxEquipmentDrop = Each(1, 1),
            essenseDropChance = Each(0.95),
            essenseId = Each(RewardIds.Essence(EssenceRewardType.AllNew)),
            maxEssenseDrop = Each(EquipmentBalance.EssenceFor(find, 4)),
            fragmentDropChance = Each(0.5),
            fragmentId = Each(RewardIds.Fragments(RewardIds.AnyPiece(find + 1))),
            maxFragmentDrop = Each(2),
            bonusEquipment = Each(EquipmentCatalog.OfSet(EquipmentType.Helmet, set), EquipmentCatalog.OfSet(EquipmentType.ChestArmor, set)),
            bonusStatType = Each(nameof(StatsType.BloodShardBonus), nameof(StatsType.ExpBonus)),
            bonusEquipmentType = Each(nameof(EquipmentType.Helmet), nameof(EquipmentType.ChestArmor)),
            bonusAmount = Each(0.1, 0.1),
            costStamina = Only(5 + (int)battle.Difficulty),
            recommendedCP = ProgressionCurve.Power(battle.Strength),
            statsScale = ProgressionCurve.StatsScale(battle.Beyond),
        };

        int? Only(int value) => isAdventure ? value : null;
        object[]? Each(params object[] values) => isAdventure ? values : null;
    }

    /// <summary>
    /// Difficulty plays no part, so a boss node is one on all difficulties. Chapels are not listed,
    /// and so get the plain camera and the shorter time threshold.
    /// </summary>
    private static bool IsBoss(Battle battle) => BossNodes.Contains((battle.Map, battle.Node));

    private static Rarity FindOf(Battle battle) => FindOf(battle.Difficulty, battle.Map);

    /// <summary>
    /// Columns start at map 4, so map 6 reads column 2. A map outside 4 to 7 throws.
    /// </summary>
    public static Rarity FindOf(Difficulty difficulty, int map) => Finds[(int)difficulty][map - 4];

    /// <summary>All difficulties share their spawners, but the first and the last boss of the Ember Quarter change places after Normal.</summary>
    private static string SpawnerOf(Battle battle) =>
        battle is { Map: 4, Node: 6 or 20, Difficulty: > Difficulty.Normal } ? $"Node{battle.Node}Hard" : battle.Map is 100 or 1000 ? "" : $"Node{battle.Node}";

    /// <summary>The last reward is given again for a video, with its value multiplied: it has to be an amount, never an id.</summary>
    private static object FirstReward(Battle battle)
    {
        var isBoss = IsBoss(battle);
        var blood = ProgressionCurve.Blood(battle.Strength, battles: 2);
        // Bosses give 30, 40, 50 or 60 for difficulty values 0 to 3.
        var soul = isBoss ? 30 + 10 * (int)battle.Difficulty : 5;
        (int Value, int Quantity)? special = isBoss ? (RewardIds.AnyPiece(FindOf(battle) + 1), 1)
            : battle.Id == BattleBeforeForge ? (RewardIds.Essence(EssenceRewardType.Def), EquipmentBalance.EssenceFor(Rarity.Uncommon, 5))
            : null;
        // The three arrays are parallel, with blood last because the last reward is the one
        // multiplied. A special reward goes in front, with an id as its value and the count in
        // quantity; soul and blood carry their amount as value and a quantity of 1.
        return new
        {
            mapId = battle.Map,
            nodeId = battle.Node,
            difficulty = battle.Difficulty,
            rewardType = special == null ? new[] { ItemType.Soul, ItemType.Blood } : [ItemType.Obscure, ItemType.Soul, ItemType.Blood],
            value = special is { } good ? new[] { good.Value, soul, blood } : [soul, blood],
            quantity = special == null ? new[] { 1, 1 } : [special.Value.Quantity, 1, 1],
            previewReward = special == null ? 0 : 1,
            adsMultiple = 2,
        };
    }

    /// <summary>
    /// Both chapters of a map pay the same, as the chapter enters only the key, such as 4_1_Normal.
    /// The cast to object is needed because a sequence of tuples does not convert from the
    /// anonymous type.
    /// </summary>
    private static IEnumerable<(string Key, object Reward)> StarRewards() =>
        from difficulty in Difficulties
        from map in ProgressionCurve.Maps
        from chapter in new[] { 1, 2 }
        let worth = 1 + (int)difficulty
        select ($"{map}_{chapter}_{difficulty}", (object)new
        {
            // Worth runs from 1 to 4, so this is 20 to 80 soul. Amounts have id 0; only the
            // equipment names a piece.
            trigger10 = new { id = 0, itemType = ItemType.Soul, value = 20 * worth },
            trigger20 = new { id = 0, itemType = ItemType.GoldenCard, value = worth },
            trigger30 = new { id = RewardIds.AnyPiece(FindOf(difficulty, map) + 1), itemType = ItemType.RandomEquipment, value = 1 },
        });

    private sealed record Battle(int Map, int Node, Difficulty Difficulty)
    {
        public required string Place { get; init; }

        /// <summary>The adventure's battle that it is as hard as.</summary>
        public double Strength { get; init; } = 1;

        /// <summary>What its monsters have on top of their rows.</summary>
        public double Beyond { get; init; }
        /// <summary>
        /// Duplicates make ToDictionary throw. BattleBeforeForge is compared with this text, so a
        /// new format has to be applied there too, or its essence silently disappears.
        /// </summary>
        public string Id => $"{Map}_{Node}_{Difficulty}";
    }
}
