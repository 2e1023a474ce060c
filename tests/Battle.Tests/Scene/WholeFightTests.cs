/*
 * Plays the first dungeon node from entry to result, with input given from a polling callback as a
 * player would give it. On each poll Play picks the nearest monster and either runs towards it or
 * attacks, and the callback may then take the attack back. One test first replaces the normal
 * attacks of hero and monsters with the plain blow from Strike, to show that both sides deal
 * damage; the other fights with the shipped skills.
 */
using Vitrail.Game.Tests.Battle.States;

namespace Vitrail.Game.Tests;

/// <summary>Input, states, skills, projectiles, damage, trees and the dungeon logic together.</summary>
public class WholeFightTests : BattleSceneRun
{
    private const float Reach = 2;

    [Fact]
    public void A_hero_who_runs_and_attacks_wins_the_first_node_against_monsters_that_fight_back()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        foreach (var id in new[] { "1_1", "1100_1", "4006_1" })
            DefineSkills(new(id));
        Battle.Enter(new("4_1_Normal"));
        var health = Battle.Hero.GetComponent<HealthComponent>()!;
        health.SetHealthTo(1_000_000);
        Battle.Driver.ListenInputPolling(_ =>
        {
            Play();
            // The first blow is a monster's.
            if (health.IsFullHealth)
                HoldAttack();
        });

        Battle.StepUntil(() => Battle.Result != DungeonResult.Undefined, maxSeconds: 240);

        Assert.Empty(Battle.Errors);
        Assert.Equal(DungeonResult.Completed, Battle.Result);
        // Creatures with a rune id also die in the node but are not part of the configured count,
        // so they are left out before the two numbers are compared.
        Assert.Equal(
            Battle.Driver.dungeonSpawnConfig.configObject.CountMonster(),
            Battle.Driver.dungeonEnvironment.DeadMonstersSoFar.Count(dead =>
                !SetupPowerUpRuneSystem.CHARACTER_ID_OF_RUNE.Contains(dead.CharacterId)
            )
        );
        Assert.False(health.IsFullHealth);
    }

    [Fact]
    public void A_new_hero_who_only_taps_attack_wins_the_first_node_with_the_shipped_skills()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        Battle.Enter(new("4_1_Normal"));
        var step = 0;
        Battle.Driver.ListenInputPolling(_ =>
        {
            Play();
            // Twelve polls make one tap: polls 0 to 5 keep the attack that Play started, polls 6
            // to 11 stop it. This has to come after Play, which would start the combo again.
            if (step++ % 12 >= 6)
                Battle.HeroInput.StopComboAttack();
        });

        Battle.StepUntil(() => Battle.Result != DungeonResult.Undefined, maxSeconds: 120);

        Assert.Empty(Battle.Errors);
        Assert.Equal(DungeonResult.Completed, Battle.Result);
    }

    private static EventCollection Strike()
    {
        // The box is 2.5 wide, half a unit more than the distance at which Play stops running, so
        // a blow started at the edge of Reach still has some room to land.
        var box = new CastProjectileAction.BoxShape { pivotRelativePosition = new(0, 0.2f), size = new(Reach + 0.5f, 1.6f) };
        var action = new CastProjectileAction { projectile = new CastProjectileAction.MeleeProjectile { hitBoxes = [box] } };
        return new()
        {
            events =
            [
                new()
                {
                    trigger = new TimelineTrigger { frame = 3 },
                    action = action,
                },
            ],
        };
    }

    /// <summary>
    /// Sets up the skills behind the character's states first, then overwrites the events of its
    /// normal attacks alone. The other skills keep what StateSkills gave them.
    /// </summary>
    private void DefineSkills(CharacterId character)
    {
        var tables = Battle.Get<ConfigManager>().GetConfig<HeroAndMonsterConfig>();
        StateSkills.DefineFor(character, tables);
        foreach (
            var skill in tables.ListAllSortedSkillStatsOf(character).Where(skill => skill.SkillId.Category == SkillCategory.NormalAttack)
        )
            SkillLibrary.Load(character.GroupId, skill.SkillId).eventCollection = [Strike()];
    }

    private void HoldAttack()
    {
        Battle.HeroInput.OnAttackButtonReleased();
        Battle.HeroInput.StopComboAttack();
    }

    private void Play()
    {
        var input = Battle.HeroInput;
        // The sign survives because only the comparison uses the absolute value: offsets of -3 and
        // 5 give -3, so the hero runs left. With no monster present the 100 sends him right, on to
        // the next ones.
        var distance = Battle.Monsters.Select(monster => XOf(monster) - XOf(Battle.Hero)).DefaultIfEmpty(100).MinBy(MathF.Abs);
        input.ReleaseAllInput();
        input.OnAttackButtonReleased();
        input.SetRunDirection(distance < 0 ? Direction.Left : Direction.Right, isBackward: false);
        // Turning takes a step, which would carry the hero past a foe on the same spot again and again.
        if (MathF.Abs(distance) > Reach || input.IsInputRunInOppositeDirection() && MathF.Abs(distance) > 0.3f)
        {
            input.StartRun();
            return;
        }

        input.OnAttackButtonPressed();
        input.StartComboAttack();
    }
}
