namespace Vitrail.Battle.AI;

/// <summary>Passes while a cooldown runs, and also when it was never set.</summary>
[AddNodeMenu("Condition/NotFinishCooldownCondition")]
public sealed class NotFinishCooldownCondition : Condition
{
    [EditorLabel("Key")]
    public string key = BlackboardKey.SELF;

    public override bool Evaluate(AIAgent agent, float dt) => agent.EndTimeOf(key) is var end && (end >= agent.LifeTime || end <= 0);
}
