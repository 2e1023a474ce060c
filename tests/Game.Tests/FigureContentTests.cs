/*
 * Builds the game's figures from the real content folder and checks that they have the clips which
 * the game asks for by name. The constructor defines the game's types and starts an engine with an
 * empty data folder for each test, and Dispose takes both away again.
 */
using Vitrail.Engine;

namespace Vitrail.Tests;

/// <summary>The figures that the game comes with.</summary>
public sealed class FigureContentTests : IDisposable
{
    /// <summary>
    /// The two from clauses combine each kind with each part, such as Knockdown_Upper or
    /// Trip_Lie2Idle: 20 names besides the 10 written out.
    /// </summary>
    private static readonly string[] AllFigures =
    [
        "Idle",
        "Move",
        "Spawn",
        "Die",
        "Victory",
        "Attack1",
        "Stagger_Soft",
        "Stagger_Hard",
        "Stun",
        "Shackle",
        .. from kind in new[] { "Knockdown", "Launcher", "Blast", "Trip" }
        from part in new[] { "Upper", "FallLoop", "Fall2Lie", "LieLoop", "Lie2Idle" }
        select $"{kind}_{part}",
    ];

    /// <summary>
    /// Has to stay below AllFigures. Static fields are set in the order of the text, and spreading
    /// a list that is still null would throw.
    /// </summary>
    private static readonly string[] Heroes =
    [
        .. AllFigures,
        "Idle_Relax",
        "Idle_Relax_1",
        "Idle_Relax_2",
        "Idle_Relax_3",
        "Idle_AFK",
        "Idle_AFK_1",
        "Idle_AFK_2",
        "Idle_AFK_3",
        "Entrance_1",
        "Entrance_2",
        "Entrance_3",
        "Move1",
        "Move2",
        "Move3",
        "Dash",
        "JumpUpper",
        "Jump2",
        "JumpUpper2Fall",
        "JumpFallLoop",
        "JumpFall2Idle",
        "Attack2",
        "Attack3",
        "DashAttack",
        "JumpAttack1",
        "JumpAttack2",
        "Preview_1",
        "Preview_2",
        "Preview_3",
    ];

    /// <summary>
    /// Clips that have to repeat until something else ends them; for these it is not enough that
    /// they exist.
    /// </summary>
    private static readonly string[] Loops = ["Idle", "Move", "JumpFallLoop", "Stun", "Shackle", "Knockdown_FallLoop", "Knockdown_LieLoop"];

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private readonly EngineRun run;

    public FigureContentTests()
    {
        GameTypes.Define();
        run = EngineRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                LogToConsole = false,
            }
        );
    }

    [Fact]
    public void All_figures_can_be_built() => Assert.Empty(Figures.Problems());

    [Fact]
    public void Every_figure_has_the_clips_that_the_game_plays_by_name()
    {
        // Ids of three characters, such as 1_1, are heroes and need the longer list. A figure
        // without a path or one that cannot be built yields no player, so all its names are
        // reported, as in "1_1 Dash".
        var missing =
            from id in new[]
            {
                "1_1",
                "2_1",
                "3_1",
                "4_1",
                "5_1",
                "1100_1",
                "1102_1",
                "4006_1",
                "4007_1",
                "6011_1",
                "201_1",
                "203_1",
                "204_1",
            }
            let player = Figures.Build(Figures.PathOf(id) ?? "")?.Get<ClipPlayer>()
            from name in id.Length == 3 ? Heroes : AllFigures
            let state = player?.Find(name)
            where state == null || (Loops.Contains(name) && !state.Clip.Loops)
            select $"{id} {name}";
        Assert.Empty(missing);
    }

    public void Dispose()
    {
        // The engine stops first, since it works with the folder that is deleted next.
        run.Dispose();
        data.Delete(recursive: true);
    }
}
