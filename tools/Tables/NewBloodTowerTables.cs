namespace Vitrail.Tables;

/// <summary>The monsters and rewards of the tower's rooms.</summary>
public sealed class NewBloodTowerTables : ITableGenerator
{
    private const int RoomOfOldGuard = 5, RoomOfGuard = BloodTowerFloors.RoomsOfFloor;
    private const int FirstEnemies = 5;

    /// <summary>
    /// In the order in which they join the climb. They are named, so that a new creature leaves the floors as players know them;
    /// one that is added here changes those from 18 on.
    /// </summary>
    private static readonly MonsterSpec[] Foes = Named(
        MonsterCatalog.Enemies,
        "Soot Footman", "Pane Guard", "Turncoat", "Ember Hopper", "Kiln Bat", "Brood Shell", "Glass Leech", "Candle Sister", "Organ Mortar", "Echo", "Lead Boar", "White Drummer",
        "Rust Priest"
    );

    /// <summary>One for each floor, and then again from the first.</summary>
    private static readonly MonsterSpec[] GuardsOfFloors = Named(
        MonsterCatalog.Guards,
        "The Foreman", "Twin Bellows", "The Glassblower", "Mother Carp", "The Needle", "The Unframed", "Thornking", "The Gargoyle", "The Archivist", "The Choir", "The Hand that Struck"
    );

    /// <summary>The tower from wall to wall, with room for the hero's entrance.</summary>
    private const int Left = -1, Right = 18;

    /// <summary>
    /// The number of buff types that a player can hold at once, on the first and the last floor. With fewer than six, all that can still grow
    /// may be on offer before the last room, and a redraw would bring the same again.
    /// </summary>
    private const int FirstBuffs = 6, MaxBuffs = 8;

    public const string Chest = "7001_1";
    private static readonly int[] RoomsWithChest = [3, 8];
    private static readonly int[] RefreshPrices = [10, 20, 40], KeyPrices = [30, 50, 80];

    private static readonly MonsterSpec[] Guards = [MonsterCatalog.CrackedSaint, .. MonsterCatalog.Guards];

