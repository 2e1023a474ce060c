/*
 * Instantiates the effects and terrains of the content one by one in a running game and fails if
 * the log reports anything above Info meanwhile; a further test checks which layers one map camera
 * draws. xUnit makes a new instance for each case, so each gets its own game and temporary data
 * folder. Dispose ends the game before it deletes that folder.
 */
using Vitrail.Engine;

namespace Vitrail.Tests;

/// <summary>Builds everything that places and effects are described as, and looks at it for a moment.</summary>
public sealed class SceneryTests : IDisposable
{
    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private readonly GameRun game;

    public SceneryTests() =>
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                Seed = 1,
                LogToConsole = false,
            }
        );

    [Theory]
    [InlineData("Effect")]
    [InlineData("Maps")]
    public void All_of_it_can_be_shown(string folder)
    {
        var paths = Resources
            .PathsBelow(folder)
            .Where(path => folder == "Effect" ? Resources.File(path, ".json") != null : path.Contains("/Terrain/"))
            .ToArray();
        // An empty selection would skip the loop below and pass without a single template being
        // shown.
        Assert.NotEmpty(paths);
        var problems = new List<string>();
        // Attached after the game has started, so only entries from here on count.
        Log.Written += entry =>
        {
            if (entry.Level > LogLevel.Info)
                problems.Add(entry.Text);
        };
        game.Step();
        foreach (var path in paths)
        {
            var eye = SceneObject.Create("Eye");
            eye.Add(new Camera { LayerMask = 1 });
            var thing = Templates.Instantiate(Templates.Find(path)!);
            // Both objects live through six steps and one drawing, then go, so that the next path
            // starts without them.
            for (var i = 0; i < 6; i++)
                game.Step();
            Drawing.Build();
            thing.DestroyNow();
            eye.DestroyNow();
        }
        Assert.Empty(problems);
    }

    [Fact]
    public void The_camera_of_a_place_leaves_the_interface_to_others()
    {
        var seen = Templates.Find("Maps/Map0/Camera/PracticeYard")!.Get<Camera>()!.LayerMask;
        Assert.Equal(0, seen & Layers.Mask([.. GameLayers.Interface, GameLayers.LoadingPicture, GameLayers.Loading, GameLayers.Curtain]));
        Assert.True(Layers.Contains(seen, GameLayers.Default));
    }

    public void Dispose()
    {
        game.Dispose();
        data.Delete(recursive: true);
    }
}
