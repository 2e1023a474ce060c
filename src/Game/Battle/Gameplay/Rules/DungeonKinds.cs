/*
 * Maps the class names found in configurations to constructors. Create builds the named part,
 * checks that it is of the kind the caller wants, gives a trigger its environment and then passes
 * the cookies. The names are plain strings compared in Construct, without reflection, so a new
 * class needs its own case there.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>The classes that a <see cref="KindConfig"/> may name.</summary>
public static class DungeonKinds
{
    /// <summary>
    /// The namespace prefix is fixed text, not the real namespace of the class, but nameof follows
    /// the class: renaming it changes the text that a configuration must contain. The constants can
    /// therefore serve as patterns in the switch.
    /// </summary>
    public const string KillAllEnemies = Goals + nameof(KillAllEnemyGoal2);
    public const string HeroDead = LosingConditions + nameof(HeroDeadLosingCondition);
    public const string WaitForSeconds = Triggers + nameof(WaitForSecondsTrigger);
    public const string WaitForDistance = Triggers + nameof(WaitForDistanceTrigger);
    public const string DefaultGate = "Core.DungeonLogic.Gates." + nameof(DefaultGateController);
    public const string HeroPosition = "Core.DungeonLogic.StageActivators." + nameof(HeroPositionStageActivator);

    private const string Goals = "Core.DungeonLogic.Stages.Goals.";
    private const string LosingConditions = "Core.DungeonLogic.Stages.LosingConditions.";
    private const string Triggers = "Core.DungeonLogic.Stages.Challenges.Triggers.";

    /// <summary>
    /// Creates the named class and passes it its cookies. Throws if the name is unknown or is not a <typeparamref name="T"/>.
    /// </summary>
    public static T Create<T>(KindConfig config, Environment environment)
    {
        var part = Construct(config, environment);
        // An unknown name arrives here as null, which fails the type test too, so one throw covers
        // both cases.
        if (part is not T expected)
            throw new FormatException($"'{config.ClassName}' does not name a {typeof(T).Name}");

        (part as Trigger)?.SetEnv(environment);
        // Comes last, so a trigger already has its environment when it reads its cookies.
        part.SetCookies(config.CookiesList);
        return expected;
    }

    /// <summary>
    /// The gate case also needs a GateConfig, since the id comes from there; a gate name in another
    /// kind of config falls through to null and makes Create throw.
    /// </summary>
    private static CookieReader? Construct(KindConfig config, Environment environment) =>
        config.ClassName switch
        {
            KillAllEnemies => new KillAllEnemyGoal2(environment),
            Goals + nameof(KillAllEnemyGoal) => new KillAllEnemyGoal(environment),
            Goals + nameof(KillEnemyOfSpecificIdGoal) => new KillEnemyOfSpecificIdGoal(environment),
            Goals + nameof(KillSpecificTypeOfEnemyGoal) => new KillSpecificTypeOfEnemyGoal(environment),
            HeroDead => new HeroDeadLosingCondition(environment),
            LosingConditions + nameof(CountdownTimerLosingCondition) => new CountdownTimerLosingCondition(environment),
            WaitForSeconds => new WaitForSecondsTrigger(),
            WaitForDistance => new WaitForDistanceTrigger(),
            DefaultGate when config is GateConfig gate => new DefaultGateController(gate.Id, environment),
            HeroPosition => new HeroPositionStageActivator(environment),
            _ => null,
        };
}
