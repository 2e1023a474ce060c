using System.Text.Json;

namespace Vitrail.Battle;

/// <summary>Reads, checks and keeps the skill files of a run. A bad file costs that one skill, never the battle.</summary>
public static class SkillLibrary
{
    public const int NoPlayStyle = -1;

    private static readonly RunState<Dictionary<SkillId, SkillFrameConfig>> Loaded = new(() => []);
    private static readonly RunState<HashSet<SkillId>> Failed = new(() => []);
    private static readonly RunState<bool> AreFilesIgnored = new(() => false);

    /// <param name="groupId">The group of the combatant who takes the skill.</param>
    public static string PathOf(int groupId, SkillId id, int playStyle = NoPlayStyle)
    {
        var folder = $"Characters/Group_{groupId}/SkillConfig/{id.Category.ShowParentSkillCategory()}";
        return playStyle == NoPlayStyle ? $"{folder}/{id}" : $"{folder}/{playStyle}/{id}";
    }

    /// <summary>The parsed skill with its effects loaded. A missing or wrong file is logged once and replaced by a stand-in.</summary>
    public static SkillFrameConfig Load(int groupId, SkillId id, int playStyle = NoPlayStyle)
    {
        if (Loaded.Value.TryGetValue(id, out var known))
            return known;
        var path = PathOf(groupId, id, playStyle);
        if (AreFilesIgnored.Value)
            return Loaded.Value[id] = StandIn(id);
        var asset = Read(path, out var faults);
        foreach (var fault in faults)
            DLog.LogError($"{path} {fault.Key}: {fault.Reason}");
        if (asset == null)
            Failed.Value.Add(id);
        return Loaded.Value[id] = asset ?? StandIn(id);
    }

    /// <summary>Whether loading the skill logged an error and gave a stand-in.</summary>
    public static bool HasFailed(SkillId id) => Failed.Value.Contains(id);

    /// <summary>Uses parsed records in place of the skill's file, for combatants created from now on.</summary>
    public static void Define(SkillId id, SkillFrameConfig asset) => Loaded.Value[id] = asset;

    /// <summary>For scenes and tests that bring their own skills: from now on a skill that was not defined is a stand-in.</summary>
    public static void IgnoreFiles() => AreFilesIgnored.Value = true;

    /// <summary>Null if the file has any fault.</summary>
    public static SkillFrameConfig? Read(string path, out List<SkillFault> faults)
    {
        var key = "file";
        try
        {
            var asset = Resources.Load<SkillFrameConfig>(path) ?? throw new FileNotFoundException("there is no such skill file");
            key = nameof(asset.skillClassName);
            var skillClass = SkillClasses.Find(asset.skillClassName);
            key = nameof(asset.extras);
            asset.extrasObject = skillClass.ParseFromJson(string.Concat(asset.extras));
            key = nameof(asset.events);
            asset.DeserializeEventCollection();
            faults = [.. SkillValidator.FindFaults(asset)];
            return faults.Count == 0 ? asset : null;
        }
        catch (Exception error)
        {
            faults = [new(key + (error as JsonException)?.Path?.TrimStart('$'), error.Message)];
            return null;
        }
    }

    /// <summary>Keeps the skill's slot in the loadout but does nothing. A death still has to remove the body.</summary>
    private static SkillFrameConfig StandIn(SkillId id) =>
        new()
        {
            IsStandIn = true,
            skillClassName = id.Category == SkillCategory.Die ? nameof(DieSkill) : nameof(DefaultSkill),
            lifetimeInSeconds = 0,
        };
}
