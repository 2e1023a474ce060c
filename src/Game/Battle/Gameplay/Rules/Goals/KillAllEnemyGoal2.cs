/*
 * Judges whether a stage has been cleared of its monsters. OnAddedToStage has to supply the stage
 * first, since IsMet stays false without one. IsMet works out the answer on demand, while Update
 * copies it into IsAchieved about twice a second and keeps it once it is true.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Achieved when all waves are over and no monster is left; in the arena the opponent must be dead too.</summary>
public sealed class KillAllEnemyGoal2(Environment environment) : Goal, CookieReader
{
    private const float IntervalSeconds = 0.5f;

    private readonly Environment environment = NotNullReference.Require(environment);
    /// <summary>
    /// Read once at construction; without an active context or a bound DungeonId the opponent is
    /// not asked for.
    /// </summary>
    private readonly bool isFromArena = GameContext.Active is [var root, ..] && root.InjectionBinder.Find<DungeonId>()?.IsPvpMode() == true;
    private DefaultStage? stage;
    private float elapsed;

    public bool IsAchieved { get; private set; }

    public bool IsMet =>
        stage is { AreAllWavesFinished: true }
        && environment.AreAllBeatableMonstersFromCurrentStageDead
        && (!isFromArena || environment.Player2 is { IsDead: true });

    public string Reason =>
        stage is not { AreAllWavesFinished: true } ? "All waves of stage is not finished"
        : !environment.AreAllBeatableMonstersFromCurrentStageDead ? "There are beatable monsters from current stage alive"
        : "Unknown";

    public void SetCookies(IReadOnlyList<string> cookies) { }

    public void OnAddedToStage(DefaultStage stage) => this.stage = NotNullReference.Require(stage);

    public void Update(float dt)
    {
        elapsed += dt;
        if (IsAchieved || elapsed < IntervalSeconds)
            return;

        // Subtracting instead of zeroing keeps the remainder: ticks of 0.3 s judge at 0.6 and
        // carry 0.1 over.
        elapsed -= IntervalSeconds;
        IsAchieved = IsMet;
    }
}
