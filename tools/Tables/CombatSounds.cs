namespace Vitrail.Tables;

/// <summary>What is heard when a fighter is hit, by what he is made of. Fighters that are not listed are of glass.</summary>
public sealed class CombatSounds : ITableGenerator
{
    private const int Recordings = 3, GlassRecordings = 4, ImmuneRecordings = 2;

    /// <summary>Each recording is also played a little lower and higher, so that quick blows don't sound alike.</summary>
    private static readonly double[] Pitches = [0.97, 1, 1.03];

    private static readonly Dictionary<int, double> VoicesOfHeroes = new() { [1] = 1, [2] = 0.84, [3] = 1.14, [4] = 0.92, [5] = 1.24 };

    /// <summary>At least a semitone apart, and much more between bosses who are met one after the other.</summary>
    private static readonly Dictionary<int, double> VoicesOfBosses = new()
    {
        [40010] = 1, [40011] = 1.41, [40012] = 0.84,
        [50010] = 1.19, [50020] = 1.68, [50000] = 0.6,
        [60010] = 1.54, [60020] = 0.77, [60021] = 1.09,
        [70010] = 0.92, [70020] = 1.3, [70030] = 0.71,
    };

    private static readonly Dictionary<string, int[]> Materials = new()
    {
        ["Flesh"] = [4007, 5005, 7004],
        ["Metal"] = [4005, 4009, 5007, 6010, 6011, 9000, 40011, 50010, 60021],
        ["Slag"] = [1100, 4006, 4008, 5006, 6009, 40010, 60020],
    };

    /// <summary>The pitch of a boss's roar.</summary>
    public static float VoiceOf(int boss) => (float)VoicesOfBosses.GetValueOrDefault(boss, 1);

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var hit = new BeHitCombatEvent { interval = 0.07f, audioClips = Clips("HitGlass", GlassRecordings), overrides = [.. Heroes(), .. Creatures()] };
        var immune = new ImmuneCombatEvent { interval = 0.15f, audioClips = Clips("Immune", ImmuneRecordings) };
        yield return (SfxConfigContainer.ResourcePath, Text(new() { events = [hit, immune] }));
    }

    /// <summary>One fighter a line.</summary>
    private static string Text(SfxConfig table)
    {
        SfxConfig.RegisterTypes();
        var file = new SfxConfigContainer { config = Json.Write(table).Replace("{\"charId\"", "\n{\"charId\"").Split('\n') };
        return $"{string.Join('\n', Json.WriteLines(file))}\n";
    }

    private static IEnumerable<AudioAndCharacterId> Heroes() =>
        VoicesOfHeroes.Select(voice => new AudioAndCharacterId { charId = new CharacterId(voice.Key, 1).StringValue, audioClips = Clips("HitHero", Recordings, voice.Value) });

    private static IEnumerable<AudioAndCharacterId> Creatures() =>
        from material in Materials
        from creature in MonsterCatalog.All
        where material.Value.Contains(creature.Group)
        select new AudioAndCharacterId { charId = new CharacterId(creature.Group, creature.Sub).StringValue, audioClips = Clips($"Hit{material.Key}", Recordings) };

    private static List<AudioClipConfig> Clips(string name, int recordings, double voice = 1) =>
    [
        .. from recording in Enumerable.Range(1, recordings)
        from pitch in Pitches
        select new AudioClipConfig { audioPath = AssetPaths.Sound($"{name}{recording}"), pitch = Units.Number(voice * pitch) },
    ];
}
