namespace Vitrail.Battle.ModifierConfigs;

/// <summary>An asset that stores one record as lines of JSON text.</summary>
public sealed class ConfigContainer<T>
{
    /// <summary>Joined without a separator, so a line may end anywhere.</summary>
    public string[] config = [];

    public static string[] Serialize(T record) => Json.WriteLines(record);

    public static T Deserialize(string[] lines) => Json.Read<T>(string.Concat(lines)) ?? throw new InvalidDataException("config: empty");

    public T DeserializeToObj() => Deserialize(config);
}
