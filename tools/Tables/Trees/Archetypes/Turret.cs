namespace Vitrail.Battle.AI.Authoring;

/// <summary>Never leaves its place.</summary>
public sealed record Turret(params Attack[] Attacks) : Archetype(Attacks)
{
    protected override IEnumerable<AINode> Moves() => Turns ? [TurnAround()] : [];
}
