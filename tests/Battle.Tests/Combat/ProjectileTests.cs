/*
 * Runs projectiles from launch to end and checks what they hit, when they end and what they leave
 * behind. A typical test spawns a caster and enemies, launches a configuration, advances the
 * battle with Steps and then reads the log of the recording skill. Spawning and loading need steps
 * to complete, so the state right after a launch differs from the state one step later. The
 * expected figures rest on steps of 1/60 second, scaled by the time of the caster. By default the
 * caster stands at x = 4 and faces right, while enemies face left.
 */
using static Vitrail.Battle.CastProjectileAction;
using BlockDirection = Vitrail.Battle.ProjectileComponent.BlockDirection;
using TriggerType = Vitrail.Battle.CastProjectileAction.TriggerType;

namespace Vitrail.Game.Tests;

public sealed class ProjectileTests : ProjectileRun
{
    [Fact]
    public void A_record_is_read_by_its_type_hints_and_keeps_its_defaults()
    {
        const string text = """
            {"__type__":"A.ImpactAction","__value__":{"projectile":{"__type__":"A.CastProjectileAction+RangerProjectile","__value__":{
              "triggerType":2, "lifetimes":[{"__type__":"A.CastProjectileAction+HitCountLifetime","__value__":{"hitCount":3}}],
              "trajectoryConfig":{"__type__":"A.CastProjectileAction+BallTrajectoryConfig","__value__":{"gravity":9}}}}}}
            """;
        // The text uses the short prefix "A." for type hints; it is expanded to the real namespace
        // before reading, since the hints must name existing types.
        var read = Json.Read<BaseAction>(text.Replace("\"A.", $"\"{SkillEventTypes.ActionsNamespace}."))!;

        // Copying before the checks puts the nested types through a second pass, so a type lost in
        // either pass fails here. The decay of 0.4 is absent from the text and therefore comes
        // from the default of the class.
        var action = Assert.IsType<ImpactAction>(Json.Copy(read));
        var ranger = Assert.IsType<RangerProjectile>(action.projectile);
        var ball = Assert.IsType<BallTrajectoryConfig>(ranger.trajectoryConfig);
        Assert.Equal((ActionType.Impact, TriggerType.Both), (action.ShowActionType(), ranger.triggerType));
        Assert.Equal((TrajectoryType.Ball, 9, 0.4f), (ball.ShowTrajectoryType(), ball.gravity, ball.velocityDecayConstant.X));
        Assert.Equal(3, Assert.IsType<HitCountLifetime>(Assert.Single(ranger.lifetimes)).hitCount);
    }

    [Fact]
    public void Groups_of_one_phase_merge_their_enabled_modifiers()
    {
        PlainEvent first = new(),
            second = new();
        var action = new CastProjectileAction
        {
            plainEventsByOnHitPhases =
            [
                new() { onHitPhase = "Damaged", plainEvents = [first, new() { enable = false }] },
                new() { onHitPhase = "Nullified" },
                new() { onHitPhase = "Damaged", plainEvents = [second] },
            ],
        };
        // Emptying the returned list must not reach the action: the next call has to build its
        // lists anew and still find both events.
        action.ShowEnabledModifiers()[OnHitPhase.Damaged].Clear();

        var modifiers = action.ShowEnabledModifiers();
        // The two "Damaged" groups merge in list order without the disabled event. A phase that
        // has a group but no events keeps an empty list, whereas a phase without a group has no
        // key.
        Assert.Equal([first.modifierConfig, second.modifierConfig], modifiers[OnHitPhase.Damaged]);
        Assert.Empty(modifiers[OnHitPhase.Nullified]);
        Assert.DoesNotContain(OnHitPhase.Impact, modifiers.Keys);
    }

    [Fact]
    public void The_spawn_point_is_the_mirrored_offset_from_the_caster_or_from_a_preferred_position()
    {
        var caster = SpawnEnemy(10);
        var melee = new MeleeProjectile { hitBoxes = [new BoxShape()] };
        var preferred = new TemplateArgs();
        preferred.SetEntry(TemplateArgsName.Position, new Vector2(5, 5));

        // The default offset is (1, 3). The caster at x = 10 faces left, so x is mirrored: 10 - 1
        // = 9. With the preferred position (5, 5) the same offset gives (4, 8), so the position
        // replaces the origin and not the offset.
        AssertNear(new(9, 3), Launch(caster, melee).Movement.Position);
        AssertNear(new(4, 8), Launch(caster, melee, preferred).Movement.Position);
        // A bare ranged configuration is declined quietly with null, but a melee one without hit
        // boxes throws.
        Assert.Null(TryLaunch(caster, new RangerProjectile()));
        Assert.Throws<InvalidOperationException>(() => TryLaunch(caster, new MeleeProjectile()));
    }

