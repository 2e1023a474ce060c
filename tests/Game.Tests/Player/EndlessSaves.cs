using System.Diagnostics;
using System.Globalization;

namespace Vitrail.Game.Tests;

/// <summary>A game that does nothing but save, in a process of its own that can be killed. Each save has one second of play more.</summary>
internal static class EndlessSaves
{
    public static void Main(string[] args)
    {
        using var run = EngineRun.Start(
            new()
            {
                ContentFolder = args[0],
                DataFolder = args[0],
                Seed = 1,
            }
        );
        var saving = new SaveAndLoadController();
        var user = saving.HasUserData() ? saving.LoadUserData() : NewPlayer();
        saving.SetTarget(user);
        while (true)
        {
            user.GetCurrentCharacter()!.AddPlayTime(1);
            saving.ForceSave();
            FileWriteQueue.Flush();
            Console.WriteLine(user.GetCurrentCharacter()!.playTime);
        }
    }

    /// <summary>Kills the game some time after its first save, and returns the last save that it finished.</summary>
    public static int RunAndKill(string folder, TimeSpan after)
    {
        using var game = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(EndlessSaves).Assembly.Location, folder]) { RedirectStandardOutput = true }
        )!;
        var last = game.StandardOutput.ReadLine();
        Thread.Sleep(after);
        game.Kill();
        while (game.StandardOutput.ReadLine() is { } line)
            last = line;
        game.WaitForExit();
        return int.Parse(last!, CultureInfo.InvariantCulture);
    }

    private static UserData NewPlayer()
    {
        var user = new UserData();
        user.AddNewChar(new() { worldMapData = new() });
        for (var i = 0; i < 1000; i++)
            user.GetCurrentCharacter()!.inventoryData.AddEquipment(new(EquipmentType.Ring, Rarity.Rare, 2));
        return user;
    }
}
