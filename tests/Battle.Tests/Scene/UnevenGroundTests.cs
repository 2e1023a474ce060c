/*
 * Checks that fighters cope with ground of varying height. Two tests replace the spawner of one
 * street with a built config that brings one kind of foe per wave, and use ShowOnly to kill
 * everything else until the wanted kind appears. The third lets a bot fight an ordinary node and
 * records how deep anyone sinks. Ground heights come from the collider of the running battle, so
 * HeightAt works only after Battle.Enter.
 */
using Vitrail.Bot;
using Vitrail.Configuration;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Fights on stairs and slopes.</summary>
public sealed class UnevenGroundTests : BattleSceneRun
{
    /// <summary>
    /// The node 4_2_Normal is entered wherever this path is replaced, and the two have to stay in
    /// step.
    /// </summary>
    private const string Street = "Maps/Map4/Spawner/Node2";

    /// <summary>Below and above the first stairs of that street.</summary>
    private const float Below = 2.5f,
        Above = 14;

    private MapColliderBoundariesConfig Map => Battle.Driver.mapCollider;

    [Theory]
    [InlineData(Below, Above)]
    [InlineData(Above, Below)]
    public void Every_foe_of_the_adventure_hurts_a_hero_on_another_level_or_comes_to_him(float heroX, float foeX)
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        var kinds = Kinds();
        Templates.Register(Street, _ => OneAfterTheOther(kinds, heroX, foeX));
        Battle.Enter(new("4_2_Normal"));
        // Guards the premise: on nearly level ground each foe would meet the 0.3 condition below
        // without moving.
        Assert.True(MathF.Abs(HeightAt(Above) - HeightAt(Below)) > 0.5f);
        var health = Battle.Hero.GetComponent<HealthComponent>()!;

        foreach (var kind in kinds)
        {
            Entity? foe = null;
            // Asked again on every step, since the foes of earlier kinds must die before the wave
            // of this kind can come.
            Battle.StepUntil(() => (foe = ShowOnly(kind)) != null);
            health.SetHealthTo(1_000_000);
            // Read back after setting, so the comparison holds whatever value the component really
            // keeps.
            var full = health.Health;
            try
            {
                Battle.StepUntil(() =>
                {
                    ExpectAboveGround(foe!, kind);
                    // Either is enough: the hero has lost health, or the foe stands within 0.3 of
                    // the height at which the hero was placed.
                    return health.Health < full || MathF.Abs(HeightAt(XOf(foe!)) - HeightAt(heroX)) < 0.3f;
                });
            }
            catch (TimeoutException)
            {
                // Turns a bare timeout into a failure that names the foe and where it stopped.
                Assert.Fail($"{kind} came only to {XOf(foe!)}");
            }
        }
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_flying_foe_appears_as_high_above_stairs_as_above_level_ground()
    {
        const float height = 2;
        const string bat = "4007_1";
        Templates.Register(Street, _ => OneAfterTheOther([bat], Below, Above, height));
        Battle.Enter(new("4_2_Normal"));

        Entity? foe = null;
        Battle.StepUntil(() => (foe = ShowOnly(bat)) != null);
        var place = foe!.GetComponent<MovementComponent>()!.Position;
        Assert.Equal(HeightAt(Above) + height, place.Y, 0.1f);
    }

    /// <summary>With all that heroes, companions and foes do to themselves and to each other.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Nobody_sinks_into_stairs_during_a_fight(int heroGroup)
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        Battle.Enter(new("4_8_Normal"), BattleLauncher.CreateEquippedHero(heroGroup));
        using var bot = new BattleBot(Battle.Driver, BotKind.Careful);
        var deepest = (Depth: 0f, Who: "", Place: Vector2.Zero, Seconds: 0f);
        while (!bot.IsDone && bot.Seconds < 60)
        {
            // Refilled before every step so that the hero outlasts the fight.
            Battle.Hero.GetComponent<HealthComponent>()!.SetHealthTo(1_000_000);
            bot.Play();
            Battle.Step();
            foreach (var fighter in Battle.Monsters.Append(Battle.Hero))
            {
                var place = fighter.GetComponent<MovementComponent>()!.Position;
                // Positive below the ground: with ground at 3 and a fighter at 2.9 the depth is
                // 0.1, more than the 0.05 allowed at the end.
                var depth = HeightAt(place.X) - place.Y;
                if (depth > deepest.Depth)
                    deepest = (depth, fighter.GetComponent<SkillComponent>()!.CharacterId.StringValue, place, bot.Seconds);
            }
        }
        // A bot that got stuck would have tested little of the ground, so that counts as a failure
        // too.
        Assert.False(bot.IsStuck);
        Assert.True(deepest.Depth < 0.05f, $"{deepest}");
    }

    /// <summary>Kills all others, also those that come out of a dead one.</summary>
    private Entity? ShowOnly(string kind)
    {
        // The lookup is a finished copy, so killing does not disturb the loop. A missing key gives
        // an empty group, hence null when the kind is not there.
        var isKind = Battle.Monsters.ToLookup(monster => monster.GetComponent<SkillComponent>()!.CharacterId.StringValue == kind);
        foreach (var other in isKind[false])
            Battle.Kill(other);
        return isKind[true].FirstOrDefault();
    }

    private static SceneObject OneAfterTheOther(IEnumerable<string> kinds, float heroX, float foeX, float foeHeight = 0)
    {
        // One wave for each kind, in the given order and within a single stage.
        var waves = kinds.Select(kind => new DungeonSpawnConfig.Wave
        {
            challenges =
            [
                new()
                {
                    trigger = new DungeonSpawnConfig.TimeTrigger(),
                    spawn = new() { monsterId = kind, relativePosition = new(foeX, foeHeight) },
                },
            ],
        });
        var config = new DungeonSpawnConfig.Config { heroPosition = new(heroX, 0), stages = [new() { waves = [.. waves] }] };
        return new("Spawner", new DungeonSpawnConfig { config = [Json.Write(config)] });
    }

    /// <summary>All but hazards and bosses, which get level ground.</summary>
    private List<string> Kinds()
    {
        var tables = Battle.Get<ConfigManager>();
        var creatures = tables.GetConfig<HeroAndMonsterConfig>();
        // The sorted result is a finished list, so the waves and the loop over the kinds go
        // through the same sequence.
        return
        [
            .. tables
                .GetConfig<DungeonConfig>()
                .GetAllNodes()
                .Where(node => node.mapId.IsAdventure())
                .Select(node => $"Maps/Map{node.mapId}/Spawner/{node.spawner}")
                .Distinct()
                .Where(path => path != Street)
                .SelectMany(path =>
                {
                    var spawner = Templates.Find(path)!.Get<DungeonSpawnConfig>()!;
                    spawner.Deserialize();
                    return spawner.configObject.ListAllMonsterId();
                })
                .Distinct()
                .Where(id => creatures.FindBasicStats(new(id), out var stats) && stats.ShowRole() == EntityRole.Mob)
                .Order(),
        ];
    }

    private float HeightAt(float x) => Map.ClampPositionToGround(new(x, 0)).Y;

    private void ExpectAboveGround(Entity foe, string kind)
    {
        // A foe without a movement component has no position to check and passes.
        if (foe.GetComponent<MovementComponent>() is not { } movement)
            return;
        var place = movement.Position;
        Assert.True(place.Y > HeightAt(place.X) - 0.05f, $"{kind} stands in the ground at {place}");
    }
}
