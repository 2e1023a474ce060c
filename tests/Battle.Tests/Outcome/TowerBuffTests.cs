/*
 * Checks that a tower run survives a revival: its buffs are cast again, and the hero's stats and
 * the stored progress match those from before the death. Strength is sampled once after entry and
 * once after the revival, each time after 30 steps.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class TowerBuffTests : OutcomeRun
{
    [Fact]
    public void A_revival_restores_the_run_and_casts_each_of_its_buffs_once_more()
    {
        var hero = BattleLauncher.CreateHeroWithRevival();
        // The list follows the enum's numeric order, so the removal below can use a value as an
        // index; that needs values running from 0 without gaps.
        List<SkillId> buffs = [.. Enum.GetValues<BuffType>().Select(type => new SkillId(1, SkillCategory.Buff, (int)type + 1, 3))];
        // It would prevent the death.
        buffs.RemoveAt((int)BuffType.FatalImmune);
        hero.newBloodTowerData.BuffData.AddBuffs(buffs);
        hero.newBloodTowerData.archivedProgress = true;
        Battle.Enter(new("1000_101_Normal"), hero);
        Battle.Step(30);
        var before = Strength();

        var cast = new List<SkillId>();
        // Attached after the entry steps, so casts made while entering are not recorded.
        Battle.Hero.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, skill) => cast.Add(skill.SkillId);
        while (HeroHealth.IsAlive)
        {
            Battle.Kill(Battle.Hero);
            Battle.Step();
        }
        Press(AwaitPopup<DungeonLosePopup>(), "btn_resurrect");
        Battle.Step(30);

        // Order does not matter here, but a missing, extra or repeated cast fails.
        Assert.Equivalent(
            buffs.ConvertAll(id => $"{id}"),
            cast.Where(id => id.Category == SkillCategory.Buff).Select(id => $"{id}"),
            strict: true
        );
        Assert.Equal(before, Strength());
        Assert.Equal((true, buffs.Count), (hero.newBloodTowerData.archivedProgress, hero.newBloodTowerData.BuffData.allBuff.Count));
        Assert.Empty(Battle.Errors);
    }

    private (int, float, float) Strength()
    {
        var stats = Battle.Hero.GetComponent<StatsComponent>()!;
        return (HeroHealth.MaxHealth, Bonus(StatsType.LifeStealScale), Bonus(StatsType.SkillScale));

        float Bonus(StatsType type) =>
            (stats.CharacterStats.FindStats(type)?.BakedFloatValue ?? 0) + (stats.BuffStats.FindStats(type)?.BakedFloatValue ?? 0);
    }
}
