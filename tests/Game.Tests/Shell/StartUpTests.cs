/*
 * Drives a complete game through its start and through scene loading, with services, tables and
 * scenes that work, fail or never answer. Tests of the start call Start with their own services or
 * content; those about loading begin with StartAtTitle. StepUntil then runs frames up to a
 * condition and StepUntilAsked up to a question to the player, which Press answers. Results are
 * read from the open scenes, the shared managers and the log in Lines, where the tests look for
 * problems by a leading exclamation mark.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>The way from the opened window to the title, with everything that can go wrong on it.</summary>
public sealed class StartUpTests : WholeGame
{
    [Fact]
    public void The_title_comes_after_tables_and_services()
    {
        Start(LocalServices.Create());
        StepUntil(() => Scenes.ActiveName == PromiseSceneManager.SPLASH_SCENE);

        string[] expected =
        [
            "Entry Context | realtimeSinceStartup",
            "Config Manager Init | realtimeSinceStartup",
            "Remote configuration ready",
            "Config Manager Init Done | realtimeSinceStartup",
            "Adcounter binding completed!",
        ];
        // The part after " = " is a time that differs between runs and is cut off. Lines that are
        // not expected are filtered out, but the order and number of the expected ones must match.
        Assert.Equal(expected, Lines.Select(line => line.Split(" = ")[0]).Where(expected.Contains));
        Assert.Equal(
            ["FirebaseReceiver", "AppMetricaReceiver", "Appsflyer"],
            Shared<Metrics>().Receivers.Select(receiver => receiver.GetType().Name)
        );
        Assert.Equal(10, Shared<AdsCounter>().GetMaxAdPerDay(AdRewardReason.InstantClearMap));
        Assert.Single(Scenes.FindAll<TouchEffects>());

        // Each start sequence is bound once.
        Shared<StartEntryContextSignal>().Dispatch();
        Assert.Single(Lines, line => line.StartsWith(expected[3], StringComparison.Ordinal));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void Neither_a_long_frame_nor_late_progress_keeps_a_good_scene_from_opening()
    {
        StartAtTitle();
        Scenes.Register("Good", () => [new("Good")]);
        var loader = Shared<SceneLoader>();
        loader.LoadScene(new() { SceneName = "Good" });
        StepUntil(() => Scenes.IsOpen("Good"));
        Game.Step();
        // A single frame ten times as long as the timeout must not count as a scene that failed to
        // finish.
        Game.Step(10 * SceneLoader.TimeoutSeconds);
        Game.Step();
        var endings = 0;
        // Progress and an explicit finish both follow this registration, yet the callback may run
        // only once.
        loader.AfterFinishLoadingScene(() => endings++);
        loader.AddAssetsProgress(0.1f);
        loader.FinishLoadingScene();
        StepUntil(() => Scenes.FindFirst<LoadingSceneView>() == null);
        Assert.Equal((1, "Good"), (endings, Scenes.ActiveName));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void A_request_that_times_out_takes_its_cover_away_but_not_after_one_long_frame()
    {
        StartAtTitle();
        var waiting = Shared<WaitResponseManager>();
        waiting.OnSendRequestWithTimeOut(WaitResponseManager.LOGIN, (_, _) => { });
        // One frame of ten times the limit must not use up the wait: the cover stays, and only the
        // ordinary frames that follow bring the timeout.
        Game.Step(10 * WaitResponseManager.TIMEOUT);
        Game.Step();
        Assert.Equal((false, true), (waiting.IsTimeOut, Scenes.FindFirst<WaitingResponsePopup>() != null));
        StepUntil(() => Scenes.FindFirst<WaitingResponsePopup>() == null);
        Assert.Equal((true, false), (waiting.IsTimeOut, waiting.AnyActive));
    }

    [Theory]
    [InlineData("btn_other")]
    [InlineData("btn_retry")]
    public void A_service_that_never_responds_is_retried_or_skipped(string choice)
    {
        // This promise is never settled, so the service stays silent until the game stops waiting
        // and asks.
        var network = new ManualPlatformKit(new Promise<bool>());
        Start(LocalServices.Create() with { SocialNetwork = network });
        StepUntilAsked();
        Assert.Contains($"! No answer from {nameof(FacebookService)}", Lines);

        // The new answer has to be there before the button is pressed, because a retry starts the
        // service at once. Both choices reach the title, but after skipping, InitPromise stays
        // unresolved.
        network.Result = Promise<bool>.Resolved(true);
        Press(choice);
        StepUntil(() => Scenes.ActiveName == PromiseSceneManager.SPLASH_SCENE);
        Assert.Equal(choice == "btn_retry", Shared<FacebookService>().InitPromise.IsResolved);
    }

    [Fact]
    public void A_missing_table_is_named_and_can_be_put_back()
    {
        // The table is deleted from a copy, so the shipped content that other tests use stays
        // whole.
        var content = CopyOfContent();
        var table = Path.Combine(content, "Config", "General", "KeyConfig.json");
        File.Delete(table);
        Start(LocalServices.Create(), content);
        Assert.Contains("KeyConfig", StepUntilAsked());

        // The file returns while the question is still open; the retry then has to read it again
        // for the title to appear.
        File.Copy(Path.Combine(Shipped, "Config", "General", "KeyConfig.json"), table);
        Press("btn_retry");
        StepUntil(() => Scenes.ActiveName == PromiseSceneManager.SPLASH_SCENE);
    }

    [Fact]
    public void A_scene_fills_the_bar_and_ends_its_loading_itself()
    {
        StartAtTitle();
        Scenes.Register("Good", () => [new("Good")]);
        var loader = Shared<SceneLoader>();
        loader.LoadScene(new() { SceneName = "Good" });
        // A second request during a running load is dropped, so "Other" never opens although no
        // scene of that name is registered.
        loader.LoadScene(new() { SceneName = "Other" });
        StepUntil(() => Scenes.IsOpen("Good"));
        Assert.False(Scenes.IsOpen("Other"));
        Assert.Contains("Loading Start Title_Good", Lines);

        loader.AddAssetsProgress(0.5f);
        for (var i = 0; i < 60; i++)
            Game.Step();
        // The range leaves room for the bar's gradual movement and for the share that other steps
        // of loading have in it.
        Assert.InRange(Scenes.FindFirst<LoadingSceneView>()!.Progress, 0.3f, 0.71f);
        var isDone = false;
        // Nothing calls FinishLoadingScene here; registering for the end and stepping on is
        // enough.
        loader.AfterFinishLoadingScene(() => isDone = true);
        StepUntil(() => isDone);
        Game.Step();
        Assert.Null(Scenes.FindFirst<LoadingSceneView>());
        Assert.Contains(Lines, line => line.StartsWith("Loading Finish Title_Good_", StringComparison.Ordinal));
    }

    [Fact]
    public void A_scene_that_fails_or_times_out_can_be_retried_or_left()
    {
        StartAtTitle();
        var builds = 0;
        // Builds 1 and 2 throw. Build 3 opens a scene that never reports the end of its loading,
        // so the third question comes from the timeout. Leaving for the title must not build it
        // again, hence 3 in the end.
        Scenes.Register("Bad", () => ++builds < 3 ? throw new InvalidDataException("broken") : [new("Silent")]);
        Shared<SceneLoader>().LoadScene(new() { SceneName = "Bad" });
        StepUntilAsked();
        Press("btn_retry");
        StepUntilAsked();
        Press("btn_retry");
        StepUntil(() => Scenes.IsOpen("Bad"));
        StepUntilAsked();
        Press("btn_other");
        StepUntil(() => Scenes.ActiveName == PromiseSceneManager.SPLASH_SCENE && Scenes.FindFirst<LoadingSceneView>() == null);
        Assert.Equal(3, builds);
    }

    /// <summary>
    /// Start hands out what Result holds at that moment, so a new Result reaches only later calls
    /// and the first promise remains unanswered.
    /// </summary>
    private sealed class ManualPlatformKit(Promise<bool> answer) : IPlatformKit
    {
        public Promise<bool> Result { get; set; } = answer;

        public Promise<bool> Start() => Result;
    }
}
