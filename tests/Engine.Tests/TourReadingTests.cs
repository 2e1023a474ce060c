/*
 * Checks the small script language of tours, from reading the text to its effect on a running
 * engine. The Tour constructor refuses invalid steps with a FormatException, while a step that
 * fails during play raises a TourException. Play runs a script by stepping this test's own run, so
 * it acts on the scene objects that the test made before, and Failure returns the message of a
 * script that has to fail.
 */
namespace Vitrail.Engine.Tests;

public class TourReadingTests : TestRun
{
    /// <summary>
    /// Comments and blank lines count, so the reported line is the one an editor shows. A repeat
    /// without its end is reported where it starts, not where the text stops.
    /// </summary>
    [Theory]
    [InlineData("wait 1\nprss Start", "x.tour:2: there is no step \"prss\"")]
    [InlineData("click 10", "x.tour:1: y is missing")]
    [InlineData("click 10 b", "x.tour:1: y is needed, and \"b\" is not a number")]
    [InlineData("picture a b", "x.tour:1: \"b\" is too much")]
    [InlineData("# only\n\nexpect banana", "x.tour:3: scene, object or label is needed")]
    [InlineData("wait 1\nrepeat 2\nwait 1", "x.tour:2: \"end\" is missing")]
    public void An_invalid_step_is_refused_with_its_line(string text, string message) =>
        Assert.StartsWith(message, Assert.Throws<FormatException>(() => new Tour("x.tour", text)).Message);

    [Fact]
    public void Steps_reach_the_game_through_its_input()
    {
        var seen = new List<string>();
        SceneObject.Create("Ears").Add(new EventRecorder { Seen = seen });
        Play("hold A B 0.1 # together\nrepeat 2\ntap Enter\nend\ntype \"two words\"\nclick 30 40\ndrag 10 10 to 50 10 0.1");
        // The click's own release is filtered out, which leaves the drag's release at its end
        // point as the only one compared.
        Assert.Equal(
            ["A", "B", "Enter", "Enter", "two words", "press (30, 40)", "press (10, 10)", "release (50, 10)"],
            seen.Where(each => each != "release (30, 40)")
        );
    }

    [Fact]
    public void A_failure_reports_the_expected_and_the_actual_value()
    {
        SceneObject.Create("btn_play").Active = false;
        SceneObject.Create("Sign").Add(new Sign { ShownText = "Continue" });
        // A label matches by a part of its text, and a switched off object counts as absent.
        Play("wait 0.1\nexpect label Conti\nexpect no object btn_play\nwait no label Start");

        Assert.Equal(
            "x.tour:1: wait object btn_play within 0.5: expected something called \"btn_play\", but there is \"btn_play\" (switched off)",
            Failure("wait object btn_play within 0.5")
        );
        Assert.Equal(
            "x.tour:2: expect label \"New game\": expected text \"New game\", but there is \"Continue\"",
            Failure("wait 0.1\nexpect label \"New game\"")
        );
        Assert.Contains("expected no text", Failure("expect no label Continue"));
    }

    [Fact]
    public void An_error_in_the_log_fails_a_tour_that_does_not_expect_it()
    {
        // The error comes in the middle of the 0.1 second wait, while the tour is playing.
        Tasks.WaitThenInvoke(0.05, () => Log.Error("the cellar is flooded"));
        Assert.Contains("the cellar is flooded", Failure("wait 0.1"));
        Tasks.WaitThenInvoke(0.05, () => Log.Error("the cellar is flooded"));
        // The expectation stands after the wait in which the error comes, so an error must not end
        // the tour before later steps could claim it.
        Play("wait 0.1\nexpect error cellar");
    }

    /// <summary>
    /// Pictures go to the run's data folder, which is deleted with the run.
    /// </summary>
    private void Play(string text) => new Tour("x.tour", text).Play(new() { Player = new(Run.Step, null), PictureFolder = DataFolder });

    private string Failure(string text) => Assert.Throws<TourException>(() => Play(text)).Message;

    private sealed class Sign : Component, ITextSource
    {
        public string ShownText { get; init; } = "";
    }

    private sealed class EventRecorder : Component
    {
        public List<string> Seen = [];

        protected internal override void OnFrame()
        {
            // Holds the keys that went down in this frame, not those still held: a hold of 0.1
            // seconds lasts several frames, yet the test expects each key once.
            Seen.AddRange(Input.KeysDown.Select(key => key.ToString()));
            if (Input.Typed != "")
                Seen.Add(Input.Typed);
            foreach (var pointer in Input.Pointers)
            {
                if (pointer.WasPressed)
                    Seen.Add($"press {pointer.Position}");
                if (pointer.WasReleased)
                    Seen.Add($"release {pointer.Position}");
            }
        }
    }
}
