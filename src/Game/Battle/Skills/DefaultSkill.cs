using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Runs a skill file as it stands, and is the base of every skill class: the cast clip, costs, projectiles and their hits.
/// </summary>
public partial class DefaultSkill(DefaultSkill.Dependencies dependencies)
    : Skill(dependencies.Caster, null, dependencies.LoopableElementFactory, dependencies.Environment, dependencies.Config)
{
    /// <summary>The time of a cost that only the skill's class can make due.</summary>
    private const float Never = float.MaxValue;

    private readonly List<ResourceConsumption> resourceConsumptions = [];
    private readonly List<Vfx> vfxs = [];

    /// <summary>What every skill class is constructed with.</summary>
    public sealed record Dependencies(
        Character Caster,
        Skills.Environment Environment,
        DefaultConfig Config,
        SkillFrameConfig Asset,
        PromiseWorld World,
        SkillLoopableElementFactory LoopableElementFactory,
        UserInput UserInput,
        ProjectileSpawner ProjectileSpawner,
        EntitySpawner EntitySpawner,
        PetSpawner? PetSpawner
    )
    {
        /// <summary>The class's settings from the file, or their defaults if it has none.</summary>
        public T Extras<T>()
            where T : class, new() => (T?)Asset.extrasObject ?? new T();
    }

    public DungeonId DungeonId => CasterArgs.GetEntry<DungeonId>(TemplateArgsName.DungeonId);
    public override bool IsInterruptibleWhileChanneling => true;

    protected Dependencies Context { get; } = dependencies;
    protected Entity Entity => Caster.Entity;
    protected StatsComponent StatsComponent { get; } = dependencies.Caster.Entity.GetComponent<StatsComponent>()!;
    protected EquippedSkillsComponent EquippedSkillsComponent { get; } =
        dependencies.Caster.Entity.GetComponent<EquippedSkillsComponent>()!;
    protected MovementComponent Movement { get; } = dependencies.Caster.Entity.GetComponent<MovementComponent>()!;

    /// <summary>The arguments that the caster was built from.</summary>
    protected TemplateArgs CasterArgs => Entity.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs;

    /// <summary>False also makes the cast free of costs.</summary>
    protected virtual bool ShouldPlayCastingAnimation => true;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        if (!ShouldPlayCastingAnimation)
            return;
        PlayCastingAnimation();
        if (Context.Config.Resources is not { } costs)
            return;
        ScheduleConsumption(costs.cooldownConsumptionFrame, Resource.Name.Cooldown);
        ScheduleConsumption(costs.chargeConsumptionFrame, Resource.Name.Charge);
        ScheduleConsumption(costs.aetherConsumptionFrame, Resource.Name.Aether);
    }

    /// <summary>A cast that ends early still owes what was due later.</summary>
    public override void OnPreFinish(Character? caster)
    {
        foreach (var consumption in resourceConsumptions)
            if (consumption.At != Never)
                Consume(consumption);
        base.OnPreFinish(caster);
    }

    public override void OnFinish(Character caster) { }

    public override void PauseForLockFrame()
    {
        foreach (var vfx in vfxs)
            vfx.PauseForLockFrame();
    }

    public override void UnpauseForLockFrame()
    {
        foreach (var vfx in vfxs)
            vfx.UnpauseForLockFrame();
    }

    /// <summary>The configured power scale plus the equipment's bonus.</summary>
    public float GetFinalValueOfPowerScale() => EquippedSkillsComponent.GetFinalValueOfPowerScale(CastId);

    /// <summary>Converts frames without the file's time scale.</summary>
    protected static float Seconds(int frames) => FrameAndSecondsConverter._30Fps.FramesToSeconds(frames);

    /// <summary>Makes every cost that is still open due in the next update.</summary>
    protected void ForceConsumeSkill()
    {
        foreach (var consumption in resourceConsumptions)
            consumption.At = 0;
    }

    /// <summary>Pays one cost ahead of its frame, unless it is paid already.</summary>
    protected void ConsumeNow(Resource.Name name)
    {
        if (resourceConsumptions.Find(each => each.Name == name) is { } consumption)
            Consume(consumption);
    }

    protected override void OnUpdate(float dt)
    {
        foreach (var consumption in resourceConsumptions)
            ConsumeIfDue(consumption);
    }

    protected override bool IsEventTriggerable(BaseEvent skillEvent) =>
        skillEvent.action is not VfxAction { profile: not -1 and var profile }
        || StatsComponent.CharacterStats.FindStats(StatsType.VfxProfile)?.BakedIntValue == profile;

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        if (element is Vfx vfx)
            vfxs.Add(vfx);
    }

    private void PlayCastingAnimation()
    {
        if (string.IsNullOrEmpty(Context.Asset.animationName))
            return;
        try
        {
            Caster.PlayAnimation(Context.Asset.animationName, Context.Asset.scaleTime, stopIfBeingPlayed: true, stopCurrent: true);
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }

    private void ScheduleConsumption(int frame, Resource.Name name)
    {
        var consumption = new ResourceConsumption(name) { At = frame == -1 ? Never : Seconds(frame) };
        resourceConsumptions.Add(consumption);
        ConsumeIfDue(consumption);
    }

    private void ConsumeIfDue(ResourceConsumption consumption)
    {
        if (Elapsed >= consumption.At)
            Consume(consumption);
    }

    private void Consume(ResourceConsumption consumption)
    {
        if (consumption.IsConsumed)
            return;
        consumption.IsConsumed = true;
        Caster.ConsumeSkillCastingResources(CastId, consumption.Name);
    }

    private sealed class ResourceConsumption(Resource.Name name)
    {
        public Resource.Name Name => name;

        /// <summary>Seconds since the cast, scaled neither by the file nor by the attack speed.</summary>
        public float At { get; set; }
        public bool IsConsumed { get; set; }
    }
}
