/*
 * Runs modifiers on a victim and an attacker and checks their effect on health, stats, body,
 * visual effects and sound. The tests add configurations through Add, which returns the running
 * modifier, then strike with Hit and let time pass with Run in seconds or Steps in single steps.
 * The victim has 1000 maximum health, and the expected numbers are worked out from that. Many
 * values depend on the order of the Add calls, because a later modifier can replace, rescale or
 * build on an earlier one.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

public class BuffTests : ModifierRun
{
    [Theory]
    [InlineData(0.2f, 200, 800)]
    [InlineData(0.4f, 0, 700)]
    public void A_shield_absorbs_damage_and_takes_back_only_what_is_left(float hitShare, int shieldLeft, int healthAfter)
    {
        Health.Health = 800;
        var shield = (HpShieldModifier)Add(new HpShieldModifierConfig { duration = 1 });
        // The default shield adds 500 to both current and maximum health.
        Assert.Equal((1300, 1500), (Health.Health, Health.MaxHealth));

        // The share applies to the raised maximum of 1500. A hit of 0.2 costs 300 and leaves 200
        // of the shield; one of 0.4 costs 600, which uses up the shield and takes 100 of real
        // health.
        Hit(hitShare);
        Assert.Equal(shieldLeft, shield.ShowCurrentHpOfShield());
        Assert.Equal(shieldLeft > 0, Victim.GetListModifiers().Contains(shield));

        // On expiry only the rest of the shield is taken back: 1000 - 200 = 800 in the first case,
        // and nothing from the 700 in the second.
        Run(1);
        Assert.Equal((healthAfter, 1000), (Health.Health, Health.MaxHealth));
    }

    [Fact]
    public void A_lethal_hit_through_a_shield_kills_once()
    {
        var deaths = 0;
        Damage.EntityDeathEventHandler_Early += (_, _) => deaths++;
        Add(new HpShieldModifierConfig());

        Hit(1);
        // Gives a second death the chance to show up, and the removal of the shield the chance to
        // push health below zero.
        Steps(2);

        Assert.Equal((0, 1), (Health.Health, deaths));
    }

    [Fact]
    public void A_replaced_life_steal_resumes_unless_the_host_is_cleared()
    {
        var health = Of<HealthComponent>(Attacker);
        health.SetHealthTo(1000);
        health.Health = 100;
        Add(new LifeStealModifierConfig { percent = 0.1f }, Attacker);
        Add(
            new LifeStealModifierConfig
            {
                percent = 12.7f,
                specific = true,
                duration = 0.2f,
            },
            Attacker
        );

        Hit(0.057f);
        Assert.Equal(112, health.Health);
        Run(0.2f);
        // The replacement has run out and the first modifier works again: the hit deals 57, and a
        // tenth of that, 5.7, heals 5.
        Hit(0.057f);
        Assert.Equal(117, health.Health);

        Add(new LifeStealModifierConfig(), Attacker);
        // Clearing the host must drop the suspended modifier as well, instead of letting it
        // resume.
        Attacker.InterruptOngoingModifiers();
        Assert.Empty(Attacker.GetListModifiers());
    }

    /// <summary>
    /// One tick heals 0.25 * 1000 + 2 = 252, and ticks at 0, 0.5 and 1 second fit into 1.2 seconds.
    /// With isTotal the 250 is split over the three ticks, 83.33 each, and with the 2 added and
    /// rounding up that makes 86. An interval of 0 heals just once.
    /// </summary>
    [Theory]
    [InlineData(0.5f, false, 3 * 252)]
    [InlineData(0.5f, true, 3 * 86)]
    [InlineData(0, true, 252)]
    public void Healing_ticks_at_once_and_then_per_interval(float interval, bool isTotal, int healed)
    {
        Health.Health = 1;

        Add(
            new HealingModifierConfig
            {
                duration = 1.2f,
                interval = interval,
                percent = 0.25f,
                addition = 2,
                isTotal = isTotal,
            }
        );
        Run(1.5f);

        Assert.Equal(1 + healed, Health.Health);
    }

    [Fact]
    public void Nothing_heals_the_dead()
    {
        var deaths = 0;
        Damage.EntityDeathEventHandler_Early += (_, _) => deaths++;
        Add(
            new HealingModifierConfig
            {
                duration = 5,
                interval = 0.1f,
                percent = 0.1f,
            }
        );
        // A second source of healing, so that the hit reported after the death would bring health
        // back if the dead could steal life.
        Add(new LifeStealModifierConfig { percent = 1 });

        Hit(1);
        Run(1);
        Victim.OnOtherSkillHitTarget(Skill, Attacker, damage: 1000); // a shot that lands after his death
        Hit(1);
        Run(1);

        Assert.Equal((0, 1), (Health.Health, deaths));
    }

    [Fact]
    public void Damage_over_time_ticks_with_its_power_scale_and_sets_off_no_shock()
    {
        Add(new ShockModifierConfig());
        Add(
                new DamageOverTimeModifierConfig
                {
                    duration = 1.2f,
                    interval = 0.5f,
                    damageScale = 0.01f,
                    isHpPercent = true,
                    isBasedOnMaxHP = true,
                }
            )
            .SetPowerScaleFromEquipmentSkill(2);
        // Unlike healing, this does not tick at the start: two ticks, at 0.5 and 1 second, each
        // take 0.01 * 1000 * 2 = 20. A shock set off by them would push health below 960.
        Run(1.5f);
        Assert.Equal(960, Health.Health);

        var hits = 0;
        Damage.EntityBeHitSingleEventHandler += (_, _) => hits++;
        Hit(0.01f);
        Steps(2);
        // The direct hit and the shock that it sets off.
        Assert.Equal(2, hits);
    }

    [Fact]
    public void Bleeding_counts_sideways_movement_past_its_threshold()
    {
        Add(
            new BleedModifierConfig
            {
                duration = 9,
                percent = 0.02f,
                maxDistance = 3,
                vfxTemplatePath = "Effect/Effect Common/Bleed",
            }
        );

        // Moves are applied one by one, with one step after each. Upward movement does not count,
        // 2.9 stays under the limit of 3, and the way back adds to it instead of cancelling it,
        // which costs 20. The next step costs another 20 without a move, the last one nothing.
        int[] health = [.. new Vector2[] { new(0, 3), new(2.9f, 0), new(-2.5f, 0), default, default }.Select(HealthAfter)];

        Assert.Equal([1000, 1000, 980, 960, 960], health);
        Assert.Empty(Errors);

        int HealthAfter(Vector2 move)
        {
            Victim.DisplaceBy(move);
            Steps(1);
            return Health.Health;
        }
    }

    [Theory]
    [InlineData(false, 0.2f)]
    [InlineData(true, 0.3f)]
    public void Stat_changes_rescale_and_stack_only_when_the_running_one_allows_it(bool stack, float expected)
    {
        StatsModifierConfig Bonus() =>
            new()
            {
                duration = 1,
                statsType = "AtkScale",
                statsModifierOperator = "Addition",
                statsModifierValue = 0.1f,
                stack = stack,
            };
        // The second bonus is scaled to 0.2. Without stacking it stands in for the first, giving
        // 0.2; with stacking both count, giving 0.3.
        Add(Bonus());

        ((PowerScalable)Add(Bonus())).SetPowerScale(2);

        Assert.Equal(expected, StatOf(StatsType.AtkScale).BakedFloatValue, 0.0001f);
    }

    [Fact]
    public void A_pinned_weight_adds_only_the_difference()
    {
        StatOf(StatsType.KnockbackWeight).SetBaseFloatValue(120);
        Add(
            new SuperArmorModifierConfig
            {
                duration = 9,
                weightIncrement = 1,
                isDependentOnParentSkill = true,
            }
        );
        Add(new KnockbackWeightModifierConfig { duration = 9, weight = "Heavy" });
        // Heavy stands for 200, so it adds 80 to the base of 120, and the super armor adds its own
        // 100 on top.
        Assert.Equal(300, StatOf(StatsType.KnockbackWeight).BakedFloatValue);

        // Ends the super armor, which depends on this skill, and leaves the pinned 200.
        Attacker.InterruptSkill(Skill);
        Steps(1);

        Assert.Equal(200, StatOf(StatsType.KnockbackWeight).BakedFloatValue);
    }

    [Fact]
    public void Aether_comes_from_hits_and_periods_and_healing_charges_stay()
    {
        var potion = new NonRecoverableChargeResource(1);
        Attacker.AddSkillCastingRequirement(new(1100, SkillCategory.Healing, 1, 1), new([potion], []));
        Add(new HealingChargeModifierConfig { value = 2, duration = 0.1f }, Attacker);
        Add(new MaxAetherModifierConfig());
        Add(new AetherRecoveryModifierConfig { duration = 0.5f, period = 0.2f });
        ((PowerScalable)Add(new AetherOnDamagedModifierConfig { duration = 1, aether = 3 })).SetPowerScale(1.5f);

        Hit(0.01f);
        Run(1);

        // Two recovery periods fit into 0.5 seconds and give 5 each; the hit gives 3 * 1.5 = 4.5,
        // counted as 4.
        Assert.Equal(2 * 5 + 4, Of<AetherComponent>(Victim).ShowValue());
        // The charges outlive the modifier, which ended after 0.1 seconds: 1 + 2 = 3.
        Assert.Equal(3, potion.GetCurrentCharge());
    }

    [Fact]
    public void A_scaled_body_keeps_its_size_when_it_turns_and_its_facing_when_restored()
    {
        var body = Victim.SceneObject.Transform;
        Add(new ScaleModifierConfig { duration = 9, scaleValue = new(2, 2, 1) });
        // The sign of M11 is the facing and its size the scale, so -2 is a doubled body that looks
        // left.
        Assert.Equal(-2, body.Plane.M11, 0.001f);

        Victim.SetFacingDirectionToRight();
        Assert.Equal(2, body.Plane.M11, 0.001f);

        Victim.InterruptOngoingModifiers();
        // Restoring must bring back the size alone; putting back the whole old scale would turn
        // the victim left again.
        Assert.Equal(1, body.Plane.M11, 0.001f);
    }

    [Fact]
    public void A_hit_box_keeps_its_shape_until_the_first_one_is_due()
    {
        var box = Victim.SceneObject.Get<BoxCollider>()!;
        var size = box.Size;
        // The boxes are listed out of order on purpose of the check: frame 6 has to apply before
        // frame 15. Frames run at 30 per second, so they are due after 0.2 and 0.5 seconds.
        Add(
            new HitboxTransformModifierConfig
            {
                durationInSeconds = 1,
                hitboxes =
                [
                    new() { frame = 15, size = default },
                    new()
                    {
                        frame = 6,
                        pivotRelativePosition = new(-1, 0),
                        size = new(2, 3),
                    },
                ],
            }
        );

        Assert.Equal(0.2f, RunUntil(() => box.Size != size), 0.02f);
        // The position names the lower left corner, so the centre is -1 + 2 / 2 = 0 across and 3 /
        // 2 = 1.5 up.
        Assert.Equal(new(0, 1.5f), box.Center);
        // A box of zero size switches the collider off.
        Assert.Equal(0.3f, RunUntil(() => !box.Enabled), 0.02f);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_aiming_limb_reaches_for_the_enemy_within_its_angles(bool clampAngle)
    {
        var elbow = SceneObject.Create("elbow", Attacker.SceneObject);
        var hand = SceneObject.Create("hand", elbow);
        (elbow.Transform.LocalPosition, hand.Transform.LocalPosition) = (new(0, 3), new(0.1f, -0.1f));
        var solver = Attacker.SceneObject.Add(new ChainSolver { Enabled = false, Bones = [elbow.Transform, hand.Transform] });

        Add(new IkModifierConfig { clampAngle = clampAngle, from = -20 }, Attacker);
        Run(1.2f);

        // With clamping the aim stops at the from angle, 20 degrees below the horizontal; without
        // it the goal lands on the victim.
        if (clampAngle)
            Assert.Equal(-20, Vector2.SignedAngle(Vector2.Right, solver.Goal - hand.Transform.Position), 2f);
        else
            Assert.InRange(Vector2.Distance(solver.Goal, Victim.Position), 0, 0.01f);
        // Together with the 1.2 seconds already run, the default duration comes to 2 seconds.
        Assert.Equal(0.8f, RunUntil(() => !solver.Enabled), 0.04f);
    }

    [Fact]
    public void Effects_start_on_their_frames_and_a_startup_effect_is_skipped_on_renewal()
    {
        const string startup = "Effect/Effect Common/Heal",
            loop = "Effect/Effect Common/Poison";
        // Only this template gets the tag, and it is the one that a renewal does not start again.
        Templates.Find(startup)!.Add(new VfxTag());
        var config = new ImmuneModifierConfig
        {
            duration = 9,
            vfx =
            [
                new()
                {
                    ttl = 1,
                    vfx = new VfxAction.SpawnTemplateVfx { vfxPath = startup },
                },
                new()
                {
                    ttl = 9,
                    frame = 6,
                    vfx = new VfxAction.SpawnTemplateVfx { vfxPath = loop },
                },
            ],
        };
        // Finished effects stay in the pool as inactive children, so only active ones are listed.
        string Shown() =>
            string.Join(' ', SimplePoolVfx.Instance.Owner.Children.Where(effect => effect.Active).Select(effect => effect.Name));

        Add(config);
        Assert.Equal("Heal", Shown());
        Run(0.25f);
        Assert.Equal("Heal Poison", Shown());
        Add(config);
        // Renewal removes the loop, which is due again six frames later. The name appears once, so
        // this is still the first Heal.
        Assert.Equal("Heal", Shown());
        Run(0.25f);
        Victim.InterruptOngoingModifiers();
        // The first Heal started 0.5 seconds ago and lives for 1. One restarted by the renewal
        // would last 0.75 seconds from here.
        Assert.Equal(0.5f, RunUntil(() => Shown() == ""), 0.05f);
    }

    [Fact]
    public void An_immune_target_shows_the_fallback_effect_and_takes_no_damage()
    {
        Add(new ImmuneModifierConfig { duration = 9 });

        Hit(0.5f);

        // The blocked hit alone must spawn this effect, since the configuration names none.
        var effect = Assert.Single(SimplePoolVfx.Instance.Owner.Children);
        Assert.Equal(1000, Health.Health);
        Assert.Equal(0.6f, RunUntil(() => !effect.Active), 0.02f);
    }

    [Fact]
    public void A_hit_sound_uses_the_last_matching_override_and_plays_once_per_interval()
    {
        var player = new SfxPlayer(Damage);
        AudioAndCharacterId For(string id, string sound) =>
            new() { charId = id, audioClips = [new() { audioPath = $"Audio/Battle/{sound}" }] };
        // Two entries match the footman and the later one, Chant, wins; the entry for 1_1 must be
        // passed over.
        var config = new SfxModifierConfig { interval = 1, overrides = [For(Footman, "Horn"), For(Footman, "Chant"), For("1_1", "Rune")] };

        // The second request comes 0.5 seconds after the first, inside the interval of 1, and must
        // stay silent.
        foreach (var secondsLater in new[] { 2, 0.5f })
        {
            Add(config);
            player.Process(secondsLater);
            Steps(5);
        }

        Assert.Contains("Chant", Assert.Single(Sounds.Playing).Clip!.Name);
    }

    [Fact]
    public void A_hit_sound_takes_turns_between_its_recordings()
    {
        var player = new SfxPlayer(Damage);
        var config = new SfxModifierConfig { interval = 0, audioClips = [new() { audioPath = "Audio/Battle/LandHeavy1" }] };
        var heard = new HashSet<string>();

        for (var i = 0; i < 40; i++)
        {
            Add(config);
            player.Process(0.1f);
            heard.UnionWith(Sounds.Playing.Select(source => source.Clip!.Name));
            Steps(5);
        }

        // One path leads to several recordings. Chance may leave one unheard in 40 plays, so four
        // different names are enough.
        Assert.InRange(heard.Count, 4, 5);
    }

    [Fact]
    public void Every_configuration_survives_writing_and_reading_under_its_data_name()
    {
        // Walks the whole enum, so a new value is tested without a change here and needs support
        // in both factories.
        foreach (var type in Enum.GetValues<Vitrail.Battle.ModifierConfigs.ModifierType>())
        {
            var config = ModifierConfigFactory.Create(type);
            var text = Json.Write(config);
            // The name written to the data differs from the namespace of the class, so moving the
            // class must not alter it.
            Assert.Contains($"Combat.Skills.ModifierConfigs.Modifiers.{config.GetType().Name}", text);
            Assert.Equal((int)type, (int)ModifierInfoFactory.CreateFrom(null, Json.Read<BaseModifierConfig>(text)!).ShowType());
        }
    }
}
