/*
 * Chains stages through promises, so each one starts only after the one before it has resolved. A
 * failed run never reaches Finish: its state stays Processing, and a second Start is refused with
 * a rejected promise.
 */
namespace Vitrail.Foundation.Pipelines;

/// <summary>Runs stages one after another; the first failure ends the run and is its outcome.</summary>
public sealed class Pipeline(string name, bool debug) : PipelineRun<Stage>(name, debug, stage => stage.Name())
{
    public Promise<Pipeline> Start()
    {
        var stages = Begin(out var refusal);
        if (refusal != null)
            return Promise<Pipeline>.Rejected(refusal);
        var link = stages[0].Start();
        foreach (var stage in stages[1..])
        {
            // The callback records the stage that the promise resolved to, then starts the next
            // one.
            link = link.Then(completed =>
            {
                Complete(completed);
                return stage.Start();
            });
        }
        return link.Then(completed =>
        {
            Finish(completed);
            return this;
        });
    }
}

/// <summary>The same for stages that hand on a product.</summary>
public sealed class Pipeline<TProduct>(string name, bool debug) : PipelineRun<Stage<TProduct>>(name, debug, stage => stage.Name())
{
    public Promise<TProduct> Start(TProduct product)
    {
        var stages = Begin(out var refusal);
        if (refusal != null)
            return Promise<TProduct>.Rejected(refusal);
        var link = stages[0].Start(product);
        // A product does not tell which stage made it, so each stage is paired with its
        // predecessor: A, B, C give (A, B) and (B, C), and C is left for Finish.
        foreach (var (before, stage) in stages.Zip(stages.Skip(1)))
        {
            link = link.Then(made =>
            {
                Complete(before);
                return stage.Start(made);
            });
        }
        return link.Then(made =>
        {
            Finish(stages[^1]);
            return made;
        });
    }
}
