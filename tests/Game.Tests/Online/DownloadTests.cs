/*
 * Runs the game against a folder that stands for the remote service and checks which balance
 * tables it ends up using. A test writes a table or the settings into that folder, starts the game
 * or dispatches the download signal, then reads the table back through Tables. The version kept on
 * the player and the local override file together decide whether a table is fetched, so the order
 * of writing, saving and restarting matters.
 */
namespace Vitrail.Game.Tests;

public sealed class DownloadTests : SavedGameRun
{
    [Fact]
    public void A_new_game_reports_itself_once_and_an_empty_store_is_no_fault()
    {
        Enter();
        Assert.Single(Events(), line => line.StartsWith("FirebaseReceiver general_initial_status"));
        Assert.Equal(2, Lines.Count(line => line.Contains("Config_A_4.txt is not available")));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
        // The second start must leave no such event, not even the one from the first, so the
        // events read here are those of the latest start.
        Enter();
        Assert.DoesNotContain(Events(), line => line.Contains("general_initial_status"));

        string[] Events()
        {
            // Events are written through a queue, so without the flush the read could miss the
            // last ones.
            FileWriteQueue.Flush();
            return File.ReadAllLines(Path.Combine(Folder, "data", "services", "events.txt"));
        }
    }

    [Fact]
    public void A_downloaded_table_rules_at_later_starts_and_is_fetched_again_if_its_file_is_lost()
    {
        Enter();
        var text = File.ReadAllText(Path.Combine(Shipped, "Config", "General", "FeatureUnlockConfig.json"))
            .Replace("4_12_Normal", "7_1_Hard");
        WriteServiceFile("files/FeatureUnlockConfig_A_4.txt", text);
        Assert.Equal("7_1_Hard", Restart());

        WriteServiceFile("files/FeatureUnlockConfig_A_4.txt", text.Replace("7_1_Hard", "7_2_Hard"));
        // The service's text has changed but its version is still A_4, so the copy fetched before
        // goes on ruling.
        Assert.Equal("7_1_Hard", Restart());

        // With the override gone the equal version no longer prevents a download, and the changed
        // text arrives.
        File.Delete(ConfigUtils.GetFile("override_FeatureUnlockConfig"));
        Assert.Equal("7_2_Hard", Restart());

        string Restart()
        {
            // Saving first carries the player's stored table version into the next start.
            Shared<SaveAndLoadController>().ForceSave();
            Enter();
            return Tables.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(FeatureName.ShopVendor)!.dungeonRequire;
        }
    }

    /// <summary>
    /// Within context A the higher number wins: A_4 replaces A_1, but not A_4 or A_5. B_1 replaces
    /// A_4 although 1 is lower, because the context differs. D_4, 1_4 and A_x are refused, and an
    /// empty or broken text leaves both the table and the stored version as they were.
    /// </summary>
    [Fact]
    public void A_table_is_applied_if_it_is_newer_or_of_another_context_and_readable()
    {
        Enter();
        var shipped = File.ReadAllText(Path.Combine(Shipped, "Config", "General", "FeatureUnlockConfig.json"));
        (string Stored, string Remote, string Text, bool IsApplied)[] rows =
        [
            ("A_1", "A_4", shipped, true),
            ("A_4", "A_4", shipped, false),
            ("A_5", "A_4", shipped, false),
            ("A_4", "B_1", shipped, true),
            ("A_1", "D_4", shipped, false),
            ("A_1", "1_4", shipped, false),
            ("A_1", "A_x", shipped, false),
            ("A_1", "A_4", "", false),
            ("A_1", "A_4", "{ broken", false),
        ];
        foreach (var (stored, remote, text, isApplied) in rows)
        {
            WriteServiceFile($"files/FeatureUnlockConfig_{remote}.txt", text);
            WriteServiceFile("settings.json", $$"""{ "feature_unlockconfig": "FeatureUnlockConfig_{{remote}}" }""");
            Service.Get<PlatformServices>()!.Settings.Fetch();
            Step(0.1);
            Player.featureUnlockConfigVersion = stored;

            Get<DownloadConfigSignal>().Dispatch(CONFIG_TYPE.FEATURE_UNLOCK_CONFIG);
            // Taken after the dispatch but before the step in which the download is applied, so a
            // changed object proves a replacement.
            var before = Tables.GetConfig<FeatureUnlockConfig>();
            Step(0.1);
            Assert.Equal(
                (isApplied, isApplied ? remote : stored),
                (Tables.GetConfig<FeatureUnlockConfig>() != before, Player.featureUnlockConfigVersion)
            );
        }
    }
}
