/*
 * Picks one of three boxes by the agent's combo style and leaves the test to it. The style is read
 * in each evaluation, so a change takes effect while the node runs.
 */
namespace Vitrail.Battle.AI;

/// <summary>Tests the target against the box of the current combo style.</summary>
[AddNodeMenu("Condition/TargetInRangeByStyle")]
public sealed class TargetInRangeByStyle : Condition
{
    public bool checkInFrontOf;
    public VerticalType _verticalType = VerticalType.Up;
    public AttackRangeInfo playStyle1 = new();
    public AttackRangeInfo playStyle2 = new();
    public AttackRangeInfo playStyle3 = new();

    /// <summary>
    /// Styles other than 2 and 3 fall back to the first box.
    /// </summary>
    public AttackRangeInfo GetPlayStyleAttackRange(int playStyle) =>
        playStyle switch
        {
            3 => playStyle3,
            2 => playStyle2,
            _ => playStyle1,
        };

    public override bool Evaluate(AIAgent agent, float dt) =>
        GetPlayStyleAttackRange(agent.ComboStyle).Contains(agent.Self, agent.Target, checkInFrontOf, _verticalType);

    /// <summary>
    /// Every box is prepared, not just the current one, because the style may change before the
    /// next entry.
    /// </summary>
    protected override void OnEnter(AIAgent agent)
    {
        playStyle2.OnEnter(agent);
        playStyle1.OnEnter(agent);
        playStyle3.OnEnter(agent);
    }
}
