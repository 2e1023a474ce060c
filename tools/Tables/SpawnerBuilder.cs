using System.Globalization;

namespace Vitrail.Tables;

/// <summary>Places the gates, activators and waves of one <see cref="SpawnerLine"/>. Lengths are world units.</summary>
public sealed class SpawnerBuilder(SpawnerLine line)
{
    /// <summary>A little more than the width of a 16:9 view.</summary>
    private const double StageWidth = 16;

    /// <summary>Behind the gate, so that the hero is clear of it when it closes.</summary>
    private const double ActivatorOffset = GateTemplate.Width + 1.3;

    // Positions within a stage.
    private const double Ahead = 9.5, FarSide = 13.5, NearSide = 2.5, FirstHazard = 6, HazardSpacing = 3.5, BossX = 11;
    private const double Spacing = 1.3, FlyingHeight = 2;
    private const int PlacesPerSide = 4;

    /// <summary>Replaces the near side in the last wave before a gate, so that the fight ends a short walk from it.</summary>
    private const double NearSideBeforeGate = 8;

    /// <summary>The first wave of a battle waits until the hero is this near to its first creature.</summary>
    private const double ApproachDistance = 7;

    /// <summary>The Cracked Saint appears within reach of a hero who has just passed the gate, so that the dash lesson has a blow to evade.</summary>
    private const double AmbushX = ActivatorOffset + 3.2;

    /// <summary>At this level it withstands the lent weapon long enough to show all its attacks.</summary>
    private const int SaintLevel = 7;

    /// <summary>Seconds between two creatures of a wave.</summary>
    private const double Stagger = 0.3;

    private static readonly MonsterSpec[] Known = [.. MonsterCatalog.Enemies, .. MonsterCatalog.Hazards, .. MonsterCatalog.Bosses, MonsterCatalog.PaleDaughter, MonsterCatalog.CrackedSaint];

    /// <summary>In the adventure, monsters have the level of their chapter.</summary>
    private int Level => line.Map == 0 ? 1 : (line.Map - 4) * 2 + (line.Node - 1) / ProgressionCurve.BattlesInChapter + 1;

    public object Build()
    {
        var stages = line.Stages.Split('|');
        var gates = Enumerable.Range(1, stages.Length - 1).Select(StartOf).ToArray();
        return new
        {
            heroPosition = Point(line.HeroX - line.RunUp),
            gates = gates.Select(x => new { location = Point(x), templatePath = GateTemplate.Path }),
            stageActivators = gates.Select(x => new { location = Point(x + ActivatorOffset) }),
            stages = stages.Select((stage, index) => new { position = Point(StartOf(index)), waves = Waves(stage, index, hasGate: index < gates.Length) }),
        };
    }

    private static string[] Split(string text, char separator) =>
        text.Split(separator, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    private static object Point(double x, double y = 0) => new { x = Math.Round(x, 2), y };

    private static object TimeTrigger(double seconds) =>
        new { __type__ = "DungeonSpawnConfig.TimeTrigger", __value__ = new { waitTime = Math.Round(seconds, 2) } };

    private static object DistanceTrigger(double distance) =>
        new { __type__ = "DungeonSpawnConfig.DistanceTrigger", __value__ = new { distance = Math.Round(distance, 2) } };

    private double StartOf(int stage) => line.HeroX + stage * StageWidth;

    private IEnumerable<object> Waves(string stage, int stageIndex, bool hasGate)
    {
        var waves = Split(stage, ',');
        foreach (var (index, wave) in waves.Index())
        {
            var nearSide = hasGate && index == waves.Length - 1 ? NearSideBeforeGate : NearSide;
            yield return new { challenges = Challenges([.. Split(wave, '+').SelectMany(Parse)], stageIndex, index, nearSide) };
        }
    }

    private IEnumerable<MonsterSpec> Parse(string entry)
    {
        var words = Split(entry, ' ');
        var matches = Array.FindAll(Known, creature => creature.Name.Split(' ')[^1] == words[^1]);
        if (matches is not [var match])
            throw new FormatException($"Node {line.Map}-{line.Node}: \"{entry}\" names {matches.Length} creatures");
        return Enumerable.Repeat(MonsterCatalog.OnMap(match, line.Map), words.Length == 1 ? 1 : int.Parse(words[0], CultureInfo.InvariantCulture));
    }

    private IEnumerable<object> Challenges(MonsterSpec[] wave, int stageIndex, int waveIndex, double nearSide)
    {
        var isHazard = wave.ToLookup(MonsterCatalog.Hazards.Contains);
        return isHazard[true]
            .Select((hazard, index) => Challenge(hazard, FirstHazard + index * HazardSpacing, Direction.Left, TimeTrigger(0)))
            .Concat(isHazard[false].Select((enemy, index) => waveIndex == 0 ? Opening(enemy, index, stageIndex) : Reinforcement(enemy, index, waveIndex, nearSide)));
    }

    /// <summary>The first wave of a stage stands ahead of the hero.</summary>
    private object Opening(MonsterSpec enemy, int index, int stageIndex)
    {
        var x = enemy == MonsterCatalog.CrackedSaint ? AmbushX : MonsterCatalog.Giants.Contains(enemy) ? BossX : Ahead + (index % PlacesPerSide + index / PlacesPerSide / 2.0) * Spacing;
        var trigger = stageIndex == 0 ? DistanceTrigger(ApproachDistance + x - Ahead) : TimeTrigger(index * Stagger);
        return Challenge(enemy, x, Direction.Left, trigger);
    }

    /// <summary>Later waves come from both ends in turn, beginning where the wave before did not stand.</summary>
    private object Reinforcement(MonsterSpec enemy, int index, int waveIndex, double nearSide)
    {
        var trigger = TimeTrigger(line.WavePause + index * Stagger);
        if (MonsterCatalog.Giants.Contains(enemy))
            return Challenge(enemy, BossX, Direction.Left, trigger);

        var inset = index / 2 % PlacesPerSide * Spacing;
        return (waveIndex + index) % 2 == 1
            ? Challenge(enemy, nearSide + inset, Direction.Right, trigger)
            : Challenge(enemy, FarSide - inset, Direction.Left, trigger);
    }

    private object Challenge(MonsterSpec creature, double x, Direction facing, object trigger) =>
        new
        {
            trigger,
            spawn = new
            {
                monsterId = creature.Id,
                monsterLevel = creature == MonsterCatalog.CrackedSaint ? SaintLevel : Level,
                relativePosition = Point(x, creature.Flies && !MonsterCatalog.Giants.Contains(creature) ? FlyingHeight : 0),
                facingDirection = facing,
                skillPool = $"{creature.Sub}",
            },
        };
}
