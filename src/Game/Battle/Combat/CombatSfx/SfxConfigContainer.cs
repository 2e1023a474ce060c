namespace Vitrail.Battle;

/// <summary>The file of the combat sound table: its JSON as lines of text.</summary>
public sealed class SfxConfigContainer
{
    public const string ResourcePath = "Config/Combat/Sfx/Sfx";

    public string[] config = [];

    public static SfxConfig Deserialize(string[] lines) => Json.Read<SfxConfig>(string.Concat(lines)) ?? new();

    public static string[] Serialize(SfxConfig table) => Json.WriteLines(table);

    public SfxConfig DeserializeToObj() => Deserialize(config);
}
