using Vitrail.Battle.ModifierConfigs;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The real battle scene. Monsters stand still unless a test wakes them.</summary>
public abstract class BattleSceneRun : IDisposable
{
    protected BattleSceneRun()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, false);
    }

    protected HeadlessBattle Battle { get; } = new();

    public void Dispose()
    {
        Battle.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static float XOf(Entity entity) => entity.GetComponent<MovementComponent>()!.Position.X;

    /// <summary>Puts a modifier on the hero, as if he had done it himself.</summary>
    protected void AddToHero(BaseModifierConfig config) =>
        Battle
            .Hero.GetComponent<SkillComponent>()!
            .Character!.AddModifier(
                DamageSystem.Instance.CreateModifier(
                    ModifierInfoFactory.CreateFrom(null, config),
                    new(Battle.Hero, Battle.Hero, default, skill: null, skillId: null, damageScale: 1)
                )!
            );

    /// <summary>Runs to the right until the condition holds, and kills whatever appears on the way.</summary>
    protected void FightUntil(Func<bool> condition) =>
        Battle.StepUntil(
            () =>
            {
                Battle.Monsters.ForEach(monster => Battle.Kill(monster));
                Battle.Hero.GetComponent<MovementComponent>()!.MoveOnGround(0.1f);
                return condition();
            },
            maxSeconds: 60
        );
}
