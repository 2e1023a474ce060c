namespace Vitrail.Tables;

/// <summary>
/// All skills of one character group. Every concrete subclass is found and written. The base classes declare the
/// mechanical skills first; declaring an id again replaces the earlier skill.
/// </summary>
public abstract class MoveList(int group)
{
    protected const int LandingEvent = 1;

    private readonly OrderedDictionary<SkillId, SkillBuilder> skills = [];

    public static IReadOnlyList<MoveList> All => field ??= [.. typeof(MoveList).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(MoveList)) && !type.IsAbstract).Select(Create).OrderBy(list => list.Group)];

    public int Group => group;
    public IEnumerable<SkillBuilder> Skills => skills.Values;

    /// <summary>The rim of its slashes.</summary>
    public abstract string Color { get; }

    /// <summary>Units by which a hit box exceeds its slash: in the player's favour on both sides.</summary>
    public abstract double HitMargin { get; }

    public static MoveList Of(int group) => All.SingleOrDefault(list => list.Group == group) ?? throw new KeyNotFoundException($"Group {group} has no move list");

    public SkillBuilder Find(SkillCategory category, int number, int level) => skills[new(group, category, number, level)];

    /// <summary>Units behind its middle in which its swings still hit: the half of its own body.</summary>
    public virtual double Body => 0;

    /// <param name="index">Counts the slashes of the skill, so that neighbours sound different.</param>
    public virtual string SwingSound(SkillId skill, int index) => $"SwingStraight{1 + (skill.MinorId + index) % 3}";

    /// <summary>A factor that tells whose weapon cuts the air.</summary>
    public virtual float SwingPitch => 1;

    protected abstract void DeclareMechanics();

    protected abstract void Declare();

    /// <param name="playStyle">Only heroes who carry a weapon of this style take the skill.</param>
    protected SkillBuilder Add(SkillCategory category, int number = 1, int level = 1, int playStyle = SkillLibrary.NoPlayStyle)
    {
        var id = new SkillId(group, category, number, level);
        return skills[id] = new(this, id, playStyle);
    }

    protected void Remove(SkillCategory category, int number = 1, int level = 1) => skills.Remove(new(group, category, number, level));

    /// <summary>A passive works only while it runs, so it lasts the whole battle.</summary>
    protected SkillBuilder Passive(int number, int level = 1, SkillCategory category = SkillCategory.Passive) => Add(category, number, level).Lasts(Units.WholeBattle);

    /// <param name="speed">Units a second.</param>
    /// <param name="stepFrames">Frames between two footsteps; null for a silent mover.</param>
    protected SkillBuilder Run(double speed, string clip = AnimationName.MOVE, int level = 1, double? stepFrames = null, SkillCategory category = SkillCategory.Move)
    {
        var run = Add(category, 1, level).Clip(clip, 0).Class<MoveSkill>(new MoveSkill.MoveInfo { speed = (float)speed, landingInterval = Units.Seconds(stepFrames ?? 3) });
        return stepFrames == null ? run : run.Sound(When.Manual(), "Step1", volume: 0.3).Sound(When.Manual(), "Step3", volume: 0.3);
    }

    /// <summary>Changes the stance of a creature that has three.</summary>
    protected static SkillBuilder ToStance(SkillBuilder swap, int stance, string idle) =>
        swap.Class<Character3StanceSwappingSkill>(new Character3StanceSwappingSkill.Info { stance = stance, idle = idle });

    private static MoveList Create(Type type)
    {
        var list = (MoveList)Activator.CreateInstance(type)!;
        list.DeclareMechanics();
        list.Declare();
        return list;
    }
}
