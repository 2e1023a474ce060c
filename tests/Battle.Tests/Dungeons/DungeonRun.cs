/*
 * Turns JSON text into a running dungeon whose hero, monsters and clock are under the test's
 * control. Challenge and OneStage compose the text, Start reads it, builds the environment and
 * logic and records events as strings, and Play advances both the inherited battle and the logic.
 * The scripted spawner remembers what it created, which is how KillAll knows the ids to report.
 */
using Vitrail.Battle.Dungeons;

namespace Vitrail.Game.Tests;

/// <summary>The dungeon logic over a scripted hero and monsters that only exist as ids.</summary>
public abstract class DungeonRun : BattleRun
{
    protected ScriptedHero Hero { get; } = new();
    protected ScriptedSpawner Monsters => field ??= new();
    protected List<string> Events { get; } = [];
    protected DefaultDungeonEnvironment Environment { get; private set; } = null!;
    protected DungeonLogic Logic { get; private set; } = null!;

    protected static string Challenge(string spawn, string trigger = "TimeTrigger", string settings = "") =>
        $$"""{ "trigger": { "__type__": "DungeonSpawnConfig.{{trigger}}", "__value__": { {{settings}} } }, "spawn": { {{spawn}} } }""";

    protected static string OneStage(params string[] challenges) =>
        $$"""{ "stages": [ { "waves": [ { "challenges": [ {{string.Join(", ", challenges)}} ] } ] } ] }""";

    protected static DungeonSpawnConfig Read(string json)
    {
        // The text is cut after five characters so that Deserialize has to join the pieces again;
        // shorter text would throw here. World positions are worked out afterwards from the
        // relative ones.
        var spawner = new DungeonSpawnConfig { config = [json[..5], json[5..]] };
        spawner.Deserialize();
        spawner.configObject.stages.ForEach(stage => stage.UpdateWorldPositionOfChildren());
        return spawner;
    }

    /// <summary>
    /// Listeners are attached before StartUp and Start, so the first stage event is recorded too. A
    /// gate's id is its index in the list. Events is not cleared here.
    /// </summary>
    protected void Start(string json, int mapId = 4)
    {
        var spawner = Read(json);
        Environment = new(Monsters, [.. spawner.configObject.gates.Select((gate, id) => (id, PlaceGate(gate)))]);
        Environment.SetHero(Hero);
        Logic = new DungeonFactory(new DefaultDungeonConfig(mapId, 1, spawner), Environment, ConfigManager).CreateDungeon();
        Logic.ListenToStageCycle((stage, cycle) => Events.Add($"stage {stage} {cycle}"));
        Logic.ListenToGateCycle((gate, cycle) => Events.Add($"gate {gate} {cycle}"));
        Logic.ListenToStageWaveCycle((stage, wave, _) => Events.Add($"wave {stage}.{wave}"));
        Logic.DungeonResultEventHandler += (_, result) => Events.Add($"{result}");
        Logic.StartUp();
        Logic.Start();
    }

    protected void Play(int frames)
    {
        for (; frames > 0; frames--)
        {
            Steps(1);
            Logic.Update(1 / 60f);
        }
    }

    /// <summary>
    /// Only reports deaths to the environment and leaves Spawned as it is, so a later call reports
    /// the same monsters again. Spawned must not change during the loop, or the enumeration throws.
    /// </summary>
    protected void KillAll()
    {
        foreach (var (id, uniqueId, _) in Monsters.Spawned)
            Environment.AddDeadMonster(new EntityMonster(0, id, uniqueId), spawnedByOthers: false);
    }

    private static SceneObject PlaceGate(DungeonSpawnConfig.Gate record)
    {
        var gate = Templates.Instantiate(Templates.Find(record.templatePath)!);
        gate.Transform.Position = record.location;
        return gate;
    }

    protected sealed class ScriptedHero : Vitrail.Battle.Dungeons.Character
    {
        public Vector2 Position { get; set; }
        public bool IsDead { get; set; }
    }

    protected sealed class ScriptedSpawner : Spawner
    {
        private readonly EntityWorld world = new();

        public List<(CharacterId Id, long UniqueId, Vector2 Position)> Spawned { get; } = [];
        public bool Fails { get; set; }

        /// <summary>
        /// Creates an entity without a body and returns an already resolved promise, so the monster
        /// exists within the same call. On failure it throws directly instead of returning a
        /// rejected promise, and nothing is added to Spawned.
        /// </summary>
        public override Promise<Entity> SpawnEntity(
            CharacterId id,
            int level,
            float spawnX,
            float spawnY,
            SpawnSource source,
            Direction facing,
            int[] pool,
            string entityGroup
        )
        {
            if (Fails)
                throw new EntityCreationException("No body");
            var entity = world.CreateEntity(Spawned.Count + 1);
            Spawned.Add((id, entity.UniqueId, new(spawnX, spawnY)));
            return Promise<Entity>.Resolved(entity);
        }
    }
}
