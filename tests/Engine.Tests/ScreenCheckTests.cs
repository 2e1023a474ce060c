namespace Vitrail.Engine.Tests;

public sealed class ScreenCheckTests : ScreenTest
{
    private static readonly Dictionary<string, (Func<SceneObject> Build, string? Fault)> Screens = new()
    {
        ["key"] = (() => Kit.Text("lb", "Level: STAT_Atk"), "text key STAT_Atk"),
        ["key of one word"] = (() => new("lb", new Label("CLAIM")), "text key CLAIM"),
        ["missed lookup"] = (() => Kit.Text("lb", "OBTAINED"), "text key OBTAINED"),
        ["sprite"] = (() => Kit.Icon("sp", "no such icon"), "no picture"),
        ["shrunk"] = (() => Kit.Text("lb", "Belohnungen abholen", TextLook.Body, 80), "has shrunk"),
        ["cut"] = (() => Kit.Text("lb", "Belohnungen abholen", TextLook.Body, 20), "does not fit"),
        ["overflow"] = (() => Kit.Row(Box("a"), Box("b")).Width(150), "content does not fit"),
        ["outside"] = (() => Kit.IconButton("btn", "gear").At(630, 0), "outside the screen"),
        ["clipped"] = (() => Kit.List("list", Kit.Row(Box("a", 0, 50), Kit.IconButton("btn", "gear").At(90, 0))).Size(200, 200), "cut off"),
        ["overlap"] = (() => Box("both").With(Kit.Button("a", "A"), Kit.Button("b", "B").At(100, 0)), "overlaps"),
        ["texts"] = (() => Box("both").With(Kit.Text("a", "Harvest"), Kit.Text("b", "Moon").At(10, 8)), "its text overlaps"),
        ["long list"] = (() => Kit.List("list", Kit.Column(Enumerable.Range(0, 30).Select(i => Kit.Button($"{i}", "CLAIM")))), null),
        ["behind a mask"] = (() => Box("both").With(Kit.Button("a", "A"), Kit.Mask(), Kit.Button("b", "B").At(100, 0)), null),
        ["button on a row"] = (() => Kit.Strip("row", Kit.Button("a", "A")).With(new Button()), null),
        ["hidden"] = (() => Kit.Text("lb", "STAT_Atk").Hidden(), null),
    };

    public static TheoryData<string> Names => [.. Screens.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Finds_the_fault_of_a_screen(string name)
    {
        TextKeys.UseTranslations(key => key == "CLAIM" ? "Claim" : null);
        TextKeys.ReportMissing("OBTAINED");
        var (build, fault) = Screens[name];
        Show(build());
        if (fault == null)
            Assert.Empty(ScreenCheck.FindFaults());
        else
            Assert.Contains(fault, Assert.Single(ScreenCheck.FindFaults()));
    }

    [Fact]
    public void Finds_the_controls_that_a_gamepad_cannot_reach()
    {
        SceneObject Unfocused(string name, int y) => new SceneObject("panel", new Panel { AcceptsFocus = false }).With(Control(name, 0, y));
        SceneObject Control(string name, int x, int y) => Kit.IconButton(name, "gear").At(x, y).OnClick(() => { });

        var (bound, keyOnly) = (Unfocused("bound", -100), Unfocused("key only", -200));
        bound.Children[0].Keys(Key.PadNorth);
        keyOnly.Children[0].Keys(Key.N);
        Show(
            Box("all")
                .With(
                    Kit.Slider("slider").At(-300, 0),
                    Control("beside the slider", 300, 0),
                    Control("twin", 0, 200).ForPointers(),
                    bound,
                    keyOnly
                )
        );

        Assert.Collection(
            GamepadCheck.FindFaults().Order(),
            fault => Assert.Contains("beside the slider", fault),
            fault => Assert.Contains("key only", fault)
        );
    }

    [Fact]
    public void A_picture_fails_its_tour_even_without_a_device()
    {
        Show(Kit.Text("lb", "STAT_Atk"));
        var stage = new TourStage { Player = new(Run.Step, null), PictureFolder = DataFolder };
        var failure = Assert.Throws<TourException>(() => new Tour("a.tour", "wait 0.1\npicture stats").Play(stage));
        Assert.Contains("line 2, picture stats: view/lb", failure.Message);
    }
}
