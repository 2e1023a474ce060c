/*
 * Compares the English texts with the data behind them. Run reads the lines into texts before
 * anything else, since CheckSkills and ExpectWords search them there. CheckSkills works in one
 * direction: an effect that a description mentions must be among the records of the skill.
 * ExpectWords works in both: the words found in a text must be exactly those that the tables call
 * for, with Slots and Packs giving the word for each slot or pack.
 */
using System.Text.RegularExpressions;
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.ContentChecks;

/// <summary>
/// What a text says that something does or is for, it does and is for. The words are those of the English texts; the translations follow them.
/// </summary>
public sealed partial class PurposeCheck : IContentCheck
{
    /// <summary>Words in the description of a skill, and what its file needs for them.</summary>
    private static readonly (string Words, Func<object, bool> IsMeant)[] Effects =
    [
        (@"\bstuns?\b", record => record is StunModifierConfig),
        ("knocks? .*down|mows", record => record is KnockdownModifierConfig or BlastModifierConfig),
        ("into the air|tosses", record => record is LauncherModifierConfig),
        ("bleeding", record => record is DamageOverTimeModifierConfig),
        ("to the spot|^Holds", record => record is ShackleModifierConfig),
        ("safe|out of harm’s way", record => record is ImmuneModifierConfig),
        ("weakens the foe’s defence", record => record is StatsModifierConfig { statsType: nameof(StatsType.DefScale) }),
    ];

    /// <summary>
    /// Three slots share the word armour, which is why ExpectWords compares sets of words and not
    /// slots: one of the three is enough to call for it.
    /// </summary>
    private static readonly Dictionary<EquipmentType, string> Slots = new()
    {
        [EquipmentType.Weapon] = "weapon",
        [EquipmentType.Wing] = "wing",
        [EquipmentType.Helmet] = "armour",
        [EquipmentType.ChestArmor] = "armour",
        [EquipmentType.Pant] = "armour",
        [EquipmentType.Amulet] = "amulet",
        [EquipmentType.Ring] = "ring",
    };

    private static readonly Dictionary<ShopCardPackType, string> Packs = new()
    {
        [ShopCardPackType.Weapon] = "weapon",
        [ShopCardPackType.Armor] = "armour",
        [ShopCardPackType.Accessory] = "jewellery",
        [ShopCardPackType.Wing] = "wing",
    };

    private ContentCheck check;
    private List<TextCheck.Line> texts = [];

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        texts = TextCheck.Read(LanguageCode.EN);
        CheckSkills();
        // A Common piece of each slot is put to the tables. If a kind serves helmets and rings,
        // its text must say armour and ring, and none of the other words.
        foreach (var kind in Enum.GetValues<EquipmentEssenceType>())
            ExpectWords(
                $"{kind}_TYPE_ESSENCE_INFO",
                Slots,
                slot => EquipmentUtils.GetEquipmentEssenceType(new(slot, Rarity.Common, 1), check.Tables) == kind
            );
        foreach (var kind in Enum.GetValues<EquipmentCatalystType>())
            ExpectWords(
                $"{kind}_TYPE_CATALYST_INFO",
                Slots,
                slot => SubStatsUtils.GetResourceUpgradeForSubStat(new(slot, Rarity.Common, 1)).catalystType == kind
            );
        // These tooltips are built by RewardUtils and not looked up in texts, so the name of the
        // main stat is searched for in the finished string.
        foreach (var slot in Slots.Keys)
            check.Expect(
                RewardUtils.GetRandomEquipmentTooltipDesc(slot).Contains(StatOf(slot), StringComparison.OrdinalIgnoreCase),
                "Texts/EN",
                $"PIECE_OF_EQUIPMENT {slot}",
                $"such a piece raises {StatOf(slot)}"
            );
        // A token is for a pack if at least one way to draw that pack takes it as currency.
        foreach (
            var (key, token) in new[]
            {
                ("GOLDEN_CARD_DESC", ResourcesType.GoldenCard),
                ("VANTLE_TICKET_DECS", ResourcesType.VantleTicket),
                ("WING_TOKEN_DESC", ResourcesType.WingToken),
            }
        )
            ExpectWords(
                key,
                Packs,
                pack => check.Tables.GetConfig<ShopCardConfig>().GetShopCardPackageInfos(pack).Exists(way => way.Currency == token)
            );
    }

    private string StatOf(EquipmentType slot) => EquipmentUtils.ToStatTypeLocalize(EquipmentUtils.GetMainStatType(slot, check.Tables));

    private void CheckSkills()
    {
        foreach (var line in texts)
        {
            // CHAR2_ACTIVE_SKILL3_STYLE1_DESC gives the numbers 2, 3 and 1; without the CHAR part
            // the first number is 1. PET_12_2_ACTIVE_SKILL_DESC gives a skill of group 12 with 2
            // as its last number. Other keys give null and are passed over by the loop below.
            var records =
                WeaponSkill().Match(line.Key) is { Success: true } skill
                    ? SkillRecords.Of(skill.Groups[1].Success ? Number(skill, 1) : 1, Number(skill, 2), Number(skill, 3))
                : PetSkill().Match(line.Key) is { Success: true } strike
                    ? SkillRecords.Of(new SkillId(Number(strike, 1), SkillCategory.Skill, 1, Number(strike, 2)))
                : null;
            // One fitting record is enough for a phrase. An effect that the skill has but the text
            // leaves out is no fault.
            foreach (var (words, isMeant) in records == null ? [] : Effects)
                if (Regex.Match(line.Text, words, RegexOptions.IgnoreCase) is { Success: true } match)
                    check.Expect(records!.Any(isMeant), "Texts/EN", line.Key, $"says \"{match.Value}\", which the skill does not do");
        }

        static int Number(Match match, int group) => int.Parse(match.Groups[group].Value);
    }

    /// <summary>The text names just those things for which the condition holds.</summary>
    private void ExpectWords<T>(string key, Dictionary<T, string> words, Func<T, bool> isMeant)
        where T : notnull
    {
        var text = texts.Find(line => line.Key.Equals(key, StringComparison.OrdinalIgnoreCase))!.Text;
        var meant = words.Where(word => isMeant(word.Key)).Select(word => word.Value).ToHashSet();
        // The word boundary stands only in front, so "weapons" counts as weapon, while the end of
        // "during" does not count as ring.
        var named = words.Values.Where(word => Regex.IsMatch(text, $@"\b{word}", RegexOptions.IgnoreCase)).ToHashSet();
        // If armour and ring are meant, a text that leaves out ring is reported, and so is one
        // that adds weapon.
        check.Expect(meant.SetEquals(named), "Texts/EN", key, $"is about {string.Join(", ", meant)}: {text}");
    }

    /// <summary>
    /// Group 1 takes part only if the key has the CHAR prefix, so its Success must be asked before
    /// its value is parsed.
    /// </summary>
    [GeneratedRegex("^(?:CHAR([0-9])_)?ACTIVE_SKILL([0-9])_STYLE([0-9])_DESC$")]
    private static partial Regex WeaponSkill();

    [GeneratedRegex("^PET_([0-9]+)_([0-9])_ACTIVE_SKILL_DESC$")]
    private static partial Regex PetSkill();
}
