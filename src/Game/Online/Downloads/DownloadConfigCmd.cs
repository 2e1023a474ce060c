/*
 * Brings one configuration table up to date. Execute chooses the table's type with its stored
 * version, Download restores the saved copy, and CheckUpgradeVersion compares the stored version
 * with the remote name. That check also fills remoteContext and remoteConfigVer, which name the
 * file to download and are stored after a success, so it has to run before the request.
 */
namespace Vitrail.Online;

/// <summary>Applies the table version that the save names, and downloads a newer one, or one of another context, if the remote settings name it.</summary>
public sealed class DownloadConfigSignal : Signal<CONFIG_TYPE>;

public sealed class DownloadConfigCmd : Command
{
    private CONFIG_CONTEXT remoteContext;
    private int remoteConfigVer;

    [Inject]
    private CONFIG_TYPE configType { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        // Any other table type is ignored without a message.
        if (configType == CONFIG_TYPE.PACK_CONFIG)
            Download<PackConfig>(UserData.packConfigVersion, UserData.SetPackConfigVersion);
        else if (configType == CONFIG_TYPE.FEATURE_UNLOCK_CONFIG)
            Download<FeatureUnlockConfig>(UserData.featureUnlockConfigVersion, UserData.SetFeatureUnlockConfigVersion);
    }

    private void Download<T>(string storedVersion, Action<CONFIG_CONTEXT, int> storeVersion)
        where T : class, Config
    {
        // Without its file, as after a restore on another device, the stored version has to be downloaded again.
        if (storedVersion != UserData.ShippedConfigVersion && !ConfigUtils.TryApplySaved<T>(ConfigManager))
            storedVersion = UserData.ShippedConfigVersion;
        if (CheckUpgradeVersion(storedVersion))
            StorageRequest.DownloadConfigAutoOverride<T>(ConfigManager, $"{remoteContext}", remoteConfigVer, OnDownloaded);

        void OnDownloaded(bool success, string error, T? table)
        {
            // The table has been applied and saved before success is reported, so the stored
            // version changes only then. After a failure the old version stays and a later run can
            // try again.
            if (success)
                storeVersion(remoteContext, remoteConfigVer);
            DLog.Log(success ? "Download PackConfig Success" : error);
        }
    }

    /// <summary>
    /// Reads the remote name as a prefix, a context and a number, and the stored version as a
    /// context and a number, all split at underscores. If a part is missing or unreadable the
    /// answer is false and nothing is downloaded.
    /// </summary>
    private bool CheckUpgradeVersion(string storedVersion)
    {
        if (RemoteConfig.GetConfigName(configType).Split('_') is not [_, var context, var version, ..])
            return false;
        if (!TryParseContext(context, out remoteContext))
        {
            DLog.Log("NO SUPPORT THIS PACK CONFIG CONTEXT");
            return false;
        }
        if (
            !int.TryParse(version, out remoteConfigVer)
            || storedVersion.Split('_') is not [var storedName, var storedNumber, ..]
            || !TryParseContext(storedName, out var storedContext)
            || !int.TryParse(storedNumber, out var stored)
        )
            return false;
        // In the same context only a higher number counts: stored 3 and remote 5 download, stored
        // 5 and remote 3 do not. In another context the numbers are not compared, so even a lower
        // one is downloaded.
        if (remoteContext != storedContext || stored < remoteConfigVer)
            return true;
        DLog.Log("NOT OVERRIDE PACK CONFIG");
        return false;
    }

    /// <summary>By name only: parsing alone would accept any number.</summary>
    private static bool TryParseContext(string name, out CONFIG_CONTEXT context) =>
        Enum.TryParse(name, out context) && Enum.IsDefined(typeof(CONFIG_CONTEXT), name);
}