    private readonly RewardList rewards = new();

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var places = (from floor in Enumerable.Range(1, BloodTowerFloors.Floors) from room in Enumerable.Range(1, BloodTowerFloors.RoomsOfFloor) select (floor, room)).ToArray();
        var floorRewardInfos = Enumerable.Range(1, BloodTowerFloors.Floors).ToDictionary(floor => $"{floor}", FloorReward);
        var roomRewardInfos = places.ToDictionary(place => $"{place.floor}_{place.room}", place => RoomReward(place.floor, place.room));
        foreach (var creature in MonsterCatalog.Enemies.Concat(Guards))
            yield return ($"Pictures/Boss/{creature.Id}", new { width = 128, height = 128, cut = new { figure = creature.Id } });
        yield return ("NewBloodTowerConfig", new
        {
            spawnInfos = places.SelectMany(place => Waves(place.floor, place.room)).ToDictionary(wave => wave.Key, wave => wave.Wave),
            floorRewardInfos,
            roomRewardInfos,
            rewardInfos = rewards.Rows((rewardId, rewardType, value, quantity) => new { rewardId, rewardType, value, quantity }),
            rankInfos = MonsterCatalog.Enemies.Concat(Guards).Concat(MonsterCatalog.Things.Where(thing => thing.Id == Chest)).ToDictionary(creature => creature.Id, creature => new
            {
                rank = RankOf(creature),
                isBoss = Guards.Contains(creature),
                type = Guards.Contains(creature) ? 3 : creature.HitsToKill >= 9 ? 2 : 1,
            }),
            refreshInfos = new { ads = new { refreshPerFloor = 1 }, soul = new { refreshPerFloor = RefreshPrices.Length } },
            refreshPrice = RefreshPrices.Index().ToDictionary(price => $"{price.Index + 1}", price => new { price = price.Item }),
            buffInfos = Enum.GetValues<BuffType>().ToDictionary(buff => $"{buff}", buff => new { buff = BuffTables.SkillOf(buff) }),
            ticketPrice = KeyPrices.Index().ToDictionary(price => $"{price.Index + 1}", price => new { price = price.Item }),
            commonInfos = new { buyLimitedTicket = new { value = KeyPrices.Length }, maxStoreTicket = new { value = 10 }, defaultReset = new { value = 3 } },
        });
    }

    /// <summary>The part of a wave that a creature takes: three blows are one point.</summary>
    private static double RankOf(MonsterSpec creature) => Math.Max(1, Math.Round(creature.HitsToKill / 3 * 2) / 2);

    private static IEnumerable<(string Key, object Wave)> Waves(int floor, int room)
    {
        var isGuarded = room is RoomOfOldGuard or RoomOfGuard;
        // The tower shows a room's first wave, so a guard's room has only that one.
        var waves = isGuarded ? 1 : room < RoomOfOldGuard ? 2 : 3;
        for (var wave = 1; wave <= waves; wave++)
        {
            var isLast = wave == waves;
            var foes = EnemiesOf(floor, room, wave);
            string[] enemies = [.. foes.Select(foe => foe.Id)];
            int[] limits = [.. foes.Select(foe => Math.Clamp((int)(12 / RankOf(foe)), 2, 6))];
            var points = 9 + 0.4 * floor + 0.3 * room;
            if (isLast && isGuarded)
            {
                var guard = GuardOf(room == RoomOfGuard ? floor : floor - 1);
                (enemies[2], limits[2]) = (guard.Id, 1);
                points = RankOf(guard) + points;
            }
            else if (isLast && RoomsWithChest.Contains(room)) (enemies[2], limits[2]) = (Chest, 1);
            yield return ($"{floor}_{room}_{wave}", new
            {
                floorId = floor,
                roomId = room,
                waveId = wave,
                rankPoint = Math.Round(points, 1),
                enemies = new { enemy1 = enemies[0], enemy2 = enemies[1], enemy3 = enemies[2] },
                limit = new { enemy1 = limits[0], enemy2 = limits[1], enemy3 = limits[2] },
                mapInfo = new { start = Left, end = Right },
                difficulty = BloodTowerFloors.DifficultyOf(floor),
                minSpawn = 2,
                maxSpawn = 3 + floor / 7,
                delaySpawn = 4,
                maxBuffType = Math.Clamp(4 + floor / 4, FirstBuffs, MaxBuffs),
            });
        }
    }

    /// <summary>Three kinds; every second floor a new one joins them.</summary>
    private static MonsterSpec[] EnemiesOf(int floor, int room, int wave)
    {
        var known = Math.Min(FirstEnemies + floor / 2, Foes.Length);
        var first = floor + 2 * room + wave;
        return [Foes[first % known], Foes[(first + 1) % known], Foes[(first + 3) % known]];
    }

    /// <summary>A boss of the adventure watches over each floor, and helps out in the middle of the next.</summary>
    private static MonsterSpec GuardOf(int floor) =>
        floor == 0 ? MonsterCatalog.CrackedSaint : GuardsOfFloors[(floor - 1) % GuardsOfFloors.Length];

    private static MonsterSpec[] Named(MonsterSpec[] creatures, params string[] names) => Array.ConvertAll(names, name => creatures.Single(creature => creature.Name == name));

    private object FloorReward(int floor)
    {
        var find = FindOf(floor);
        return new
        {
            floorId = floor,
            sweepRewards = rewards.IdsOf(Blood(floor, 4), ShopItems.Nectar(50 + 10 * floor), ShopItems.Oculus(1), ShopItems.Essence(find, 4)),
            firstRewards = rewards.IdsOf(ShopItems.Soul(30 + 5 * floor), ShopItems.GoldenCard(1 + floor / 5), ShopItems.Piece(find + 1)),
            recommendedCP = ProgressionCurve.Power(BloodTowerFloors.BattleOf(floor, 1)),
        };
    }

    private object RoomReward(int floor, int room)
    {
        var find = FindOf(floor);
        var first = room switch
        {
            RoomOfOldGuard => ShopItems.VantleTicket(1 + floor / 10),
            RoomOfGuard => ShopItems.Oculus(1 + floor / 5),
            _ => Blood(floor, 1),
        };
        return new
        {
            floorId = floor,
            roomId = room,
            firstRewards = rewards.IdsOf(first),
            obtainRewards = rewards.IdsOf(Blood(floor, 1), ShopItems.Nectar(10 + 2 * floor), ShopItems.Essence(find, 1 + room / 5), ShopItems.Piece(find)),
            obtainRate = room == RoomOfGuard ? new[] { 1, 1, 1, 0.5 } : room == RoomOfOldGuard ? [1, 1, 0.5, 0.2] : RoomsWithChest.Contains(room) ? [1, 1, 1, 0.15] : [1, 0.5, 0.2, 0.05],
        };
    }

    private static ShopItem Blood(int floor, double battles) => ShopItems.Blood(ProgressionCurve.Blood(BloodTowerFloors.BattleOf(floor, 1), battles));

    /// <summary>What the adventure's monsters leave behind where it is as hard.</summary>
    private static Rarity FindOf(int floor)
    {
        var place = ProgressionCurve.PlaceOf((int)BloodTowerFloors.BattleOf(floor, 1));
        return DungeonTables.FindOf(place.Difficulty, place.MapId);
    }
}
