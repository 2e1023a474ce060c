/*
 * Exercises SaveAndLoadController against a real temporary folder, with saves killed midway, a
 * full disk, damaged files and saves of other game versions. A test gives the controller a player
 * through SetTarget, requests a save, and flushes FileWriteQueue before it looks at a file, as
 * writing is queued. LoadUserData then shows which copy won: the main file, its twin in the backup
 * folder, or an older copy. Restart builds a new engine run and controller over the same folder,
 * so only what reached the disk carries over. Log entries above Info gather in one list that
 * outlives restarts.
 */
namespace Vitrail.Game.Tests;

public sealed class SavingTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no two tests share a folder.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("vitrail").FullName;
    private readonly List<string> errors = [];
    private EngineRun run;
    private SaveAndLoadController saving;

    public SavingTests() => Restart();

    private string MainFile => Path.Combine(folder, "dataProduction3", "playerInfo.data");
    private string Twin => Path.Combine(folder, "backup", "playerInfo.data");
    private string FirstCopy => Path.Combine(folder, "backup", "playerInfo3.data");
    private string OldFile => Path.Combine(folder, "dataProduction2", "playerInfo.data");

    /// <summary>
    /// The run goes first: ending it waits for queued writes, which would otherwise land in a
    /// folder that is being deleted.
    /// </summary>
    public void Dispose()
    {
        run.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_killed_game_keeps_its_last_save()
    {
        // The fixed seed gives the same five delays of 0 to 59 milliseconds each time, though
        // where they hit the writing process still varies.
        var random = new Random(7);
        var saved = 0;
        for (var i = 0; i < 5; i++)
        {
            var reported = EndlessSaves.RunAndKill(folder, TimeSpan.FromMilliseconds(random.Next(60)));
            var found = saving.LoadUserData().GetCurrentCharacter()!;
            // The save after the last reported one may have been finished too.
            Assert.InRange(found.playTime, reported, reported + 1);
            // Progress must be strict: each round has to finish at least one save beyond the
            // previous round's, and the thousand pieces show that a large record came back whole.
            Assert.True(found.playTime > saved && found.inventoryData.equipmentCollectDatas.Count == 1000);
            saved = found.playTime;
        }
        Assert.Empty(errors);
    }

    /// <summary>A claim on the server and its goods in the save, or a video's count and its reward.</summary>
    [Fact]
    public void Files_of_one_frame_stay_together_wherever_the_game_is_killed()
    {
        var companion = new Companion();
        var isSaved = false;
        // Each round lets one more file be replaced before the kill. With files at 0 the very
        // first replacement throws, with 1 the second does, and so on until a round needs no more
        // replacements than it was allowed, which ends the loop.
        for (var files = 0; !isSaved; files++)
        {
            Begin("before");
            run.Step();
            // The files of "before" must be on disk by now, or their replacements would use up the
            // allowance meant for "after".
            FileWriteQueue.Flush();
            var left = files;
            AtomicFile.Replacing += Kill;
            // What follows the request in the same frame belongs to it.
            saving.SaveFrame();
            Begin("after");
            run.Step();
            // Disposing waits for the queue, so every replacement has been tried, and counted in
            // left, before the result is read.
            run.Dispose();
            AtomicFile.Replacing -= Kill;
            // Kill takes one off for each replacement. A value of 0 or more means that it never
            // threw, so this round covered the complete save.
            isSaved = left >= 0;
            Restart();
            var found = NameOf(saving.LoadUserData());
            // Begin gave one name to the player, the companion's text and the preference. Reading
            // all three after the restart exposes any mixture of two frames.
            Assert.Equal((found, found), (File.ReadAllText(Path.Combine(folder, Companion.FileName)), Preferences.GetText("shown")));
            // One replaced file is enough to commit the whole frame: loading must complete the
            // others from it. Only a kill before the first replacement leaves the old state.
            Assert.Equal(files == 0 ? "before" : "after", found);

            void Kill(string path)
            {
                if (--left < 0)
                    throw new IOException($"Killed before {path}");
            }
        }

        void Begin(string name)
        {
            Service.Reset<ISaveCompanion>(companion);
            saving.SetTarget(Player(name));
            // The inner assignment yields the name, so the preference and the companion's text
            // can't differ.
            Preferences.Set("shown", companion.Text = name);
            saving.SaveFrame();
        }
    }

    [Fact]
    public void A_full_disk_delays_the_save_without_losing_it()
    {
        saving.SetTarget(Player("before"));
        saving.ForceSave();
        FileWriteQueue.Flush();
        // The device exists on Linux; elsewhere the test ends here without checking the failure.
        if (!File.Exists("/dev/full"))
            return;

        var warnings = 0;
        saving.Failed += () => warnings++;
        // New contents are written under the name with ".new" before they replace the main file.
        // The link sends that write to a device that always reports a full disk, so the main file
        // itself stays untouched.
        File.CreateSymbolicLink(MainFile + ".new", "/dev/full");
        saving.SetTarget(Player("after"));
        saving.ForceSave();
        // Returning to the title and continuing keeps unsaved data.
        Assert.Equal("after", NameOf(saving.LoadUserData()));
        // Load reads the given file and therefore still finds the old player, whereas LoadUserData
        // above prefers the data that couldn't be written.
        Assert.Equal("before", NameOf(saving.Load(MainFile)));
        Assert.Contains(errors, error => error.Contains("No space left"));

        // By then there is room again.
        run.Step();
        // Failed reaches its listeners during a step and once per failure, not from within the
        // write.
        Assert.Equal(1, warnings);
        FileWriteQueue.Flush();
        // Nobody requests a save again here: the failed one has to be retried by itself once the
        // delay has passed.
        saving.OnSimTime(SaveAndLoadController.DELAY_SAVE);
        run.Step();
        FileWriteQueue.Flush();
        Assert.Equal("after", NameOf(saving.Load(MainFile)));
    }

    [Fact]
    public void A_damaged_save_falls_back_to_its_twin_then_to_a_backup_and_is_never_overwritten()
    {
        // The two names tell the sources apart: "main" goes to the main file and, through backUp,
        // to the twin, while "copy" exists only in the older backup.
        saving.SaveFile(Player("copy"), FirstCopy, backUp: false);
        saving.SaveFile(Player("main"), MainFile, backUp: true);
        FileWriteQueue.Flush();
        var whole = File.ReadAllBytes(MainFile);
        byte[] flipped = [.. whole];
        // One changed bit near the end leaves length and beginning intact, so only a check over
        // the contents can notice it.
        flipped[^20] ^= 1;
        // Nine kinds of damage: nothing, a stub, a half, a changed bit, unencrypted JSON, a text
        // encrypted with another key, and three correctly encrypted texts that hold no usable
        // save.
        byte[][] damages =
        [
            [],
            whole[..10],
            whole[..(whole.Length / 2)],
            flipped,
            "{\"a\":1}"u8.ToArray(),
            EncryptedText.Encrypt("{}", "another game"),
            .. new[] { "null", "{}", "[1" }.Select(text => EncryptedText.Encrypt(text, Application.Identifier)),
        ];
        foreach (var damage in damages)
        {
            // Files kept in the previous round have to go, or they could satisfy the last
            // assertion in place of this round's.
            foreach (var kept in Directory.GetFiles(Path.GetDirectoryName(MainFile)!))
                File.Delete(kept);
            File.WriteAllBytes(MainFile, damage);
            Assert.Equal("main", NameOf(saving.LoadUserData()));
            File.WriteAllBytes(Twin, damage);
            Assert.Equal("copy", NameOf(saving.LoadUserData()));
            // Saving after the fallback renews the main file and the twin, which the next round
            // needs for its first load. The older copy stays as it was, since no time passes for a
            // new backup.
            saving.SetTarget(Player("main"));
            saving.ForceSave();
            FileWriteQueue.Flush();
            Assert.Contains(Directory.GetFiles(Path.GetDirectoryName(MainFile)!), kept => File.ReadAllBytes(kept).SequenceEqual(damage));
        }

        File.Delete(MainFile);
        File.Delete(Twin);
        // One older copy is enough to count as user data.
        Assert.True(saving.HasUserData());
        File.WriteAllText(FirstCopy, "half");
        // The first load finds only a damaged file and sets it aside. The second therefore meets
        // no file at all, which explains the different exception.
        Assert.Throws<InvalidDataException>(saving.LoadUserData);
        Assert.False(saving.HasUserData());
        Assert.Throws<FileNotFoundException>(saving.LoadUserData);
        // Setting aside renames the file: its contents survive under a name that still begins with
        // playerInfo3.
        Assert.Equal("half", File.ReadAllText(Directory.GetFiles(Path.GetDirectoryName(FirstCopy)!, "playerInfo3*").Single()));
    }

    [Fact]
    public void Loading_fails_if_a_later_save_would_overwrite_an_unreadable_file()
    {
        saving.SetTarget(Player("main"));
        saving.ForceSave();
        FileWriteQueue.Flush();
        File.WriteAllText(MainFile, "locked");
        // All names that the file could be kept under are taken.
        for (var second = 0; second < 60; second++)
            Directory.CreateDirectory($"{MainFile}.{Clock.UtcNow.AddSeconds(second):yyyyMMdd-HHmmss}.kept");
        // An unreadable file that can't be moved away makes loading fail, though the twin is
        // intact. Falling back would let the next save destroy the only copy of it.
        Assert.ThrowsAny<SystemException>(saving.LoadUserData);
        foreach (var taken in Directory.GetDirectories(Path.GetDirectoryName(MainFile)!))
            Directory.Delete(taken);
        // Once a name is free the file can be moved, and the twin is used.
        Assert.Equal("main", NameOf(saving.LoadUserData()));
    }

    [Fact]
    public void Save_requests_are_debounced_and_backups_follow_the_save()
    {
        // Without a target a request writes nothing, however long it waits.
        saving.Save();
        Pass(20);
        Assert.False(saving.HasUserData());

        saving.SetTarget(Player("somebody"));
        // Every request starts the wait anew. After the last one 9.9 seconds are too few, and the
        // further 0.2 make 10.1, which is enough.
        foreach (var pause in new[] { 4, 5, 9.9f })
        {
            saving.Save();
            Pass(pause);
        }
        Assert.False(File.Exists(MainFile));
        Pass(0.2f);
        Assert.True(File.Exists(MainFile));

        // Constant save requests do not postpone the save for ever.
        File.Delete(MainFile);
        // Seven requests nine seconds apart never leave a gap as long as the delay, so only an
        // upper limit on the total wait can have written the file within 63 seconds.
        for (var i = 0; i < 7; i++)
        {
            saving.Save();
            Pass(9);
        }
        Assert.True(File.Exists(MainFile));
        // Lets the last request run out, so that no save is pending when the backups are timed.
        Pass(10);

        // The backup due after the saves above is written and then deleted. The next 400 seconds
        // bring no new one, because nothing was saved; after ForceSave it comes between 299 and
        // 301 seconds.
        Pass(300);
        File.Delete(FirstCopy);
        Pass(400);
        Assert.False(File.Exists(FirstCopy));
        saving.ForceSave();
        Pass(299);
        Assert.False(File.Exists(FirstCopy));
        Pass(2);
        Assert.True(File.Exists(FirstCopy));

        void Pass(float seconds)
        {
            // The order matters: time makes the save due, the step lets the frame run, and the
            // flush puts the file on disk before the caller looks.
            saving.OnSimTime(seconds);
            run.Step();
            FileWriteQueue.Flush();
        }
    }

    [Fact]
    public void The_save_of_a_newer_game_is_kept_beside_the_next_one()
    {
        var newer = Player("newer");
        newer.lastVersionPlayed = "99.1";
        saving.SetTarget(newer);
        saving.ForceSave();
        FileWriteQueue.Flush();
        var whole = File.ReadAllBytes(MainFile);

        saving.SetTarget(saving.LoadUserData());
        // Marks the loaded data as played by the present version, as a running game would, so the
        // next save replaces the newer game's file.
        saving.target!.lastVersionPlayed = Application.Version;
        saving.ForceSave();
        FileWriteQueue.Flush();
        saving.LoadUserData();
        // Exactly one kept file may exist, byte for byte the newer save, even after a further
        // load.
        Assert.Equal(whole, File.ReadAllBytes(Assert.Single(Directory.GetFiles(Path.GetDirectoryName(MainFile)!, "*.kept"))));
    }

    [Fact]
    public void The_end_of_the_run_waits_for_the_save()
    {
        // The listener is bound to the present controller, not to the field, which Restart
        // replaces.
        ApplicationHandler.instance.ListenOnQuit(saving.ForceSave);
        saving.SetTarget(Player("last word"));
        run.Dispose();
        Restart();
        Assert.Equal("last word", NameOf(saving.LoadUserData()));
    }

    [Fact]
    public void The_first_versions_save_moves_once()
    {
        saving.SetTarget(Player("newer"));
        saving.ForceSave();
        FileWriteQueue.Flush();
        Directory.CreateDirectory(Path.GetDirectoryName(OldFile)!);
        // Builds the old binary layout by hand: a fixed head, the JSON as a string that
        // BinaryWriter prefixes with its length, and an end byte.
        using (var writer = new BinaryWriter(File.Create(OldFile)))
        {
            writer.Write((byte)0);
            foreach (var number in new[] { 1, -1, 1, 0 })
                writer.Write(number);
            writer.Write((byte)6);
            writer.Write(1);
            writer.Write(Json.Write(Player("old")));
            writer.Write((byte)11);
        }
        // The old file wins over an existing main file, and is gone afterwards. The second load
        // proves that its contents were moved to the new place and not just read.
        Assert.Equal("old", NameOf(saving.LoadUserData()));
        Assert.False(File.Exists(OldFile));
        Assert.Equal("old", NameOf(saving.LoadUserData()));

        // A damaged old file starts with the same zero byte but must not hide the save already
        // moved.
        File.WriteAllText(OldFile, "\0half");
        Assert.Equal("old", NameOf(saving.LoadUserData()));
    }

    /// <summary>
    /// One text serves as the file's contents and as the captured heroes, so a name is enough to
    /// tell which frame each came from.
    /// </summary>
    private sealed class Companion : ISaveCompanion
    {
        public const string FileName = "companion.txt";

        public string Text { get; set; } = "";

        public FileCopies Capture() => FileCopies.Of(Text, FileName);

        public string CaptureHeroes(IEnumerable<string> userIds) => Text;

        public void PutBack(string heroes) => Text = heroes;
    }

    private static UserData Player(string name)
    {
        var user = new UserData();
        user.AddNewChar(new() { displayName = name });
        return user;
    }

    private static string NameOf(UserData user) => user.GetCurrentCharacter()!.displayName;

    /// <summary>
    /// Leaves ending the previous run to the caller, which has to dispose it first.
    /// </summary>
    private void Restart()
    {
        run = EngineRun.Start(
            new()
            {
                ContentFolder = folder,
                DataFolder = folder,
                Seed = 1,
                LogToConsole = false,
            }
        );
        GameControls.Define();
        Log.Written += entry =>
        {
            if (entry.Level != LogLevel.Info)
                errors.Add(entry.Text);
        };
        saving = new();
    }
}
