/*
 * Covers the character tables: level stats, skills, starting kits and level-up rewards. Most tests
 * load one table from JSON, while the skill test loads heroes and monsters separately and joins
 * them in a HeroAndMonsterConfig, which asks both. The asserted values fix what callers rely on
 * when a row is missing, since some lookups answer with a fallback and others throw.
 */
namespace Vitrail.Game.Tests;

public class CharacterConfigTests : ConfigTest
{
    [Fact]
    public void Heroes_grow_by_their_own_levels()
    {
        var heroes = Load<HeroConfig>(
            """
            {
              "levelBasedStat_3_1": {
                "3_1_1": { "level": 1, "atk": 10, "maxStamina": 60 },
                "3_1_2": { "level": 2, "atk": 12, "maxStamina": 62, "expToNextLevel": 40, "rewardStamina": 20 }
              }
            }
            """
        );

        var zoriv = new CharacterId(3, 1);
        // The experience for leaving level 1 is stored in the row of level 2, so asking for level
        // 1 gives 40. Stamina and its reward are read from the row of the level itself.
        Assert.Equal(
            (2, 40, 62, 20),
            (
                heroes.FindMaxLevel(zoriv, out _),
                heroes.FindExpRequired(zoriv, 1, out _),
                heroes.FindMaxStamina(zoriv, 2, out _),
                heroes.FindRewardStamina(zoriv, 2, out _)
            )
        );
        Assert.True(heroes.FindLevelBasedStats(zoriv, 2, out var row) && row.atk == 12);
        // Level 2 is the highest, so there is no next row to hold a requirement, and the lookup
        // throws although the hero is known.
        Assert.Throws<KeyNotFoundException>(() => heroes.FindExpRequired(zoriv, 2, out _));

        var unknown = new CharacterId(7, 1);
        // A hero without a level table gets fallbacks instead of an exception: -1 for the top
        // level and the experience, 30 stamina and no reward. The flag of FindMaxLevel tells them
        // from real values.
        Assert.Equal(
            (-1, -1, 30, 0),
            (
                heroes.FindMaxLevel(unknown, out var found),
                heroes.FindExpRequired(unknown, 1, out _),
                heroes.FindMaxStamina(unknown, 1, out _),
                heroes.FindRewardStamina(unknown, 1, out _)
            )
        );
        Assert.False(found);
    }

    [Fact]
    public void Heroes_shadow_monsters_of_the_same_group_and_skills_are_sorted()
    {
        var heroes = Load<HeroConfig>(
            """
            { "skills": {
                "a": { "groupId": 3, "level": 2, "name": "NormalAttack1", "playStyle": 2 }, "b": { "groupId": 3, "level": 1, "name": "NormalAttack12", "instant": true },
                "c": { "groupId": 3, "level": 1, "name": "NormalAttack2" }, "d": { "groupId": 3, "level": 1, "name": "AirAttack9" } } }
            """
        );
        var monsters = Load<MonsterConfig>(
            """
            { "skills": { "x": { "groupId": 3, "level": 1, "name": "Die1" }, "y": { "groupId": 9, "level": 1, "name": "Die1" } },
              "levelBasedStat_Pvp_Normal": { "9_1_1": { "hp": 5 } } }
            """
        );
        var all = new HeroAndMonsterConfig(heroes, monsters);

        var sorted = all.ListAllSortedSkillStatsOf(new(3, 2));
        // Level sorts first, then category, then the number as a number: 2 comes before 12, and
        // NormalAttack1 is last because its level is 2. The monsters' Die1 of group 3 is absent,
        // since a hero group hides the monster group of the same number.
        Assert.Equal(
            ["3_AirAttack9_1", "3_NormalAttack2_1", "3_NormalAttack12_1", "3_NormalAttack1_2"],
            sorted.Select(skill => skill.SkillId.StringValue)
        );
        // The sorted list is kept and handed out again as the same object, so a change by one
        // caller would be seen by the next.
        Assert.Same(sorted, all.ListAllSortedSkillStatsOf(new(3, 2)));
        Assert.Equal("9_Die1_1", all.ListAllSkillOf(new(9, 1)).Single().SkillId.StringValue);
        Assert.True(heroes.FindSkillStats(new(3, 1), SkillCategory.NormalAttack, 1, 2, out _));
        Assert.Equal("3_NormalAttack12_1", heroes.ListAllInstantSkills(new(3, 1)).Single().StringValue);

        // Monster stats are chosen by mode and difficulty first, then by the key 9_1_1, made of
        // group 9, sub id 1 and level 1. No table exists for Hard, and the error names that pair.
        Assert.Equal(5, all.FindLevelBasedStats(DungeonMode.PvpMode, Difficulty.Normal, new(9, 1), 1).hp);
        Assert.Contains(
            "PvpMode Hard",
            Assert.Throws<KeyNotFoundException>(() => all.FindLevelBasedStats(DungeonMode.PvpMode, Difficulty.Hard, new(9, 1), 1)).Message
        );
        // Level stats alone do not give a character basic stats; those have rows of their own.
        Assert.False(all.FindBasicStats(new(9, 1), out _));
    }

    /// <summary>
    /// The four names fail for different reasons: no number, the number in front, the category
    /// Undefined, and a word that is no category.
    /// </summary>
    [Theory]
    [InlineData("NormalAttack")]
    [InlineData("1NormalAttack")]
    [InlineData("Undefined1")]
    [InlineData("Bite1")]
    public void A_skill_needs_a_category_and_a_number(string name) =>
        Assert.ThrowsAny<Exception>(() => new HeroConfig.SkillStats { name = name }.Prepare());

    [Fact]
    public void The_first_kit_of_a_hero_counts()
    {
        var config = Load<CharacterInitConfig>(
            """
            { "config": { "a": { "groupId": 2, "soul": 5, "weapon": 11, "wing": -1, "equipments": ["12_3"] }, "b": { "groupId": 2, "soul": 9 } } }
            """
        );

        var kit = config.GetCharacterInitInfo(2)!;
        // Both rows are for group 2 and the first one wins, so soul is 5 and not 9. The -1 given
        // for the wing is passed through unchanged.
        Assert.Equal((5, 11, -1), (kit.Soul, kit.GetRandomEquipmentId(EquipmentType.Weapon), kit.GetRandomEquipmentId(EquipmentType.Wing)));
        // An entry such as "12_3" is split into equipment id 12 and enhance level 3.
        Assert.Equal(
            (12, 3),
            (kit.GetRandomEquipmentWithEnhances()[0].randomEquipmentId, kit.GetRandomEquipmentWithEnhances()[0].enhanceLevel)
        );
        Assert.Null(config.GetCharacterInitInfo(3));
    }

    [Fact]
    public void Every_level_on_the_way_is_paid()
    {
        var config = Load<CharacterLevelUpRewardConfig>(
            """{ "rewards": { "a": { "level": 5, "soul": 50 }, "b": { "level": 4 }, "c": { "level": 5, "soul": 1 }, "d": { "level": 3 } } }"""
        );

        // The start level is excluded: going from 3 to 6 pays 4 and 5, in rising order though the
        // table lists 5 first. Level 6 has no row and is left out, and the second row for level 5
        // is ignored.
        Assert.Equal([(4, 0), (5, 50)], config.GetLevelUpRewards(3, 6).Select(info => (info.Level, info.Soul)));
        Assert.Empty(config.GetLevelUpRewards(5, 5));
    }
}
