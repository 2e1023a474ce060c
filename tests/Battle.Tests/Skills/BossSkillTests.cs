using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class BossSkillTests : SkillClassRun
{
    private const string Bolt = "Test/Bolt";

    /// <summary>
    /// xUnit creates a new instance for each test case, so the effect is registered before any of
    /// them casts.
    /// </summary>
    public BossSkillTests() => DefineEffect(Bolt, """{ "bolt": { "start": "LightningStart", "end": "LightningEnd" } }""");

    /// <summary>
    /// Searches the effect pool anew at each access, so the result holds only for the step at which
    /// it was read.
    /// </summary>
    private static List<LightningBolt> Bolts => [.. SimplePoolVfx.Instance.Owner.GetAllInChildren<LightningBolt>()];

    [Fact]
    public void The_on_hit_passive_works_only_while_switched_on()
    {
        var (boss, enemy) = (Owner("Character60010ShockPassiveSkill", null, Manual("", OnTarget(Bonus()))), SpawnEnemy(Start + 2));
        var passive = Cast(boss);

        // The passive has been cast but not activated, so this first hit must leave the bonus at
        // 0. Only the second hit, after Activate, may raise it to 1.
        Hit(boss);
        Assert.Equal(0, BonusOf(enemy));
        passive.Activate();
        Hit(boss);

        Assert.Equal(1, BonusOf(enemy));
    }

    [Fact]
    public void Each_bolt_flies_at_the_enemy_with_its_tail_behind()
    {
        var settings = new
        {
            count = 2,
            interval = 3,
            lHeadSpeed = 4,
            lTailSpeed = 4,
        };
        // Two events share one name, so that a single trigger by the skill releases both a shot
        // and a bolt. The test later pairs them up by their order.
        var boss = Owner("Character60010Skill6", settings, Manual("lightning", Shot()), Manual("lightning", Effect(Bolt)));
        SpawnEnemy(Start + 6);

        Cast(boss);
        Steps(50);

        Assert.Equal(2, Projectiles.Count);
        foreach (var (projectile, bolt) in Projectiles.Zip(Bolts))
        {
            var head = projectile.Movement.Position;
            // The shot starts at height 1 and heads for the enemy's position on the ground 6 units
            // away, hence the direction (6, -1).
            AssertNear(new Vector2(6, -1).Normalized, (head - new Vector2(Start, 1)).Normalized);
            AssertNear(head, bolt.Destination.Transform.Position);
            // Head and tail fly equally fast, so the gap stays the same: 4 / 6, about 0.67 units,
            // is the way covered in a sixth of a second at speed 4.
            Assert.Equal(4 / 6f, Vector2.Distance(head, bolt.Source.Transform.Position), 0.1);
        }
        AssertNoErrors();
    }

    [Fact]
    public void A_stance_swap_changes_the_machine_and_shows_a_miss()
    {
        var swap = new SkillId("60010_Skill90_1");
        // Defined before the boss is spawned, so that it already has the skill. No enemy is
        // spawned at all, which makes the swap a miss and brings up the one bolt expected below.
        Define(swap, Class("Character60010StanceSwappingSkill", new { stance = 2, frameToPlayMissVfx = 5 }, Manual("", Effect(Bolt))));
        var boss = SpawnReady("60010_1", Start);
        var machine = (SwappableMonsterStateMachine)boss.Entity.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!;

        Cast(boss, swap);
        Steps(20);

        // The setting of 2 shows up as stance 3 on the machine.
        Assert.Equal(3, machine.CurrentStance);
        Assert.Equal(StateName.SKILL, machine.GetCurrentStateName());
        Assert.Single(Bolts);
        AssertNoErrors();
    }

    [Fact]
    public void Mirrored_pairs_wait_for_the_last_one()
    {
        var toss = new CastProjectileAction { projectile = Ranged(new CannonTrajectoryConfig { initialSpeed = 2, direction = Angle(60) }) };
        var emitter = new
        {
            count = 5,
            interval = 0.5f,
            waitForLastProjectile = true,
            spawnPos = new { density = Vector2.One },
        };
        Cast(Owner("Character40011Skill2", new { emitter }, Manual("", toss), Manual("", Effect(Bolt))));

        Steps(25);
        // One projectile stands on each side of the boss, and each has a bolt at its place.
        // Sorting makes the order within a pair irrelevant.
        Assert.Equal([Start - 1, Start + 1], Projectiles.Select(each => each.Movement.Position.X).Order());
        Assert.Equal([Start - 1, Start + 1], Bolts.Select(each => each.Transform.Position.X).Order());
        Steps(35);

        // By now the projectiles have flown apart a little, so offsets are rounded to the nearest
        // half: -1.4 doubles to -2.8, rounds to -3 and gives -1.5.
        Assert.Equal([-1.5, -1.5, 1.5, 1.5], Projectiles.Select(each => Math.Round((each.Movement.Position.X - Start) * 2) / 2).Order());
        AssertNoErrors();
    }

    [Fact]
    public void Effects_follow_a_joint_of_an_emitted_projectile()
    {
        DefineEffect("Test/Egg", """{ "children": [{ "name": "Head_M", "position": [0, 3] }] }""");
        var egg = Shot(speed: 2);
        ((RangerProjectile)egg.projectile).templatePath = "Test/Egg";
        var glow = Effect(Bolt, new VfxAction.JointAttachment { jointName = "Head_M" });
        // The effect comes at frame 5, when the egg is already under way, so it has to find the
        // joint on a moving projectile.
        Cast(Owner("Character40011Skill3", new { emitter = new { count = 1 } }, Manual("", egg), At(5, glow)));

        Steps(30);

        // The egg flies at height 1 and its joint sits 3 above it, which gives 4. The horizontal
        // check then shows that the bolt moves along with the egg.
        Assert.Equal(4, Assert.Single(Bolts).Transform.Position.Y, 0.05);
        Assert.Equal(Assert.Single(Projectiles).Movement.Position.X, Bolts[0].Transform.Position.X, 0.05);
        AssertNoErrors();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_chain_is_handed_to_the_figure_and_comes_back(bool isInterrupted)
    {
        var boss = WithChains(Owner("Character60021BaseSkill", new { bChainRecoveryEndAt = 20, fChainRecoveryEndAt = 20 }));
        var rigCopy = boss.SceneObject.FindDeepChild("body")!.Get<Renderer>()!;
        // At rest the figure's own copy of the weapon is hidden and two physical chains hang from
        // the boss, one handle each. During the skill it is the other way round: the copy shows
        // and the handles are gone.
        Assert.Equal((false, 2), (rigCopy.Enabled, Handles()));

        var skill = Cast(boss);
        Steps(35);
        Assert.Equal((true, 0), (rigCopy.Enabled, Handles()));
        // Both ways out must restore the chains: an interruption at once, the normal end within
        // ten more steps.
        if (isInterrupted)
            boss.InterruptSkill(skill);
        else
            Steps(10);
        Assert.Equal((false, 2), (rigCopy.Enabled, Handles()));

        // The chains must not outlive the figure: once it is inactive, a single step removes both
        // handles.
        boss.SceneObject.Active = false;
        Steps(1);
        Assert.Equal(0, Handles());
        AssertNoErrors();

        int Handles() => boss.SceneObject.WithDescendants().Count(part => part.Name == "Handle");
    }

    [Fact]
    public void Swinging_balls_hurt_only_while_their_passive_is_on()
    {
        var ball = new CastProjectileAction { projectile = Melee(2) };
        ((MeleeProjectile)ball.projectile).anchor = new NoneAnchorFollower { updatePosition = false };
        ball.projectile.damageTickerConfig.intervalInSeconds = 0.1f;
        // The second ball gets a copy of the action, so that the two events do not share one
        // object.
        var boss = WithChains(Owner("Character60021PassiveSkill1", null, Manual("", ball), Manual("", Json.Copy(ball))));
        var enemy = SpawnEnemy(Start + 4);
        var passive = Cast(boss);

        // Moves the boss to the enemy's place. The balls are not anchored to him and get 120 steps
        // to swing after him, until they hang within 1 unit of the enemy without hurting it.
        boss.DisplaceBy(new(4, 0));
        Steps(120);
        Assert.All(Projectiles, each => Assert.Equal(Start + 4, each.Movement.Position.X, 1f));
        Assert.Equal(1000, HealthOf(enemy).Health);
        passive.Activate();
        Steps(20);

        Assert.True(HealthOf(enemy).Health < 1000);
        AssertNoErrors();
    }

    [Theory]
    [InlineData(-5, -1)]
    [InlineData(5, 5)]
    public void A_tongue_pulls_in_what_it_hits_and_is_put_away(float enemyAt, float enemyEndsAt)
    {
        DefineEffect(
            "Test/Tongue",
            """{ "figure": "Figures/Heroes/Davoziv", "first": "Move", "children": [{ "name": "Tip", "position": [4, 0] }] }"""
        );
        var lick = new CastProjectileAction { projectile = Melee(1, Lasting(0.3f)) };
        ((MeleeProjectile)lick.projectile).anchor = new JointAnchorFollower { joint = "Tip" };
        var settings = new
        {
            pullAnim = "Dash",
            unwrapAnim = "Attack1",
            pullDestinationOffset = Vector2.Right,
        };
        var boss = Owner("Character60021Skill3", settings, At(1, Effect("Test/Tongue")), At(1, lick), Manual("", Effect("Test/Tongue")));
        // Facing left, the boss has the enemy at -5 in front and the one at 5 behind. The first is
        // pulled to -1, because the destination offset of one unit to the right is mirrored; the
        // second stays where it is.
        boss.SetFacingDirectionToLeft();
        var enemy = SpawnEnemy(Start + enemyAt);
        var pool = SimplePoolVfx.Instance.Owner;

        Cast(boss);
        Steps(20);
        // A hit brings in a second tongue for the pull and cuts away the surface of the first one
        // found in the pool. After a miss there is just the one tongue, uncut.
        Assert.Equal(enemyAt < 0 ? 2 : 1, pool.GetAllInChildren<Figure>().Count);
        Assert.Equal(enemyAt < 0, pool.GetInChildren<Surface>()!.Material.GetFloat(Material.Cutoff) > 0);
        Steps(100);
        Assert.Equal(Start + enemyEndsAt, enemy.Position.X, 0.05);
        Assert.Empty(pool.GetAllInChildren<Figure>());

        // Behind the boss the enemy is out of reach, so the second cast only puts out the tongue.
        // It must start with its first clip again, not with one left over from the earlier pull.
        enemy.SetPosition(new(Start + 5, 0));
        Cast(boss);
        Steps(5);
        Assert.Equal(["Move"], pool.GetInChildren<ClipPlayer>()!.PlayingNames);
        AssertNoErrors();
    }

    [Fact]
    public void Blinks_end_in_a_rush_at_the_enemys_head()
    {
        var settings = new
        {
            count = 2,
            interval = 0.2f,
            row = 1,
            column = 1,
            relativePos = new Vector2(4, 1),
            endEventId = 1,
            flyUpwardDuration = 0.2f,
            flyUpwardDistance = 2,
            aimOffsetFrame = 8,
            aimDuration = 0.1f,
            rushOffsetFrame = 15,
            speed = 5,
        };
        var boss = Owner("Character50020Skill1", settings, Manual("lightningVfx", Effect(Bolt)), On(1, Shot()));
        // Gravity would spoil the heights measured below, and the wide camera bounds leave room
        // for the places the boss blinks to.
        boss.Entity.GetComponent<MovementComponent>()!.ConfigData.IsFallable = false;
        var bounds = Environment.Camera.Owner.GetOrAdd<CameraBounds>();
        (bounds.Left, bounds.Right) = (0, 100);
        var enemy = SpawnEnemy(Start - 2);
        var head = (Vector2)enemy.Position + enemy.SceneObject.Get<ColliderConfigData>()!.head!.offset;

        var skill = Cast(boss);
        Steps(8);
        AssertNear(boss.Position, Assert.Single(Bolts).Destination.Transform.Position);
        Steps(30);
        Vector2 top = boss.Position;
        // The blink puts him at height 1 and the upward flight adds 2. The position is kept as the
        // starting point of the rush that follows.
        Assert.Equal(3, top.Y, 0.05);
        Steps(20);
        // Both the path travelled since the top and the turn of the figure must point at the
        // enemy's head.
        AssertNear((head - top).Normalized, ((Vector2)boss.Position - top).Normalized);
        AssertNear((head - top).Normalized, Vector2.Right.TurnedBy(boss.SceneObject.Transform.Plane));
        Assert.Equal((2, 0), (Projectiles.Count, Bolts.Count));
        boss.InterruptSkill(skill);

        // An interruption in mid-rush must undo the tilt, leaving the figure level and turned to
        // the left.
        AssertNear(Vector2.Left, Vector2.Right.TurnedBy(boss.SceneObject.Transform.Plane));
        AssertNoErrors();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_beam_strikes_where_it_meets_the_ground_and_goes(bool isInterrupted)
    {
        var settings = new
        {
            joint = "Eye",
            jointRotation = "Eye",
            jointRotationAxis = "Custom",
            axis = new Vector3(1, -1),
            duration = 1,
            eventId = 1,
            count = 3,
        };
        var boss = Owner("Character50020Skill2", settings, Manual("lightningVfx", Effect(Bolt)), On(1, Shot()));
        // From 2 units up, a beam along (1, -1) meets the ground 2 units to the right. The shots
        // appear at that point too, but at their usual height of 1.
        SceneObject.Create("Eye", boss.SceneObject).Transform.Position = new(Start, 2);

        var skill = Cast(boss);
        Steps(40);
        AssertNear(new(Start + 2, 0), Assert.Single(Bolts).Destination.Transform.Position);
        Assert.Equal(3, Projectiles.Count);
        Assert.All(Projectiles, each => AssertNear(new(Start + 2, 1), each.Movement.Position));
        if (isInterrupted)
            boss.InterruptSkill(skill);
        else
            Steps(45);

        // The beam must be gone on either path, whether it was cut short or ran out its duration.
        Assert.Empty(Bolts);
        AssertNoErrors();
    }

    [Fact]
    public void A_limb_reaches_the_ground_at_the_enemy_and_lets_go()
    {
        var boss = Owner("Character50000Skill1", new { aimLogicDuration = 30 });
        var shoulder = SceneObject.Create("Shoulder", boss.SceneObject);
        var elbow = SceneObject.Create("Elbow", shoulder);
        var claw = SceneObject.Create("Claw", elbow);
        (shoulder.Transform.LocalPosition, elbow.Transform.LocalPosition, claw.Transform.LocalPosition) = (
            new(0, 3),
            new(3, 1),
            new(1, -3)
        );
        var solver = boss.SceneObject.Add(
            new ChainSolver { Enabled = false, Bones = [shoulder.Transform, elbow.Transform, claw.Transform] }
        );
        SpawnEnemy(Start + 3);

        Cast(boss);
        Steps(105);
        AssertNear(new(Start + 3, 0), claw.Transform.Position);
        Steps(50);

        // The solver was off before the cast and has to be off again afterwards, or it would go on
        // bending the limb.
        Assert.False(solver.Enabled);
        AssertNoErrors();
    }

    [Theory]
    [InlineData("LeftToRight", -3)]
    [InlineData("RightToLeft", 2)]
    public void A_row_rises_pack_by_pack_after_its_warnings(string risingMode, float firstPackAt)
    {
        var settings = new
        {
            packs = new[] { new { count = 3, gap = 1 } },
            rows = new[]
            {
                new
                {
                    count = 2,
                    gap = 2,
                    pool = "1",
                    risingMode,
                    risingInterval = 15,
                },
            },
            waves = new[] { new { pos = new Vector2(Start, 0), pool = "1" } },
            startupVfxPlayTimeOffset = 0.2f,
            startupVfxId = 1,
        };
        Cast(Owner("Character50000Skill4", settings, Manual("", Shot()), On(1, Effect(Bolt))));

        Steps(5);
        // The first pack's three warnings are out while nothing has risen yet.
        Assert.Equal((3, 0), (Bolts.Count, Projectiles.Count));
        Steps(15);
        // The packs begin 5 units apart, at -3 and 2, with members one unit apart. Rising from the
        // left shows -3, -2, -1 first, rising from the right 2, 3, 4; the other pack follows 15
        // frames later.
        Assert.Equal([firstPackAt, firstPackAt + 1, firstPackAt + 2], Offsets());
        Steps(30);

        Assert.Equal([-3, -2, -1, 2, 3, 4], Offsets());

        IEnumerable<float> Offsets() => Projectiles.Select(each => each.Movement.Position.X - Start).Order();
    }

    [Theory]
    [InlineData(45, "Stun")]
    [InlineData(90, "Move")]
    [InlineData(350, "Shackle")]
    public void A_relocation_decides_the_idle_of_a_guard_break(float angle, string idle)
    {
        var guardBreak = new SkillId("1100_Skill91_1");
        // The three settings name different clips, so the one that plays tells which was chosen:
        // an angle of 45 takes idleAnim9, 90 takes idleAnim12 and 350 takes idleAnim3.
        Define(
            guardBreak,
            Class(
                "Character50000SkillGuardBreak1_0",
                new
                {
                    idleAnim9 = "Stun",
                    idleAnim12 = "Move",
                    idleAnim3 = "Shackle",
                }
            )
        );
        var place = new
        {
            position = new Vector3(Start + 3, 0),
            angle,
            direction = "Left",
        };
        // The order "2" picks the second entry, so places are counted from one; the empty first
        // entry must be passed over.
        var boss = Owner("Character50000Skill7", new { positions = new object[] { new { }, place }, ordersToUse = "2" });

        // The relocation has to come first, since its angle decides what the guard break will put
        // in place of "Idle".
        Cast(boss);
        Cast(boss, guardBreak);
        boss.StopAnimation();
        boss.PlayAnimation("Idle");
        Steps(30);

        Assert.Equal((Start + 3, Direction.Left), (boss.Position.X, boss.FacingDirection));
        Assert.Contains(idle, boss.CurrentAnimationNames);
    }

    [Theory]
    [InlineData("Character50000Skill1")]
    [InlineData("Character50020Skill1")]
    [InlineData("Character60010Skill6")]
    public void Without_an_enemy_nothing_happens(string className)
    {
        var boss = Owner(className, null, Manual("lightning", Shot()));
        // One of the three classes drives a limb and needs a solver on the figure. The others get
        // it too, so that the setup is the same for all.
        boss.SceneObject.Add(new ChainSolver { Enabled = false, Bones = [boss.SceneObject.Transform, boss.SceneObject.Transform] });

        Cast(boss);
        Steps(60);

        Assert.Equal((Start, 0), (boss.Position.X, Projectiles.Count));
        AssertNoErrors();
    }

    /// <summary>
    /// The JSON is parsed inside the callback, so each build reads its own node tree, and a mistake
    /// in the text shows when the effect is built, not when it is registered.
    /// </summary>
    private static void DefineEffect(string path, string json) =>
        Templates.Register(path, name => Json.Read<EffectNode>(json)!.Build(name));

    /// <summary>
    /// The ten-second life outlasts the tests, so a bolt that has disappeared was put away by the
    /// skill and did not simply expire.
    /// </summary>
    private static VfxAction Effect(string path, VfxAction.Attachment? attachment = null) =>
        new()
        {
            timeToLiveInSeconds = 10,
            baseVfx = new VfxAction.SpawnTemplateVfx
            {
                vfxPath = path,
                attachment = attachment ?? new VfxAction.RelativePositionAttachment(),
            },
        };

    /// <summary>The surfaces of a footman stand in for the figure's copies of the weapons.</summary>
    private Character WithChains(Character boss)
    {
        DefineEffect(
            "Test/Flail",
            """{ "children": [{ "name": "Handle" }, { "name": "Spike" }, { "name": "Chain", "chain": {}, "rope": { "start": "Handle", "end": "Spike", "length": 0.6 } }] }"""
        );
        boss.SceneObject.Add(
            new PhysicsSpikedChainAttachment
            {
                leftChainStartJoint = "Wrist_L",
                rightChainStartJoint = "Wrist_R",
                leftWeaponTemplate = "Test/Flail",
                rightWeaponTemplate = "Test/Flail",
                leftWeaponRendererFromRig = "body",
                rightWeaponRendererFromRig = "weapon",
                leftSpikeBallJoint = "Shield",
                rightSpikeBallJoint = "Weapon",
            }
        );
        // The attachment needs these steps to hang its flails on the boss; callers count the
        // handles right afterwards.
        Steps(2);
        return boss;
    }
}
