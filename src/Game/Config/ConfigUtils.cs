namespace Vitrail.Configuration;

/// <summary>Newer tables that arrive while the game runs, and the files that keep them for the next start.</summary>
public static class ConfigUtils
{
    private const string OverridePrefix = "override_";

    public static string GetDirectory() => $"{EngineRun.Settings.DataFolder}/Config";

    public static string GetFile(string name) => $"{GetDirectory()}/{name}.json";

    /// <summary>Reads a file of the folder; false and an empty text when there is none.</summary>
    public static bool GetFile(string name, out string json)
    {
        var path = GetFile(name);
        var exists = File.Exists(path);
        json = exists ? File.ReadAllText(path) : "";
        return exists;
    }

    public static void SaveFile(string name, string json) => AtomicFile.Write(GetFile(name), json);

    /// <summary>Takes a table over only when its version follows that of the loaded one.</summary>
    public static void OverrideConfig(ConfigManager configManager, string json, string name)
    {
        if (ConfigTables.Find(name) is { } type && CheckCanOverrideConfig(configManager, json, type))
            StartAutoOverrideConfig(configManager, json, name);
    }

    public static void OverrideConfig<T>(ConfigManager configManager, string json)
        where T : Config => OverrideConfig(configManager, json, typeof(T).Name);

    public static bool CheckCanOverrideConfig(ConfigManager configManager, string json, Type type)
    {
        try
        {
            return configManager.GetConfig(type) is IConfigVersion current
                && Json.ReadTable(json, type) is IConfigVersion incoming
                && ConfigVersion.CompareTo(incoming.ConfigVersion, current.ConfigVersion) == CompareResult.DownloadContinue;
        }
        catch (Exception error)
        {
            DLog.LogException(error);
            return false;
        }
    }

    /// <summary>Applies a table regardless of its version. An invalid one throws before it is stored.</summary>
    public static void StartAutoOverrideConfig(ConfigManager configManager, string json, string name)
    {
        DLog.Log("CheckCanOverrideConfig = true");
        configManager.OverrideConfig(json, name);
        SaveFile(OverridePrefix + name, json);
    }

    public static void AutoOverriedConfig<T>(ConfigManager configManager, string json)
        where T : Config => StartAutoOverrideConfig(configManager, json, typeof(T).Name);

    /// <summary>Applies the table that an earlier run saved, whatever its version. False if there is none or it is unreadable.</summary>
    public static bool TryApplySaved<T>(ConfigManager configManager)
        where T : Config
    {
        try
        {
            if (!GetFile(OverridePrefix + typeof(T).Name, out var json))
                return false;
            configManager.OverrideConfig(json, typeof(T).Name);
            return true;
        }
        catch (Exception error)
        {
            DLog.LogException(error);
            return false;
        }
    }

    /// <summary>Applies a table for this run only.</summary>
    public static void StartAutoOverrideConfigNotSave(ConfigManager configManager, string json, string name)
    {
        if (name == nameof(MonsterConfig))
            configManager.OverrideMonsterConfig(json);
        else
            configManager.OverrideConfig(json, name);
        DLog.Log($"Success Override Config - {name}");
    }
}
