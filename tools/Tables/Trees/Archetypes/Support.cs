using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Stays behind the others and helps them before it attacks; the hero has to reach it. Without allies it fights like the others.</summary>
public sealed record Support : Ranged
{
    /// <summary>Units within which an ally counts.</summary>
    private const float Company = 16;

    private readonly Aid aid;

    public Support(Aid aid, params Attack[] attacks) : base([aid, .. attacks])
    {
        this.aid = aid;
        Distance = new(4.5f, 6.2f);
        KeepAway = 3.5f;
    }

    protected override IEnumerable<AINode> Moves() =>
        [All(Not(aid.HasSomeoneWithin(Company)), Try(FirstOf(Approach(WithinReach)))), .. base.Moves()];
}
