/*
 * Runs skills and modifiers on bare hosts in a small entity world and records what happens as
 * short texts. The test class is itself the skill factory and the environment of its hosts, so
 * casts, searches, camera effects and sounds come back to it. Skills, modifiers and effects share
 * one log, which Note fills. A test casts with events, runs frames with Step, and compares what
 * Take returns.
 */
using Vitrail.Game.Tests.Foundation;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>An entity world with combatants that are nothing but hosts, and skills that write down what happens to them.</summary>
public abstract class ScriptedBattle : ContentRun, SkillFactory, Vitrail.Battle.Skills.Environment
{
    public const float Frame = 1 / 30f;

    protected static readonly SkillId Slash = new("3_Skill1_1");
    protected static readonly SkillId Guard = new("3_Skill2_1");

    private readonly EntityWorld world;
    private readonly List<string> log = [];

    protected ScriptedBattle()
    {
        // Reading Run is what starts the engine and defines the game's types; the world and its
        // hosts are made after that.
        Assert.NotNull(Run);
        world = new();
        // One system for each loop: world.Update reaches Host.Update and world.LateUpdate reaches
        // Host.LateUpdate.
        world.SystemManager.SetSystem(new HostSystem(), GameLoopType.Update);
        world.SystemManager.SetSystem(new LateHostSystem(), GameLoopType.LateUpdate);
        Caster = AddHost("A");
        Enemy = AddHost("B");
        // The default skill lasts 1 second and channels for 0.5. A test that needs hooks or other
        // times sets its own factory before it casts.
        SkillFactory = (caster, id) => new(this, caster, id);
    }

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
        // A host has to know an id before it is asked about it: IsSkillCastable throws
        // KeyNotFoundException for an unknown one. Both ids start without any condition, and a
        // test can add a stricter requirement later.
        host.AddSkillCastingRequirement(Slash, SkillCastingRequirement.None);
        host.AddSkillCastingRequirement(Guard, SkillCastingRequirement.None);
        return host;
    }

    protected ScriptedSkill Cast(params BaseEvent[] events) => Cast(Slash, events);

    protected ScriptedSkill Cast(SkillId id, params BaseEvent[] events)
    {
        var previous = SkillFactory;
        // The factory is wrapped for this one cast, so that the events are in the skill before the
        // host receives it. The wrapper calls the previous factory, so a test's own hooks and
        // durations stay in force.
        SkillFactory = (caster, skillId) =>
        {
            var skill = previous(caster, skillId);
            foreach (var each in events) skill.AddEventFrame(0, each);
            return skill;
        };
        // The conversion holds because the host gets its skills from this class, whose factory
        // makes nothing but ScriptedSkill.
        var cast = (ScriptedSkill)Caster.CastSkill(id, SkillCastingSource.FromUserInput());
        SkillFactory = previous;
        return cast;
    }

    protected void Step(int frames = 1, float dt = Frame)
    {
        for (var i = 0; i < frames; i++)
        {
            // Both loops run in each frame, update first. With the default dt, 16 frames are about
            // 0.53 seconds, just past the default channeling, and 32 are about 1.07, just past the
            // default duration.
            world.Update(dt);
            world.LateUpdate();
        }
    }

    public void Note(string text) => log.Add(text);

    /// <summary>What happened since the last question.</summary>
    protected string Take()
    {
        // Texts are joined in the order they were noted, and nothing noted gives "". Clearing the
        // log makes each assertion cover just the time since the last one.
        var seen = string.Join(", ", log);
        log.Clear();
        return seen;
    }

    /// <summary>
    /// The tag is what a launched shot leaves in the log, so At(5, Shot) shows up as "5".
    /// </summary>
    protected static BaseEvent At(float frame, BaseAction action, bool relative = false) =>
        new() { tag = $"{frame}", trigger = new TimelineTrigger { frame = frame, relative = relative }, action = action };

    /// <summary>
    /// The number sign tells these from timeline events: On(1, Shot) is logged as "#1".
    /// </summary>
    protected static BaseEvent On(int id, BaseAction action) => new() { tag = $"#{id}", trigger = new EventBasedTrigger { id = id }, action = action };

    /// <summary>An action that only the log sees.</summary>
    protected static BaseAction Shot => new Projectile();

    /// <summary>
    /// The interface and the property share a name; the call on the right goes to the property. The
    /// casting source is dropped, so a scripted skill cannot depend on it.
    /// </summary>
    Skill SkillFactory.Create(Character caster, SkillId skillId, SkillCastingSource castingSource) => SkillFactory(caster, skillId);

    /// <summary>
    /// Position, distance and filters are ignored. The caster finds the enemy and everyone else
    /// finds the caster, so a host added by a test is not found.
    /// </summary>
    List<Character> Vitrail.Battle.Skills.Environment.FindNearbyCharacters(Character subject, Vector3 relativePosition, float distance, params ReadOnlySpan<FindingFilter> filters) =>
        subject == Caster ? [Enemy] : [Caster];

    /// <summary>
    /// Chance plays no part: a rate above 0 gives a modifier, and 0 or less gives null. A stun
    /// lasts as long as its config says, other kinds 1 second.
    /// </summary>
    Modifier? Vitrail.Battle.Skills.Environment.CreateModifier(ModifierInfo info, Entity caster, Entity target, Vector2 projectilePosition, Vector2 impactPosition,
        Skill? skill, SkillId? skillId, float damageScale) =>
        info.ShowSuccessRate() > 0 ? new ScriptedModifier(this, info.ShowType()) { Duration = (info as StunInfo)?.Config.duration ?? 1 } : null;

    Camera2D Vitrail.Battle.Skills.Environment.Camera => throw new NotSupportedException();
    MapColliderBoundariesConfig Vitrail.Battle.Skills.Environment.MapColliders => throw new NotSupportedException();
    CharacterId Vitrail.Battle.Skills.Environment.CharacterToControl => Caster.CharacterId;
    /// <summary>
    /// "bottom" is the one known place; other names throw, so a misspelt one fails the test.
    /// </summary>
    Vector2 Vitrail.Battle.Skills.Environment.GetPositionOnMap(string name) => name == "bottom" ? new(9, 0) : throw new KeyNotFoundException();
    void Vitrail.Battle.Skills.Environment.ShakeCamera(CameraAction.ShakeFx shake) => Note("shake");
    void Vitrail.Battle.Skills.Environment.FadeCamera(float duration, Color color, Curve alphaCurve) => Note("fade");
    CinematicTarget Vitrail.Battle.Skills.Environment.PerformCameraCinematicZoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel) => new();
    void Vitrail.Battle.Skills.Environment.PerformCameraSlowMotion(float timeScale, float duration) => Note("slow");
    /// <summary>
    /// The clip is handed over before the call returns, so a skill can already stop it in the same
    /// frame.
    /// </summary>
    void Vitrail.Battle.Skills.Environment.PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback) => callback(new(path, 1));
    void Vitrail.Battle.Skills.Environment.StopSfx(SoundClip clip) => Note($"stop {clip}");

    /// <summary>
    /// Carries nothing but its action type, which leads the skill to LaunchProjectiles, where the
    /// tag is logged.
    /// </summary>
    private sealed class Projectile() : BaseAction(ActionType.CastProjectile);

    /// <summary>
    /// Links an entity to its host, so that the two systems can find whom to step.
    /// </summary>
    private sealed class HostComponent(Host host) : IComponent
    {
        public Host Host => host;
    }

    private sealed class HostSystem() : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(HostComponent)), subscribeSimTime: true)
    {
        protected override void OnProcess(Entity entity, float deltaTime) => entity.GetComponent<HostComponent>()!.Host.Update(deltaTime);
    }

    private sealed class LateHostSystem() : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(HostComponent)), subscribeSimTime: true)
    {
        protected override void OnProcess(Entity entity, float deltaTime) => entity.GetComponent<HostComponent>()!.Host.LateUpdate(deltaTime);
    }
}

