namespace Vitrail.Engine.Tests;

public sealed class TaskTests : TestRun
{
    private readonly List<string> seen = [];

    [Fact]
    public void Promise_handlers_run_at_once_and_in_order()
    {
        var source = new Promise<int>();
        source.Then(value => seen.Add($"first {value}"));
        var failed = source.Then(_ => throw new InvalidOperationException("broken"));
        failed.Catch(error => seen.Add(error.Message));
        source.Then(value => Promise<string>.Resolved($"chained {value}")).Then(seen.Add);
        source.Resolve(7);
        source.Resolve(8);
        seen.Add("after");
        source.Then(value => seen.Add($"late {value}"));
        Assert.Equal(["first 7", "broken", "chained 7", "after", "late 7"], seen);

        var all = Promise.All(new Promise(), Promise.Rejected(new("no")));
        Assert.True(all.IsRejected);
        Assert.Empty(Problems);
        Frames(1);
        Assert.Contains(Problems, problem => problem.Contains("no"));
    }

    [Fact]
    public void Short_waits_keep_their_pace_and_drop_long_delays()
    {
        var steps = 0;
        var task = Tasks.Run(Steps());
        Assert.Equal(1, steps);
        Frames(60);
        Assert.InRange(steps, 50, 52);

        Clock.Scale = 0;
        Frames(60);
        Assert.InRange(steps, 50, 52);
        Clock.Scale = 1;
        var before = steps;
        Frames(1, 5);
        Frames(1);
        Assert.InRange(steps - before, 1, 2);

        task.Stop();
        before = steps;
        Frames(10);
        Assert.Equal(before, steps);

        IEnumerator<Wait> Steps()
        {
            while (true)
            {
                steps++;
                yield return Wait.Seconds(0.02);
            }
        }
    }

    [Fact]
    public void A_task_ends_with_its_owner_and_its_error_does_not_affect_others()
    {
        var owner = SceneObject.Create("owner");
        Tasks.Run(Forever(), owner: owner);
        Tasks.WaitThenInvoke(0.05, () => throw new InvalidOperationException("in a task"));
        Tasks.WaitThenInvoke(0.05, () => seen.Add("next"));
        Frames(4);
        Assert.Contains("next", seen);
        Assert.Contains(Problems, problem => problem.Contains("in a task"));
        owner.Destroy();
        Frames(2);
        Assert.Equal("ended", seen[^1]);

        IEnumerator<Wait> Forever()
        {
            try
            {
                while (true)
                    yield return Wait.Frame;
            }
            finally
            {
                seen.Add("ended");
            }
        }
    }

    [Fact]
    public void A_condition_that_throws_ends_its_task_alone()
    {
        var waiting = Tasks.Run(Waiting());
        Tasks.WaitUnitDone(waiting, () => seen.Add("next"));
        Frames(3);
        Assert.Equal(["next"], seen);
        Assert.Contains(Problems, problem => problem.Contains("no answer"));

        static IEnumerator<Wait> Waiting()
        {
            try
            {
                yield return Wait.Until(() => throw new InvalidOperationException("no answer"));
            }
            finally
            {
                Throw();
            }
        }

        static void Throw() => throw new InvalidOperationException("in the end");
    }

    [Fact]
    public async Task Awaited_work_comes_back_to_the_game_thread()
    {
        var thread = System.Environment.CurrentManagedThreadId;
        var work = Work();
        while (!work.IsCompleted)
            Frames(1);
        Assert.Equal(thread, await work.ConfigureAwait(false));

        static async Task<int> Work()
        {
            await Task.Run(() => Thread.Sleep(1));
            return System.Environment.CurrentManagedThreadId;
        }
    }

    [Fact]
    public void An_unobserved_failure_is_logged()
    {
        Start();
        for (var i = 0; i < 10 && Problems.Count == 0; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Frames(1);
        }
        Assert.Contains(Problems, problem => problem.Contains("no answer"));

        static void Start() => _ = Task.FromException(new InvalidOperationException("no answer"));
    }

    [Fact]
    public void One_frame_adds_a_limited_time_and_frame_lengths_are_snapped()
    {
        Frames(1, 1 / 59.9);
        Assert.Equal(1 / 60.0, Clock.Time, 9);
        Frames(1, 30);
        Assert.Equal(1 / 60.0 + Clock.MaxFrameSeconds, Clock.Time, 9);
        Clock.Scale = 0.5f;
        Frames(1);
        Assert.Equal(1 / 120f, Clock.Delta, 6);
    }
}
