using Vitrail.Battle.AI;

namespace Vitrail.Game.Tests;

public sealed class TargetTests : BattleRun
{
    private static readonly ViewRangeValue Everywhere = new();

    private Entity Put(string id, float x, string group)
    {
        var ready = Spawn(Spawner(), id, x, group);
        Steps(5);
        return ready.Value;
    }

    [Fact]
    public void The_nearest_opponent_that_can_be_fought_is_the_target()
    {
        var self = Put("1100_1", 0, EntityGroup.GROUP_B);
        var far = Put("1100_1", 5, EntityGroup.GROUP_A);
        var near = Put("1100_1", -3, EntityGroup.GROUP_A);
        var third = Put("1100_1", 4, EntityGroup.GROUP_C);
        var friend = Put("1100_1", 1, EntityGroup.GROUP_B);
        var (opponents, team) = (new TargetInfo(), new TargetInfo(TargetGroup.TEAM));

        Assert.Equal([EntityGroup.GROUP_A, EntityGroup.GROUP_C], BattleUtils.ConvertTargetGroup(self, TargetGroup.OPPONENT_TEAM));
        Assert.Same(near, BattleUtils.FindTarget(self, World, Everywhere, opponents));
        Assert.Equal([near, far, third], BattleUtils.FindAllTarget(self, World, Everywhere, opponents));
        Assert.Null(BattleUtils.FindTarget(self, World, new(2), opponents));
        Assert.Contains(friend, BattleUtils.FindAllTarget(self, World, Everywhere, team));

        near.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Vanish)!.SetBoolValue(true);
        Assert.Same(third, BattleUtils.FindTarget(self, World, Everywhere, opponents));
        third.GetComponent<HealthComponent>()!.Health = 0;
        Assert.Same(far, BattleUtils.FindTarget(self, World, Everywhere, opponents));
        far.GetComponent<EntityTagComponent>()!.AddTag(EntityTag.MainCharacter);
        Assert.Same(far, BattleUtils.GetLeaderOfOpponent(self, World));
        far.GetComponent<EntityTagComponent>()!.AddTag(EntityTag.Pet);
        Assert.Null(BattleUtils.FindTarget(self, World, Everywhere, opponents));
    }

    /// <summary>The fighter looks to the right; the box begins 1 before it and is 2 wide and high.</summary>
    [Theory]
    [InlineData(3, 0, true, VerticalType.All, true)]
    [InlineData(3.1f, 0, true, VerticalType.All, false)]
    [InlineData(0.9f, 0, true, VerticalType.All, false)]
    [InlineData(-2, 0, true, VerticalType.All, false)]
    [InlineData(-2, 0, false, VerticalType.All, true)]
    [InlineData(2, 2, true, VerticalType.Up, true)]
    [InlineData(2, 2, true, VerticalType.Down, false)]
    [InlineData(2, 2.1f, true, VerticalType.All, false)]
    public void A_blow_reaches_what_lies_in_its_box(float x, float y, bool inFront, VerticalType vertical, bool isReached)
    {
        var (self, target) = (Put("1100_1", 0, EntityGroup.GROUP_B), Put("1100_1", 4, EntityGroup.GROUP_A));
        var movement = self.GetComponent<MovementComponent>()!;
        movement.FacingDirection = Direction.Right;
        target.GetComponent<MovementComponent>()!.ForceSetPosition(movement.PositionV3 + new Vector3(x, y, 0));

        Assert.Equal(isReached, BattleUtils.IsTargetInRange(self, target, new(1, 0), new(2, 2), inFront, vertical));
        Assert.Equal(x > 0 ? Direction.Right : Direction.Left, BattleUtils.GetDirectionToTarget(self, target));
    }

    [Fact]
    public void A_pause_holds_every_creature_and_the_rules()
    {
        var creature = Put("1100_1", 0, EntityGroup.GROUP_B);
        var time = creature.GetComponent<TimeScaleComponent>()!;
        var animation = creature.GetComponent<AnimationComponent>()!.Animation!;
        var run = animation.Player.Find("Move")!;
        var logic = new DungeonLogic();

        logic.Start();
        animation.PlayRun(reverseAnimation: true);
        BattleUtils.PauseDungeonLogic(World, logic, enablePause: true);
        Assert.Equal((true, false, 0f), (time.IsPaused, logic.IsStarted, run.Speed));
        BattleUtils.PauseDungeonLogic(World, logic, enablePause: false);
        Assert.Equal((false, true, -1f), (time.IsPaused, logic.IsStarted, run.Speed));
    }

    [Fact]
    public void Values_around_a_middle_are_evenly_spaced()
    {
        Assert.Equal([8, 9, 10, 11, 12], Enumerable.Range(0, 200).Select(_ => BattleUtils.DiscreteRandom(10, 4, 5)).Distinct().Order());
        Assert.Equal(10, BattleUtils.DiscreteRandom(10, 4, 1));
        Assert.All(Enumerable.Range(0, 200), _ => Assert.True(BattleUtils.RandomInsideUnitCircle().Length <= 1.0001f));
    }

    [Fact]
    public void The_buttons_stand_as_the_player_likes_them()
    {
        SceneObject dash = new("dash"),
            jump = new("jump"),
            stick = new("stick"),
            buttons = new("buttons");
        BattleUtils.ApplyInputLayoutPreset(dash, jump, stick, buttons);
        var (usualDash, usualJump, usualStick) = (
            dash.Transform.LocalPosition,
            jump.Transform.LocalPosition,
            stick.Transform.LocalPosition
        );
        PlayerPrefsX.SetBool(PlayerPrefsX.SETTING_SWAP_DASH_JUMP, true);
        PlayerPrefsX.SetBool(PlayerPrefsX.SETTING_BIG_BUTTON, true);
        PlayerPrefsX.SetBool(PlayerPrefsX.SETTING_TIGHT_LAYOUT, true);
        BattleUtils.ApplyInputLayoutPreset(dash, jump, stick, buttons);
        Assert.NotEqual(usualDash, usualJump);
        Assert.Equal((usualJump, usualDash), (dash.Transform.LocalPosition, jump.Transform.LocalPosition));
        Assert.Equal((usualStick.X + 40, 1.1f), (stick.Transform.LocalPosition.X, buttons.Transform.LocalScale.X));
    }

    [Fact]
    public void Gate_effects_have_their_durations()
    {
        foreach (var way in new[] { "Open", "Close" })
            Assert.True(Templates.Find($"Effect/Effect Common/gateEffect_{way}")!.Get<GateOpeningOrClosingDuration>()!.duration > 0);
    }
}
