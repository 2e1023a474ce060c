using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Launches its manual projectile from rows of planned points, each announced by a startup effect.</summary>
public sealed partial class Character50000Skill4(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private BaseEvent? startupVfxEvent;

    public enum PickingMode
    {
        Random = 0,
        Cycle = 1,
    }

    public enum RisingMode
    {
        Random = 0,
        LeftToRight = 1,
        RightToLeft = 2,
    }

    private BaseEvent? ProjectileEvent => FindManualEvent<CastProjectileAction>();

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.trigger is EventBasedTrigger trigger && trigger.id == info.startupVfxId)
            startupVfxEvent = skillEvent;
    }

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        foreach (var wave in info.waves)
            AddLoopable(new WaveLogic(this, wave));
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent == ProjectileEvent && launched is [var projectile, ..])
            TriggerEventWithIdAt(info.activeVfxId, projectile.Movement.Position);
        return launched;
    }

    public class Info
    {
        public List<Pack> packs = [];
        public List<Row> rows = [];
        public List<Wave> waves = [];

        /// <summary>Seconds by which a startup effect precedes its projectile.</summary>
        public float startupVfxPlayTimeOffset;
        public int startupVfxId;

        /// <summary>Raised by each launch.</summary>
        public int activeVfxId;
    }

    /// <summary>Projectiles side by side that are launched together.</summary>
    public class Pack
    {
        public int count;
        public float gap;
    }

    public class Row
    {
        /// <summary>Packs.</summary>
        public int count;
        public float gap;
        public string pickingMode = nameof(PickingMode.Random);

        /// <summary>Pack numbers from 1, separated by commas.</summary>
        public string pool = "";
        public string risingMode = nameof(RisingMode.Random);

        /// <summary>Frames between two packs.</summary>
        public int risingInterval;

        public PickingMode ShowPickingMode() => Enum.Parse<PickingMode>(pickingMode);

        public RisingMode ShowRisingMode() => Enum.Parse<RisingMode>(risingMode);
    }

    public class Wave
    {
        public int activeFrame;

        /// <summary>The world position around which the centre of each row is drawn from a grid.</summary>
        public Vector2 pos;
        public Vector2 amplitude = Vector2.One;
        public Vector2 density = Vector2.One;

        /// <summary>Rows.</summary>
        public int count = 1;

        /// <summary>Frames between two rows.</summary>
        public int interval;
        public string pickingMode = nameof(PickingMode.Random);

        /// <summary>Row numbers from 1, separated by commas.</summary>
        public string pool = "";

        public PickingMode ShowPickingMode() => Enum.Parse<PickingMode>(pickingMode);
    }
}