    /// <summary>
    /// The box covers x = 4 to 7, so it touches both the caster of group A and the enemy of group B
    /// at 6. Ten steps also show that the default ticker does not hit the same target twice in that
    /// time.
    /// </summary>
    [Theory]
    [InlineData(TriggerType.Target, "B")]
    [InlineData(TriggerType.Self, "A")]
    [InlineData(TriggerType.Both, "AB")]
    [InlineData(TriggerType.None, "")]
    public void The_trigger_type_picks_the_groups_that_are_hit(TriggerType type, string groups)
    {
        var caster = SpawnReady();
        SpawnEnemy(6);
        var melee = Melee(3);
        melee.triggerType = type;
        var projectile = Launch(caster, melee);
        Steps(10);
        Assert.Equal(groups, string.Concat(Hits(projectile).Select(hit => hit.Target.Group)));
    }

    /// <summary>
    /// The caster at 10 faces left, so an offset of 3 lands at x = 7, where four enemies stand and
    /// only one may be hit. The enemy at 13 would be struck if a shape were not mirrored, and the
    /// one at 3 is out of reach.
    /// </summary>
    [Fact]
    public void Every_shape_hits_within_its_reach_but_not_the_dead_or_hidden()
    {
        var caster = SpawnReady(x: 10, facing: Direction.Left);
        var (near, dead, vanished, invisible) = (SpawnEnemy(7), SpawnEnemy(7), SpawnEnemy(7), SpawnEnemy(7));
        SpawnEnemy(3);
        SpawnEnemy(13);
        HealthOf(dead).Health = 0;
        StatOf(vanished, StatsType.Vanish).SetBoolValue(true);
        StatOf(invisible, StatsType.Invisible).SetBoolValue(true);
        HitBoxShape[] shapes =
        [
            new BoxShape { pivotRelativePosition = new(3, 1), pivot = "Center" },
            new CircleShape { relativePositionOfCenter = new(3, 1) },
            new CapsuleShape { relativePositionOfCenter = new(3, 4), height = 7 },
            new ConeShape
            {
                relativePos = new(0, 1),
                widthTop = 0.2f,
                widthBottom = 1,
                height = 4,
                n = 4,
            },
        ];
        foreach (var shape in shapes)
        {
            var projectile = Launch(caster, new MeleeProjectile { hitBoxes = [shape], anchor = new CasterAnchorFollower() });
            Steps(1);
            Assert.Equal([near], Hits(projectile).Select(hit => hit.Target));
            // Removed before the next shape is launched, so that the projectiles do not pile up on
            // the same target.
            projectile.Destroy();
        }
    }

    [Fact]
    public void A_body_is_hit_once_at_its_part_of_the_highest_priority()
    {
        var (caster, enemy) = (SpawnReady(), SpawnEnemy(6));
        var head = SceneObject.Create("head", enemy.SceneObject).Add(new SphereCollider { Center = new(0, 2) });
        var parts = enemy.SceneObject.Get<WeightColliders>()!;
        // The new list puts the head in front of the existing colliders. The box overlaps the head
        // and the body, yet a single hit with weight 2 must come out, because hits are counted per
        // character and not per collider.
        parts.colliders = [new() { collider = head, weight = 2 }, .. parts.colliders];
        var projectile = Launch(caster, Melee(4));
        Steps(1);

        var hit = Assert.Single(Hits(projectile));
        Assert.Equal(2, hit.Weight);
        AssertNear(new(6, 1.75f), hit.Impact);
    }

    /// <summary>
    /// Each update adds 0.125 s, so an interval of 0.5 s spans 4 updates and one of 1 s spans 8.
    /// The first contact hits at once. Later hits fall on multiples of the interval counted from
    /// the start, not from the first hit: 1, then 4, 8 and 12.
    /// </summary>
    [Theory]
    [InlineData(false, 0.5f, "1 4 8 12")]
    [InlineData(true, 1f, "1 8 16")]
    public void A_target_in_contact_is_hit_at_the_interval(bool perTarget, float interval, string expectedSteps)
    {
        var target = SpawnEnemy(6);
        DamageTicker ticker = perTarget
            ? new TargetIntervalDamageTicker(interval, int.MaxValue)
            : new MasterIntervalDamageTicker(interval, int.MaxValue);
        var steps = Enumerable
            .Range(1, perTarget ? 16 : 12)
            .Where(_ =>
            {
                // Tick strikes the characters that may not be hit yet from the list it is given,
                // so each round needs a fresh list. A target still in it afterwards counts as hit.
                // The ticker keeps its state between rounds, which is why the lazy query may be
                // enumerated just once.
                List<Vitrail.Battle.Skills.Character> targets = [target];
                ticker.Update(0.125f);
                ticker.Tick(targets, []);
                return targets.Count == 1;
            });
        Assert.Equal(expectedSteps, string.Join(' ', steps));
    }

