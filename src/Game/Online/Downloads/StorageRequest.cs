namespace Vitrail.Online;

/// <summary>Downloads tables from the file store. The callback runs in a later frame.</summary>
public static class StorageRequest
{
    /// <param name="table">Null on failure.</param>
    public delegate void Callback<in T>(bool success, string error, T? table);

    /// <summary>After the callback, applies the table if its version follows that of the loaded one.</summary>
    public static void DownloadConfig<T>(ConfigManager configManager, Callback<T> callback)
        where T : class, Config =>
        Download(
            $"{typeof(T).Name}.txt",
            callback,
            (text, table) =>
            {
                callback(true, "", table);
                ConfigUtils.OverrideConfig<T>(configManager, text);
            }
        );

    /// <summary>Applies and saves the table whatever its version, and only then reports the success.</summary>
    public static void DownloadConfigAutoOverride<T>(ConfigManager configManager, string context, int version, Callback<T> callback)
        where T : class, Config =>
        Download(
            $"{typeof(T).Name}_{context}_{version}.txt",
            callback,
            (text, table) =>
            {
                ConfigUtils.AutoOverriedConfig<T>(configManager, text);
                callback(true, "", table);
            }
        );

    private static void Download<T>(string fileName, Callback<T> callback, Action<string, T> onSuccess)
        where T : class, Config
    {
        var label = typeof(T).Name.Replace("Config", "");
        Service.Get<PlatformServices>()?.Files.LoadText(fileName).Then(OnLoaded, OnFailed).Done();

        void OnLoaded(string text)
        {
            if (Parse<T>(text, fileName) is not { } table)
            {
                callback(false, $"ERROR_PARSE_DATA_{label}", null);
                return;
            }
            DLog.Log($"DOWNLOAD SUCCESS FILE:: {fileName}");
            onSuccess(text, table);
        }

        void OnFailed(Exception error)
        {
            // The store is normally empty, so this is no fault.
            DLog.Log($"{fileName} is not available: {error.Message}");
            callback(false, $"{LocalizationText.GetString("ERROR_CONNECTION")} {label}", null);
        }
    }

    /// <summary>Builds the table's lookups too, so that one that can't be applied is never reported as a success.</summary>
    private static T? Parse<T>(string text, string fileName)
        where T : class, Config
    {
        try
        {
            var table = Json.ReadTable<T>(text) ?? throw new InvalidDataException("The file is empty");
            table.OnMapValue(text);
            return table;
        }
        catch (Exception error)
        {
            Log.Error($"{fileName} is no {typeof(T).Name}", error);
            return null;
        }
    }
}
