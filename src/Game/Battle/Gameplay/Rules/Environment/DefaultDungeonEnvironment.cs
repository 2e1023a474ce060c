/*
 * Holds the battle state that goals, losing conditions and stages read, as reported by callers:
 * heroes, elapsed time, spawns and deaths. A reported spawn puts a unique id into the set of
 * living monsters, and a death or a failed creation takes it out, so an empty set means that
 * nothing is left to kill. Gates are handed in at construction, looked up by id and destroyed
 * together.
 */
namespace Vitrail.Battle.Dungeons;

public sealed class DefaultDungeonEnvironment : Environment
{
    private readonly IReadOnlyList<(int Id, SceneObject Gate)> gateAndId;
    private readonly List<Monster> deadMonsters = [];
    private readonly List<Monster> allDeadMonsters = [];

    /// <summary>Unique ids of the spawned monsters that must die before a stage is cleared.</summary>
    private readonly HashSet<long> livingMonsters = [];

    public DefaultDungeonEnvironment(Spawner spawner, IReadOnlyList<(int Id, SceneObject Gate)> gateAndId)
    {
        Spawner = NotNullReference.Require(spawner);
        this.gateAndId = NotNullReference.Require(gateAndId);
        foreach (var (_, gate) in gateAndId)
            gate.SetLayerOfAll(EntityLayerName.Gate.ToLayerIndex());
    }

    public bool IsIdle => true;
    public Character? Character { get; private set; }
    public Character? Player2 { get; private set; }
    public IReadOnlyList<Monster> DeadMonstersSoFar => deadMonsters;
    public IReadOnlyList<Monster> DeadMonstersSoFarIncludingOnesSpawnedByOthers => allDeadMonsters;
    public float ElapsedTime { get; private set; }
    public Spawner Spawner { get; }
    /// <summary>
    /// Also true before the first spawn is reported, which is why KillAllEnemyGoal2 asks in
    /// addition whether all waves are over.
    /// </summary>
    public bool AreAllBeatableMonstersFromCurrentStageDead => livingMonsters.Count == 0;
    public int GateCount => gateAndId.Count;

    public void SetHero(Character character) => Character = NotNullReference.Require(character);

    public void SetPlayer2(Character player2) => Player2 = NotNullReference.Require(player2);

    public void Elapse(float dt) => ElapsedTime += dt;

    /// <summary>Hazards and pick-ups are ignored.</summary>
    public void AddSpawnedMonster(long uniqueId, HeroConfig.BasicStats basicStats)
    {
        if (basicStats.ShowRole() != EntityRole.Environment)
            livingMonsters.Add(uniqueId);
    }

    /// <summary>Stops waiting for the death of a monster that could not be created.</summary>
    public void RemoveSpawnedMonster(long uniqueId) => livingMonsters.Remove(uniqueId);

    public void AddDeadMonster(Monster monster, bool spawnedByOthers)
    {
        allDeadMonsters.Add(NotNullReference.Require(monster));
        // A monster spawned by others enters only the full list, so goals that read
        // DeadMonstersSoFar do not count it.
        if (spawnedByOthers)
            return;

        deadMonsters.Add(monster);
        // Removing an id that was never added, such as that of a hazard, changes nothing.
        livingMonsters.Remove(monster.UniqueId);
    }

    public bool IsGateExisted(int id) => gateAndId.Any(pair => pair.Id == id);

    /// <summary>
    /// For an unknown id FirstOrDefault yields a default pair whose Gate is null, and that null
    /// becomes the exception.
    /// </summary>
    public SceneObject GetGateById(int id) =>
        gateAndId.FirstOrDefault(pair => pair.Id == id).Gate ?? throw new KeyNotFoundException($"Cannot find gate of id '{id}'");

    public void DestroyGates()
    {
        foreach (var (_, gate) in gateAndId)
            gate.Destroy();
    }
}