    /// <summary>
    /// All three enemies are inside the box in the first step. With a count of 2 the first two are
    /// hit and the third is dropped; with 0 nobody is hit. In each case the projectile ends within
    /// that same step.
    /// </summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void A_hit_count_limits_the_targets_and_ends_the_projectile_in_that_step(bool perTarget, int count)
    {
        var caster = SpawnReady();
        var enemies = new[] { SpawnEnemy(5), SpawnEnemy(6), SpawnEnemy(7) };
        var melee = Melee(4, new HitCountLifetime { hitCount = count });
        melee.damageTickerConfig = perTarget ? new TargetIntervalDamageTickerConfig() : new MasterIntervalDamageTickerConfig();
        var projectile = Launch(caster, melee);
        Steps(1);
        Assert.Equal(enemies.Take(count), Hits(projectile).Select(hit => hit.Target));
        Assert.Equal(["end HitCount"], Calls(projectile));
    }

    [Fact]
    public void Lifetimes_end_a_projectile_when_their_condition_is_first_met()
    {
        var caster = SpawnReady();
        SpawnEnemy(6);
        var timed = Launch(caster, Melee(4, new DurationLifetime { lifetimeInSeconds = 0.21f }));
        var touching = Launch(caster, Melee(4, new ContactLifetime { delay = 0.11f }));
        var forced = Launch(caster, Melee(4, new ForceLifetime()));
        var near = Launch(caster, Melee(4, new ContactCasterLifetime { saveDistance = 2.1f }));
        // Forcing the end phase concerns the lifetime made for it; the timed projectile must carry
        // on until its duration is over.
        timed.ForceEndPhase();
        Steps(6);
        Assert.Equal([false, false, false, true], new[] { timed, touching, forced, near }.Select(each => each.IsDestroyed));

        // Six steps are 0.1 s, short of the contact delay of 0.11 s. The seventh brings 0.117 s
        // and ends the touching projectile, while the forced one ends because of this call.
        forced.ForceEndPhase();
        Steps(1);
        Assert.Equal(["contact 1", "end Contact"], Calls(touching));
        Assert.Equal(["end ForceExit"], Calls(forced));
        // Twelve steps make 0.2 s, which is below 0.21 s; the thirteenth makes 0.217 s and ends
        // it.
        Steps(5);
        Assert.False(timed.IsDestroyed);
        Steps(1);
        Assert.Equal(["end Duration"], Calls(timed));
    }

    /// <summary>
    /// Starting from (4, 12) at speed 20, 300 steps allow for 100 units of flight, enough to reach
    /// the bound in each direction. The obstacle is reported before the end of the projectile.
    /// </summary>
    [Theory]
    [InlineData(-90, "bottom")]
    [InlineData(90, "top")]
    [InlineData(0, "right")]
    [InlineData(180, "left")]
    public void The_default_obstacle_filter_matches_the_bounds_of_a_map(float degrees, string obstacle)
    {
        var ranged = Ranged(Bullet(20, degrees), new ObstacleContactLifetime());
        (ranged.useOwnPivotPosition, ranged.pivotPosition) = (true, new(4, 12));
        var projectile = Launch(SpawnReady(), ranged);
        Steps(300);
        Assert.Equal([obstacle, "end ObstacleContact"], Calls(projectile));
    }

    /// <summary>
    /// The effect belongs at the centre of the circle when it touches the ground, which is its
    /// radius of 0.25 above it. The arrow covers about 0.58 units per step and starts at height 1,
    /// so it lands well within 5 steps.
    /// </summary>
    [Fact]
    public void A_circle_that_hits_the_ground_plays_its_effect_above_it_and_the_effect_is_reused()
    {
        var caster = SpawnReady();
        var lifetime = new ObstacleContactLifetime
        {
            destroyVfx = new() { templatePath = "Effect/Effect Common/Explosion", timeToLive = 0.5f },
        };
        for (var round = 0; round < 2; round++)
        {
            Launch(caster, Ranged(new ArrowTrajectoryConfig { initialSpeed = 35, direction = Angle(-90) }, lifetime));
            Steps(5);
            // In the second round there must still be just one child of this name, which shows
            // that the inactive effect was taken again instead of a new one being made.
            var effect = Assert.Single(SimplePoolVfx.Instance.Owner.Children, child => child.Name == "Explosion");
            Assert.True(effect.Active);
            AssertNear(new(4, 0.25f), effect.Transform.Position);
            // Forty steps are 0.67 s, longer than the 0.5 s the effect lives.
            Steps(40);
            Assert.False(effect.Active);
        }
    }

