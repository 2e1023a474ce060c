namespace Vitrail.Shell;

/// <summary>Takes over the newer tables that earlier runs have downloaded.</summary>
public sealed class InitConfigOverrideCommand : Command
{
    /// <summary>These depend on the version in the save, so <see cref="DownloadConfigCmd"/> applies them.</summary>
    private static readonly string[] Redownloaded = ["PackConfig", "FeatureUnlockConfig"];

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        foreach (var name in ConfigManager.ConfigNames.Except(Redownloaded))
        {
            try
            {
                if (ConfigUtils.GetFile($"override_{name}", out var json))
                    ConfigUtils.OverrideConfig(ConfigManager, json, name);
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }
}