/// <summary>A skill of one second that writes down what it is told. Its projectiles are lines in the log.</summary>
public class ScriptedSkill(ScriptedBattle battle, Character caster, SkillId id, float duration = 1, float channeling = 0.5f, float attackSpeed = 1)
    : Skill(caster, null, new(battle, null!), battle, new Settings(id, duration, channeling, attackSpeed))
{
    /// <summary>
    /// Runs inside the skill's own update, which lets a test cast or interrupt while the host is
    /// stepping its skills.
    /// </summary>
    public Action? Updating { get; init; }
    public Action? Launching { get; init; }
    public Action? DeathOfCaster { get; init; }
    public bool SavesLife { get; init; }

    public override void OnFinish(Character caster) => battle.Note($"finish {id.Category}{id.MinorId}");

    public override void OnCasterDeath(Character character)
    {
        // The line is written before the hook runs, so a skill that the hook casts logs its own
        // death after this one.
        base.OnCasterDeath(character);
        battle.Note($"death {id.MinorId}");
        DeathOfCaster?.Invoke();
    }

    public override bool OnReceiveFatalDamage(Character dealer, int damage, int healthBefore, int healthAfter, out int damageOut, out int healthAfterOut)
    {
        // The base call is needed for the two out values; its answer is dropped in favour of the
        // one the test chose.
        base.OnReceiveFatalDamage(dealer, damage, healthBefore, healthAfter, out damageOut, out healthAfterOut);
        return SavesLife;
    }

    public override void OnDamageToEntity(DamageTarget target) => battle.Note("crit");
    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles) { }

    protected override void OnUpdate(float dt) => Updating?.Invoke();

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        battle.Note(skillEvent.tag);
        Launching?.Invoke();
        // The logged tag is all that a shot leaves behind; with no projectile returned, none can
        // hit later.
        return [];
    }

    /// <summary>
    /// Hands the constructor's times to the base skill. The state binding lasts exactly as long as
    /// the channeling.
    /// </summary>
    private sealed record Settings(SkillId Id, float Duration, float ChannelingDuration, float AttackSpeed) : Config
    {
        public float StateBindingDuration => ChannelingDuration;
        public AcceptWindow InputAcceptWindow { get; } = new(0, 0);
        public AttackStateWindow AttackStateWindow { get; } = new(0, 0);

        public SkillCastingSource ShowSkillCastingSource() => SkillCastingSource.FromUserInput();
        public SkillId ShowSkillId() => Id;
    }
}

