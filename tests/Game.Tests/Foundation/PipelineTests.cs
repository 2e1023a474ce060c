/*
 * Checks that a pipeline runs its stages one after another and reports the outcome as a promise.
 * Plain stages are finished by the test, which shows what starts when; Step stages pass a number
 * on from one to the next. A rejected stage ends the run, and its reason becomes the reason of the
 * pipeline.
 */
using Vitrail.Foundation.Pipelines;

namespace Vitrail.Game.Tests;

public sealed class PipelineTests
{
    private readonly List<string> started = [];

    [Fact]
    public void Stages_wait_for_each_other()
    {
        var pipeline = new Pipeline("start", debug: false);
        // An empty pipeline rejects its promise but can still be filled and started afterwards.
        Assert.Equal("Pipeline starts with no stages", pipeline.Start().Reason?.Message);
        Plain[] stages = [new("a", started), new("b", started)];
        pipeline.AddStage(null);
        foreach (var stage in stages)
            pipeline.AddStage(stage);

        var run = pipeline.Start();
        Assert.Equal("Cannot start pipepine 'start' because current state is 'Processing'", pipeline.Start().Reason?.Message);
        // A stage added during the run is not taken up: the run finishes with two completed
        // stages.
        pipeline.AddStage(new Plain("late", started));
        Assert.Equal(["a"], started);
        // The next stage starts within this call, as soon as the promise of the first resolves.
        stages[0].Outcome.Resolve(stages[0]);
        Assert.Equal(["a", "b"], started);
        stages[1].Outcome.Resolve(stages[1]);
        Assert.Same(pipeline, run.Value);
        Assert.Equal((PipelineState.Finish, 2), (pipeline.State, pipeline.CompletedStages.Count));
    }

    [Fact]
    public void A_product_goes_through_all_stages_or_to_the_first_failure()
    {
        Assert.Equal(21, Run(Add(1), Add(20), Add(0)).Value);
        var failure = new InvalidOperationException("no glass");
        // The third stage would bring another reason if it were called, so the same failure object
        // proves that it was skipped.
        var run = Run(Add(1), new Step(_ => Promise<int>.Rejected(failure)), new Step(_ => throw new Exception("never reached")));
        Assert.Same(failure, run.Reason);

        static Step Add(int number) => new(product => Promise<int>.Resolved(product + number));
        static Promise<int> Run(params Step[] steps)
        {
            var pipeline = new Pipeline<int>("sum", debug: true);
            foreach (var step in steps)
                pipeline.AddStage(step);
            var run = pipeline.Start(0);
            // The stage that fails is not counted as completed, which leaves 1 of 3.
            Assert.Equal(run.IsResolved ? 3 : 1, pipeline.CompletedStages.Count);
            return run;
        }
    }

    private sealed class Plain(string name, List<string> started) : Stage
    {
        /// <summary>
        /// Stays pending until the test resolves it, which holds the pipeline at this stage.
        /// </summary>
        public Promise<Stage> Outcome { get; } = new();

        public string Name() => name;

        public Promise<Stage> Start()
        {
            started.Add(name);
            return Outcome;
        }
    }

    private sealed class Step(Func<int, Promise<int>> work) : Stage<int>
    {
        public string Name() => "step";

        public Promise<int> Start(int product) => work(product);
    }
}
