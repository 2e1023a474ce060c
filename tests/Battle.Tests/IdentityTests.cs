/*
 * Pins down how the text ids of skills, characters and dungeons are parsed, compared and written
 * back, which texts they refuse, and how skill categories are spread over their parents.
 */
namespace Vitrail.Game.Tests;

public class IdentityTests
{
    [Fact]
    public void Ids_read_their_texts_and_keep_them()
    {
        var skill = new SkillId("3_Skill12_2");
        Assert.Equal((3, SkillCategory.Skill, 12, 2), (skill.GroupId, skill.Category, skill.MinorId, skill.Level));
        Assert.Equal(new SkillId(3, SkillCategory.Skill, 12, 2), skill);
        // FromData also accepts an underscore between category and number, a form that the
        // constructor refuses.
        Assert.Equal(skill, SkillId.FromData("3_Skill_12_2"));
        // A leading zero makes a different skill id, though a dungeon id below equals one that is
        // written differently.
        Assert.NotEqual(skill, new SkillId("03_Skill12_2"));
        // Only the level differs, 2 against 4, and CompareBuff ignores it.
        Assert.True(skill.CompareBuff(new("3_Skill12_4")));

        Assert.Equal(new CharacterId(3, 2), new CharacterId("3_2"));
        Assert.Equal(
            (3, 2, " 3_02"),
            (new CharacterId(" 3_02").GroupId, new CharacterId(" 3_02").SubId, new CharacterId(" 3_02").StringValue)
        );

        Assert.Equal("4_9_Normal", new DungeonId(4, 9, Difficulty.Normal).StringValue);
        Assert.Equal(new DungeonId(4, 9, Difficulty.Normal), new DungeonId("4_9_0"));
        Assert.Equal("4_9_0", Json.Copy(new DungeonId("4_9_0")).StringValue);
    }

    /// <summary>
    /// In turn: a separate number, a letter after the number, a missing part, and a number in place
    /// of the category name.
    /// </summary>
    [Theory]
    [InlineData("3_NormalAttack_1_1")]
    [InlineData("3_NormalAttack1a_1")]
    [InlineData("3_NormalAttack_1")]
    [InlineData("3_991_1")]
    public void Texts_that_name_no_skill_are_refused(string text) => Assert.Throws<FormatException>(() => new SkillId(text));

    [Theory]
    [InlineData("3")]
    [InlineData("3_2_1")]
    [InlineData("a_2")]
    public void Texts_that_name_no_character_are_refused(string text) => Assert.Throws<FormatException>(() => new CharacterId(text));

    [Fact]
    public void Every_category_has_a_parent()
    {
        // The counts add up to 34 categories, so a new one must be given a parent and counted
        // here.
        var children = Enum.GetValues<SkillCategory>().CountBy(category => category.ShowParentSkillCategory()).ToDictionary();
        Assert.Equal(
            (1, 5, 9, 7, 12),
            (
                children[ParentSkillCategory.Undefined],
                children[ParentSkillCategory.Combo],
                children[ParentSkillCategory.Move],
                children[ParentSkillCategory.Active],
                children[ParentSkillCategory.Passive]
            )
        );
    }
}
