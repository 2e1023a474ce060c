/*
 * Tests the services that skills ask of their surroundings: searching for characters, picking an
 * enemy, slow motion, fades and camera zooms. The searches place characters at exact distances and
 * translate the results into names. The time and camera tests start a second effect while the
 * first is active or just finished, then check which one counts and that nothing is left over.
 * Sixty steps make one second.
 */
namespace Vitrail.Game.Tests;

public sealed class EnvironmentTests : SkillRun
{
    [Theory]
    [InlineData("me ally foe dead")]
    [InlineData("me foe dead", FindingFilter.ExcludeAllies)]
    [InlineData("ally", FindingFilter.ExcludeMe, FindingFilter.ExcludeEnemies)]
    [InlineData("foe", FindingFilter.ExcludeMe, FindingFilter.ExcludeAllies, FindingFilter.ExcludeDead)]
    public void The_search_finds_who_is_in_reach_and_passes_the_filters(string expected, params FindingFilter[] filters)
    {
        var me = SpawnReady(x: 4);
        var names = new Dictionary<object, string>
        {
            [me] = "me",
            [SpawnReady(x: 5)] = "ally",
            [SpawnReady(x: 7, group: EntityGroup.GROUP_B)] = "foe",
            [SpawnReady(x: 7.1f, group: EntityGroup.GROUP_B)] = "far",
        };
        var dead = SpawnReady(x: 6, group: EntityGroup.GROUP_B);
        dead.Entity.GetComponent<HealthComponent>()!.Health = 0;
        names[dead] = "dead";

        // The offset is added to the searcher's position: 4 + 1 = 5, so a reach of 2 ends at 7.
        // The foe at 7 is included and the one at 7.1 is not. A depth of 9 has no influence on the
        // distance.
        var found = Environment.FindNearbyCharacters(me, new(1, 0, 9), 2, filters);

        // The order matters too: results come in the order of spawning, which is why "dead" is
        // last although it stands nearer than "foe".
        Assert.Equal(expected, string.Join(' ', found.Select(character => names[character])));
    }

    /// <summary>
    /// Holding left prefers the foe at 3 on that side over one at 2 on the other. At 8 that
    /// preference is lost and the nearer foe wins, so in the row with 8 and 9 the left one is
    /// chosen as the nearest.
    /// </summary>
    [Theory]
    [InlineData(8, 2, "", "young")]
    [InlineData(-3, 2, "", "young")]
    [InlineData(-3, 2, "left", "old")]
    [InlineData(-3, 2, "right", "young")]
    [InlineData(-8, 2, "left", "young")] // out of reach
    [InlineData(-8, 9, "left", "old")]
    [InlineData(1, 2, "dead", "young")]
    public void A_skill_goes_for_the_nearest_living_foe_and_first_in_the_held_direction(
        float old,
        float young,
        string word,
        string expected
    )
    {
        var me = SpawnReady(x: 20);
        var names = new Dictionary<object, string>
        {
            [SpawnReady(x: 20 + old, group: EntityGroup.GROUP_B)] = "old",
            [SpawnReady(x: 20 + young, group: EntityGroup.GROUP_B)] = "young",
        };
        var input = (DefaultUserInput)me.UserInput;
        if (word is "left" or "right")
        {
            input.StartRun();
            input.SetRunDirection(word == "left" ? Direction.Left : Direction.Right, isBackward: false);
        }
        else if (word == "dead")
        {
            ((DefaultSkillCharacter)names.First().Key).Entity.GetComponent<HealthComponent>()!.Health = 0;
        }

        Assert.Equal(expected, names[Environment.FindEnemy(me)!]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slow_motion_does_not_stack_and_ends_in_real_time_or_with_the_battle(bool isBattleLeft)
    {
        var fixedStep = Clock.FixedStep;
        Environment.PerformCameraSlowMotion(0.25f, 0.5f);
        // This second request must be ignored: neither its scale nor its longer duration may
        // replace those of the first.
        Environment.PerformCameraSlowMotion(0.5f, 5);
        Steps(25);
        Assert.Equal(0.25f, Clock.Scale);

        if (isBattleLeft)
            Environment.Camera.Owner.Destroy();
        // The count reaches 33 steps, just past 0.5 seconds of real time. Measured in slowed time,
        // the effect would need about 120 steps. If the camera's owner is destroyed, one step has
        // to be enough to restore the clock.
        Steps(isBattleLeft ? 1 : 8);

        Assert.Equal((1, fixedStep), (Clock.Scale, Clock.FixedStep));
    }

    [Fact]
    public void Fades_follow_their_curve_on_one_panel()
    {
        Environment.FadeCamera(0.1f, Color.White, Curve.Line(0, 0, 1, 1));
        Steps(10);
        Environment.FadeCamera(1, Color.Black, Curve.Line(0, 1, 1, 0));
        Steps(15);

        // Single fails if the second fade added a panel of its own. After 15 steps, a quarter of
        // the falling line is done, so the black panel's alpha is about 0.75.
        var veil = Assert.Single(Environment.UiRoot.Children).Children[0].Get<Widget>()!.Color;
        Assert.Equal(0, veil.R);
        Assert.Equal(0.75f, veil.A, 0.03f);
    }

    [Fact]
    public void A_second_zoom_takes_over_and_both_leave_nothing_behind()
    {
        var first = Environment.PerformCameraCinematicZoom(new(5, 1), 0.1f, 5, 2);
        Steps(20);
        var second = Environment.PerformCameraCinematicZoom(new(9, 1), 0.1f, 0.3f, 2);
        Steps(12);
        // The camera must be at the second goal although the first zoom had not been ended by the
        // test.
        Assert.Equal(9, Environment.Camera.Transform.Position.X, 0.01f);

        Steps(90);
        Assert.False(first.Transform!.Owner.IsAlive || second.Transform!.Owner.IsAlive);
    }
}
