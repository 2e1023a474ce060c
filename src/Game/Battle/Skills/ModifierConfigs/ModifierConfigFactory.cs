namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Maps each configuration type to its record class.</summary>
public static class ModifierConfigFactory
{
    private static readonly Dictionary<ModifierType, Type> Classes = ModifierKind.All.ToDictionary(
        kind => kind.Type,
        kind => kind.ConfigClass
    );

    public static IEnumerable<Type> RecordClasses => Classes.Values;

    /// <summary>Returns a new record with the defaults of its class.</summary>
    public static BaseModifierConfig Create(ModifierType type) =>
        Classes.TryGetValue(type, out var recordClass)
            ? (BaseModifierConfig)Activator.CreateInstance(recordClass)!
            : throw new InvalidOperationException($"Missing logic to create modifier config of type {type}");
}