    /// <summary>
    /// The boxes reach from 4 to 7 and from 9 back to 6, so they overlap each other but neither
    /// body. An interval of 0 lets the attack strike in every step, while the wall never strikes.
    /// Its 3 hit points go one per strike, so it ends after the third.
    /// </summary>
    [Fact]
    public void Enemy_projectiles_wear_each_other_down_even_if_only_one_of_them_hits()
    {
        var (caster, enemy) = (SpawnReady(), SpawnEnemy(9));
        var attack = Melee(3, new AtkAndHpLifetime { hp = 9 });
        attack.damageTickerConfig.intervalInSeconds = 0;
        var wall = Melee(3, new AtkAndHpLifetime { hp = 3 });
        wall.damageTickerConfig = new NoneDamageTickerConfig();
        Launch(caster, attack);
        var worn = Launch(enemy, wall);
        Steps(5);
        Assert.Equal(["struck", "struck", "struck", "end AtkAndHp"], Calls(worn));
    }

    /// <summary>
    /// The attack flies to the right, so an owner facing left meets it with the front and one
    /// facing right with the back. A count of 0 blocks nothing, even when the direction is Any.
    /// </summary>
    [Theory]
    [InlineData(BlockDirection.Front, Direction.Left, 1, true)]
    [InlineData(BlockDirection.Front, Direction.Right, 1, false)]
    [InlineData(BlockDirection.Back, Direction.Right, 1, true)]
    [InlineData(BlockDirection.Any, Direction.Right, 1, true)]
    [InlineData(BlockDirection.Any, Direction.Left, 0, false)]
    public void A_shield_blocks_for_its_owner_by_direction_and_count(BlockDirection direction, Direction facing, int count, bool isBlocked)
    {
        var (caster, owner) = (SpawnReady(), SpawnEnemy(9, facing: facing));
        StatOf(owner, StatsType.ShieldBlock).SetBaseIntValue(count);
        StatOf(owner, StatsType.ShieldBlockPercent).SetBaseFloatValue(0.5f);
        var args = new TemplateArgs();
        // With this source the shield takes its count and its reduction from the stats of the
        // owner, which is why they are set before the launch.
        args.SetEntry(TemplateArgsName.Projectile_BlockSource, ProjectileComponent.Source.Stats);
        args.SetEntry(TemplateArgsName.Projectile_BlockDirection, direction);
        var bubble = new MeleeProjectile { hitBoxes = [new CircleShape { radius = 2 }], damageTickerConfig = new NoneDamageTickerConfig() };
        var shield = Launch(owner, bubble, args);
        var attack = Launch(caster, Ranged(Bullet(12)));
        Steps(40);

        // A block replaces the hit: the attack reports the reduction of 0.5 and the shield reports
        // the block. Without one, the attack goes on to hit the owner once.
        Assert.Equal(isBlocked ? ["through 0.5"] : [], Calls(attack));
        Assert.Equal(isBlocked, Calls(shield).Contains("block"));
        Assert.Equal(isBlocked ? 0 : 1, Hits(attack).Count);
    }

    /// <summary>
    /// Twenty steps at half speed are 1/6 s, which moves the bullet 6 / 6 = 1 unit from x = 4 to 5.
    /// The 20 paused steps add neither distance nor age.
    /// </summary>
    [Fact]
    public void A_projectile_runs_in_the_time_of_its_caster()
    {
        var caster = SpawnReady();
        var time = caster.Entity.GetComponent<TimeScaleComponent>()!;
        var projectile = Launch(caster, Ranged(Bullet(6)));
        time.ChangeTimeScaleTo(0.5f);
        Steps(20);
        time.Pause();
        Steps(20);
        AssertNear(new(5, 1), projectile.Movement.Position);
        Assert.Equal(1 / 6f, projectile.AgeInSeconds, 0.001f);
    }

