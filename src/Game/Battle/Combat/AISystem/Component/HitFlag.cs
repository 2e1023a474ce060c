namespace Vitrail.Battle.AI;

/// <summary>Tells one node, constraint or service whether there has been a hit since it last cleared the flag.</summary>
/// <param name="victim">Whose hits count.</param>
public sealed class HitFlag(Target victim = Target.Self)
{
    private HitCounter? counter;
    private int seen;

    public bool IsSet => Count != seen;

    private int Count => victim == Target.Self ? counter!.OnSelf : counter!.OnTarget;

    /// <summary>Starting again for the same agent changes nothing.</summary>
    public void Start(AIAgent agent)
    {
        if (counter == agent.Hits)
            return;
        agent.Hits.Subscribe();
        counter = agent.Hits;
        Clear();
    }

    public void Clear() => seen = Count;

    /// <summary>Reads the flag and clears it.</summary>
    public bool Take()
    {
        var wasSet = IsSet;
        Clear();
        return wasSet;
    }
}
