/*
 * Plays through the account panel and checks which save is left in the cloud and which on the
 * disk. StartSignedIn makes a game named "first" and leaves the panel open; tests then rename the
 * local hero to "second", so that the two saves can be told apart. CloudName and LocalName read
 * the stored files, not the open game. Faults make single server functions fail, and PutInCloud
 * writes a cloud save directly.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>Saving, loading and signing out must never lose the only good save.</summary>
public sealed class CloudSaveTests : AccountGame
{
    private const string Get = "getUserDataNew",
        Update = "updateUserDataNew";

    private string CloudFile => Path.Combine(Data, "services", "cloud.txt");
    /// <summary>
    /// The file holds compressed JSON as text. Null means that there is no cloud save; a damaged
    /// file throws.
    /// </summary>
    private string? CloudName => File.Exists(CloudFile) ? NameIn(Json.Read<UserData>(GZip.Decompress(File.ReadAllText(CloudFile)))!) : null;
    private static string? LocalName => Saves.HasUserData() ? NameIn(Saves.LoadUserData()) : null;
    private static SaveAndLoadController Saves => Shared<SaveAndLoadController>();

    [Fact]
    public void Signing_out_at_the_title_uploads_the_real_save_and_a_new_sign_in_brings_it_back()
    {
        StartSignedIn();
        // Back at the title no game is open, so the upload has to take its data from the save on
        // the disk.
        StartAtTitle();
        OpenPanel();
        // The last button chooses: right uploads before signing out, left signs out without
        // uploading.
        Use("btn_signOut", "btn_right", "btn_right");
        Assert.Equal(("first", null), (CloudName, LocalName));
        Assert.False(LoginUtils.IsLinked() || StaticDataRunTime.HasUserId());

        OpenPanel();
        // Signed in again but without a local game, there is nothing to upload, so saving is
        // turned down and only loading helps.
        Use("btn_link", "btn_save");
        Assert.True(Shows("Need create character"));
        Use("btn_load", "btn_close");
        EnterGame("btn_continue");
        Assert.Equal(("first", "first"), (CloudName, Shared<MainCharacterData>().displayName));
    }

    [Fact]
    public void The_comparison_tells_on_which_difficulty_each_game_is()
    {
        StartSignedIn();
        Latest<ShowUserDataComparerPopupSignal>().Dispatch(new(GameAt("4_2_Hard"), GameAt("6_6_Normal"), () => { }, isSave: false));
        Settle();
        Assert.True(Shows("4-2 Hard") && Shows("6-6 Normal"));

        static UserData GameAt(string node)
        {
            var user = new UserData();
            var hero = UserDataUtils.CreateCharacter(1, 1, Shared<ConfigManager>());
            // The one unlocked node differs in chapter and difficulty between the two games, so
            // each label can come from only one of them.
            hero.worldMapData.GetNodeProgress(new(node)).status = NodeStatus.Unlocked;
            user.AddNewChar(hero);
            return user;
        }
    }

    [Fact]
    public void Signing_out_without_saving_keeps_a_copy_and_the_game_does_not_come_back()
    {
        StartSignedIn();
        // A file of the player's own in the same folder must survive when the game's files are
        // cleared.
        var foreign = Path.Combine(Data, "notes.txt");
        File.WriteAllText(foreign, "not the game's");
        // A save asked for just before signing out must not bring the game back once its files are
        // gone.
        Saves.Save();
        Use("btn_signOut", "btn_right", "btn_left");
        Assert.True(Shows("Signed out"));
        Assert.NotEqual("first", NameIn(Shared<UserData>()));
        // Gives the automatic save its chance to write the signed-out game to the disk again.
        Saves.OnSimTime(2000);
        StartAtTitle();
        Assert.Null(LocalName);
        Assert.True(File.Exists(foreign));
        Assert.Equal("first", NameIn(Saves.Load(Assert.Single(Directory.GetFiles(Data, "*.kept")))));
    }

    [Fact]
    public void A_failed_or_late_cloud_request_neither_overwrites_nor_signs_out()
    {
        StartSignedIn();
        Use("btn_save");
        // Now the cloud holds "first" and the disk "second", so an overwrite in either direction
        // would show.
        Rename("second");
        (Action Fault, ErrorCode Code)[] reads =
        [
            (() => Faults.Refuse(Get, ErrorCode.EVENT_MAINTAINING), ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE),
            (() => Faults.Answer(Get, "null"), ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE),
            (() => Faults.Answer(Get, "\"'garbled'\""), ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE),
            (() => Faults.Answer(Get, $"\"'{GZip.Compress("{}")}'\""), ErrorCode.NULL_OR_EMPTY_USER_DATA_RESPONSE),
            (() => Faults.Silence(Get), ErrorCode.TIMEOUT_G),
            (() => LocalFunctions.Current.IsReachable = false, ErrorCode.NO_INTERNET),
        ];
        // The cloud save is read before anything is uploaded. When that read fails, the error is
        // shown and both saves stay as they are.
        foreach (var (fault, code) in reads)
        {
            fault();
            Use("btn_signOut", "btn_right", "btn_right");
            Assert.True(Shows(code.ToLocalize()), $"{code}");
            // Reachability is a switch that stays off, so it is turned on again before the next
            // case.
            LocalFunctions.Current.IsReachable = true;
            Assert.Equal(("first", "second"), (CloudName, LocalName));
        }
        // Here the read succeeds and only the upload is refused or late. The differing cloud save
        // brings up the comparison, hence the two further buttons.
        foreach (var fault in new Action[] { () => Faults.Refuse(Update, ErrorCode.EVENT_MAINTAINING), () => Faults.Delay(Update, 11) })
        {
            fault();
            Use("btn_signOut", "btn_right", "btn_right", "btn_accept", "btn_right");
            // More time for the late reply to come in; it must not sign the player out or remove
            // the local save even then.
            Settle();
            Settle();
            Assert.Equal((true, "second"), (LoginUtils.IsSignedIn, LocalName));
        }
    }

    [Fact]
    public void Loading_needs_two_confirmations_and_outlasts_the_quit()
    {
        StartSignedIn();
        Use("btn_load");
        Assert.True(Shows(ErrorCode.NO_DATA.ToLocalize()));
        Use("btn_save");
        Rename("second");
        Use("btn_load");
        Assert.True(Shows("first") && Shows("second"));
        // Accepts the comparison but declines the second question, so the local save must be
        // unchanged.
        Use("btn_accept", "btn_left", "btn_cancel");
        Assert.Equal("second", LocalName);
        Use("btn_load", "btn_accept", "btn_right");
        Assert.True(IsShown("btn_continue"));
        // A fresh start reads from the disk, which proves that the loaded save was written and not
        // just held in memory.
        StartAtTitle();
        Assert.Equal("first", LocalName);
    }

    [Fact]
    public void Loading_and_signing_out_in_the_lobby_lead_to_a_usable_title()
    {
        StartSignedIn();
        Use("btn_save", "btn_close");
        Rename("second");
        EnterLobby();
        Use("btn_mailBox");
        Assert.True(Shows("FIRSTLIGHT"));
        Use("btn_close");
        OpenPanel();
        Use("btn_load", "btn_accept", "btn_right");
        Assert.True(Shows("Loaded"));
        EnterGame("btn_continue");
        Assert.Equal("first", NameIn(Shared<UserData>()));

        EnterLobby();
        OpenPanel();
        Use("btn_signOut", "btn_right", "btn_left");
        Assert.True(Shows("Signed out"));
        // After signing out, a new game must get its own default hero and leave the cloud save
        // alone.
        EnterGame("btn_newGame");
        Assert.Equal(("first", "Davoziv"), (CloudName, LocalName));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    /// <summary>What the server books belongs to the hero as he is saved: codes, letters and keys.</summary>
    [Fact]
    public void A_loaded_save_can_claim_again_what_it_has_not_and_gives_back_what_it_has_not_paid()
    {
        StartSignedIn();
        var uploaded = Holdings();
        Use("btn_save", "btn_close");
        EnterLobby();
        ClaimAndBuy();
        var claimed = Holdings();
        // The code and the letter bring 300 + 100 Sapphires and the key costs 50, so the hero ends
        // with 350 more and one more key.
        Assert.Equal((uploaded.Soul + 300 + 100 - 50, uploaded.Keys + 1), claimed);

        OpenPanel();
        Use("btn_load", "btn_accept", "btn_right");
        EnterGame("btn_continue");
        EnterLobby();
        // The key count is kept by the server, yet it must go back together with the loaded save.
        Assert.Equal(uploaded, Holdings());
        ClaimAndBuy();
        Assert.Equal(claimed, Holdings());
        // Uploads the open game, in which the code is already used. Claiming it after the load
        // must therefore add nothing.
        PutInCloud(_ => { });
        OpenPanel();
        Use("btn_load", "btn_accept", "btn_right");
        EnterGame("btn_continue");
        ClaimCode();
        Assert.Equal(claimed, Holdings());
    }

    [Fact]
    public void If_the_game_cannot_start_with_a_cloud_save_it_returns_to_the_replaced_one()
    {
        StartSignedIn();
        Use("btn_save");
        // Makes the local game richer than the uploaded one, so the holdings tell which of them
        // came back.
        ClaimAndBuy();
        var replaced = Holdings();
        // The negative level keeps the game from starting with this save. It is built from the
        // uploaded file, so it lacks what was claimed since.
        PutInCloud(save => save.mainCharacterDatas[0].level = -5, File.ReadAllText(CloudFile));
        Use("btn_load", "btn_accept", "btn_right");
        // An automatic save or a restart before the first start must not lose the replaced save.
        Saves.OnSimTime(2000);
        StartAtTitle();
        Use("btn_continue");
        EnterGame("btn_confirm");
        // PutInCloud names its hero "cloud", so "first" proves that the replaced save is open. The
        // code claimed below adds nothing, so its use was restored as well.
        Assert.Equal(("first", replaced), (Shared<MainCharacterData>().displayName, Holdings()));
        ClaimCode();
        Assert.Equal(replaced, Holdings());
    }

    [Fact]
    public void A_newer_save_is_refused_for_loading_but_may_be_overwritten()
    {
        StartSignedIn();
        Shared<UserData>().lastVersionPlayed = "1.2.3";
        // Versions are compared by number: 1.2.10 is newer than 1.2.3, though it sorts before it
        // as text. A newer data format, 6 against 5, is refused even when the version is empty.
        foreach (
            var (version, format, message) in new[]
            {
                ("1.2.10", 5, "version 1.2.10. You have version 1.2.3"),
                ("", 6, "version 6. You have version 5"),
            }
        )
        {
            PutInCloud(save => (save.lastVersionPlayed, save.dataVersion) = (version, format));
            Use("btn_load", "btn_accept");
            Assert.True(Shows(message));
            Use("btn_confirm", "btn_cancel");
        }
        Use("btn_save", "btn_accept", "btn_right");
        Assert.Equal("first", CloudName);
    }

    [Fact]
    public void A_damaged_cloud_file_is_kept_and_stops_only_one_save()
    {
        StartSignedIn();
        File.WriteAllText(CloudFile, "damaged");
        // The first save stops at the unreadable file and moves it aside under a .kept name. The
        // second finds no cloud save in its way and succeeds.
        Use("btn_save");
        Assert.Null(CloudName);
        Assert.Equal("damaged", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.GetDirectoryName(CloudFile)!, "*.kept"))));
        Use("btn_save");
        Assert.Equal("first", CloudName);
    }

    [Fact]
    public void The_older_storage_returns_what_the_test_service_saved()
    {
        StartSignedIn();
        ErrorCode? code = null;
        new TestSaveService().Save("someone", Shared<UserData>(), answer => code = answer);
        StepUntil(() => code != null);
        var loads = new[] { new StorageFirebase("someone").Load(), new StorageFirebase("nobody").Load() };
        StepUntil(() => loads.All(load => load.IsCompleted));
        // A failed task wraps its exception, so the inner one is named. Result is read only when
        // there is none, since reading it on a failed task would throw.
        Assert.Equal(
            ["first", nameof(StorageException)],
            loads.Select(load => load.Exception?.InnerException?.GetType().Name ?? NameIn(load.Result))
        );
    }

    private static string NameIn(UserData save) => save.mainCharacterDatas[0].displayName;

    /// <summary>
    /// Writes the save at once, because LocalName reads the stored one and would otherwise still
    /// find the old name.
    /// </summary>
    private static void Rename(string name)
    {
        Shared<UserData>().mainCharacterDatas[0].displayName = name;
        Saves.ForceSave();
    }

    /// <summary>Begins a game whose hero is named "first", and leaves the account panel open.</summary>
    private void StartSignedIn()
    {
        StartAtTitle();
        EnterGame("btn_newGame");
        Rename("first");
        OpenPanel();
        Use("btn_link");
    }

    /// <summary>The Sapphires, and the keys that the server counts.</summary>
    private static (long Soul, int Keys) Holdings()
    {
        var hero = Shared<MainCharacterData>();
        return (hero.GetSoul(), LocalFunctions.Current.Tickets.Of(ServerAPI.UserId(hero), ItemType.BossEntryKey).Count);
    }

    private void ClaimCode()
    {
        Latest<UseGiftCodeSignal>().Dispatch("FIRSTLIGHT");
        Settle();
    }

    private static void CloseRewards()
    {
        // Closing one reward can bring up the next, so this goes on until none is shown.
        while (Shared<PopupManager>().GetPopupShow<RewardPopup>() is { } reward)
            reward.Hide();
    }

    /// <summary>
    /// Uses the code, claims the letters and buys a key for 50 Sapphires. Rewards are closed after
    /// each step, since an open one would cover what comes next.
    /// </summary>
    private void ClaimAndBuy()
    {
        ClaimCode();
        CloseRewards();
        Latest<ShowMailBoxPopupSignal>().Dispatch();
        Settle();
        Use("btnClaimAll");
        CloseRewards();
        Shared<PopupManager>().GetPopupShow<MailBoxTabDetailInfo>()!.Hide();
        (NewBossModeAPI.BuyTicket(1, TicketPayment.Soul) with { soul = 50 }).Place(() => { });
        Settle();
        CloseRewards();
    }

    private void EnterLobby()
    {
        Shared<TutorialManager>().SetCompleteTutorial(TutorialName.PLAY_ADVENTURE_HIGHEST_NODE);
        Latest<LoadMainSceneSignal>().Dispatch();
        // The lobby can already be there behind the loading screen, so both conditions are needed
        // before buttons are pressed.
        StepUntil(() => IsShown("MainScenePopup") && !IsShown("LoadingScreen"));
        Settle();
    }

    /// <param name="uploaded">A cloud save as it is uploaded; without it the open game, as earlier versions have uploaded it.</param>
    private void PutInCloud(Action<UserData> change, string? uploaded = null)
    {
        var save = Json.Read<UserData>(uploaded == null ? Json.Write(Shared<UserData>()) : GZip.Decompress(uploaded))!;
        // Named before the change is applied, so a test can still give another name.
        save.mainCharacterDatas[0].displayName = "cloud";
        change(save);
        // Written past the server's functions, so a save that the game itself would not upload can
        // be put there.
        File.WriteAllText(CloudFile, GZip.Compress(Json.Write(save)));
    }
}
