/*
 * Breaks all skills of one category, enters a battle and checks the outcome: without a normal
 * attack it is given up with an error, without a dash it is played.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class BrokenSkillTests
{
    [Theory]
    [InlineData(SkillCategory.NormalAttack, false)]
    [InlineData(SkillCategory.Dash, true)]
    public void A_broken_skill_stops_the_battle_only_if_the_hero_cannot_fight_without_it(SkillCategory category, bool isPlayed)
    {
        const int GroupWithoutFiles = 999;
        using var battle = new HeadlessBattle();
        var hero = BattleLauncher.CreateHero();
        foreach (var skill in battle.Get<ConfigManager>().GetConfig<HeroAndMonsterConfig>().ListAllSkillOf(hero.CharacterId()))
        {
            // Loading from a group that has no files breaks the skill, and must happen before the
            // battle is entered.
            if (skill.SkillId.Category == category)
                SkillLibrary.Load(GroupWithoutFiles, skill.SkillId);
        }

        BattleLauncher.Enter(new("4_1_Normal"), hero);
        // Stops at either outcome, so the asserts decide which one was right.
        battle.StepUntil(() => battle.IsRunning || Scenes.FindFirst<TooltipPopup>() != null, maxSeconds: 3);

        Assert.Equal(isPlayed, battle.IsRunning);
        Assert.Equal(!isPlayed, battle.Errors.Exists(error => error.Contains("cannot fight without the skill")));
    }
}
