namespace Vitrail.Tables;

/// <summary>The nine boss maps: twenty levels in each difficulty, against four bosses per season.</summary>
public sealed class NewBossModeTables : ITableGenerator
{
    private const int Levels = 20, LevelsOfBoss = 5, BossesOfSeason = Levels / LevelsOfBoss;

    /// <summary>The hero starts at 5.</summary>
    private const int PlaceOfBoss = 13;

    private static readonly int[] SealPrices = [30, 50, 80];

    /// <summary>A trial's id is the type of the essence and the catalyst that it pays; the lists of where these are found rely on it.</summary>
    private static readonly (string Name, BundleArt Art, ShopItem Token)[] Trials =
    [
        ("ATK", new("7a3a2f", "ff8f3a", "swords", "flame", "flame", "essence:e2592f", "flux:e2592f"), ShopItems.VantleTicket(1)),
        ("DEF", new("2f5d7a", "5fc9e8", "shield", "helmet", "armour", "essence:3f86d8", "flux:3f86d8"), ShopItems.GoldenCard(1)),
        ("HP", new("2f6a4a", "9fd08a", "heart", "amulet", "ring", "essence:4fa86a", "flux:4fa86a"), ShopItems.WingToken(1)),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var bosses = MonsterCatalog.Bosses.Take(MonsterTables.BossModeMaps);
        yield return ("NewBossModeConfig", new
        {
            trials = Trials.Index().ToDictionary(trial => $"{trial.Index + 1}", trial => new
            {
                trialId = trial.Index + 1,
                localizeName = $"BOSS_TRIAL_{trial.Item.Name}",
                obtainableReward1 = ItemType.EquipmentEssence,
                value1 = trial.Index + 1,
                enableMultiply1 = true,
                obtainableReward2 = ItemType.EquipmentCatalyst,
                value2 = trial.Index + 1,
                enableMultiply2 = true,
                obtainableReward3 = trial.Item.Token.Type,
                value3 = trial.Item.Token.Value,
                enableMultiply3 = false,
                bigImage = ImageOf(trial.Item.Name),
            }),
            levelInfos = (from difficulty in Enum.GetValues<Difficulty>() from level in Enumerable.Range(1, Levels) select (difficulty, level))
                .ToDictionary(row => $"{row.difficulty}_{row.level}", row => Level(row.difficulty, row.level)),
            spawnInfos = bosses.Index().ToDictionary(boss => boss.Item.Id, boss => new { monsterId = boss.Item.Id, dungeonId = $"100_{boss.Index + 1}_{Difficulty.Normal}", xPosition = PlaceOfBoss }),
            purchases = SealPrices.Index().ToDictionary(price => $"{price.Index}", price => new { purchaseTimes = price.Index, soulPrice = price.Item }),
            buffPool = new { b = new { buffs = Enum.GetValues<BuffType>().Select(buff => $"{BuffTables.SkillOf(buff)}_2") } },
        });
        foreach (var (name, art, _) in Trials) yield return ($"Pictures/AtlasElement/{ImageOf(name)}", art.Banner());
    }

    private static string ImageOf(string trial) => $"boss_trial_{trial}".ToLowerInvariant();

    private static object Level(Difficulty difficulty, int level)
    {
        // Later bosses of a season come from later maps.
        var boss = MonsterCatalog.Bosses[(level - 1) / LevelsOfBoss * MonsterTables.BossModeMaps / BossesOfSeason];
        var battle = MonsterTables.BossModeBattle(difficulty, boss, (level - 1) % LevelsOfBoss + 1);
        return new
        {
            difficulty,
            level,
            rewardQuantities = $"{6 + level + 24 * (int)difficulty};{1 + level / 10 + 2 * (int)difficulty};{1 + (int)difficulty}",
            unlockAt = ProgressionCurve.PlaceOf(Math.Min((int)battle, ((int)difficulty + 1) * ProgressionCurve.BattlesInDifficulty)).StringValue,
            recommendedCP = ProgressionCurve.Power(battle),
        };
    }
}
