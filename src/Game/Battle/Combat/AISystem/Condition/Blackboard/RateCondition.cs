namespace Vitrail.Battle.AI;

/// <summary>Passes by chance.</summary>
[AddNodeMenu("Condition/RateCondition")]
public sealed class RateCondition : Condition
{
    /// <summary>0 to 1. At 0 it never passes, whatever else is set.</summary>
    public float rate = 1;

    /// <summary>All conditions with the same <see cref="keyHoldValue"/> share one draw for <see cref="holdDuration"/> seconds.</summary>
    [BeginGroup]
    public bool enableHoldDuration;
    public string keyHoldValue = BlackboardKey.DEFAULT;

    [EndGroup]
    public float holdDuration = 0.5f;

    [PropertyInfluency(nameof(rate))]
    public AggressiveConfig aggressiveConfig = new();

    /// <summary>The first whose state lasts replaces the rate.</summary>
    public List<RateInState> rateInStates = [];

    /// <summary>The key of a preset of the tree, whose condition then decides.</summary>
    public string preset = "";

    private RateCondition? overridePreset;
    private string? heldDrawKey;

    public string PresetKey => preset;
    public override string Title => (GetRatePreset()?.GetRateCondition() ?? this).rate.ToPercent();

    public RatePreset? GetRatePreset() => string.IsNullOrEmpty(preset) ? null : Tree?.GetRatePreset(preset);

    public void PickPreset(string presetKey) => preset = presetKey;

    public void RemovePreset() => preset = "";

    public void Add() => rateInStates.Add(new());

    public void Remove(RateInState rateInState) => rateInStates.Remove(rateInState);

    public List<RateInState> GetRateInStates() => rateInStates;

    public override bool Evaluate(AIAgent agent, float dt) =>
        overridePreset?.Evaluate(agent, dt)
        ?? (rate > 0 && Draw(agent) <= CurrentRate(agent) + aggressiveConfig.GetInfluencyValue(GetAggressiveValue()));

    protected override void OnStart(AIAgent agent) => overridePreset = GetRatePreset()?.GetRateCondition();

    private float Draw(AIAgent agent)
    {
        var draw = BattleUtils.RandomRange(0f, 1f);
        if (!enableHoldDuration)
            return draw;
        heldDrawKey ??= $"{keyHoldValue}_value";
        if (agent.LifeTime < agent.EndTimeOf(keyHoldValue))
            return agent.AiBlackboard.GetValue<float>(heldDrawKey);
        agent.AiBlackboard.SetValue(draw, heldDrawKey);
        agent.SetState(keyHoldValue, holdDuration);
        return draw;
    }

    private float CurrentRate(AIAgent agent)
    {
        foreach (var rateInState in rateInStates)
            if (rateInState.IsAvailable(agent))
                return rateInState.GetRate(this);
        return rate;
    }
}
