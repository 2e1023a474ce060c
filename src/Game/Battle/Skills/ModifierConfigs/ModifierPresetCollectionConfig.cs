/*
 * Keeps a collection of modifier presets in two forms: the objects in presetCollection, which are
 * left out of JSON, and their JSON text as lines in presets. Nothing keeps the two in step.
 * SerializePresetCollection has to run after an edit for the lines to show it, and
 * DeserializePresetCollection after loading for the objects to exist.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Named modifier presets that skill authors reuse. The game does not read them.</summary>
public sealed class ModifierPresetCollectionConfig
{
    private static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    /// <summary>The collection as lines of text.</summary>
    public List<string> presets = [];

    [JsonIgnore]
    public PresetCollection presetCollection = new();

    [JsonIgnore]
    public bool shouldDrawPickingButton;

    [JsonIgnore]
    public string searchKeyword = "";

    public PresetCollection ShowPresetCollection() => presetCollection;

    /// <summary>
    /// Line endings are reduced to "\n" before the split, so no line keeps a stray carriage return
    /// on Windows.
    /// </summary>
    public void SerializePresetCollection() =>
        presets = [.. Json.Parse(Json.Write(presetCollection))!.ToJsonString(Indented).ReplaceLineEndings("\n").Split('\n')];

    /// <summary>
    /// Joining without a separator loses nothing, as the breaks stand between JSON tokens and those
    /// inside strings are escaped. The current object is replaced, along with edits not yet
    /// serialized.
    /// </summary>
    public void DeserializePresetCollection() => presetCollection = Json.Read<PresetCollection>(string.Concat(presets))!;

    public static class ConfigPath
    {
        public const string dir = "Config/Combat/Modifiers/Editor";
        public const string fileName = "Presets";
        public const string extension = ".asset";

        public const string ResourcePath = dir + "/" + fileName;
        public const string ResourcePathWithExtension = ResourcePath + extension;
    }
}

public sealed class PresetCollection
{
    /// <summary>The last id that was given.</summary>
    public int counter;
    public List<Preset> presets = [];
    public string searchKeyword = "";
    public bool shouldDrawPickingButton;
    public int pickedIndex = -1;
    public bool isPresetPicked;
    public bool isDataChanged;

    /// <summary>Assigns the preset a unique id.</summary>
    public void Add(Preset? preset)
    {
        if (preset == null)
            return;
        // Overwrites any id the preset had. The counter rises first, so a new collection gives 1,
        // 2, 3.
        preset.name.id = ++counter;
        presets.Add(preset);
    }
}

public sealed class Preset
{
    public PresetName name = new();
    public BaseModifierConfig modifierConfig = new StaggerModifierConfig();

    /// <summary>Whether its values are shown.</summary>
    public bool foldout;

    public override string ToString() => $"Id: '{name.id}' Name: '{name.name}'";
}

public sealed class PresetName
{
    public int id;
    public string name = "";
}
