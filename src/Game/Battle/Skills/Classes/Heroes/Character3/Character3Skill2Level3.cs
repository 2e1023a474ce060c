/*
 * Sorts its events by tag as they are added, then lets OnUpdate run two timers: one places the
 * spheres one by one, the other triggers the bolt event once for the spheres collected so far. The
 * effects come back through OnLoopableElementProduction, which collects spheres and wraps each
 * bolt in a FallingBolt. When that lands, its callback triggers the ground impact at the same
 * spot.
 */
namespace Vitrail.Battle;

/// <summary>Scatters "sphere" effects over a grid around the hero, then drops a "lightning" bolt from each of them at once.</summary>
public class Character3Skill2Level3 : DefaultSkill
{
    private const float TargetRadius = 99;

    private readonly Info info;
    private readonly Grid2 grid;
    private readonly List<BaseEvent> sphereEvents = [];
    private readonly List<Vfx> spheres = [];
    private BaseEvent? boltEvent;
    private BaseEvent? groundImpactEvent;
    private int sphereCount;
    private float nextSphereAt;
    private bool hasStruck;

    public Character3Skill2Level3(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        nextSphereAt = Seconds(info.sActive);
        grid = new(
            info.row,
            info.column,
            info.size,
            Caster.Mirrored(info.relativePos),
            Environment.MostLeftAndMostRightOfCurrentStage,
            info.blacklistRadius,
            Caster,
            DungeonId,
            TeleportAction.PreferredSide.Any,
            TargetRadius
        );
        grid.SetN(info.count);

        // The first spheres take one column each.
        var columns = Enumerable.Range(1, info.column).ToList();
        // Fisher-Yates shuffle, from the last position down, so that the order of the columns
        // varies between casts.
        for (var i = columns.Count - 1; i > 0; i--)
            columns.Swap(i, BattleUtils.RandomRange(0, i + 1));
        // Numbers count from 1. If three columns are shuffled to 2, 3, 1, sphere 1 must take
        // column 2, sphere 2 column 3 and sphere 3 column 1; from number 4 on, the first test
        // accepts any cell.
        grid.SetValidator((number, cell) => number > columns.Count || cell.ColumnOrder == columns[number - 1]);
    }

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        // Sphere events add up and each sphere picks one at random, whereas a later bolt or impact
        // event replaces the earlier one.
        if (skillEvent is { tag: "sphere", trigger: ManualTrigger, action: VfxAction })
            sphereEvents.Add(skillEvent);
        else if (skillEvent.tag == "lightning")
            boltEvent = skillEvent;
        else if (skillEvent.tag == "groundImpact")
            groundImpactEvent = skillEvent;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        // Places at most one sphere per update, even when a long frame spans several intervals.
        if (sphereCount < info.count && sphereEvents.Count > 0 && Elapsed >= nextSphereAt)
            AddSphere();
        if (hasStruck || Elapsed < Seconds(info.lActive))
            return;
        hasStruck = true;
        // A sphere without a spawned object gets no bolt. Bolts cannot grow this list during the
        // loop, because only effects of sphere events are added to it.
        foreach (var sphere in spheres)
            if (sphere.SpawnedObject is { } shown)
                TriggerAt(boltEvent, shown.Transform.Position);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is not Vfx { SpawnedObject: { } effect } vfx)
            return;
        if (sphereEvents.Contains(skillEvent))
        {
            spheres.Add(vfx);
            effect.Transform.LocalScale *= 1 + BattleUtils.RandomRange(0, info.scaleFactor);
        }
        else if (skillEvent == boltEvent)
        {
            // The ground point is fixed once here, so the fall ends exactly where the impact
            // appears.
            var ground = Environment.MapColliders.ClampPositionToGround(effect.Transform.Position);
            AddLoopable(new FallingBolt(vfx, ground, info.speed, () => TriggerAt(groundImpactEvent, ground)));
        }
    }

    private void AddSphere()
    {
        Vector2 pivot = Environment.MapColliders.ClampPositionToGround(Caster.Position);
        // The sphere is counted before its event fires, so one that yields no effect still uses up
        // a place in the count.
        var cell = sphereCount++ == 0 ? grid.ObtainFirstTime(pivot, pivot) : grid.Obtain(pivot);
        var position = cell + BattleUtils.RandomInsideUnitCircle() * info.posRadius;
        TriggerAt(sphereEvents[BattleUtils.RandomRange(0, sphereEvents.Count)], position);
        // Counts from the actual time, so a late sphere delays the following ones. The defaults
        // give a gap of 0.07 to 0.13 seconds.
        nextSphereAt = Elapsed + info.interval + BattleUtils.RandomRange(-info.intervalFactor, info.intervalFactor);
    }

    public class Info
    {
        public int count = 8;

        /// <summary>The frame of the first sphere.</summary>
        public int sActive;

        /// <summary>How far a sphere may lie from the centre of its cell.</summary>
        public float posRadius = 0.3f;

        /// <summary>A sphere is larger by up to this share.</summary>
        public float scaleFactor = 0.3f;

        /// <summary>Seconds between two spheres, give or take <see cref="intervalFactor"/>.</summary>
        public float interval = 0.1f;
        public float intervalFactor = 0.03f;
        public int column = 3;
        public int row = 3;
        public Vector2 size = new(3, 3);

        /// <summary>The centre of the grid, from a hero who faces right.</summary>
        public Vector2 relativePos;
        public float blacklistRadius = 1;

        /// <summary>The frame of the bolts. Later spheres get none.</summary>
        public int lActive = 10;

        /// <summary>Units per second.</summary>
        public float speed = 34;
    }

    /// <summary>Lowers the tip of a bolt, the effect's second child, to the ground.</summary>
    private sealed class FallingBolt : Loopable
    {
        private readonly Vfx bolt;
        private readonly Vector3 ground;
        private readonly float speed;
        private readonly Action onLanded;
        private float height;

        public FallingBolt(Vfx bolt, Vector3 ground, float speed, Action onLanded)
        {
            (this.bolt, this.ground, this.speed, this.onLanded) = (bolt, ground, speed, onLanded);
            SetHeight(bolt.SpawnedObject!.Transform.Position.Y);
        }

        public bool IsFinished { get; private set; }

        public void Update(float dt)
        {
            // The clamp makes the height equal the ground on landing. At speed 34 a step of 0.02
            // seconds lowers it by 0.68, so a tip 0.5 above the ground lands in that step.
            SetHeight(Math.Max(ground.Y, height - speed * dt));
            if (height > ground.Y)
                return;
            IsFinished = true;
            onLanded();
        }

        public void LateUpdate(float dt) { }

        /// <summary>
        /// Ends the fall without calling onLanded, so an interrupted bolt triggers no ground
        /// impact.
        /// </summary>
        public void Interrupt() => IsFinished = true;

        private void SetHeight(float value)
        {
            height = value;
            // Without a second child nothing moves visibly, but the height still falls and the
            // landing still fires.
            if (bolt.SpawnedObject?.Children is [_, var tip, ..])
                tip.Transform.Position = ground with { Y = height };
        }
    }
}
