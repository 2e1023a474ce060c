/*
 * Plays a real battle and checks the numbers that float over fighters, together with their small
 * health bars, by reading the labels and bars found under the HUDPool root. A test enters a
 * battle, causes damage, healing or a display update, steps the simulation and then inspects Texts
 * and Bars. Hits are only queued, so a Step has to come between Hit and a check. The step counts
 * also decide which numbers are still up, so changing one can break the label counts that follow.
 */
namespace Vitrail.Game.Tests;

public class FloatingTextTests : HudRun
{
    private static IReadOnlyList<Label> Texts => HUDPool.GetRoot().GetAllInChildren<Label>();
    private static int Bars => HUDPool.GetRoot().GetAllInChildren<SubHpBarView>().Count;

    [Fact]
    public void Hits_and_heals_show_numbers_over_the_head_and_a_bar_for_five_seconds()
    {
        var monster = EnterAndMeetMonster();
        var before = HealthOf(monster).Health;
        Hit(Battle.Hero, monster, 0.3f);
        Hit(Battle.Hero, Battle.Hero, 0.1f);
        Battle.Step(20);

        // Two hits were queued but one label is expected: the hit that the hero deals himself adds
        // no number.
        var number = Assert.Single(Texts);
        // The label may read one less than the health lost, which leaves room for a dropped
        // fraction.
        Assert.InRange(int.Parse(number.Text), before - HealthOf(monster).Health - 1, before - HealthOf(monster).Health);
        // The fighter and the label are seen by different cameras, so both positions are turned
        // into pixels before they are compared.
        var head = Battle.Driver.camera.Get<Camera>()!.ToPixels(monster.GetComponent<CachingComponent>()!.Head!.Transform.Position);
        var shown = Drawing.CameraOf(number.Owner.Layer)!.ToPixels(number.Transform.Position);
        Assert.InRange(Vector2.Distance(head, shown), 40, 130);
        Battle.Step(30);
        Assert.Equal((0, 1), (Texts.Count, Bars));
        Battle.Step(260);
        Assert.Equal(0, Bars);

        // Two heals within the same step merge into one label, 3 + 4 = 7.
        HealthOf(Battle.Hero).RecoverHealthBy(3, saveInHistory: true);
        HealthOf(Battle.Hero).RecoverHealthBy(4, saveInHistory: true);
        Battle.Step(3);
        Assert.Equal(("7", HUDTextType.HealDamage.HudTextInfo()!.color), (Assert.Single(Texts).Text, Texts[0].Color));
        Battle.Step(60);

        // At full health there is nothing to regain, yet the heal is still announced with its
        // whole amount.
        HealthOf(Battle.Hero).Health = HealthOf(Battle.Hero).MaxHealth;
        HealthOf(Battle.Hero).RecoverHealthBy(5, saveInHistory: true);
        Battle.Step(3);
        Assert.Equal("5", Assert.Single(Texts).Text);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_critical_hit_is_a_number_in_its_own_colour_and_the_bar_shows_the_exact_share()
    {
        var display = EnterAndMeetMonster().GetComponent<HUDMediatorComponent>()!;
        // Feeds the display directly, without a damage calculation: 12.7 is cut to 12, and 2 of
        // 100 health fills the bar to 0.02.
        display.UpdateHpBar(new(CurHp: 2, MaxHp: 100, HealthChangeAmount: 12.7f, IsCritical: true));
        Battle.Step(5);

        var number = Assert.Single(Texts);
        Assert.Equal(("12", HUDTextType.CriticalDamage.HudTextInfo()!.color), (number.Text, number.Color));
        Assert.Equal(0.02f, display.View!.Owner.FindNearest("HpBar")!.Get<ProgressBar>()!.Value);
    }

    [Fact]
    public void Numbers_of_foes_who_are_hit_together_and_again_never_cover_each_other()
    {
        EnterAndMeetMonster();
        for (var i = 0; i < 3; i++)
            Spawn("1100_1");
        for (var round = 0; round < 8; round++)
        {
            Battle.Step(60);
            for (var hit = 0; hit < 3; hit++)
            {
                Battle.Step(6);
                Battle.Monsters.ForEach(monster => Hit(Battle.Hero, monster, 0.02f));
            }
            // After this the three hits are 28, 22 and 16 steps old and their numbers must all be
            // up, while those of the round before are at least 110 steps old and must be gone.
            Battle.Step(16);
            var numbers = Texts.Select(text =>
                Rect.Around(new(text.Transform.Position.X, text.Transform.Position.Y), text.Width, text.FontSize / 2f)
            );
            Assert.Equal(3 * Battle.Monsters.Count, numbers.Count());
            // A rectangle overlaps itself, so exactly one match means that no other number touches
            // it.
            Assert.All(numbers, number => Assert.Single(numbers, other => other.Overlaps(number)));
        }
    }

    [Fact]
    public void Numbers_over_a_tall_boss_leave_its_bar_free()
    {
        Battle.Enter(new("100_1_Normal"));
        Battle.StepUntil(() => Scenes.FindFirst<MultiBarView>() is { IsActive: true });
        for (var round = 0; round < 30; round++)
        {
            Hit(Battle.Hero, Battle.Monsters[0], 0.01f);
            Battle.Step(5);
            var bar = Scenes.FindFirst<MultiBarView>()!.Get<Widget>()!;
            // The lower edge of the bar; the top of each number has to stay below it.
            var end = bar.WorldCenter.Y - bar.Height / 2f;
            Assert.All(Texts, text => Assert.True(text.Transform.Position.Y + text.FontSize / 2f < end));
        }
    }

    [Fact]
    public void The_harder_the_hero_is_hit_the_larger_the_number()
    {
        var monster = EnterAndMeetMonster();
        foreach (var (share, scale) in new[] { (0.2f, 2), (0.12f, 1.5f), (0.07f, 1), (0.03f, 0.6667f) })
        {
            // Refilled each time so that the hits before do not affect the share or kill the hero.
            HealthOf(Battle.Hero).Health = HealthOf(Battle.Hero).MaxHealth;
            Hit(monster, Battle.Hero, share);
            Battle.Step(18);
            Assert.Equal(scale, Assert.Single(Texts).Transform.LocalScale.X, 0.01f);
            // Lets the number expire, because the next Assert.Single accepts just one label.
            Battle.Step(30);
        }
    }

    [Fact]
    public void With_numbers_switched_off_bars_and_immunity_still_show()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.SHOW_DAMAGE, false);
        var monster = EnterAndMeetMonster();
        Battle.Hero.GetComponent<HUDMediatorComponent>()!.NotifyImmune();
        Hit(Battle.Hero, monster, 0.3f);
        Battle.Step(5);

