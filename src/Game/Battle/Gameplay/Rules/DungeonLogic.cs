/*
 * Drives a battle as a state machine over its stages. Callers add the parts, then call StartUp,
 * then Start, and after that Update or OnSimTime per tick. A tick updates the components, raises
 * Beaten, decides the result and, during a transition, opens the gate, waits for the activator and
 * switches the stage. The field activeIndex selects a stage together with its gate and activator,
 * while the components list holds what currently needs ticking. Progress is reported through
 * events.
 */
using Vitrail.Battle.Dungeons;

namespace Vitrail.Battle;

/// <summary>
/// Runs the stages of a battle in order. A cleared stage opens its gate; passing the activator behind it seals the gate
/// and starts the next stage. Stage, gate and wave orders are 1-based.
/// </summary>
public sealed class DungeonLogic : SimTimeObserver
{
    /// <summary>
    /// Updated in list order. Update walks it with foreach, so nothing may be added or removed
    /// until that loop is over; the transition steps therefore run after it.
    /// </summary>
    private readonly List<Dungeons.Component> components = [];
    private readonly List<DefaultStage> stages = [];
    private readonly List<GateController> gates = [];
    private readonly List<StageActivator> stageActivators = [];
    private StageComponent? activeStageComponent;

    /// <summary>Set from the moment the active gate is open until the next stage starts.</summary>
    private StageActivatorComponent? activeStageActivatorComponent;

    /// <summary>Index of the active stage, and of the gate and the activator behind it.</summary>
    private int activeIndex;
    private bool hasAnnouncedFirstStage;
    private bool isBeaten;

    public delegate void StageCycleDelegate(int stageOrder, StageCycle cycle);

    /// <summary>
    /// The gate order equals the order of the stage in front of the gate.
    /// </summary>
    public delegate void GateCycleDelegate(int gateOrder, GateCycle cycle);

    public delegate void DungeonEventDelegate(DungeonEvent dungeonEvent);

    public delegate void StageWaveCycleDelegate(int stageOrder, int waveOrder, DefaultStage.WaveCycle cycle);

    /// <summary>Raised once per decision; again after <see cref="ResetResult"/>.</summary>
    public event EventHandler<DungeonResult>? DungeonResultEventHandler;

    /// <summary>Raised once, as soon as nothing is left to beat. The result follows a moment later.</summary>
    public event Action? Beaten;

    private event StageCycleDelegate? StageCycleEvent;
    private event GateCycleDelegate? GateCycleEvent;
    private event DungeonEventDelegate? DungeonEventDelegateEvent;
    private event StageWaveCycleDelegate? StageWaveCycleEvent;

    public enum StageCycle
    {
        Start = 0,
        Clear = 1,
        End = 2,
    }

    public enum GateCycle
    {
        Opened = 0,
        Closed = 1,
    }

    public enum DungeonEvent
    {
        Restart = 0,
    }

    public bool IsStarted { get; private set; }
    public DungeonResult Result { get; private set; }
    public int CurrentStageOrder => activeIndex + 1;

    /// <summary>A stage is cleared and the hero has not started the next one yet.</summary>
    public bool IsStageTransitionTakingPlace => Result == DungeonResult.Undefined && ActiveStage?.EvaluationResult == StageResult.Completed;

    /// <summary>Null before <see cref="StartUp"/>.</summary>
    private DefaultStage? ActiveStage => activeStageComponent?.Stage;

    public void AddComponent(Dungeons.Component component) => components.Add(NotNullReference.Require(component));

    public void AddStage(DefaultStage stage) => stages.Add(NotNullReference.Require(stage));

    public void AddGate(GateController gate) => gates.Add(NotNullReference.Require(gate));

    public void AddStageActivator(StageActivator stageActivator) => stageActivators.Add(NotNullReference.Require(stageActivator));

    public void ListenToStageCycle(StageCycleDelegate listener) => StageCycleEvent += listener;

    public void UnlistenToStageCycle(StageCycleDelegate listener) => StageCycleEvent -= listener;

    public void ListenToGateCycle(GateCycleDelegate listener) => GateCycleEvent += listener;

    public void UnlistenToGateCycle(GateCycleDelegate listener) => GateCycleEvent -= listener;

    public void ListenToDungeonEvent(DungeonEventDelegate listener) => DungeonEventDelegateEvent += listener;

