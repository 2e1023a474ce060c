/*
 * Compares the numbers that texts write out, as digits or as words, with the values the game uses,
 * and then the translations with the English text. Run loads the word patterns, gathers the
 * numbers of the English lines through NumbersIn and hands them to CompareValues, which sets them
 * against the table in Values. Compare then measures the other languages by the same English sets.
 * Helpers dig the values out of skill records and config tables; several end in Single, so data
 * that is no longer uniform throws instead of yielding an arbitrary number. Run must fill check
 * and words before the rest can work.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.ContentChecks.SkillRecords;

namespace Vitrail.ContentChecks;

/// <summary>
/// A number that is written into a text instead of a placeholder stands here beside the value that it speaks of. The English
/// text states that value, and every translation the same. The story counts what it likes.
/// </summary>
public sealed partial class NumberCheck : IContentCheck
{
    /// <summary>
    /// Lines of this area are left out of the English set, and thereby out of the comparison of
    /// translations too.
    /// </summary>
    private const string Story = "Story";
    private const int Double = 2;

    /// <summary>Languages that write words without blanks between them, or join them with their endings.</summary>
    private static readonly LanguageCode[] Unspaced = [LanguageCode.TH, LanguageCode.ZH, LanguageCode.JA, LanguageCode.KO];

    /// <summary>
    /// Set at the start of Run. The table helpers read configs through it, so Values cannot be
    /// evaluated earlier.
    /// </summary>
    private ContentCheck check;

    /// <summary>For each number the words that may stand for it, as a pattern for each language.</summary>
    private Dictionary<string, Dictionary<string, string>> words = [];

    /// <summary>
    /// Maps a text key to the full set of numbers its English line must state: RATE_LOW has to name
    /// both 1 and 4, and no other. The table is built anew on each access, with its config lookups,
    /// and one lookup that throws spoils the whole table. A text with a number but no entry here is
    /// a fault, so a new literal number needs a new entry, taken from the game's own value where
    /// there is one.
    /// </summary>
    private Dictionary<string, double[]> Values =>
        new()
        {
            ["SHOP_CARD_OPEN_X1"] = [CardsOf(ShopCardOffer.Single)],
            ["SHOP_CARD_OPEN_X10"] = [CardsOf(ShopCardOffer.Ten)],
            ["LEVEL_PASS_BUTTON_1"] = LevelsOfPass(0),
            ["LEVEL_PASS_BUTTON_2"] = LevelsOfPass(1),
            ["LEVEL_PASS_BUTTON_3"] = LevelsOfPass(2),
            ["PACK_FOUR_WINDOWS"] = [HeroesOfPack("PACK_FOUR_WINDOWS")],
            ["X2_VALUE"] = [Double],
            ["DAILY_LOGIN_DOUBLE"] = [Double],
            ["FESTIVAL_SPIN_TEN"] = [SpinX10RequestButtonView.Spins],
            ["7_DAY_EVENT_TITLE"] = [Event7DayUtils.TOTAL_DAY_OF_EVENT],
            ["7_DAY_EVENT_DESC"] = [Event7DayUtils.TOTAL_DAY_OF_EVENT],
            ["RATE_LOW"] = [1, 4],
            ["RATE_HIGH"] = [5],
            ["REQUIREMENTS_CLEAR_3STAR_FOR_INSTANT"] = [(int)NodeStatus.ThreeStar],
            ["QUEST_COMPLETE_A_MAP_3_STARS"] = [(int)NodeStatus.ThreeStar],
            ["QUEST_MAP_3_STARS"] = [(int)NodeStatus.ThreeStar],
            ["BOSS_MODE_TOOLTIP"] = [Double],
            ["BLOODTOWER_TOOLTIP"] = [NewBloodTowerUtils.MAX_FLOOR],
            ["DIALOG_SPIRE_1"] = [NewBloodTowerUtils.MAX_FLOOR],
            ["TUTORIAL_SPIRE_FLOOR"] = [NewBloodTowerUtils.LAST_ROOM_OF_FLOOR],
            ["LOADING_TIP_2"] = [SkillsOfWeapon()],
            ["LOADING_TIP_4"] = [EquipmentUtils.PiecesOfMerge],
            ["NEWS_SETS_DESC"] = [SetEquipmentUtils.REQUIRE_EQUIPMENT_UNLOCK_STAT_3],
            ["SET_ITEM_2_PASSIVE13_1"] = [Of(new SkillId("2_Passive13_1")).OfType<HealthBoundSkill.Info>().Single().threshold],
            ["SET_ITEM_4_PASSIVE14_1"] = [Percent(Of(new SkillId("4_Passive14_1")).OfType<PunisherSkill.Info>().Single().healthThreshold)],
            ["BUFF_LOWHPDAMAGE_DESC"] = [Percent(SettingOf<HealthBoundSkill.Info>(BuffType.LowHPDamage).threshold)],
            ["BUFF_HIGHHPDAMAGE_DESC"] = [Percent(SettingOf<HealthBoundSkill.Info>(BuffType.HighHPDamage).threshold)],
            ["BUFF_HEALOVERTIME_DESC"] =
            [
                FrameAndSecondsConverter._30Fps.FramesToSeconds(SettingOf<TimerAction>(BuffType.HealOvertime).interval),
            ],
            ["BUFF_STARTDMGBUFF_DESC"] = [SettingOf<StatsModifierConfig>(BuffType.StartDMGBuff).duration],
            ["BUFF_STARTDEFBUFF_DESC"] = [SettingOf<StatsModifierConfig>(BuffType.StartDEFBuff).duration],
            ["BUFF_BLOCK_DESC"] = [Percent(DamageSystem.MAX_PERCENT_REDUCE_DAMAGE)],
            ["PASSIVE_EVENT_SKILL1_DESC"] = [SecondsOf("1_PassiveEvent1_1")],
            ["PASSIVE_EVENT_SKILL3_DESC"] = [SecondsOf("1_PassiveEvent3_1")],
            ["PASSIVE_EVENT_SKILL4_DESC"] = [SecondsOf("1_PassiveEvent4_1")],
            ["PET_201_1_BUFF_SKILL_DESC"] = [SecondsOf("201_Spawn1_1")],
            ["PET_201_2_BUFF_SKILL_DESC"] = [SecondsOf("201_Spawn1_2")],
            ["PET_202_1_BUFF_SKILL_DESC"] = [SecondsOf("202_Spawn1_1")],
            ["PET_202_2_BUFF_SKILL_DESC"] = [SecondsOf("202_Spawn1_2")],
            ["PET_203_2_BUFF_SKILL_DESC"] = [SecondsOf("203_Spawn1_2")],
            ["PET_204_1_BUFF_SKILL_DESC"] = [SecondsOf("204_Spawn1_1")],
            ["PET_204_2_BUFF_SKILL_DESC"] = [SecondsOf("204_Spawn1_2")],
            ["PET_202_1_ACTIVE_SKILL_NAME"] = [BlowsOf(202, 1)],
            ["PET_202_1_ACTIVE_SKILL_DESC"] = [BlowsOf(202, 1)],
            ["ACTIVE_SKILL3_STYLE1_DESC"] = [SecondsOfWholePower(ShotsOf(1, 3, 1).Last())],
            ["CHAR2_ACTIVE_SKILL4_STYLE3_DESC"] = [BlowsOf(2, 4, 3)],
            ["CHAR3_ACTIVE_SKILL2_STYLE2_DESC"] = [BlowsOf(3, 2, 2)],
            ["CHAR3_ACTIVE_SKILL3_STYLE2_DESC"] = [1 / ShotsOf(3, 3, 2).Single().projectile.damageScale],
            ["CHAR3_ACTIVE_SKILL2_STYLE3_NAME"] = [Of(3, 2, 3).OfType<Character3Skill2Level3.Info>().Single().count],
            ["CHAR3_ACTIVE_SKILL3_STYLE3_NAME"] = [ShotsOf(3, 3, 3).Count(shot => !DoesHarm(shot))],
            ["CHAR3_ACTIVE_SKILL3_STYLE3_DESC"] = [ShotsOf(3, 3, 3).Count(shot => !DoesHarm(shot))],
            ["CHAR4_ACTIVE_SKILL1_STYLE1_DESC"] = [BlowsOf(4, 1, 1)],
            ["CHAR4_ACTIVE_SKILL3_STYLE3_DESC"] = [Of(4, 3, 3).OfType<StatsModifierConfig>().Single().duration],
            ["CHAR4_ACTIVE_SKILL2_STYLE2_DESC"] = [BlowsOf(4, 2, 2)],
            ["CHAR5_ACTIVE_SKILL1_STYLE1_DESC"] = [BlowsOf(5, 1, 1)],
            ["CHAR5_ACTIVE_SKILL1_STYLE2_DESC"] = [BlowsOf(5, 1, 2)],
            ["CHAR5_ACTIVE_SKILL2_STYLE2_DESC"] = [Of(5, 2, 2).OfType<StunModifierConfig>().Single().duration],
            ["CHAR5_ACTIVE_SKILL3_STYLE2_DESC"] = [BlowsOf(5, 3, 2)],
            ["CHAR5_ACTIVE_SKILL1_STYLE3_DESC"] = [BlowsOf(5, 1, 3)],
        };

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        // Has to come before the English lines are read: ToDictionary runs NumbersIn at once, and
        // that looks through words. With an empty table, spelt numbers would go unnoticed. The
        // outer key is the number in digits, the inner one the language code in small letters.
        words = Json.Read<Dictionary<string, Dictionary<string, string>>>(TextCheck.ReadFile("numbers"))!;
        var english = TextCheck
            .Read(LanguageCode.EN)
            .Where(line => line.Area != Story && !TextCheck.EnglishOnlyAreas.Contains(line.Area))
            .ToDictionary(line => line.Key, line => NumbersIn(line.Text));
        CompareValues(english);
        // Only keys in the filtered English set are compared. A line that a translation lacks, or
        // has in excess, is passed over here.
        foreach (var code in Enum.GetValues<LanguageCode>().Except([LanguageCode.EN]))
        foreach (var line in TextCheck.Read(code).Where(line => english.ContainsKey(line.Key)))
            Compare(code, line, english[line.Key]);
    }

    /// <summary>
    /// Checks in both directions: an entry in Values without a text is a fault, and so is a text
    /// whose numbers are not exactly those of its entry.
    /// </summary>
    private void CompareValues(Dictionary<string, SortedSet<string>> english)
    {
        // Read once into a local, because the property would repeat its lookups on each access.
        var values = Values;
        foreach (var key in values.Keys.Where(key => !english.ContainsKey(key)))
            check.AddFault(nameof(NumberCheck), key, "there is no such text");
        // Takes lines that state a number and lines that should. The second half catches an
        // English text that lost its number: its set is empty, but its key is still in values.
        foreach (var (key, stated) in english.Where(line => line.Value.Count > 0 || values.ContainsKey(line.Key)))
        {
            // Rounding to three places removes the tail that float arithmetic leaves, so 100 *
            // 0.3f becomes "30" and equals the digits in the text. The invariant culture keeps the
            // result the same on machines with other number formats. Without an entry, valid stays
            // null.
            var valid = values
                .GetValueOrDefault(key)
                ?.Select(value => Math.Round(value, 3).ToString(CultureInfo.InvariantCulture))
                .ToHashSet();
            // A null valid makes the comparison null rather than true, so a number without a named
            // source fails too, with its own message. Sets are compared, so order and repetition
            // in the text do not matter.
            check.Expect(
                valid?.SetEquals(stated) == true,
                "Texts/EN",
                key,
                valid == null
                    ? $"states {string.Join(", ", stated)}: take it from the game by a placeholder, or name its source in {nameof(NumberCheck)}"
                    : $"states {(stated.Count == 0 ? "no number" : string.Join(", ", stated))}, and the game says {string.Join(", ", valid)}"
            );
        }
    }

    /// <summary>
    /// Reports numbers the translation lacks and digits it adds. With "2" expected and a text that
    /// says 3, the fault lists "2, 3". A number word that the translation adds is not looked for.
    /// </summary>
    private void Compare(LanguageCode code, TextCheck.Line line, SortedSet<string> expected)
    {
        var text = Plain(line.Text);
        var digits = Digits().Matches(text).Select(match => match.Value).ToHashSet();
        // A number counts as present in digits or in words, so a translation may write "2" where
        // the English text says "two", and the other way round.
        var missing = expected.Where(number => !digits.Contains(number) && !IsSpelt(number, code, text));
        if (missing.Concat(digits.Except(expected)).ToList() is { Count: > 0 } wrong)
            check.AddFault(
                $"Texts/{code}",
                line.Key,
                $"differs from the English text in the number {string.Join(", ", wrong)}: {line.Text}"
            );
    }

    /// <summary>
    /// Joins the digit runs with the numbers from words that the English text spells. "Two blades
    /// deal 30" gives "2" and "30" if words has an English pattern for 2. The set merges a number
    /// stated twice.
    /// </summary>
    private SortedSet<string> NumbersIn(string text) =>
        [
            .. Digits().Matches(Plain(text)).Select(match => match.Value),
            .. words.Keys.Where(number => IsSpelt(number, LanguageCode.EN, Plain(text))),
        ];

    private bool IsSpelt(string number, LanguageCode code, string text)
    {
        // A number without a pattern for this language can only be stated in digits there.
        if (!words.TryGetValue(number, out var languages) || !languages.TryGetValue($"{code}".ToLowerInvariant(), out var pattern))
            return false;
        // The lookbehind keeps a pattern from matching inside a word, so "ten" is not found in
        // "often"; unspaced languages have no such border to test. English also needs a word end,
        // which rules out "tent". Other languages may add an ending: "zwei" is found in "zweimal".
        // The parentheses below hold a pattern with alternatives together, so that both borders
        // apply to each of them.
        var (start, end) = (Unspaced.Contains(code) ? "" : @"(?<!\w)", code == LanguageCode.EN ? @"\b" : "");
        return Regex.IsMatch(text, $"{start}({pattern}){end}", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
    }

    /// <summary>Without placeholders, the places where a line may break, and "a card or two".</summary>
    private static string Plain(string text) => Others().Replace(text, "");

    /// <summary>
    /// The product is still a float when it is widened to double, so it may carry a small error,
    /// which CompareValues rounds away.
    /// </summary>
    private static double Percent(float share) => 100 * share;

    /// <summary>Of the first hero; the others' blessings differ only in their looks.</summary>
    private static T SettingOf<T>(BuffType blessing) => Of(new SkillId(1, SkillCategory.Buff, (int)blessing + 1, 1)).OfType<T>().Single();

    /// <summary>How long the skill changes a stat.</summary>
    private static double SecondsOf(string skill) =>
        Of(new SkillId(skill))
            .Select(record =>
                record switch
                {
                    StatsModifierConfig stat => stat.duration,
                    MoveSpeedModifierConfig speed => speed.duration,
                    _ => 0,
                }
            )
            .Max();

    /// <summary>How long a shot that strikes again and again needs for all that the skill's text promises.</summary>
    private static double SecondsOfWholePower(CastProjectileAction shot) =>
        shot.projectile.damageTickerConfig.intervalInSeconds / shot.projectile.damageScale;

    /// <summary>
    /// One text speaks for several pack types, so their quantities must agree; Single throws when
    /// they differ. The offer's enum value serves as index into the package list, which ties the
    /// order of the enum to that of the config.
    /// </summary>
    private double CardsOf(ShopCardOffer offer) =>
        Enum.GetValues<ShopCardPackType>()
            .Except([ShopCardPackType.Aeon])
            .Select(pack => check.Tables.GetConfig<ShopCardConfig>().GetShopCardPackageInfos(pack)[(int)offer].Quantity)
            .Distinct()
            .Single();

    /// <summary>
    /// The text names a range, so only the first and last level of the tier are returned. Levels
    /// between them may change without touching the text.
    /// </summary>
    private double[] LevelsOfPass(int tier)
    {
        var levels = LevelPassUtils.Levels(tier, check.Tables);
        return [levels[0], levels[^1]];
    }

    /// <summary>
    /// Adds up the counts of the rows that carry this name. An unknown name gives 0 rather than an
    /// error, and then shows up as a mismatch with the text.
    /// </summary>
    private double HeroesOfPack(string name) =>
        check
            .Rows("ShopResourceConfig", "packItem")
            .Where(pack => (string)pack.Row["namePack"]! == name)
            .Sum(pack => (int)pack.Row["count"]!);

    /// <summary>
    /// The tip makes one statement about weapons, so their slot counts have to be equal; a weapon
    /// with a different count makes Single throw.
    /// </summary>
    private double SkillsOfWeapon() =>
        check
            .Tables.GetConfig<EquipmentGenerationConfig>()
            .equipments.Values.Where(piece => piece.EquipmentType == EquipmentType.Weapon)
            .Select(piece => piece.SlotInfos.Count())
            .Distinct()
            .Single();

    /// <summary>
    /// Matches whole runs, so "10" is one number and not 1 and 0. In .NET \d also takes the digits
    /// of other scripts, which as strings do not equal the English ones.
    /// </summary>
    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();

    /// <summary>
    /// The digit in a placeholder such as {0} is an index and no statement, so it must go before
    /// digits are collected.
    /// </summary>
    [GeneratedRegex(@"\{[^}]*\}|\u200B| or two\b")]
    private static partial Regex Others();
}
