/*
 * Spoils saves, tables or settings on disk, starts the whole game on them and checks what is used,
 * what the player is told and what stays untouched. StartWithSave leaves a valid save and its twin
 * in the backup folder, with the hero named "saved" as a mark to recognise them by. Spoil then
 * changes one member inside an encrypted file, and Continue goes on from the title.
 */
using System.Text.Json.Nodes;
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>Starts of the whole game on a data folder in which something is wrong.</summary>
public sealed class SaveRecoveryTests : WholeGame
{
    private string Data => Path.Combine(Folder, "data");
    private string MainFile => Path.Combine(Data, "dataProduction3", "playerInfo.data");
    private string Twin => Path.Combine(Data, "backup", "playerInfo.data");
    private string OlderCopy => Path.Combine(Data, "backup", "playerInfo3.data");
    /// <summary>
    /// The title's view disappears once the game is entered, so its absence is the sign.
    /// </summary>
    private static bool IsInGame => Scenes.FindFirst<TitleSceneView>() == null;
    private static string Message => Scenes.Find("lb_content")!.Get<Label>()!.Text;

    /// <summary>
    /// Each case is valid JSON that breaks the data in another way: a missing list, a null in a
    /// list, a null in a dictionary and a negative number.
    /// </summary>
    [Theory]
    [InlineData("iaaData.logIaas", "null")]
    [InlineData("keyValues", "[null]")]
    [InlineData("inventoryData.equipmentCollectDatas", """{"e_1":null}""")]
    [InlineData("level", "-5")]
    public void An_unsound_save_is_kept_and_its_twin_is_used(string member, string value)
    {
        StartWithSave();
        var unsound = Spoil(MainFile, member, value);
        Continue();
        StepUntil(() => IsInGame);
        Assert.Equal("saved", Shared<MainCharacterData>().displayName);
        // Exactly one file is set aside, and it holds the unsound bytes unchanged.
        Assert.Equal(unsound, File.ReadAllBytes(Assert.Single(Directory.GetFiles(Data, "*.kept", SearchOption.AllDirectories))));
    }

    [Fact]
    public void The_player_is_told_when_an_older_copy_is_used()
    {
        StartWithSave();
        // Copied before the other two are spoiled, so this is the only sound save left.
        File.Copy(MainFile, OlderCopy);
        Spoil(MainFile, "iaaData", "null");
        Spoil(Twin, "iaaData", "null");
        Continue();
        for (var i = 0; i < 60; i++)
            Game.Step();
        Assert.Equal(LocalizationText.GetString("GAME_FROM_OLDER_COPY"), Message);
        Press("btn_confirm");
        StepUntil(() => IsInGame);
        Assert.Equal("saved", Shared<MainCharacterData>().displayName);
    }

    [Fact]
    public void Data_that_could_not_be_loaded_again_is_not_written()
    {
        StartWithSave();
        Continue();
        Shared<MainCharacterData>().iaaData = null!;
        // Ends the run, which would write the data with the null member; the log must name that
        // member and the main file must still load.
        StartAtTitle();
        Assert.Contains(Lines, line => line.Contains("UserData.mainCharacterDatas[0].iaaData is null"));
        Assert.NotNull(Shared<SaveAndLoadController>().Load(MainFile));
    }

    [Fact]
    public void An_empty_table_is_named_and_the_save_is_left_alone()
    {
        StartWithSave();
        var content = CopyOfContent();
        File.WriteAllText(Path.Combine(content, "Config", "General", "KeyConfig.json"), "{ }\n");
        var saved = File.ReadAllBytes(MainFile);
        Start(LocalServices.Create(), content);
        Assert.Contains("KeyConfig", StepUntilAsked());
        // Goes on in spite of the named table; continuing from the title must then report it again
        // instead of loading the save.
        Press("btn_other");
        StepUntilTitle();
        Continue();
        Assert.Contains("KeyConfig", Message);
        // Ending the game is the moment when a save would be written, so the bytes are compared
        // only afterwards.
        Game.Dispose();
        Assert.Equal(saved, File.ReadAllBytes(MainFile));
    }

    [Fact]
    public void Of_duplicate_keys_in_settings_the_last_counts()
    {
        Directory.CreateDirectory(Path.Combine(Data, "services"));
        // "other" shows that the rest of the file survives a duplicate key.
        File.WriteAllText(Path.Combine(Data, "preferences.json"), """{"twice":1,"other":"kept","twice":2}""");
        File.WriteAllText(Path.Combine(Data, "services", "settings.json"), """{"twice":1,"twice":2}""");
        var services = LocalServices.Create();
        Start(services);
        StepUntilTitle();
        Assert.Equal((2, "kept", "2"), (Preferences.GetInt("twice"), Preferences.GetText("other"), services.Settings!.Find("twice")));
    }

    [Fact]
    public void The_data_folder_is_locked_until_the_last_save_is_written()
    {
        StartAtTitle();
        Exception? refusal = null;
        // Queued while quitting, the attempt runs during Dispose among the last writes and must be
        // refused. Disposing the lock inside the lambda frees the folder if it was granted after
        // all.
        Application.Quitting += () =>
            FileWriteQueue.Enqueue(() => refusal = Record.Exception(() => DataFolderLock.Acquire(Data).Dispose()));
        Game.Dispose();
        Assert.IsType<IOException>(refusal);

        // The lock is free once Dispose has returned; held here, it makes the next start fail.
        using var otherGame = DataFolderLock.Acquire(Data);
        Assert.Equal("the game is running already", Assert.Throws<IOException>(StartAtTitle).Message);
    }

    private void StartWithSave()
    {
        StartAtTitle();
        Press("btn_newGame");
        Shared<MainCharacterData>().displayName = "saved";
        // The second start ends the first run, and that writes the changed name to disk.
        StartAtTitle();
    }

    private void Continue() => Press("btn_continue");

    /// <summary>Replaces a member of the first hero and returns the new content of the file.</summary>
    private static byte[] Spoil(string file, string member, string value)
    {
        var save = JsonNode.Parse(EncryptedText.Decrypt(File.ReadAllBytes(file), Application.Identifier))!;
        var names = member.Split('.');
        // Walks to the parent of the last name and replaces that member: "iaaData.logIaas" steps
        // into iaaData and sets logIaas, while "level" has no parent part and is set on the hero
        // itself.
        names[..^1].Aggregate(save["mainCharacterDatas"]![0]!, (node, name) => node[name]!)[names[^1]] = JsonNode.Parse(value);
        var content = EncryptedText.Encrypt(save.ToJsonString(), Application.Identifier);
        File.WriteAllBytes(file, content);
        return content;
    }
}
