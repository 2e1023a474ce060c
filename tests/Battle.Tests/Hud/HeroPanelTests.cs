/*
 * Checks the hero's panel in a running battle: health, shield, the row of status effects and the
 * name plates of a duel. The tests change health or add modifiers to the hero, step the battle so
 * that the views catch up, and read child objects by name through Part and TextOf. The last test
 * needs no battle and calls the time formatter directly.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

public class HeroPanelTests : HudRun
{
    [Fact]
    public void The_panel_follows_health_shield_and_status_effects()
    {
        var monster = EnterAndMeetMonster();
        var health = HealthOf(Battle.Hero);
        health.Health = 1;
        Battle.Step();
        Assert.Equal("1", TextOf<MainInfoView>("lb_percen"));
        Assert.Equal(0.011f, Part<MainInfoView>("hpBar").Get<ProgressBar>()!.Value);

        health.Health = health.MaxHealth;
        AddToHero(
            new HpShieldModifierConfig
            {
                percent = 1,
                duration = 3,
                attachModifier = null,
                ico = "icon_buff_Block",
            }
        );
        // Part of the three seconds has passed, but the label still reads 3s because the remaining
        // time is rounded.
        Battle.Step(15);
        Assert.Equal("100%", TextOf<MainInfoView>("shieldPercentLb"));
        Assert.Equal("3s", TextOf<ModifierView>("lb_duration"));
        // The share is taken from maximum health with the shield included. A 100% shield doubles
        // that, so 0.2 of the doubled health is 0.4 of the shield, and about 0.6 of it is left.
        Hit(monster, Battle.Hero, 0.2f);
        Battle.Step(2);
        Assert.InRange(Part<MainInfoView>("sp_Shielddrop").Get<Shape>()!.Fill, 0.55f, 0.65f);

        // Outlasts the shield's three seconds, after which its bar and its icon must both be gone.
        Battle.Step(200);
        Assert.False(Part<MainInfoView>("shieldBarView").Active);
        Assert.Empty(Part<MainInfoView>("statusBar").GetAllInChildren<ModifierView>());
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_row_shows_the_first_five_effects_in_their_order_but_no_stun_and_nothing_that_lasts_the_whole_battle()
    {
        Battle.Enter(new("4_1_Normal"));
        AddToHero(
            new StunModifierConfig
            {
                weightLevel = nameof(WeightLevel.Ultimate),
                duration = 3,
                ico = "icon_status_Slow",
            }
        );
        // Two of these six skills must leave no icon, since the expected row holds four of theirs
        // plus the shield. The bleed added below finds no place among the five.
        foreach (var skill in (string[])["1_Buff1_1", "1_Buff3_1", "1_Buff11_1", "1_Buff12_1", "4008_Skill1_1", "100_Spawn1_2"])
            AddToHero(ModifierOf(new(skill)));
        AddToHero(new HpShieldModifierConfig { duration = 3, ico = "icon_status_Shield" });
        AddToHero(new BleedModifierConfig { duration = 3, ico = "icon_status_Bleeding" });
        Battle.Step(15);

        Assert.Equal(
            ["buff_StartDMGBuff", "buff_StartDEFBuff", "status_Slow", "status_Haste", "status_Shield"],
            Part<MainInfoView>("statusBar")
                .GetAllInChildren<ModifierView>()
                .Select(view => view.Owner.FindNearest("sp_icon")!.Get<Sprite>()!.SpriteName["icon_".Length..])
        );

        // A skill's data can hold several modifiers. MaxBy ranks true above false and so picks one
        // that has an icon; if none has, it returns the first modifier, and the row should then
        // show nothing for it.
        static BaseModifierConfig ModifierOf(SkillId skill) =>
            SkillValidator
                .RecordsOf(SkillLibrary.Read(SkillLibrary.PathOf(skill.GroupId, skill), out _)!)
                .Select(entry => entry.Record)
                .OfType<BaseModifierConfig>()
                .MaxBy(modifier => modifier.ShowIcon() != "")!;
    }

    [Fact]
    public void A_duel_shows_both_fighters()
    {
        // Has to be set before Enter, as the duel takes its fighters from this static. The first
        // entry is the opponent, the second the player.
        NewArenaUtils.CharacterBattleInfo = new(
            new()
            {
                name = "Rival",
                level = 9,
                groupId = 1,
                rankName = ArenaRankName.Gold,
                rankTier = 2,
            },
            new()
            {
                name = "Me",
                level = 7,
                groupId = 1,
            },
            Showroom.BattleLauncher.CreateHero(),
            Showroom.BattleLauncher.CreateHero()
        );
        Battle.Enter(new("99_1_Normal"));
        Battle.Step(150);
        var rival = HealthOf(Assert.Single(Battle.Monsters));
        rival.Health = 5;
        Battle.Step();

        string[] labels = ["lb_name", "lb_level", "lbRank", "lb_percen"];
        // The rank label reads IV for rankTier 2, so it is not the tier written in Roman numerals.
        Assert.Equal(["Rival", "Lv.9", "IV", "5"], labels.Select(TextOf<Main2PVPInfoView>));
        Assert.Equal("Me", TextOf<MainPvpInfoView>("lb_name"));
        Assert.Empty(Battle.Errors);
    }

    /// <summary>
    /// Minutes drop the rest (75 seconds is 1m), seconds are rounded to whole ones, and below one
    /// second a single decimal is kept.
    /// </summary>
    [Theory]
    [InlineData(75, "1m")]
    [InlineData(2.6f, "3s")]
    [InlineData(0.46f, "0.5s")]
    public void Remaining_time_is_short(float seconds, string text) => Assert.Equal(text, ModifierView.TimeToStringMsFormat(seconds));
}
