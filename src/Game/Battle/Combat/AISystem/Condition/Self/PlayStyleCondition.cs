/*
 * Passes while the agent's combo style equals the configured number, which the node's title shows
 * as well.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/PlayStyleCondition")]
public sealed class PlayStyleCondition : Condition
{
    public int _playStyle = -1;

    public override string Title => $"Play style: {_playStyle}";

    public override bool Evaluate(AIAgent agent, float dt) => agent.ComboStyle == _playStyle;
}
