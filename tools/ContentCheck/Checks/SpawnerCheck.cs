/*
 * Takes the spawner of each dungeon node outside boss and blood tower maps and tests it without
 * playing. Run finds the template and passes it to CheckSpawner, which deserializes it, places its
 * children, starts a dungeon on it and then hands the same config to the other checks. Those on
 * positions, slopes and ledges also need the terrain's Place; ledges and objectives are tested on
 * adventure maps only. Stages, gates and borders are matched by index, so their order in the
 * config matters.
 */
using Vitrail.Battle.Dungeons;
using DungeonConfig = Vitrail.Configuration.DungeonConfig;

namespace Vitrail.ContentChecks;

/// <summary>Every node's spawner can be played: it builds, fits its place and its objectives, and names creatures that exist.</summary>
public sealed class SpawnerCheck : IContentCheck
{
    private ContentCheck check = null!;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        foreach (var (key, node) in check.Tables.GetConfig<DungeonConfig>().dungeons)
        {
            if (node.mapId.IsBoss() || node.mapId.IsBloodTower())
                continue;

            var path = $"Maps/Map{node.mapId}/Spawner/{node.spawner}";
            check.ExpectResource(path, "DungeonConfig", key);
            // Without a template or its spawn config there is nothing further to test. Building
            // the dungeon can throw, so the whole check runs through Try.
            if (Templates.Find(path)?.Get<DungeonSpawnConfig>() is { } spawner)
                check.Try(path, key, () => CheckSpawner(spawner, node, path, key));
        }
    }

    private void CheckSpawner(DungeonSpawnConfig spawner, DungeonConfig.Node node, string path, string key)
    {
        // The order matters: configObject is read after Deserialize, and the stages' children get
        // their world positions before the checks below ask for them.
        spawner.Deserialize();
        var config = spawner.configObject;
        config.stages.ForEach(stage => stage.UpdateWorldPositionOfChildren());
        var environment = new DefaultDungeonEnvironment(new NoSpawner(), []);
        // Starting up must not spawn anything: NoSpawner throws as soon as it is asked for an
        // entity.
        new DungeonFactory(new DefaultDungeonConfig(node.mapId, node.nodeId, spawner), environment, check.Tables).CreateDungeon().StartUp();

        config.gates.ForEach(gate => check.ExpectResource(gate.templatePath, path, key));
        CheckCreatures(config, node, path, key);
        CheckBossesComeLast(config, path, key);
        if (Templates.Find($"Maps/Map{node.mapId}/Terrain/{node.terrain}")?.Get<Place>() is { } place)
        {
            CheckPositions(config, place, path, key);
            CheckLevelGround(config, place, path, key);
            if (node.mapId.IsAdventure())
                CheckLedges(config, place, path, key);
        }
        if (node.mapId.IsAdventure())
            CheckObjectives(config, node, path, key);
    }

    private void CheckCreatures(DungeonSpawnConfig.Config config, DungeonConfig.Node node, string path, string key)
    {
        var creatures = check.Tables.GetConfig<HeroAndMonsterConfig>();
        // Mode and difficulty of the node take part in the search for stats, so a level has to
        // exist for this kind of battle.
        var battle = new DungeonId(node.mapId, node.nodeId, node.ShowDifficulty());
        foreach (var (id, levels) in config.ListLevelsByMonsterId())
        {
            check.ExpectResource(CharacterTemplateLoader.ShowPath(new(id)), path, key);
            foreach (var level in levels)
            {
                var exists = creatures.FindLevelBasedStats(battle.GetDungeonMode(), battle.Difficulty, new(id), level, out _);
                check.Expect(exists, path, key, $"MonsterConfig has no {id} of level {level}");
            }
        }
    }

    /// <summary>A finishing move takes the controls away for the rest of the battle, so no other foe may be alive or still to come.</summary>
    private void CheckBossesComeLast(DungeonSpawnConfig.Config config, string path, string key)
    {
        // Waves are strung together in stage order, so the last entry is the last wave of the last
        // stage.
        var waves = config.stages.SelectMany(stage => stage.waves).ToList();
        foreach (var wave in waves)
        {
            // Hazards do not count as foes. A boss with two hazards leaves one foe and passes in
            // the last wave; a boss with one ordinary monster makes two and fails.
            var foes = wave
                .challenges.Select(challenge => challenge.spawn.monsterId)
                .Where(id => RoleOf(id) != EntityRole.Environment)
                .ToList();
            foreach (var boss in foes.Where(id => RoleOf(id) is EntityRole.Boss or EntityRole.MiniBoss))
                check.Expect(foes.Count == 1 && wave == waves[^1], path, key, $"{boss} needs a finishing move but is not the last foe");
        }
    }

    /// <summary>
    /// Gives null for an unknown creature. That differs from Environment, so such a creature still
    /// counts as a foe above.
    /// </summary>
    private EntityRole? RoleOf(string id) =>
        check.Tables.GetConfig<HeroAndMonsterConfig>().FindBasicStats(new(id), out var stats) ? stats.ShowRole() : null;

    /// <summary>Hazards and gates are wide and upright: on a slope they would hang over it at one side.</summary>
    private void CheckLevelGround(DungeonSpawnConfig.Config config, Place place, string path, string key)
    {
        const float halfHazard = 1.3f;
        var spawns = config
            .stages.SelectMany(stage => stage.waves)
            .SelectMany(wave => wave.challenges)
            .Select(challenge => challenge.spawn);
        // A hazard at 10 is measured at 8.7 and 11.3. Gates are measured a full GateTemplate.Width
        // to each side.
        foreach (var spawn in spawns.Where(spawn => RoleOf(spawn.monsterId) == EntityRole.Environment))
            Expect(spawn.ShowWorldPosition().X - halfHazard, spawn.ShowWorldPosition().X + halfHazard, spawn.monsterId);
        foreach (var gate in config.gates)
            Expect(gate.location.X - GateTemplate.Width, gate.location.X + GateTemplate.Width, "a gate");

        // The heights must be exactly equal; there is no tolerance.
        void Expect(float left, float right, string what) =>
            check.Expect(HeightAt(left) == HeightAt(right), path, key, $"{what} stands on a slope between {left} and {right}");

        // The ground is the highest solid at x that is not a platform. Edges are inclusive, so
        // where two solids meet the higher one counts. With no solid at x, Max throws on the empty
        // sequence.
        float HeightAt(float x) =>
            place.Solids.Where(solid => !solid.IsPlatform && x >= solid.Box.Left && x <= solid.Box.Right).Max(solid => solid.TopAt(x));
    }

    /// <summary>A monster outside its stage's gates could never be reached.</summary>
    private void CheckPositions(DungeonSpawnConfig.Config config, Place place, string path, string key)
    {
        // Stage i lies between borders i and i + 1. With the place from 0 to 60 and gates at 20
        // and 40, stage 0 is 0 to 20 and stage 2 is 40 to 60. This needs gates listed from left to
        // right, and one stage more than gates.
        float[] borders = [place.Left, .. config.gates.Select(gate => gate.location.X), place.Right];
        Expect(config.heroPosition.X, 0, "the hero");
        // The hero starts in stage 0, so the first activator belongs to stage 1, the second to
        // stage 2 and so on.
        foreach (var (index, activator) in config.stageActivators.Index())
            Expect(activator.location.X, index + 1, "an activator");
        foreach (var (index, stage) in config.stages.Index())
        foreach (var challenge in stage.waves.SelectMany(wave => wave.challenges))
        {
            Expect(challenge.spawn.ShowWorldPosition().X, index, challenge.spawn.monsterId);
            // A monster's position shifted by its amplitude has to stay inside the stage as well.
            Expect(challenge.spawn.ShowWorldPosition().X + challenge.spawn.xAxisAmplitude, index, challenge.spawn.monsterId);
        }

        // Both borders are drawn in by a gate's width, and standing exactly on the limit fails.
        // The message counts stages from 1.
        void Expect(float x, int stage, string what) =>
            check.Expect(
                x > borders[stage] + GateTemplate.Width && x < borders[stage + 1] - GateTemplate.Width,
                path,
                key,
                $"{what} at {x} is outside stage {stage + 1}"
            );
    }

    /// <summary>Foes do not climb ledges, so no fight may happen above one: it has to lie right behind a gate that closes.</summary>
    private void CheckLedges(DungeonSpawnConfig.Config config, Place place, string path, string key)
    {
        const float step = 0.1f,
            room = 0.2f;
        var ground = place.Solids.Where(solid => !solid.IsPlatform).ToList();
        // A ledge is where one solid ends exactly at the x where another begins and their tops
        // differ by more than step: 2 against 2.5 is one, 2 against 2.05 is not. Those at or left
        // of the hero's start are ignored.
        var ledges =
            from left in ground
            from right in ground
            let x = left.Box.Right
            where x == right.Box.Left && x > config.heroPosition.X && MathF.Abs(left.TopAt(x) - right.TopAt(x)) > step
            select x;
        foreach (var x in ledges)
            check.Expect(
                config.gates.Exists(gate => x - gate.location.X - GateTemplate.Width is >= 0 and < room),
                path,
                key,
                $"the ledge at {x} is not right behind a gate"
            );
    }

    private void CheckObjectives(DungeonSpawnConfig.Config config, DungeonConfig.Node node, string path, string key)
    {
        var objectives = check.Tables.GetConfig<DungeonConfig>().GetListDungeonObjective(node.mapId, node.nodeId, node.ShowDifficulty());
        // The stage number is the second part of an objective between dots, so "a.2.b" gives 2.
        // Several objectives may share a stage, but each stage from 1 to the count needs one: with
        // three stages, 1, 1, 3 fails for want of 2. An objective without a dot throws here.
        var stages = objectives.Select(objective => objective.Split('.')[1].ToInt()).ToHashSet();
        check.Expect(stages.SetEquals(Enumerable.Range(1, config.stages.Count)), path, key, "its stages and the node's objectives differ");
    }

    private sealed class NoSpawner : Spawner
    {
        public override Promise<Entity> SpawnEntity(
            CharacterId id,
            int level,
            float spawnX,
            float spawnY,
            SpawnSource source,
            Direction facing,
            int[] pool,
            string entityGroup
        ) => throw new NotSupportedException("The check does not play battles");
    }
}
