using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Calls a raven that follows the hero in combo style 2 and shoots whenever he attacks. A newer raven replaces it.</summary>
public class Character3Skill3Level2(DefaultSkill.Dependencies dependencies) : StyleBoundSkill(dependencies, comboStyle: 2)
{
    private static readonly SkillCategory[] INTERESTED_CATEGORIES =
    [
        SkillCategory.NormalAttack,
        SkillCategory.AirAttack,
        SkillCategory.DashAttack,
    ];

    private readonly Info info = dependencies.Extras<Info>();
    private BaseEvent? projectileEvent;
    private BaseEvent? startupEvent;
    private float startupDelay;
    private Raven? raven;

    /// <summary>The raven holds still from an attack until it has recovered from its shot.</summary>
    private float holdsStillUntil = -1;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent is { tag: "raven", trigger: ManualTrigger, action: CastProjectileAction })
            projectileEvent = skillEvent;
        if (skillEvent is not { tag: "ravenStartup", trigger: ManualTrigger trigger, action: VfxAction })
            return;
        startupEvent = skillEvent;
        if (trigger.cookie?.Split(':') is [_, var text, ..] && int.TryParse(text, out var frames))
            startupDelay = Seconds(frames);
    }

    public override void OnPreFinish(Character? caster)
    {
        raven?.ResetBody();
        base.OnPreFinish(caster);
    }

    protected override void OnPostSkillCast(object? sender, SkillCastEventArgs args)
    {
        if (INTERESTED_CATEGORIES.Contains(args.SkillId.Category))
        {
            holdsStillUntil = Elapsed + Seconds(info.delay) + Seconds(info.recovery);
            After(startupDelay, () => TriggerAt(startupEvent, Muzzle));
            After(Seconds(info.delay), Shoot);
        }
        base.OnPostSkillCast(sender, args);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (skillEvent.tag == "raven" && element is Vfx { SpawnedObject.Children.Count: > 0 } vfx)
            raven = new(vfx, Caster, info);
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        raven?.TurnToCaster();
        if (Elapsed > holdsStillUntil)
            raven?.Fly(dt);
    }

    private Vector2 Muzzle => raven?.BodyPosition ?? Caster.BodyCenter();

    private void After(float delay, Action callback)
    {
        if (delay <= 0)
            callback();
        else
            AddLoopable(new DelayedCall(delay, callback));
    }

    private void Shoot()
    {
        TriggerAt(projectileEvent, Muzzle);
        TriggerEventWithId(info.idToDispatch);
    }

    public class Info
    {
        /// <summary>Frames from an attack to the shot.</summary>
        public int delay;

        /// <summary>Frames for which the raven holds still after a shot.</summary>
        public int recovery;
        public Motion motion = new IdleMotion();
        public Following hozFollowing = new();

        /// <summary>The event id that fires with each shot.</summary>
        public int idToDispatch;
    }

    public class Following
    {
        /// <summary>The raven stays put within this distance of its place beside the hero.</summary>
        public float distance = 2;

        /// <summary>The share of the remaining way that it covers per second.</summary>
        public float speedScale = 1;
    }

    /// <summary>How the raven's body hovers.</summary>
    public abstract class Motion;

    public sealed class IdleMotion : Motion
    {
        /// <summary>The height over one period, from 0 to 1.</summary>
        public Curve curve = new();
        public float amplitudeFactor = 1;

        /// <summary>The period in seconds.</summary>
        public float periodFactor = 1;
    }

    public abstract class NoiseMotion(float amplitude, float scale) : Motion
    {
        public float yAmplitude = amplitude;
        public float xAmplitude = amplitude;

        /// <summary>How fast each axis moves through the noise.</summary>
        public float xScale = scale;
        public float yScale = scale;
    }

    public sealed class PerlinMotion() : NoiseMotion(amplitude: 1, scale: 1);

    public sealed class SimplexMotion() : NoiseMotion(amplitude: 0.3f, scale: 0.08f);
}