    /// <summary>
    /// The box for frame 6 is inserted before the one that starts earlier, so the choice must
    /// depend on the frame and not on the list position. At a time scale of 2, five steps count as
    /// 0.17 s and eight as 0.27 s; the change falls between them.
    /// </summary>
    [Fact]
    public void Hit_boxes_take_turns_by_age_under_the_skill_time_scale()
    {
        var melee = Melee(1);
        melee.hitBoxes.Insert(
            0,
            new BoxShape
            {
                frame = 6,
                pivotRelativePosition = new(2, 0),
                size = new(4, 2),
            }
        );
        melee.anchor = new CasterAnchorFollower();
        melee.SetScaleTime(2);
        var projectile = Launch(SpawnReady(), melee);
        Steps(5);
        Assert.Equal(1, projectile.Collider.BoxCollider!.Bounds.Width, 0.01f);
        Steps(3);
        // The box starts 2 units ahead of the caster at 4 and is 4 wide: 6 to 10.
        Assert.Equal((6, 10), (projectile.Collider.BoxCollider.Bounds.Left, projectile.Collider.BoxCollider.Bounds.Right));
    }

    [Fact]
    public void Melee_objects_are_reused_with_only_the_collider_of_the_new_shape()
    {
        var caster = SpawnReady();
        var first = Launch(caster, Melee(3));
        Steps(1);
        var body = first.Body.SceneObject!;
        first.Destroy();
        // This step lets the entity and its body return to their pools, so that the second launch
        // can take them.
        Steps(1);
        var second = Launch(caster, new MeleeProjectile { hitBoxes = [new CircleShape()] });
        // A repeated call on the old component must do nothing, although its entity now serves the
        // second projectile.
        first.Destroy();
        Steps(2);

        Assert.Same(first.Entity, second.Entity);
        Assert.True(second.Entity.IsActive);
        Assert.Same(body, second.Body.SceneObject);
        // The body keeps colliders from earlier uses, so the active ones are what counts.
        Assert.IsType<SphereCollider>(Assert.Single(body.Components.OfType<Collider>(), collider => collider.IsActive));
    }

    [Fact]
    public void Children_with_a_destroy_delay_outlive_the_projectile()
    {
        Templates.Register("Comet", name => new SceneObject(name).With(new SceneObject("Tail", new DestroyDelayConfig { delay = 0.5f })));
        var comet = Ranged(Bullet(0));
        comet.templatePath = "Comet";
        var projectile = Launch(SpawnReady(), comet);
        Steps(1);
        // Both references are taken before the projectile is destroyed, because the tail then
        // leaves its parent and could not be found through it. After 20 steps the body is gone
        // while the tail, with its delay of 30 steps, remains in place.
        var (body, tail) = (projectile.Body.SceneObject!, projectile.Body.SceneObject!.Children[0]);
        projectile.Destroy();
        Steps(20);
        Assert.Equal((false, true), (body.IsAlive, tail.ActiveInScene));
        AssertNear(new(4, 1), tail.Transform.Position);
        Steps(20);
        Assert.False(tail.IsAlive);
    }

    /// <summary>
    /// No step runs between launch and removal, so the body is still pending. When loading
    /// completes later, it must not attach to or enable the removed entity.
    /// </summary>
    [Fact]
    public void A_projectile_destroyed_while_loading_leaves_nothing_behind()
    {
        var projectile = Launch(SpawnReady(), Melee(3));
        projectile.Destroy();
        Steps(3);
        Assert.Null(projectile.Body.SceneObject);
        Assert.False(projectile.Entity.IsActive);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Faulty_projectiles_are_reported_and_the_battle_goes_on()
    {
        var caster = SpawnReady();
        SpawnEnemy(6);
        var (unseen, square) = (Ranged(Bullet(12)), Ranged(new BallTrajectoryConfig()));
        unseen.templatePath = "Effect/Missing";
        square.hitBox = new BoxShape();
        // The broken projectile is launched first, so its failure comes before the other one has
        // run. A ball without a circle is destroyed; a missing template only costs the visible
        // body, and the hit still lands.
        var (broken, withoutBody) = (Launch(caster, square), Launch(caster, unseen));
        Steps(20);

        Assert.Single(Hits(withoutBody));
        Assert.True(broken.IsDestroyed);
        // The name is the default id of the recording skill. Each fault must be reported once, not
        // in each of the 20 steps.
        Assert.Single(Errors, error => error.Contains("1100_Skill90_1 has no scene object"));
        Assert.Single(Errors, error => error.Contains("circle hit box"));
    }

    [Fact]
    public void A_projectile_is_removed_with_its_caster()
    {
        var caster = SpawnReady();
        var projectile = Launch(caster, Melee(3));
        // Starts the removal of the caster, and the projectile has to follow without a lifetime of
        // its own ending.
        caster.Entity.GetComponent<CleanupComponent>()!.ConsumeFirstObtainedTicket();
        Steps(3);
        Assert.True(projectile.IsDestroyed);
    }
}
