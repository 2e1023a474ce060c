namespace Vitrail.Configuration;

public sealed partial class HeroConfig
{
    /// <summary>One skill of a character group at one level.</summary>
    public class SkillStats
    {
        public int groupId;
        public int level;

        /// <summary>The category and a number, as in "NormalAttack1".</summary>
        public string name;

        /// <summary>What the caster gains when the skill does damage.</summary>
        public int aetherGenerated;
        public double powerScale = 1;

        /// <summary>The weapon style that the skill belongs to.</summary>
        public int playStyle = -1;
        public bool useUpResourcesAtBattleStart;
        public bool instant;

        private SkillCategory skillCategory;

        public int MinorId { get; private set; }
        public SkillId SkillId { get; private set; }

        public SkillCategory ShowCategory() => skillCategory;

        /// <summary>Parses the skill's id from its name.</summary>
        public void Prepare()
        {
            if (skillCategory != SkillCategory.Undefined)
                return;
            var parts = name.SplitOnDigitOrLetter();
            var category = parts[0].Parse<SkillCategory>();
            if (category == SkillCategory.Undefined || parts.Length < 2)
                throw new FormatException($"Incorrect skill name or cannot parse skill category: \"{name}\" of group {groupId}");
            MinorId = parts[1].ToInt();
            SkillId = new(groupId, category, MinorId, level);
            skillCategory = category;
        }
    }
}
