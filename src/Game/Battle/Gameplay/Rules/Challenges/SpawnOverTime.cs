/*
 * Creates monsters in timed batches and tracks them until they are dead. SetCookies must run
 * first, since it supplies the monster, the timing and the position. Update then starts a batch
 * whenever the interval has passed; creation is asynchronous, so OnCreated and OnCreationFailed
 * report back later through reportedCount and living. Deaths are read from the environment and
 * taken out of living, and IsFinished combines these counters.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Spawns the monsters of a challenge at intervals and is finished when they are all dead.</summary>
public sealed class SpawnOverTime(Environment environment, int mapId, HeroAndMonsterConfig hamc) : CookieReader
{
    private const float TowerDelaySeconds = 1;

    /// <summary>Unique ids of the monsters that were created and have not died.</summary>
    private readonly HashSet<long> living = [];
    private CharacterId monsterId = null!;
    private int monsterCount;
    private float spawnInterval;
    private int spawnCount;
    private float spawnX;
    private float spawnY;
    private float xAxisAmplitude;
    private int xAxisDensity;
    private Direction facingDirection;
    private int[] spawnSkillLevelPool = [];
    private int monsterLevel;
    private string group = "";
    private int spawnCountSoFar;
    private float elapsedTimeSinceLastSpawn;

    /// <summary>Monsters whose creation has completed or failed.</summary>
    private int reportedCount;

    /// <summary>The role of the latest monster. A challenge does not wait for the death of a hazard.</summary>
    private EntityRole entityRole;

    /// <summary>
    /// Counts batches requested, not monsters created; reportedCount catches up as the promises
    /// settle.
    /// </summary>
    public bool IsSpawnCompleted => spawnCountSoFar >= spawnCount;
    public bool IsFinished =>
        IsSpawnCompleted && (entityRole == EntityRole.Environment || reportedCount == TotalCount && living.Count == 0);

    /// <summary>
    /// The branches follow the terms of IsFinished in order, so the last one is reached when
    /// created monsters are still alive.
    /// </summary>
    public string UnfinishedReason =>
        IsFinished ? "Unknown"
        : !IsSpawnCompleted ? "Spawn not completed"
        : reportedCount != TotalCount ? $"monsterCountSoFar {TotalCount} != monsterSpawnIds.Count {reportedCount}, monster id {monsterId}"
        : "monsterCountSoFar != deadMonsters.Count";

    /// <summary>
    /// Monsters per batch times batches: 2 monsters in 3 batches make 6.
    /// </summary>
    private int TotalCount => monsterCount * spawnCount;

    public void SetCookies(IReadOnlyList<string> cookies)
    {
        monsterId = new(cookies[0]);
        monsterCount = cookies.Int(1);
        spawnInterval = cookies.Float(2);
        spawnCount = cookies.Int(3);
        spawnX = cookies.Float(4);
        spawnY = cookies.Float(5);
        xAxisAmplitude = cookies.Float(6);
        xAxisDensity = cookies.Int(7);
        facingDirection = cookies[8].Parse<Direction>();
        spawnSkillLevelPool = DungeonSpawnConfig.Spawn.ParseSkillLevelPool(cookies[9]);
        monsterLevel = cookies.Int(10);
        // The density bounds the random draw and is the divisor in SpawnMonster, so zero must not
        // get through.
        ArgumentOutOfRangeException.ThrowIfLessThan(xAxisDensity, 1);

        // Starting with a full interval makes the first Update spawn at once instead of after a
        // wait.
        elapsedTimeSinceLastSpawn = spawnInterval;
        group = hamc.FindBasicStats(monsterId).team;
    }

    public (CharacterId Id, int Count) ShowMonsterIdAndSpawnCount() => (monsterId, TotalCount);

    /// <summary>
    /// In the blood tower the first batch needs one extra second: with an interval of 3 the timer
    /// starts at 3 and must reach 4, then later batches need 3 again.
    /// </summary>
    public float GetSpawnInterval() => spawnInterval + (mapId.IsBloodTower() && spawnCountSoFar == 0 ? TowerDelaySeconds : 0);

    public void Update(float dt)
    {
        if (IsFinished)
            return;

        elapsedTimeSinceLastSpawn += dt;
        if (!IsSpawnCompleted && elapsedTimeSinceLastSpawn >= GetSpawnInterval())
            Spawn();
        // Runs after the last batch too, because the challenge ends through these removals.
        // Removing an id that is not in the set does nothing.
        var deaths = environment.DeadMonstersSoFar;
        for (var i = 0; i < deaths.Count; i++)
            living.Remove(deaths[i].UniqueId);
    }

    public override string ToString() =>
        $"{nameof(SpawnOverTime)}: \n\t\t\t\t\tmonsterId: {monsterId}, monsterCount: {monsterCount}, spawnInterval: {spawnInterval}, "
        + $"spawnCount: {spawnCount}, spawnX: {spawnX}, spawnY: {spawnY}";

    private void Spawn()
    {
        spawnCountSoFar++;
        elapsedTimeSinceLastSpawn = 0;
        if (environment.Spawner is PvpEntitySpawner)
            return;

        // Starting from a promise turns an exception of the spawner into a rejection.
        for (var i = 0; i < monsterCount; i++)
            Promise.Resolved().Then(SpawnMonster).Then(OnCreated, OnCreationFailed);
    }

    private Promise<Entity> SpawnMonster()
    {
        // Picks one of several evenly spaced offsets to the right of spawnX for a positive
        // amplitude. With spawnX 10, amplitude 4 and density 4, a draw of 3 gives 10 + 4 * 3 / 4 =
        // 13. The float amplitude comes first, so no integer division cuts the fraction.
        var x = spawnX + xAxisAmplitude * BattleUtils.RandomRangeInt(0, xAxisDensity) / xAxisDensity;
        return environment.Spawner.SpawnEntity(
            monsterId,
            monsterLevel,
            x,
            spawnY,
            SpawnSource.Dungeon_System,
            facingDirection,
            spawnSkillLevelPool,
            group
        );
    }

    private void OnCreated(Entity monster)
    {
        reportedCount++;
        living.Add(monster.UniqueId);
        entityRole = hamc.FindBasicStats(monsterId).ShowRole();
    }

    /// <summary>The monster counts as dead; otherwise the wave would never end.</summary>
    private void OnCreationFailed(Exception error)
    {
        reportedCount++;
        DLog.LogException(error);
    }
}
