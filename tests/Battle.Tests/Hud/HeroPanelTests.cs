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
        Assert.Equal($"1 / {health.MaxHealth}", TextOf<MainInfoView>("lb_percen"));
        Assert.Equal(0.011f, Part<MainInfoView>("hpBar").Get<ProgressBar>()!.Value);

        health.Health = health.MaxHealth;
        Add(
            new HpShieldModifierConfig
            {
                percent = 1,
                duration = 3,
                attachModifier = null,
                ico = "icon_buff_Block",
            }
        );
        Battle.Step(15);
        Assert.Equal("100%", TextOf<MainInfoView>("shieldPercentLb"));
        Assert.Equal("3s", TextOf<ModifierView>("lb_duration"));
        Hit(monster, Battle.Hero, 0.2f);
        Battle.Step(2);
        Assert.InRange(Part<MainInfoView>("sp_Shielddrop").Get<Shape>()!.Fill, 0.55f, 0.65f);

        Battle.Step(200);
        Assert.False(Part<MainInfoView>("shieldBarView").Active);
        Assert.Empty(Part<MainInfoView>("statusBar").GetAllInChildren<ModifierView>());
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_duel_shows_both_fighters()
    {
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
        Assert.Equal(["Rival", "Lv.9", "IV", $"5 / {rival.MaxHealth}"], labels.Select(TextOf<Main2PVPInfoView>));
        Assert.Equal("Me", TextOf<MainPvpInfoView>("lb_name"));
        Assert.Empty(Battle.Errors);
    }

    [Theory]
    [InlineData(75, "1m")]
    [InlineData(2.6f, "3s")]
    [InlineData(0.46f, "0.5s")]
    public void Remaining_time_is_short(float seconds, string text) => Assert.Equal(text, ModifierView.TimeToStringMsFormat(seconds));

    private void Add(BaseModifierConfig config) =>
        Battle
            .Hero.GetComponent<SkillComponent>()!
            .Character!.AddModifier(
                DamageSystem.Instance.CreateModifier(
                    ModifierInfoFactory.CreateFrom(null!, config),
                    Battle.Hero,
                    Battle.Hero,
                    default,
                    default,
                    null,
                    null,
                    1
                )!
            );
}
