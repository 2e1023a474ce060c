/*
 * Builds a skill from one sample: the clip starts at frame 0 and the sample's action fires at its
 * own frame. The constructor fills the timeline through Add, while Settings gives the base class
 * fixed timings and the casting source. When the skill finishes, the hero returns to its idle
 * clip.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Showroom;

/// <summary>A clip and one effect.</summary>
internal sealed class StageSkill : Skill
{
    /// <summary>
    /// At 30 frames a second this is 48 frames, well past the latest sample action at frame 9.
    /// </summary>
    private const float Seconds = 1.6f;

    public StageSkill(Character caster, Battle.Skills.Environment environment, EffectSample sample, SkillCastingSource castingSource)
        : base(caster, null, new(environment, null!), environment, new Settings(castingSource))
    {
        Add(0, new AnimationAction { name = sample.Clip });
        Add(sample.Frame, sample.Action);
        // The clip alone does not move the body. This carries it 4 units by frame 10, so from 47
        // it reaches 51, just short of the foe at 52.
        if (sample.Clip == "Dash")
            Add(0, new DashAction { distance = 4, endFrame = 10 });
    }

    public override void OnFinish(Character caster) => caster.PlayAnimation("Idle");

    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles) { }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent) => [];

    private void Add(float frame, BaseAction action) =>
        AddEventFrame(
            0,
            new()
            {
                trigger = new TimelineTrigger { frame = frame },
                action = action,
            }
        );

    private sealed record Settings(SkillCastingSource Source) : Config
    {
        public float Duration => Seconds;
        public float ChannelingDuration => Seconds;
        public float StateBindingDuration => Seconds;
        public float AttackSpeed => 1;
        public bool IsActiveSkill => false;
        public CollectionOfInteractions ModifierInteractionCollection { get; } = new();
        public AcceptWindow InputAcceptWindow { get; } = new(0, 0);
        public AttackStateWindow AttackStateWindow { get; } = new(0, 0);

        public SkillCastingSource ShowSkillCastingSource() => Source;

        /// <summary>
        /// The same id that the view casts and registers its requirement for.
        /// </summary>
        public SkillId ShowSkillId() => new("1_Skill1_1");
    }
}
