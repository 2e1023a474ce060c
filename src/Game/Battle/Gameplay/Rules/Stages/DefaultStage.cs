/*
 * Decides whether a stage is won or lost. Update feeds a frame counter, and each tick drives the
 * current wave, then the goals, then the losing conditions, and last sets EvaluationResult. A goal
 * is handed the stage when it is added, so that it can ask about the waves. Once a result stands,
 * ticking stops until ResetResult, apart from a check for the hero's death.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Runs waves one after the other and judges goals and losing conditions, on every third frame.</summary>
public sealed class DefaultStage(Environment environment)
{
    private const int UPDATE_RATE = 3;

    private readonly Environment environment = NotNullReference.Require(environment);
    private readonly List<Goal> goals = [];
    private readonly List<LosingCondition> losingConditions = [];
    private readonly List<WaveLogic> waves = [];
    private readonly UpdateCounter updateCounter = new(UPDATE_RATE);

    /// <summary>1-based; 0 until the first tick.</summary>
    private int currentWaveOrder;

    public delegate void WaveCycleDelegate(int waveOrder, WaveCycle cycle);

    private event WaveCycleDelegate? WaveCycleEvent;

    public enum WaveCycle
    {
        Start = 0,
    }

    public StageResult EvaluationResult { get; private set; }

    /// <summary>The result says so only some frames later.</summary>
    public bool AreAllGoalsMet => goals.Count > 0 && goals.TrueForAll(static goal => goal.IsMet);
    /// <summary>
    /// TrueForAll holds for an empty list, so a stage without waves counts as finished.
    /// </summary>
    public bool AreAllWavesFinished => waves.TrueForAll(static wave => wave.IsFinished);

    public static bool IsWaveOrderUnaffectedByWaveLogic(int waveOrder) => waveOrder < 0;

    public void AddGoal(Goal goal)
    {
        goals.Add(NotNullReference.Require(goal));
        goal.OnAddedToStage(this);
    }

    public void AddLosingCondition(LosingCondition losingCondition) => losingConditions.Add(NotNullReference.Require(losingCondition));

    public void AddWave(WaveLogic wave) => waves.Add(NotNullReference.Require(wave, "wave logic"));

    public void ListenToWaveCycle(WaveCycleDelegate listener) => WaveCycleEvent += listener;

    public void UnlistenToWaveCycle(WaveCycleDelegate listener) => WaveCycleEvent -= listener;

    /// <summary>One pair per challenge.</summary>
    public IEnumerable<(CharacterId Id, int Count)> ShowMonsterIdAndSpawnCount() =>
        waves.SelectMany(wave => wave.ShowMonsterIdAndSpawnCount());

    public void ResetResult() => EvaluationResult = StageResult.Undefined;

    public void Update(float dt)
    {
        updateCounter.Update(dt);
        if (!updateCounter.IsAvailable)
            return;

        // The tick receives the time of all three frames: at 0.02 s each that is 0.06. After a
        // result only the hero's death is still looked at, so a completed stage can yet turn into
        // a failed one.
        if (EvaluationResult == StageResult.Undefined)
            Tick(updateCounter.PreviousAccumulatedDt);
        else if (losingConditions.Find(static condition => condition is HeroDeadLosingCondition) is { IsMet: true })
            EvaluationResult = StageResult.Failed;
    }

    public override string ToString() => string.Join("\n\t\t", [nameof(DefaultStage), .. goals, .. losingConditions]);

    private void Tick(float dt)
    {
        // Waves go first, so that the goals judge the state these have reached in the same tick.
        UpdateWaves(dt);
        foreach (var goal in goals)
            goal.Update(dt);
        foreach (var condition in losingConditions)
            condition.Update(dt);

        // Losing is checked first: if a goal and a losing condition are met in the same tick, the
        // stage is lost. A stage without goals never completes.
        if (losingConditions.Exists(static condition => condition.IsMet))
            EvaluationResult = StageResult.Failed;
        else if (environment.IsIdle && goals.Count > 0 && goals.TrueForAll(static goal => goal.IsAchieved))
            EvaluationResult = StageResult.Completed;
    }

    private void UpdateWaves(float dt)
    {
        if (waves.Count == 0)
            return;

        if (currentWaveOrder == 0)
            StartNextWave();
        // The order is 1-based, hence the - 1. A wave that finishes here has its successor
        // announced at once, but the successor gets its first Update on the next tick.
        var wave = waves[currentWaveOrder - 1];
        wave.Update(dt);
        if (wave.IsFinished && currentWaveOrder < waves.Count)
            StartNextWave();
    }

    private void StartNextWave()
    {
        currentWaveOrder++;
        // A listener that throws is logged and must not stop the wave from running; listeners
        // registered after it miss this call.
        try
        {
            WaveCycleEvent?.Invoke(currentWaveOrder, WaveCycle.Start);
        }
        catch (Exception error)
        {
            DLog.LogError($"{error.Message}\n{error.StackTrace}");
        }
    }

    /// <summary>Turns every n-th call into a tick that carries the time of all calls since the last one.</summary>
    /// <param name="rate">Calls per tick; 0 never ticks, -1 always.</param>
    public sealed class UpdateCounter(int rate)
    {
        private int calls;
        private float accumulatedDt;

        /// <summary>The last call was a tick.</summary>
        public bool IsAvailable => calls == 0;
        public float PreviousAccumulatedDt { get; private set; }

        public void Update(float dt)
        {
            accumulatedDt += dt;
            // With rate 3, calls runs 1, 2, 0 and the third call is the tick. With -1 the
            // remainder is 0 each time. Rate 0 is kept away from the division, which would throw,
            // and calls just climbs.
            calls = rate == 0 ? calls + 1 : (calls + 1) % rate;
            if (IsAvailable)
                (PreviousAccumulatedDt, accumulatedDt) = (accumulatedDt, 0);
        }
    }
}
