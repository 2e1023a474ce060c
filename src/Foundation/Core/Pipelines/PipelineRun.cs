namespace Vitrail.Foundation.Pipelines;

public enum PipelineState
{
    Pending = 0,
    Processing = 1,
    Finish = 2,
}

/// <summary>What both kinds of pipelines share: their stages, and that they run once.</summary>
public abstract class PipelineRun<TStage>(string name, bool debug, Func<TStage, string> nameOf)
{
    private readonly List<TStage> stages = [];
    private readonly List<TStage> completedStages = [];

    public PipelineState State { get; private set; }

    /// <summary>Those before a failure, when there was one.</summary>
    public IReadOnlyList<TStage> CompletedStages => completedStages;

    /// <summary>Ignored for null and for a run that has started.</summary>
    public void AddStage(TStage? stage)
    {
        if (stage != null)
            stages.Add(stage);
    }

    /// <summary>The stages to run, unless there is a reason not to.</summary>
    protected TStage[] Begin(out Exception? refusal)
    {
        refusal =
            stages.Count == 0 ? new InvalidOperationException("Pipeline starts with no stages")
            : State != PipelineState.Pending
                ? new InvalidOperationException($"Cannot start pipepine '{name}' because current state is '{State}'")
            : null;
        if (refusal == null)
            State = PipelineState.Processing;
        return [.. stages];
    }

    protected void Complete(TStage stage)
    {
        if (debug)
            Log.Info($"Pipeline '{name}' stage '{nameOf(stage)}' completed");
        completedStages.Add(stage);
    }

    protected void Finish(TStage last)
    {
        Complete(last);
        State = PipelineState.Finish;
    }
}