/// <summary>A modifier that runs for a time and writes down what it is told.</summary>
public sealed class ScriptedModifier(ScriptedBattle battle, ModifierType type) : Modifier
{
    /// <summary>
    /// Main or Sub, depending on which attach call came last; the default value until then.
    /// </summary>
    private ModifierAttachType attachType;
    private double age;

    public float Duration { get; init; } = 1;
    public bool IsBuff { get; init; }
    public int SubType { get; init; }
    public bool Stacks { get; init; }

    /// <summary>Stays away from a stronger state.</summary>
    public bool RefusesSub { get; init; }
    public bool IsFinish { get; private set; }
    public string Name => $"{type}";
    public ModifierType Type => type;

    /// <summary>
    /// Once finished it stays finished, because |= keeps an earlier Interrupt. A duration of 1 is
    /// reached at the thirtieth update of 1/30f, as that float is slightly above a thirtieth.
    /// </summary>
    public void Update(float dt) => IsFinish |= (age += dt) >= Duration;
    public void LateUpdate(float dt) { }
    /// <summary>
    /// Marks the end without a log line; "ends" is written when the host detaches the modifier.
    /// </summary>
    public void Interrupt() => IsFinish = true;

    /// <summary>
    /// The attach type becomes Main here and not in OnAttachAsMain, so ShowAttachType relies on
    /// this call.
    /// </summary>
    public void OnReplaceOtherModifiers(Character target, IReadOnlyList<Modifier> others) => attachType = ModifierAttachType.Main;
    /// <summary>
    /// For a stun the log reads "+Stun" when attached as main, "+Stun below" as sub, "-Stun" when
    /// replaced, "Stun ends" when detached and "Stun yields" when another is interrupted.
    /// </summary>
    public void OnBeReplaced(Character target) => battle.Note($"-{type}");
    public void OnAttachAsMain(Character target) => battle.Note($"+{type}");
    public void OnDetach(Character target) => battle.Note($"{type} ends");
    public void OnOtherModifierInterrupt(Modifier other) => battle.Note($"{type} yields");
    public bool ShouldStackingBy(Modifier other) => Stacks;

    public bool OnAttachAsSub(Character target)
    {
        attachType = ModifierAttachType.Sub;
        if (!RefusesSub) battle.Note($"+{type} below");
        // False tells the host that the modifier declines the place below; in that case no line is
        // logged.
        return !RefusesSub;
    }

    public ModifierAttachType ShowAttachType() => attachType;
    public IReadOnlyList<Lifetime> ShowLifetimes() => [];
    public float ShowAge() => (float)age;
    public string ShowIcon() => "";
    public float ShowSuccessRate() => 1;
    public void SetPowerScaleFromEquipmentSkill(float scale) { }
}