    public void UnlistenToDungeonEvent(DungeonEventDelegate listener) => DungeonEventDelegateEvent -= listener;

    public void ListenToStageWaveCycle(StageWaveCycleDelegate listener) => StageWaveCycleEvent += listener;

    public void UnlistenToStageWaveCycle(StageWaveCycleDelegate listener) => StageWaveCycleEvent -= listener;

    public void StartUp()
    {
        components.ForEach(component => component.StartUp());
        if (stages.Count == 0)
            throw new InvalidOperationException("Stages list is empty. Let's config somes beforehand");
        // A gate and an activator stand between two neighbouring stages, so 3 stages need 2 of
        // each.
        if (stages.Count != gates.Count + 1)
            throw new InvalidOperationException($"Stage count '{stages.Count}' mismatches gate count '{gates.Count}'");
        if (stages.Count != stageActivators.Count + 1)
            throw new InvalidOperationException($"Stage count '{stages.Count}' mismatches stage activator count '{stageActivators.Count}'");
        // Adds the first stage without starting it; Start does that along with the other
        // components.
        ActivateStage(0);
    }

    /// <summary>The first call announces stage 1; later calls resume after <see cref="Stop"/> without an announcement.</summary>
    public void Start()
    {
        StartComponents();
        if (hasAnnouncedFirstStage)
            return;

        // Set before the announcement, so a listener that calls Start again does not cause a
        // second one.
        hasAnnouncedFirstStage = true;
        Announce(StageCycle.Start);
    }

    /// <summary>
    /// Resumes the components and tells the listeners; stages, waves and the result are left as
    /// they are.
    /// </summary>
    public void Restart()
    {
        StartComponents();
        DungeonEventDelegateEvent?.Invoke(DungeonEvent.Restart);
    }

    public void Stop()
    {
        // Gate and activator components ignore Stop, so it is this flag that freezes them, by
        // making Update return early.
        IsStarted = false;
        components.ForEach(component => component.Stop());
    }

    public void ShutDown() => components.ForEach(component => component.ShutDown());

    public void OnSimTime(float dt) => Update(dt);

    public void Update(float dt)
    {
        if (!IsStarted)
            return;

        foreach (var component in components)
            component.Update(dt);
        // Tests the goals directly, without waiting for the stage's EvaluationResult.
        if (!isBeaten && CurrentStageOrder == stages.Count && ActiveStage is { AreAllGoalsMet: true })
        {
            isBeaten = true;
            Beaten?.Invoke();
        }
        // A decided result is not evaluated again, so its event is not repeated on later ticks.
        if (Result == DungeonResult.Undefined)
            EvaluateDungeonResult();
        // Also protects the list access below: once the last stage is completed, Result is no
        // longer Undefined, so gates is not read at an index that it does not have.
        if (!IsStageTransitionTakingPlace)
            return;

        // The three steps run in this order on each tick of a transition, and a step does nothing
        // until its own condition holds.
        OpenGate();
        WaitForGateFullyOpenThenActiveStageActivator();
        WaitForStageActivatorToActiveThenMoveToNextStage();
    }

    /// <summary>Lets a decided battle continue, as after a revival. Waves and goals keep their progress.</summary>
    public void ResetResult()
    {
        // Both results must be cleared; if the stage still reported Failed, the next Update would
        // fail the battle again.
        Result = DungeonResult.Undefined;
        ActiveStage?.ResetResult();
    }

    /// <summary>
    /// Before StartUp no stage is active although activeIndex is already 0, hence the check for
    /// null.
    /// </summary>
    public int ShowMonsterCountOfCurrentStage() => ActiveStage == null ? 0 : ShowMonsterCountOfStage(activeIndex);

    /// <param name="stageIndex">0-based.</param>
    public int ShowMonsterCountOfStage(int stageIndex) => CountMonsters(stageIndex, _ => true);

    public int ShowMonsterCountSpecialIDOfStage(int stageIndex, int groupId, int subId) =>
        CountMonsters(stageIndex, id => id.GroupId == groupId && id.SubId == subId);

    public override string ToString() =>
        string.Join(
            "\n\t",
            [
                nameof(DungeonLogic),
                .. stages,
                $"Gates: {string.Join(", ", gates)}",
                $"Stage activators: {string.Join(", ", stageActivators)}",
            ]
        );

