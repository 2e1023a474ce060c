namespace Vitrail.RandomPlay;

/// <summary>Something that must hold in every battle, whatever is pressed.</summary>
internal interface IBattleRule
{
    /// <summary>Called after every frame.</summary>
    void Update();

    /// <summary>Called when the battle has come to rest.</summary>
    IEnumerable<string> FindFaults();
}

/// <summary>The health of a dead character stays at 0.</summary>
internal sealed class DeathRule : IBattleRule
{
    private readonly HashSet<HealthComponent> dead = [];
    private readonly HashSet<string> faults = [];

    public DeathRule(HeadlessBattle battle)
    {
        battle.Driver.GetSystem<DamageSystem>().EntityDeathEventHandler_Early += (_, death) =>
            dead.Add(death.Entity.GetComponent<HealthComponent>()!);
    }

    public void Update()
    {
        if (dead.Any(health => health.IsAlive))
            faults.Add("The dead have health");
    }

    public IEnumerable<string> FindFaults() => faults;
}

/// <summary>
/// The hero is never immune for longer than the effects that make him so promise together. One that comes twice in an unbroken time
/// counts once, or repeating it would make him safe for ever.
/// </summary>
internal sealed class ImmunityRule(HeadlessBattle battle, Entity hero) : IBattleRule
{
    private const float Tolerance = 0.1f;

    private readonly Stats immunity = hero.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Immune)!;
    private readonly Battle.Skills.Character character = hero.GetComponent<SkillComponent>()!.Character!;
    private readonly Dictionary<object, float> promises = [];
    private readonly HashSet<string> skills = [];
    private string? fault;
    private float seconds;
    private double lastTime;

    public int ImmuneFrames { get; private set; }
    public int Frames { get; private set; }

    public void Update()
    {
        if (battle.Result != DungeonResult.Undefined)
            return;
        Frames++;

        // The rule isn't checked during a pause and shortly after it, so what holds then may be a new effect.
        var isUnbroken = Clock.Time - lastTime < 2 * Clock.Delta;
        lastTime = Clock.Time;
        if (immunity.BakedIntValue <= 0 || !isUnbroken)
        {
            promises.Clear();
            skills.Clear();
            seconds = 0;
            return;
        }
        ImmuneFrames++;

        // Hit stops hold the hero together with his effects.
        if (hero.GetComponent<TimeScaleComponent>() is not { IsPaused: true })
            seconds += Clock.Delta;
        skills.UnionWith(character.OngoingSkills().Select(skill => skill.StringValue));
        foreach (var modifier in character.GetListModifiers())
            if (modifier is ImmuneModifier { Cookies: [ImmuneInfo { Config: var config }] })
                promises[config] = config.duration;
        if (seconds > promises.Values.Sum() + Tolerance)
            fault ??= $"Immune for longer than the {promises.Values.Sum():0.0} s of {string.Join(", ", skills.Order())}";
    }

    public IEnumerable<string> FindFaults() => fault == null ? [] : [fault];
}

/// <summary>A trial changes nothing that the player owns.</summary>
internal sealed class TrialRule : IBattleRule
{
    private readonly string save = Save;

    private static string Save => Json.Write(GameContext.First.InjectionBinder.GetInstance<UserData>());

    public void Update() { }

    public IEnumerable<string> FindFaults() => Save != save ? ["A trial changed the player's save"] : [];
}
