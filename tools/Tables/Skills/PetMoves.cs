namespace Vitrail.Tables;

/// <summary>A family of companions. Each kind's strike, trait and gift on arrival have its sub id as their level.</summary>
public abstract class PetMoves(int group) : FoeMoves(group)
{
    /// <summary>The passive that every kind has, whatever its rarity: it ends the visit.</summary>
    private const int VisitPassive = 4;
    private const float VisitSeconds = 15;

    public override string Color => "ffe27a";
    public override double HitMargin => 0.15;

    protected override void DeclareMechanics()
    {
        Run(Kinds[0].Speed);
        Shatter("PickUp", "Teleport1", frame: 0);
        Passive(VisitPassive).Class<TimerSuicideSkill>(new TimerSuicideSkill.Info { time = VisitSeconds });

        // For a companion that has not learnt its gift yet.
        Spawn(level: 0);
    }

    protected SkillBuilder Strike(int kind) => Skill(1, kind).Power(PetTables.Strike.Power);

    protected SkillBuilder Trait(int kind) => Passive(1, kind).Power(PetTables.Trait.Power);

    protected SkillBuilder Gift(int kind) => Spawn(kind).Power(PetTables.Gift.Power);
}