    /// <summary>
    /// Adds up the counts that the stage lists, leaving out monsters that objectives ignore; listed
    /// counts of 3 and 5 give 8. An index past the last stage gives 0.
    /// </summary>
    private int CountMonsters(int stageIndex, Func<CharacterId, bool> isCounted) =>
        stageIndex >= stages.Count
            ? 0
            : stages[stageIndex]
                .ShowMonsterIdAndSpawnCount()
                .Where(spawn => isCounted(spawn.Id) && !BattleUtils.IgnoreMonsterInObjective(spawn.Id))
                .Sum(spawn => spawn.Count);

    private void StartComponents()
    {
        IsStarted = true;
        components.ForEach(component => component.Start());
    }

    private void EvaluateDungeonResult()
    {
        // A failure ends the battle in whichever stage it happens, whereas completion counts only
        // in the last one. An earlier completed stage leaves Result Undefined, which is what
        // starts the transition.
        if (ActiveStage?.EvaluationResult == StageResult.Failed)
        {
            Result = DungeonResult.Failed;
            DungeonResultEventHandler?.Invoke(this, DungeonResult.Failed);
        }
        else if (ActiveStage?.EvaluationResult == StageResult.Completed && CurrentStageOrder == stages.Count)
        {
            // Stored before the events, so listeners read the final value and a ResetResult called
            // by one of them is not overwritten.
            Result = DungeonResult.Completed;
            Announce(StageCycle.Clear);
            DungeonResultEventHandler?.Invoke(this, DungeonResult.Completed);
        }
    }

    private void OpenGate()
    {
        // Passes only for a closed, unsealed gate, so the clear is not announced again on later
        // ticks once the gate has left that state.
        if (gates[activeIndex] is not { IsClosed: true, IsSealed: false } gate)
            return;

        Announce(StageCycle.Clear);
        gate.Open();
        // The gate needs these updates to move. The component stays in the list after the
        // transition, so the gate is still updated after Close.
        components.Add(new GateComponent(gate));
    }

    private void WaitForGateFullyOpenThenActiveStageActivator()
    {
        // An activator component that is already set means that the opening was announced.
        if (activeStageActivatorComponent != null || !gates[activeIndex].IsOpened)
            return;

        activeStageActivatorComponent = new(stageActivators[activeIndex]);
        components.Add(activeStageActivatorComponent);
        GateCycleEvent?.Invoke(CurrentStageOrder, GateCycle.Opened);
    }

    private void WaitForStageActivatorToActiveThenMoveToNextStage()
    {
        if (activeStageActivatorComponent == null || !stageActivators[activeIndex].IsActive)
            return;

        components.Remove(activeStageActivatorComponent);
        // Must be null again, or the activator of the next transition would not be added.
        activeStageActivatorComponent = null;
        gates[activeIndex].Close();
        // Sealing follows closing; OpenGate passes over a sealed gate.
        gates[activeIndex].Seal();
        MoveToNextStage();
    }

    private void MoveToNextStage()
    {
        // This and the End announcement come before activeIndex changes, so going from stage 1 to
        // 2 reports End with 1 and Start with 2.
        ActiveStage!.UnlistenToWaveCycle(OnWaveCycle);
        Announce(StageCycle.End);
        components.Remove(activeStageComponent!);
        // StartComponents ran before this component existed, so without its own Start it would
        // ignore its updates. Its first update comes on the next tick.
        ActivateStage(activeIndex + 1).Start();
        Announce(StageCycle.Start);
    }

    private StageComponent ActivateStage(int index)
    {
        // Set first, because CurrentStageOrder and so the orders in the events derive from it.
        activeIndex = index;
        stages[index].ListenToWaveCycle(OnWaveCycle);
        activeStageComponent = new(stages[index]);
        components.Add(activeStageComponent);
        return activeStageComponent;
    }

    private void Announce(StageCycle cycle) => StageCycleEvent?.Invoke(CurrentStageOrder, cycle);

    /// <summary>
    /// Adds the stage order to the wave's own. Listening to the active stage alone keeps the pair
    /// consistent.
    /// </summary>
    private void OnWaveCycle(int waveOrder, DefaultStage.WaveCycle cycle) =>
        StageWaveCycleEvent?.Invoke(CurrentStageOrder, waveOrder, cycle);
}
