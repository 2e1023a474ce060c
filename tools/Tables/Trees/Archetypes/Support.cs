namespace Vitrail.Battle.AI.Authoring;

/// <summary>Stays behind the others and helps them before it attacks; the hero has to reach it.</summary>
public sealed record Support : Ranged
{
    public Support(Aid aid, params Attack[] attacks) : base([aid, .. attacks])
    {
        Distance = new(5, 7.5f);
        KeepAway = 3.5f;
    }
}
