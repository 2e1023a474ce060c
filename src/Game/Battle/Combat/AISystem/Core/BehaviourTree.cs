using System.Text.Json.Serialization;
using Vitrail.Battle.AI;

namespace Vitrail.Battle;

/// <summary>A tree of nodes with the presets that they share. Nodes keep state, so every combatant needs its own instance.</summary>
[WritableMembersOnly]
public sealed class BehaviourTree
{
    [JsonInclude]
    private List<CooldownPreset> cooldownPreset = [];

    [JsonInclude]
    private List<RatePreset> ratePresets = [];

    [JsonPropertyName("root")]
    public Root Root { get; set; } = new();

    /// <summary>0 is patient, 1 uses the plain parameters.</summary>
    public float AggressiveValue { get; set; } = 1;

    [JsonIgnore]
    public bool ReadOnly { get; set; }

    /// <summary>What the instance was made from.</summary>
    [JsonIgnore]
    public AIAsset? Asset { get; private set; }

    public CooldownPreset? AddNewCooldownPreset(string key) => AddPreset(cooldownPreset, new(key));

    public CooldownPreset? GetCooldownPreset(string key) => FindPreset(cooldownPreset, key);

    public void RemoveCooldownPreset(string key) => cooldownPreset.RemoveAll(preset => preset.Key == key);

    public List<CooldownPreset> GetListCooldownPresets() => cooldownPreset;

    public RatePreset? AddNewRatePreset(string key) => AddPreset(ratePresets, new(key));

    public RatePreset? GetRatePreset(string key) => FindPreset(ratePresets, key);

    public void RemoveRatePreset(string key) => ratePresets.RemoveAll(preset => preset.Key == key);

    public List<RatePreset> GetListRatePresets() => ratePresets;

    /// <summary>Links the presets and all nodes to this instance.</summary>
    public void OnAfterDeserialize(AIAsset? asset)
    {
        Asset = asset;
        foreach (var preset in cooldownPreset.Concat<IPreset>(ratePresets))
            preset.OnAfterDeserialize(this);
        Root.OnAfterDeserialize(this);
    }

    /// <summary>Forgets all that an earlier agent left behind.</summary>
    public void Recycle()
    {
        foreach (var preset in cooldownPreset)
            preset.GetCooldownService().OnRecycle();
        Root.OnRecycle();
    }

    private static T? FindPreset<T>(List<T> presets, string key)
        where T : class, IPreset => presets.Find(preset => preset.Key == key);

    private T? AddPreset<T>(List<T> presets, T preset)
        where T : class, IPreset
    {
        if (FindPreset(presets, preset.Key) != null)
        {
            DLog.LogError($"Has Created preset with key {preset.Key}");
            return null;
        }
        preset.OnAfterDeserialize(this);
        presets.Add(preset);
        return preset;
    }
}
