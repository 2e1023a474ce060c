/*
 * Gives battles their shared modifier settings through static properties, each backed by a
 * RunState that holds its loader. The interaction rules are merged from one asset per listed type,
 * while the other three are single records stored as JSON text in a ConfigContainer. Both routes
 * go through Load, which throws when the asset is missing.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The modifier assets that all battles share. Each is loaded on first use and kept for the run.</summary>
public static class ModifierAssets
{
    // The misspelling is part of the stored path.
    public const string InteractionFolder = "Config/Combat/ModiferInteraction/";
    public const string WallHitPath = "Config/Combat/Modifiers/WallHit";
    public const string ImmuneFallbackPath = "Config/Combat/Modifiers/ImmuneFallback";
    public const string StunBreakPath = "Config/Combat/Modifiers/StunBreak";

    private static readonly RunState<CollectionOfInteractions> interactions = new(LoadInteractions);
    private static readonly RunState<WallHitConfig> wallHit = new(() => LoadRecord<WallHitConfig>(WallHitPath));
    private static readonly RunState<ImmuneFallbackConfig> immuneFallback = new(() => LoadRecord<ImmuneFallbackConfig>(ImmuneFallbackPath));
    private static readonly RunState<StunBreakModifierConfig> stunBreak = new(() => LoadRecord<StunBreakModifierConfig>(StunBreakPath));

    public static CollectionOfInteractions Interactions => interactions.Value;
    public static WallHitConfig WallHit => wallHit.Value;
    public static ImmuneFallbackConfig ImmuneFallback => immuneFallback.Value;

    /// <summary>How a hero shortens any stun.</summary>
    public static StunBreakModifierConfig StunBreak => stunBreak.Value;

    private static CollectionOfInteractions LoadInteractions()
    {
        var collection = new CollectionOfInteractions();
        // The type's name completes the path, so Dash reads
        // "Config/Combat/ModiferInteraction/Dash". One missing asset fails the whole load, so no
        // partial collection is returned.
        foreach (var type in ModifiersInteractionConfig.ModifierTypesToUse)
            Load<ModifiersInteractionConfig>(InteractionFolder + type).interactions.ForEach(collection.Add);
        return collection;
    }

    private static T LoadRecord<T>(string path)
    {
        // Stays outside the try because the error from Load already names the path.
        var container = Load<ConfigContainer<T>>(path);
        try
        {
            return container.DeserializeToObj();
        }
        catch (Exception error)
        {
            // Deserialize doesn't know the path, so it is added here: a WallHit record that reads
            // as null gives "Config/Combat/Modifiers/WallHit: config: empty".
            throw new InvalidDataException($"{path}: {error.Message}", error);
        }
    }

    private static T Load<T>(string path)
        where T : class => Resources.Load<T>(path) ?? throw new FileNotFoundException($"{path}: the asset is missing");
}
