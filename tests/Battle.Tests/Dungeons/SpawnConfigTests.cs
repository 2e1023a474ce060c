/*
 * Checks the monster counts derived from a spawn configuration, and the configurations that the
 * tower builds from a floor's budget, limits and group sizes. Configurations are built as objects
 * here, and no dungeon is played.
 */
namespace Vitrail.Game.Tests;

public class SpawnConfigTests : DungeonRun
{
    [Fact]
    public void Pools_are_sized_by_the_stage_with_the_most_challenges()
    {
        var config = new DungeonSpawnConfig.Config { stages = [Stage(1, 1, 2), Stage(2, 2)] };

        // Counts challenges, not their five monsters each: stage one has three, stage two has two,
        // so the highest is 3. Per level the highest is taken separately, level 1 from stage one
        // and level 2 from stage two, while CountMonster adds up all 5 x 5.
        Assert.Equal(3, config.ShowHighestSpawnCountForEachMonster()["1100_1"]);
        Assert.Equal(new() { [1] = 2, [2] = 2 }, config.CountSpawnCountByMonsterIdAndLevel()["1100_1"]);
        Assert.Equal(25, config.CountMonster());

        static DungeonSpawnConfig.Stage Stage(params int[] levels) =>
            new() { waves = [.. levels.Select(level => new DungeonSpawnConfig.Wave { challenges = [Footmen(level)] })] };

        static DungeonSpawnConfig.Challenge Footmen(int level) =>
            new()
            {
                spawn =
                {
                    monsterId = "1100_1",
                    monsterLevel = level,
                    spawnCount = 5,
                },
            };
    }

    [Theory]
    [InlineData(100, 2, 2)] // the limit ends the draw
    [InlineData(3.3f, 9, 3)] // the budget, counted in footmen, ends it
    [InlineData(0, 9, 1)] // every listed enemy comes once
    public void The_tower_draws_within_budget_and_limit(float budget, int limit, int expected)
    {
        var wave = new NewBloodTowerConfig.FloorRoomSpawnInfo
        {
            rankPoint = budget * ConfigManager.GetConfig<NewBloodTowerConfig>().GetMonsterRank("1100_1"),
            minSpawn = 1,
            maxSpawn = 1,
        };
        (wave.enemies.enemy1, wave.limit.enemy1) = ("1100_1", limit);

        Assert.Equal(expected, new BloodTowerSpawnConfig([wave], ConfigManager).DungeonSpawnConfig.configObject.CountMonster());
    }

    [Fact]
    public void The_tower_sends_groups_at_intervals_and_its_boss_with_the_last()
    {
        var wave = new NewBloodTowerConfig.FloorRoomSpawnInfo
        {
            rankPoint = 100,
            enemies = { enemy1 = "40010_2", enemy2 = "1100_1" },
            limit = { enemy1 = 1, enemy2 = 5 },
            mapInfo = { start = 2, end = 9 },
            minSpawn = 3,
            maxSpawn = 3,
            delaySpawn = 4,
        };

        var config = new BloodTowerSpawnConfig([wave], ConfigManager).DungeonSpawnConfig.configObject;

        var challenges = config.stages.Single().waves.Single().challenges;
        Assert.Equal([0, 0, 0, 4, 4, 4], challenges.Select(challenge => ((DungeonSpawnConfig.TimeTrigger)challenge.trigger).waitTime));
        Assert.Equal("40010_2", challenges[^1].spawn.monsterId);
        Assert.All(
            challenges.Select(challenge => challenge.spawn.ShowWorldPosition()).Append(config.heroPosition),
            point => Assert.InRange(point.X, 2, 9)
        );
    }
}
