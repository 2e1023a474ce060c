/*
 * Describes parts of the rules as a class name with text parameters, which DungeonKinds.Create
 * turns into objects. The empty interfaces keep goals, losing conditions and triggers apart at
 * compile time.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Names a class of <see cref="DungeonKinds"/> and gives its parameters ("cookies"), which that class parses itself.</summary>
public interface KindConfig
{
    string ClassName { get; }
    /// <summary>
    /// The order matters, because the named class picks its values by index.
    /// </summary>
    IReadOnlyList<string> CookiesList { get; }
}

public interface GoalConfig : KindConfig;

public interface LosingConditionConfig : KindConfig;

public interface TriggerConfig : KindConfig;

public interface GateConfig : KindConfig
{
    /// <summary>
    /// DungeonKinds hands this to the gate controller's constructor; the cookies do not carry it.
    /// </summary>
    int Id { get; }
}

public interface StageActivatorConfig : KindConfig
{
    int Id { get; }
}

public sealed record DefaultGoalConfig(string ClassName, IReadOnlyList<string> CookiesList) : GoalConfig;

public sealed record DefaultLosingConditionConfig(string ClassName, IReadOnlyList<string> CookiesList) : LosingConditionConfig;

public sealed record DefaultGateConfig(int Id, string ClassName, IReadOnlyList<string> CookiesList) : GateConfig;

public sealed record DefaultStageActivatorConfigConfig(int Id, string ClassName, IReadOnlyList<string> CookiesList) : StageActivatorConfig;
