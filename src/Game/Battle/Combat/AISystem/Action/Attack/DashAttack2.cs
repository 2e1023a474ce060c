namespace Vitrail.Battle.AI;

/// <summary>Also succeeds when the dash ends without an attack.</summary>
[AddNodeMenu("Action/DashAttack2")]
public sealed class DashAttack2 : DashAttack
{
    protected override bool IsDone => base.IsDone || HasSeenDash;
}
