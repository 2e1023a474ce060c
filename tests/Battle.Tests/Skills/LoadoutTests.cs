/*
 * Checks how a list of skill ids becomes an equipped loadout, and how attack speed and temporary
 * bonuses alter what that loadout reports. Two tests call Build, which creates the loadout
 * directly from names; the others spawn a creature and look at its entity. Both kinds of loadout
 * are queried by role, such as dash, jump or combo.
 */
namespace Vitrail.Game.Tests;

public sealed class LoadoutTests : SkillRun
{
    /// <summary>
    /// Shared with the loadout from Build and changed after building, so windows have to read the
    /// current value.
    /// </summary>
    private readonly Stats attackSpeed = Stats.FloatStats(StatsType.AtkSpeed, 1);

    [Fact]
    public void Skills_take_their_roles_by_category()
    {
        var loadout = Build(
            "Resurrect0_1 Swap1_2 Dash1_1 Dash1_2 DashBackward1_1 DashBackward2_1 Jump1_1 Jump2_1 Jump3_1 Spawn1_2 Spawn1_3 Healing1_1 "
                + "Skill2_1 ChargeAttack1_2 ChargeAttack2_2 NormalAttack1_1 NormalAttack1_2 NormalAttack2_2 Die1_1 Passive1_1 PassiveTraitDark1_1"
        );

        // Of two levels of one dash the higher wins, while of two different backward dashes the
        // first is kept.
        Assert.Equal("1_Dash1_2 1_DashBackward1_1", Ids(loadout.GetForwardDash(), loadout.GetBackwardDash()));
        Assert.Equal("1_Jump1_1 1_Jump2_1", Ids(loadout.GetJump(), loadout.Get2ndJump()));
        // Only two jumps have a role; the third is left out of the loadout altogether.
        Assert.Null(loadout.Find(new("1_Jump3_1")));
        // Build passes the levels 1 and 3, which fits Spawn1_3 but not Spawn1_2.
        Assert.Equal("1_Spawn1_3", Ids(loadout.GetSpawns()));
        Assert.Equal("1_Healing1_1 1_Skill2_1 1_Resurrect0_1 1_Swap1_2", Ids(loadout.Actives));
        Assert.Equal("1_ChargeAttack2_2", Ids(loadout.GetChargeAttackByStyle()[2]));
        Assert.Equal("1_NormalAttack1_2 1_NormalAttack2_2", Ids(loadout.GetCombosByStyle(2)!));
        Assert.Equal("1_Passive1_1 1_Die1_1", Ids([.. loadout.GetPassiveSkills(), loadout.GetExplosiveDie()]));
        Assert.False(loadout.IsNeutralDieEquipped() || loadout.IsResurrectionEquipped() || loadout.IsComboEquipped(0));
        Assert.Equal("1_Resurrect0_1", Ids(loadout.GetResurrectSkill(isResurrectWithAds: true)!));
    }

    /// <summary>
    /// Frames 18 to 30 are 0.6 to 1.0 s, and scaleTime 2 halves that to 0.3 to 0.5 s. Attack speed
    /// 2 halves it again for the combo alone, to 0.15 to 0.25 s. So 0.2 s hits only the combo and
    /// 0.4 s only the dash attack.
    /// </summary>
    [Fact]
    public void Only_the_windows_of_a_combo_follow_the_attack_speed()
    {
        var loadout = Build("NormalAttack1_1 DashAttack1_1 Dash1_1");
        attackSpeed.SetBaseFloatValue(2);

        Assert.Equal([true, false, false], AcceptAt(0.2f));
        Assert.Equal([false, true, false], AcceptAt(0.4f));

        IEnumerable<bool> AcceptAt(float time) =>
            new[] { loadout.GetCombo(1), loadout.GetDashAtk(1), loadout.GetForwardDash() }.Select(skill =>
                skill.InputAcceptWindow.IsAccept(time, InputAcceptWindow.Input.ComboAttack)
            );
    }

    [Fact]
    public void A_creature_without_an_entrance_from_its_pool_is_not_created()
    {
        // The refusal arrives through the handle's Reason after some steps, not as an exception
        // from this call.
        var ready = Spawner().SpawnEntity(new(Footman), 1, 0, 0, SpawnSource.Dungeon_System, Direction.Left, [8, 9], EntityGroup.GROUP_B);
        Steps(5);

        Assert.Contains("There isn't any level of Spawn skill matches with level pool of [8,9]", ready.Reason!.ToString());
    }

    [Fact]
    public void A_scaling_counts_once_and_only_while_it_is_registered()
    {
        Define(TestSkill, new()).powerScale = 1.5;
        var skills = SpawnReady().Entity.GetComponent<EquippedSkillsComponent>()!;
        var action = new ScaleStatSkillAction { value = 0.2f, scaleType = ScaleStatSkillAction.ScaleType.Addition };

        // Registering the same action twice gives 1.5 * 1.2 = 1.8, not 2.1, and a single removal
        // takes it back completely.
        skills.AddBonusStatAction(TestSkill, action);
        skills.AddBonusStatAction(TestSkill, action);
        Assert.Equal(1.8f, skills.GetFinalValueOfPowerScale(TestSkill), 0.001f);

        skills.RemoveBonusStatAction(TestSkill, action);
        Assert.Equal(1.5f, skills.GetFinalValueOfPowerScale(TestSkill));
    }

    private static string Ids(params IEnumerable<EquippedSkill> skills) => string.Join(' ', skills);

    /// <summary>
    /// Expects names separated by single spaces and without the "1_" prefix. All skills share one
    /// frame asset, so differences between them come from their category.
    /// </summary>
    private EquippedSkills Build(string skills)
    {
        var asset = new SkillFrameConfig
        {
            scaleTime = 2,
            acceptWindowStartFrame = 18,
            acceptWindowEndFrame = 30,
        };
        return LoadoutBuilder.CreateEquippedSkills(
            new(1, 1),
            skills.Split(' ').Select(name => (new SkillId($"1_{name}"), asset)),
            [1, 3],
            attackSpeed
        );
    }
}
