namespace Vitrail.Tables;

/// <summary>A creature of <see cref="MonsterCatalog"/>: it appears, moves at the catalog's speed and shatters when it dies.</summary>
public abstract class FoeMoves(int group) : MoveList(group)
{
    /// <summary>Steps away from its enemy, as a part of its usual speed.</summary>
    private const double BackwardPace = 0.7;

    public override string Color => "ff5a2e";
    public override double HitMargin => -0.1;

    /// <summary>The group's variants; they share all skills.</summary>
    protected MonsterSpec[] Kinds => [.. MonsterCatalog.All.Where(creature => creature.Group == Group)];

    protected override void DeclareMechanics()
    {
        Run(Kinds[0].Speed);
        if (MonsterCatalog.Enemies.Contains(Kinds[0]) && !Kinds[0].Flies) Run(Kinds[0].Speed * BackwardPace, category: SkillCategory.MoveBackward);
        Shatter("Shatter", "ShatterSmall1", frame: 0);
        foreach (var kind in Kinds) Spawn(kind.Sub);
    }

    /// <summary>Blows pass through its carrier, which a stray combo would otherwise break.</summary>
    protected static InvisibleModifierConfig OutOfReach() => new() { durationInSeconds = Units.Seconds(Units.WholeBattle), renderersName = InvisibleModifierConfig.NONE };

    /// <summary>A step of the plain combo. The level is the stance, for a creature that has three.</summary>
    protected SkillBuilder Attack(int number = 1, int level = 1) => Add(SkillCategory.NormalAttack, number, level);

    /// <summary>The tree decides when it is cast.</summary>
    protected SkillBuilder Skill(int number, int level = 1) => Add(SkillCategory.Skill, number, level);

    /// <summary>Spawners ask for the level that is the creature's sub id.</summary>
    protected SkillBuilder Spawn(int level = 1, int number = 1) =>
        Add(SkillCategory.Spawn, number, level).Clip(AnimationName.SPAWN, 20).Effect(0, "Appear").Sound(0, "PaneRise", volume: 0.35);

    /// <summary>The death: at the frame the body bursts into panes of its own colours.</summary>
    protected SkillBuilder Shatter(string effect, string sound, int frame) =>
        Add(SkillCategory.Die, level: 0).Class<DieSkill>().Clip(AnimationName.DIE, frame + 3).Effect(frame, effect).Sound(frame, sound, volume: 0.8);
}
