/*
 * Stores the time at which a cooldown ends, measured on the agent's LifeTime, in the store that
 * the agent gives for the node and key. The public life-cycle methods only forward to Worker,
 * which is the preset's service or this one; the private Start, Enter, Execute and Exit hold the
 * logic. OnStart must come first, since it looks up the preset. Each entry then draws a length,
 * and SetCD turns it into the stored value. Services that name the same preset work on the same
 * fields of its service.
 */
namespace Vitrail.Battle.AI;

/// <summary>Starts or changes a cooldown.</summary>
[AddServiceMenu("SetCooldownService")]
public sealed class SetCooldownService : Service
{
    /// <summary>Sets it when the tree starts, instead of on entry or exit.</summary>
    public bool setCdOnStart;

    /// <summary>Sets it on the first entry, instead of on exit.</summary>
    public bool setCdOnFirstTimeEnter;
    /// <summary>
    /// The setCdOnStart switch overrides OnEnter and OnExit, but AfterExcute still applies beside
    /// it.
    /// </summary>
    public ProcessPhase _phase = ProcessPhase.OnExit;
    public SetCooldownType setCooldownType;

    [EditorLabel("Key")]
    public string key = BlackboardKey.SELF;

    /// <summary>Seconds.</summary>
    [EditorLabel("Cooldown")]
    public RandomValue cooldown = new();

    /// <summary>
    /// Its influence at the tree's aggressiveness is added to the end time; Decrease leaves it out.
    /// </summary>
    [PropertyInfluency(nameof(cooldown))]
    public AggressiveConfig AggressiveConfig = new();

    /// <summary>Takes the length from the agent's blackboard.</summary>
    [BeginGroup]
    public bool getValueFromBlackboard;
    public ValueType valueType;

    [EndGroup]
    public string keyToGetValueFromBlackboard = BlackboardKey.DEFAULT;

    /// <summary>The key of a preset of the tree, whose service then does all the work.</summary>
    public string preset = "";

    /// <summary>Takes the length by the style of the weapon in hand.</summary>
    public bool usePlayStyleCooldown;
    public RandomValue playStyle1 = new();
    public RandomValue playStyle2 = new();
    public RandomValue playStyle3 = new();

    private SetCooldownService? presetService;
    private float length;
    private bool hasExecuted;
    /// <summary>
    /// Unlike hasExecuted, this is kept from one entry to the next, so that setCdOnFirstTimeEnter
    /// acts only once.
    /// </summary>
    private bool wasSetOnEntry;

    public string PresetKey => preset;

    /// <summary>
    /// Looks the preset up itself, because Worker knows it only after OnStart.
    /// </summary>
    public override string Title => (GetCooldownPreset(preset)?.GetCooldownService() ?? this).OwnTitle;

    private string OwnTitle =>
        $"{(setCooldownType == SetCooldownType.Decrease ? "Decrease" : "Set")} {key} {cooldown.MinValue} ~ {cooldown.MaxValue}s";

    private SetCooldownService Worker => presetService ?? this;

    public void PickPreset(string presetKey) => preset = presetKey;

    public void RemovePreset() => preset = "";

    public override void OnRecycle() => wasSetOnEntry = false;

    public override void OnStart(AIAgent agent, AINode node)
    {
        // A preset picked later takes effect at the next start.
        presetService = GetCooldownPreset(preset)?.GetCooldownService();
        Worker.Start(agent, node);
    }

    public override void OnEnter(AIAgent agent, AINode node) => Worker.Enter(agent, node);

    public override void OnExecute(AIAgent agent, AINode node, float dt) => Worker.Execute(agent, node);

    public override void OnExit(AIAgent agent, AINode node) => Worker.Exit(agent, node);

    /// <summary>The range of each style is drawn only once.</summary>
    public float GetPlayStyleCooldown(int playStyle) =>
        playStyle switch
        {
            1 => playStyle1.GetValue(),
            2 => playStyle2.GetValue(),
            3 => playStyle3.GetValue(),
            _ => cooldown.GetValue(),
        };

    private void Start(AIAgent agent, AINode node)
    {
        if (!setCdOnStart)
            return;
        // No entry has happened yet, so the length must be drawn here.
        GenerateValue(agent);
        SetCD(agent, node);
    }

    private void Enter(AIAgent agent, AINode node)
    {
        // Drawn even when nothing is due now, because Execute or Exit may use the length later in
        // the run.
        GenerateValue(agent);
        var isDue = _phase == ProcessPhase.OnEnter || (setCdOnFirstTimeEnter && !wasSetOnEntry);
        if (setCdOnStart || !isDue)
            return;
        SetCD(agent, node);
        wasSetOnEntry = true;
    }

    private void Execute(AIAgent agent, AINode node)
    {
        // The flag is false only until the first tick after an entry, which limits this to once in
        // a run.
        if (!hasExecuted && _phase == ProcessPhase.AfterExcute)
            SetCD(agent, node);
        hasExecuted = true;
    }

    private void Exit(AIAgent agent, AINode node)
    {
        // Without the hasExecuted test, a node that a constraint ended before its first tick would
        // still set the cooldown.
        if (hasExecuted && _phase == ProcessPhase.OnExit && !setCdOnStart && !setCdOnFirstTimeEnter)
            SetCD(agent, node);
    }

    private void GenerateValue(AIAgent agent)
    {
        var blackboard = agent.AiBlackboard;
        hasExecuted = false;
        // This draw is needed even with play styles, since a style other than 1 to 3 falls back to
        // it. Otherwise the style takes precedence over the blackboard, and the blackboard over
        // the range.
        length = cooldown.GenerateValue();
        if (usePlayStyleCooldown)
            length = GetPlayStyleCooldown(blackboard.GetValue<int>(BlackboardKey.CURRENT_PLAY_STYLE));
        else if (getValueFromBlackboard && valueType == ValueType.Float)
            length = blackboard.GetValue<float>(keyToGetValueFromBlackboard);
        else if (getValueFromBlackboard)
            length = blackboard.GetValue<int>(keyToGetValueFromBlackboard);
    }

    private void SetCD(AIAgent agent, AINode node)
    {
        var current = CurrentVal(agent, node);
        // At LifeTime 100, with a length of 5 and no influence, the end is 105. Over a stored 103,
        // Reset and IncreaseIfSmallerThan write 105, while Decrease writes 98.
        var end = length + AggressiveConfig.GetInfluencyValue(GetAggressiveValue()) + agent.LifeTime;
        var changed = setCooldownType switch
        {
            SetCooldownType.Decrease => current - length,
            // The difference, not the later of the two.
            SetCooldownType.IncreaseIfSmallerThan when current > end => current - end,
            _ => end,
        };
        agent.CooldownStore(node, key).SetValue(changed, key);
    }

    private float CurrentVal(AIAgent agent, AINode node) => agent.CooldownStore(node, key).GetValue<float>(key);
}
