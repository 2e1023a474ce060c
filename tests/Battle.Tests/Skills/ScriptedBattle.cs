/*
 * Sets up two hosts, Caster and Enemy, in a small entity world and logs what their skills and
 * modifiers report. A cast goes from the host to the explicit Create method and on to the
 * SkillFactory delegate, which tests replace to script the next skills. Step drives the world,
 * whose two systems pass the time on to each host's Update and LateUpdate. Callbacks write to one
 * shared log through Note, and Take reads and empties it, so a test has to call Take after the
 * steps it wants to see.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>An entity world with minimal combatants and skills that record their callbacks.</summary>
public abstract class ScriptedBattle : ContentRun, SkillFactory, IScript
{
    public const float Frame = 1 / 30f;

    protected static readonly SkillId Slash = new("3_Skill1_1");
    protected static readonly SkillId Guard = new("3_Skill2_1");

    private readonly EntityWorld world;
    private readonly List<string> log = [];

    protected ScriptedBattle()
    {
        Assert.NotNull(Run);
        world = new();
        Environment = new TestEnvironment(this);
        world.SystemManager.SetSystem(new HostSystem(), GameLoopType.Update);
        world.SystemManager.SetSystem(new LateHostSystem(), GameLoopType.LateUpdate);
        Caster = AddHost("A");
        Enemy = AddHost("B");
        // The default skill lasts one second and channels for half of it, from the defaults of the
        // ScriptedSkill constructor.
        SkillFactory = (caster, id) => new(this, caster, id);
    }

    public Vitrail.Battle.Skills.Environment Environment { get; }
    protected Host Caster { get; }
    protected Host Enemy { get; }

    /// <summary>Makes what the next casts run.</summary>
    protected Func<Character, SkillId, ScriptedSkill> SkillFactory { get; set; }

    protected Host AddHost(string group)
    {
        var entity = world.CreateEntity();
        entity.Group = group;
        var host = new Host(this, entity);
        entity.AddComponent(new HostComponent(host));
        // Both ids need an entry even though nothing is required of them: IsSkillCastable throws
        // KeyNotFoundException for an id that has none.
        host.AddSkillCastingRequirement(Slash, SkillCastingRequirement.None);
        host.AddSkillCastingRequirement(Guard, SkillCastingRequirement.None);
        return host;
    }

    protected ScriptedSkill Cast(params BaseEvent[] events) => Cast(Slash, events);

    protected ScriptedSkill Cast(SkillId id, params BaseEvent[] events)
    {
        // The factory is kept in a local because the lambda below would call itself if it read the
        // property. While CastSkill runs, the wrapped factory is in place, so a skill cast from
        // within it gets the same events too.
        var previous = SkillFactory;
        SkillFactory = (caster, skillId) =>
        {
            var skill = previous(caster, skillId);
            foreach (var each in events)
                skill.AddEventFrame(0, each);
            return skill;
        };
        // The type cast holds because Create returns what the delegate made, and the delegate
        // makes ScriptedSkill instances.
        var cast = (ScriptedSkill)Caster.CastSkill(id, SkillCastingSource.FromUserInput());
        SkillFactory = previous;
        return cast;
    }

    protected void Step(int frames = 1, float dt = Frame)
    {
        for (var i = 0; i < frames; i++)
        {
            // Update comes before LateUpdate in each frame. With the default dt, 30 frames make
            // about one second.
            world.Update(dt);
            world.LateUpdate();
        }
    }

    public void Note(string text) => log.Add(text);

    /// <summary>The events since the last call.</summary>
    protected string Take()
    {
        // Entries come out in the order they were noted; an empty log gives an empty string.
        var seen = string.Join(", ", log);
        log.Clear();
        return seen;
    }

    /// <summary>An action that only the log sees.</summary>
    protected static BaseAction Shot => new Projectile();

    /// <summary>
    /// Implemented explicitly because the delegate property already uses the interface's name. The
    /// casting source is not passed on to the scripted skill.
    /// </summary>
    Skill SkillFactory.Create(Character caster, SkillId skillId, SkillCastingSource castingSource) => SkillFactory(caster, skillId);

    private sealed class TestEnvironment(ScriptedBattle battle) : StubEnvironment
    {
        /// <summary>
        /// Position, distance and filters are ignored: Caster finds Enemy, and any other subject
        /// finds Caster, however far away.
        /// </summary>
        public override List<Character> FindNearbyCharacters(
            Character subject,
            Vector3 relativePosition,
            float distance,
            params ReadOnlySpan<FindingFilter> filters
        ) => subject == battle.Caster ? [battle.Enemy] : [battle.Caster];

        /// <summary>
        /// A success rate of zero or less yields no modifier. Otherwise a stun takes its duration
        /// from its config, and other kinds last 1.
        /// </summary>
        public override Modifier? CreateModifier(ModifierInfo info, ModifierCause cause) =>
            info.ShowSuccessRate() > 0
                ? new ScriptedModifier(battle, info.ShowType()) { Duration = (info as StunInfo)?.Config.duration ?? 1 }
                : null;

        public override void ShakeCamera(CameraAction.ShakeFx shake) => battle.Note("shake");

        /// <summary>
        /// Calls back before returning, so the caller already holds the clip when it comes to stop
        /// it.
        /// </summary>
        public override void PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback) =>
            callback(new(path, 1));

        public override void StopSfx(SoundClip clip) => battle.Note($"{clip} stops");
    }

    private sealed class Projectile() : BaseAction(ActionType.CastProjectile);

    /// <summary>
    /// Ties a host to its entity, so that both systems can select it by this component.
    /// </summary>
    private sealed class HostComponent(Host host) : IComponent
    {
        public Host Host => host;
    }

    private sealed class HostSystem() : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(HostComponent)), subscribeSimTime: true)
    {
        protected override void OnProcess(Entity entity, float deltaTime) => entity.GetComponent<HostComponent>()!.Host.Update(deltaTime);
    }

    private sealed class LateHostSystem()
        : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(HostComponent)), subscribeSimTime: true)
    {
        protected override void OnProcess(Entity entity, float deltaTime) =>
            entity.GetComponent<HostComponent>()!.Host.LateUpdate(deltaTime);
    }
}
