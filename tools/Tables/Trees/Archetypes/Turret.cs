namespace Vitrail.Battle.AI.Authoring;

/// <summary>Never leaves its place.</summary>
public sealed record Turret(params Attack[] Attacks) : Archetype(Attacks)
{
    /// <summary>More than the length of a stage.</summary>
    private const float Company = 20;

    /// <summary>It works only while a fighter of its side is left, and does not hold up a hero on his way to the gate.</summary>
    public bool RestsAlone { get; init; }

    protected override IEnumerable<AINode> BeforeAttack() => RestsAlone ? [new HasAllianceAroundCondition { rangeX = Company }] : [];

    protected override IEnumerable<AINode> Moves() => Turns ? [TurnAround()] : [];
}
