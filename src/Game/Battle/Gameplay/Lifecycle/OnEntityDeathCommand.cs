/*
 * Handles the death of an entity in a fixed order: notify its character, break off its running
 * skills, cast its death skill, notify it again and record the metrics. GetDeathSkillId chooses
 * the skill from the configuration or the equipped ones. UpdateAchievement counts either the
 * hero's own death or a kill, and nothing in a trial or the first tutorial. SpawnBloodParticles is
 * not part of this sequence.
 */
namespace Vitrail.Battle;

public sealed class OnEntityDeathSignal : Signal<EntityDeathEventArgs>;

/// <summary>Casts the dead character's death skill and counts the kill or the death.</summary>
public sealed class OnEntityDeathCommand : Command
{
    private static readonly Color Yellow = new(1, 0.92156863f, 0.015686275f);
    private static readonly CharacterId BloodParticle = new(101, 1);

    [Inject]
    private EntityDeathEventArgs Args { get; set; }

    [Inject(DungeonContextInjectionName.UidOfEntityUsedToEvaluateDungeonResult)]
    private uint UniqueIdOfEntityToEvaluate { get; set; }

    [Inject]
    private EntitySpawner EntitySpawner { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    public override void Execute()
    {
        var character = Args.Entity.GetComponent<SkillComponent>()!.Character!;
        // Comes before the interruption, so skills still running learn of the death. The second
        // call below is made even when no death skill was cast.
        character.OnMyDeath(character);
        // Must precede the cast, or it would break off the death skill as well.
        character.InterruptOngoingSkills();
        if (GetDeathSkillId() is { } skill)
            character.CastSkill(skill, Args.ToCastingSource());

        // The death skill must receive the death event too.
        character.OnMyDeath(character);
        UpdateAchievement();
    }

    public void SpawnBloodParticles(float x, float y, string group) =>
        EntitySpawner.SpawnEntity(BloodParticle, 1, x, y, SpawnSource.BloodParticle, Direction.Right, [1], group).Done();

    /// <summary>
    /// An entity without a SkillComponent yields a cookie with an empty id instead of an exception.
    /// </summary>
    private static Cookie MonsterCookie(Entity entity) =>
        new(CookieName.MonsterId, $"{entity.GetComponent<SkillComponent>()?.CharacterId}");

    private SkillId? GetDeathSkillId()
    {
        var stats = Args.Entity.GetComponent<StatsComponent>()!.BasicStatsFromConfig;
        // An id set in the configuration wins over the equipped skills and the death behavior.
        if (stats.IsDieSkillIdOverridden())
            return new(stats.dieSkillId);

        var skills = Args.Entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills;
        // Each skill is fetched only if equipped; null marks a missing one for the fallback below.
        var neutral = skills.IsNeutralDieEquipped() ? skills.GetNeutralDie().SkillId : null;
        var explosive = skills.IsExplosiveDieEquipped() ? skills.GetExplosiveDie().SkillId : null;
        // The behavior only sets a preference: a neutral death with just the explosive skill
        // equipped casts the explosive one. With neither equipped the result is null and nothing
        // is cast.
        switch (Args.DeathBehavior)
        {
            case CastProjectileAction.DeathBehavior.Neutral:
                return neutral ?? explosive;
            case CastProjectileAction.DeathBehavior.Explosive:
                return explosive ?? neutral;
            default:
                // An unknown behavior costs only the death skill; Execute goes on to the metrics.
                DLog.LogError($"Missing logic for death behavior {Args.DeathBehavior}");
                return null;
        }
    }

    private void UpdateAchievement()
    {
        // A missing TutorialManager counts as not being in the tutorial.
        if (GlobalData.IsTrial || TutorialManager?.IsInTutorial(TutorialName.FIRST_TUTORIAL) == true)
        {
            DLog.Log("Not update achievement because in  try mode or tutorial", Yellow);
            return;
        }

        // Shared by the metrics below, each of which adds its own cookies.
        Cookie[] battle =
        [
            new(CookieName.PlayMode, $"{DungeonDataManager.PlayMode}"),
            new(CookieName.Difficulty, $"{DungeonId.Difficulty}"),
        ];
        // For the hero's death the monster cookie names the killer, for a kill it names the
        // victim. The return keeps his death from being counted as a kill too.
        if (Args.Entity.UniqueId == UniqueIdOfEntityToEvaluate)
        {
            var style = Args.Entity.GetComponent<CustomizeVisualComponent>()!.GetWeaponStyleThatIsCurrentlyInUse();
            AchievementLogic?.UpdateMetric(
                MetricName.DIE,
                1,
                [MonsterCookie(Args.ByWhom), .. battle, new(CookieName.WeaponStyle, $"{style}")]
            );
            return;
        }

        // Collected runes, broken hazards and opened chests die too.
        if (
            Args.Entity.GetComponent<StatsComponent>()!.BasicStatsFromConfig.ShowRole() <= EntityRole.Environment
            || !BattleUtils.IsFighter(Args.Entity)
        )
            return;
        AchievementLogic?.UpdateMetric(MetricName.KILL_A_MONSTER, 1, [MonsterCookie(Args.Entity), .. battle]);
        // A boss counts twice: one kill raises both KILL_A_MONSTER and KILL_A_BOSS by 1.
        if (Args.Entity.GetComponent<EntityTagComponent>()!.IsBoss)
            AchievementLogic?.UpdateMetric(MetricName.KILL_A_BOSS, 1, [MonsterCookie(Args.Entity), .. battle]);
    }
}
