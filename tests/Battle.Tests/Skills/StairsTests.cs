/*
 * Compares the reach of attacks on level ground with their reach on rising and falling stairs, and
 * checks that combos keep to the ground and that walls end shots. The reach tests hand
 * ExpectEqualReach a probe that sets up a fresh bout at a given x, plays it and reports a hit.
 * Whatever hits on the level must then hit at both stairs; a miss on the level demands nothing.
 * All probes of a test share one Sparring, so each has to call SetUp before it plays.
 */
using Vitrail.Showroom;
using Vitrail.Tables;

namespace Vitrail.Game.Tests;

/// <summary>What hits on level ground also hits up and down a flight of stairs.</summary>
public sealed class StairsTests : IDisposable
{
    private const string Street = "Maps/Map4/Terrain/PottersRow";

    /// <summary>In that street, left of its second stairs, which rise by 0.75, and left of its third, which fall by as much.</summary>
    private const float Level = 25.5f,
        Rising = 22.9f,
        Falling = 35.1f,
        StairsWidth = 1.9f,
        RightWall = 64;

    private readonly Sparring sparring = new();

    public void Dispose() => sparring.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Each_weapon_skill(int hero)
    {
        // Three styles with four skills each make 12 skills, and two distances make 24 tries on
        // level ground. The style travels as the level of the skill id, from which the setup below
        // reads it back.
        var skills =
            from style in Enumerable.Range(1, 3)
            from number in Enumerable.Range(1, 4)
            select new SkillId(hero, SkillCategory.Skill, number, style);
        ExpectEqualReach(
            skills,
            distances: [2.5f, 4.5f],
            (skill, distance, x) =>
            {
                var setup = new SparringSetup(new(hero, 1), new("1100_1")) { Style = skill.Level, Granted = skill };
                sparring.SetUp(setup with { Place = Street, X = x, Distance = distance });
                sparring.Play($"{skill} wait*50");
                return sparring.Hits.Count > 0;
            }
        );
    }

    [Fact]
    public void Each_attack_of_a_foe()
    {
        var attacks =
            from foe in MonsterCatalog.Enemies
            from skill in MoveList.Of(foe.Group).Skills
            where skill.Id.Category is SkillCategory.Skill or SkillCategory.Swap or SkillCategory.NormalAttack
            select skill.Id;
        // The roles are swapped here: the sparring's Victim attacks, and the health of its Caster,
        // the hero, tells whether the blow landed.
        ExpectEqualReach(
            attacks,
            distances: [1.9f, 4, 6.5f],
            (attack, distance, x) =>
            {
                // The foe stands on the right. Seen from there, the stairs that rise for the hero fall.
                var foeX = x == Level ? x + distance : x + StairsWidth;
                sparring.SetUp(
                    new(new("1_1"), new(attack.GroupId, 1))
                    {
                        Place = Street,
                        X = foeX - distance,
                        Distance = distance,
                    }
                );
                var health = sparring.Caster.Entity.GetComponent<HealthComponent>()!;
                sparring.Victim.CastSkill(attack, SkillCastingSource.FromUserInput());
                sparring.Play("wait*85");
                return !health.IsFullHealth;
            }
        );
    }

    [Theory]
    [InlineData(1, 12)]
    [InlineData(2, 12)]
    [InlineData(3, 12)]
    [InlineData(1, 1.5f)]
    [InlineData(2, 1.5f)]
    [InlineData(3, 1.5f)]
    public void A_combo_goes_down_the_stairs_on_its_feet(int style, float distance)
    {
        sparring.SetUp(
            new(new("1_1"), new("1102_1"))
            {
                Place = Street,
                X = Falling,
                Distance = distance,
                Style = style,
            }
        );
        var start = sparring.Caster.Position;
        var heights = new List<float>();
        sparring.Play("mash*100", () => heights.Add(HeightAboveGround(sparring.Caster)));

        // Without a real descent the check of the heights would prove nothing, as a hero who stays
        // on level ground passes it too.
        Assert.True(sparring.Caster.Position.Y < start.Y - 0.1f, $"{sparring.Caster.Position}");
        Assert.All(heights, height => Assert.InRange(height, 0, 0.06f));
    }

    [Theory]
    [InlineData(Level, true)]
    [InlineData(RightWall - 1.5f, false)]
    public void A_wall_ends_a_shot(float x, bool isFlying)
    {
        // A negative distance puts the foe on the left, away from the right wall. The second case
        // starts at 62.5, only 1.5 short of that wall.
        sparring.SetUp(
            new(new("1_1"), new("1100_1"))
            {
                Place = Street,
                X = x,
                Distance = -8,
            }
        );
        sparring.Play("1_Skill1_1 wait*12");
        Assert.Equal(isFlying, IsShotFlying());
    }

    private static void ExpectEqualReach(IEnumerable<SkillId> skills, float[] distances, Func<SkillId, float, float, bool> hits)
    {
        // The list is built at once because every probe replays a bout. A lazy query would run
        // them all again for each assertion.
        var reaching = (
            from skill in skills
            from distance in distances
            where hits(skill, distance, Level)
            select (skill, distance)
        ).ToList();
        // If nothing hit on level ground, the check below would pass without testing anything.
        Assert.NotEmpty(reaching);
        Assert.All(
            reaching,
            row => Assert.Equal((true, true), (hits(row.skill, row.distance, Rising), hits(row.skill, row.distance, Falling)))
        );
    }

    /// <summary>
    /// The ground height comes from clamping the character's own position to the map, so the result
    /// follows the stairs and is 0 for feet on the ground.
    /// </summary>
    private static float HeightAboveGround(DefaultSkillCharacter character)
    {
        var movement = character.Entity.GetComponent<MovementComponent>()!;
        return character.Position.Y - movement.ConfigData.mapColliderBoundariesConfig.ClampPositionToGround(character.Position).Y;
    }

    /// <summary>
    /// A projectile that is marked as destroyed but still listed among the active entities does not
    /// count as flying.
    /// </summary>
    private bool IsShotFlying() =>
        sparring.Sandbox.World.EntityWorld.EntityManager.ActiveEntities.Any(entity =>
            entity?.GetComponent<ProjectileComponent>() is { IsDestroyed: false, BaseProjectile: CastProjectileAction.RangerProjectile }
        );
}