        // The hit for 0.3 must add no digits here, while the single bar proves that it still
        // reached the display.
        Assert.Equal(["Immune", "Immune"], Texts.Select(text => text.Text));
        Assert.Equal(1, Bars);
    }

    [Fact]
    public void Killing_blows_stay_readable_and_crowds_reuse_the_displays_of_the_dead()
    {
        var first = EnterAndMeetMonster();
        var sizes = new List<int>();
        for (var round = 0; round < 3; round++)
        {
            for (var i = 0; i < 30; i++)
                Spawn("1100_1");
            Battle.Step(90);
            // FindAll builds a new list, so the loop does not walk Battle.Monsters while kills may
            // change it.
            Battle.Monsters.FindAll(monster => monster != first).ForEach(monster => Battle.Kill(monster));
            Battle.Step(28);
            Assert.Equal((30, 0), (Texts.Count(text => char.IsDigit(text.Text[0])), Bars));
            Battle.Step(150);
            // Inactive views count too, so equal sizes after the first and last round mean that
            // later crowds took over existing displays.
            sizes.Add(HUDPool.GetRoot().GetAllInChildren<HUDView>(includeInactive: true).Count);
        }

        Assert.Equal(sizes[0], sizes[^1]);
        Assert.Empty(Battle.Errors);
    }
}
