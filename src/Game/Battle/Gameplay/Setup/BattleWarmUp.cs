namespace Vitrail.Battle;

/// <summary>Does ahead of time what would otherwise make the first hit, drop or win of a run stutter.</summary>
public static class BattleWarmUp
{
    private static readonly string[] ResultTemplates =
    [
        AssetPaths.DUNGEON_WIN_POUP,
        AssetPaths.DUNGEON_REWARD_ITEM_VIEW,
        AssetPaths.DUNGEON_LOSE_POPUP,
    ];

    /// <summary>Once in a process. It keeps another core busy for some seconds, so tests and tools go without.</summary>
    public static void CompileInBackground() => CodeWarmUp.Start(TypesByUrgency());

    /// <summary>While the loading screen is up.</summary>
    internal static void LoadFirstUses()
    {
        _ = (ScriptableObjectData.HudConfig, ScriptableObjectData.TutorialConfig, ScriptableObjectData.RarityConfig);
        foreach (var path in ResultTemplates)
            Templates.Find(path);
    }

    /// <summary>Emitters copy their shots, and the first copy of a kind of record compiles its readers and writers.</summary>
    internal static void CopyShot(SkillFrameConfig asset)
    {
        if (Volley.TryFindProjectileFrame(asset, cookie: null) is { } shot)
            Json.Copy(shot);
    }

    /// <summary>Moves what has been loaded out of the young generations, or a collection during the fight would have to.</summary>
    internal static void PromoteLoadedObjects()
    {
        // Each collection promotes by one generation.
        GC.Collect(generation: 0);
        GC.Collect(generation: 1);
    }

    private static IEnumerable<Type> TypesByUrgency() =>
        new[] { typeof(BattleWarmUp), typeof(EntityWorld), typeof(CodeWarmUp), typeof(Command) }
            .SelectMany(member => member.Assembly.GetTypes())
            .OrderByDescending(type =>
                type.Assembly != typeof(BattleWarmUp).Assembly
                || type.Namespace?.StartsWith("Vitrail.Battle", StringComparison.Ordinal) == true
            );
}
