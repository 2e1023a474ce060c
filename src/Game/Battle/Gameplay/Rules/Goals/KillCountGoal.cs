/*
 * Goals that are achieved once enough monsters have died. The base class walks the environment's
 * growing list of deaths with an index, asks the subclass through Counts whether a death matches,
 * and compares the tally with Required. SetCookies has to run before the goal is judged, because
 * Required starts at 0 and no kills at all would satisfy that.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Counts each matching death once, starting with the goal's first tick.</summary>
public abstract class KillCountGoal(Environment environment) : Goal, CookieReader
{
    private readonly Environment environment = NotNullReference.Require(environment);

    /// <summary>Index of the first death that has not been looked at; null before the first tick.</summary>
    private int? nextDeath;

    public bool IsAchieved => Killed >= Required;
    public abstract string Reason { get; }

    protected int Killed { get; private set; }
    protected int Required { get; set; }

    public abstract void SetCookies(IReadOnlyList<string> cookies);

    public void Update(float dt)
    {
        var deaths = environment.DeadMonstersSoFar;
        // The first tick sets the index to the current length, which skips earlier deaths. If 4
        // deaths are listed by then, the fifth is looked at as index 4 on a later tick.
        for (nextDeath ??= deaths.Count; nextDeath < deaths.Count; nextDeath++)
        {
            if (Counts(deaths[nextDeath.Value]))
                Killed++;
        }
    }

    public override string ToString() => $"{GetType().Name}\n\t\t\t{Reason}";

    protected abstract bool Counts(Monster monster);
}

public sealed class KillAllEnemyGoal(Environment environment) : KillCountGoal(environment)
{
    public override string Reason => $"Dead monster count is {Killed}/{Required}";

    public override void SetCookies(IReadOnlyList<string> cookies) => Required = cookies.Int(0);

    /// <summary>
    /// No filter is needed, as DeadMonstersSoFar already leaves out monsters spawned by others.
    /// </summary>
    protected override bool Counts(Monster monster) => true;
}

public sealed class KillEnemyOfSpecificIdGoal(Environment environment) : KillCountGoal(environment)
{
    private CharacterId? enemyId;

    public override string Reason => $"Kill count of monster of id {enemyId} is {Killed}/{Required}";

    /// <summary>
    /// Cookie 0 is the monster's id and cookie 1 the number of kills.
    /// </summary>
    public override void SetCookies(IReadOnlyList<string> cookies) => (enemyId, Required) = (new(cookies[0]), cookies.Int(1));

    protected override bool Counts(Monster monster) => monster.CharacterId.Equals(enemyId);
}

public sealed class KillSpecificTypeOfEnemyGoal(Environment environment) : KillCountGoal(environment)
{
    private MonsterType monsterType;

    public override string Reason => $"Killed count of monster of type {monsterType} is {Killed}/{Required}";

    /// <summary>
    /// Cookie 0 is the name of a MonsterType and cookie 1 the number of kills.
    /// </summary>
    public override void SetCookies(IReadOnlyList<string> cookies) =>
        (monsterType, Required) = (cookies[0].Parse<MonsterType>(), cookies.Int(1));

    protected override bool Counts(Monster monster) => monster.Type == monsterType;
}
