/*
 * Checks the numbers in the texts of equipment skills, set bonuses, blessings and drawn bonuses
 * against a sparring fight. CheckHero and CheckBonuses turn each of them into an Effect, and Check
 * picks a gauge by its text. Measure then sets up the fight twice, without and with the effect,
 * and Judge reports the promise beside the measured change. Weapon skills that no gauge in the
 * table fits go through CheckWeaponSkill, which measures their damage outright. All fights share
 * one Sparring, so each Bench has to be used up before the next SetUp.
 */
using Vitrail.Configuration;

namespace Vitrail.Playtest;

/// <summary>Takes the promises of skills, blessings and bonuses, and gives each to a hero who has the effect and to one who lacks it.</summary>
internal sealed class HeroPromises(PromiseReport report) : IDisposable
{
    private readonly Sparring sparring = new();

    private ConfigManager Tables => sparring.Tables;

    public void Dispose() => sparring.Dispose();

    public void CheckHero(CharacterId hero)
    {
        foreach (var skill in SkillsOfEquipment(hero))
        {
            var text = Markup.Strip(EquipmentUtils.GetSkillDesc(skill, isUnlock: true, hero, Tables));
            var stats = EquipmentUtils.GetSkillStats(skill, hero, Tables)!;
            var effect = new Effect(hero, text) { Skill = stats.SkillId, Bonus = EquipmentUtils.GetSkillBonusValue(skill, hero, Tables) };
            // SkillDamage is not among the gauges that Of searches, so a weapon text that merely
            // states damage gives null here. A weapon text with another promise is compared with
            // and without the effect like the rest.
            if (skill.EquipmentType == EquipmentType.Weapon && Gauges.Of(text) == null)
                CheckWeaponSkill(effect);
            else
                Check(effect);
        }

        var data = UserDataUtils.CreateCharacter(hero.GroupId, hero.SubId, Tables);
        foreach (var set in SetEquipmentUtils.AllSetId(hero.GroupId.ToCharacter(), Tables))
        foreach (var bonus in SetEquipmentUtils.GetAllStatOfSet(hero.GroupId.ToCharacter(), set, Tables))
            if (bonus.IsPassiveSkill)
                Check(new(hero, SetEquipmentUtils.GetTitleFromStat(bonus, data, Tables)) { Skill = bonus.SkillId });
        if (hero.GroupId == 1)
            foreach (var buff in BuffUtils.DetailsOf(data, Tables))
                Check(new(hero, BuffUtils.FinalDescription(buff)) { Skill = buff.SkillId });
    }

    /// <summary>At their highest level, as the tables give them to the hero's pieces.</summary>
    private IEnumerable<EquipmentSkillInfo> SkillsOfEquipment(CharacterId hero) =>
        from piece in EquipmentUtils.GetEquipmentGenerationConfig(hero, Tables).equipments.Values
        from slot in piece.SlotInfos
        group new EquipmentSkillInfo(slot.SkillId, (int)Rarity.Ultimate, piece.WeaponStyle, piece.EquipmentType) by (
            piece.EquipmentType,
            slot.SkillId,
            Style: piece.EquipmentType == EquipmentType.Weapon ? piece.WeaponStyle : 0
        ) into same
        orderby same.Key.EquipmentType, same.Key.Style, same.Key.SkillId
        select same.First();

    /// <summary>Bonuses that pieces draw, at their highest level, and those of sets.</summary>
    public void CheckBonuses()
    {
        var hero = new CharacterId(1, 1);
        var bonuses = Tables.GetConfig<SubStatsConfig>();
        foreach (var type in Enum.GetValues<StatType>().Except(Gauges.CountedElsewhere))
        {
            // Skips types that have no upgrade entry or a base value of zero, as no piece could
            // draw a bonus worth measuring.
            if (bonuses.FindUpgradeInfo(type) is not { BaseValue: > 0 } info)
                continue;
            var slot = new SubStatsData(Rarity.Ultimate) { statType = type, enhance = info.GetMax(Rarity.Ultimate) };
            var value = SubStatsUtils.GetSubStatValue(slot, Tables, out var isPercent);
            // Percentages come as whole numbers, while the stat takes a share: 12.5 is added as
            // 0.125 and written as "+ 12.5%", which the gauge reads back as 0.125.
            CheckBonus(hero, type, isPercent ? value / 100 : value, $"+ {Math.Round(value, 2)}{(isPercent ? "%" : "")}");
        }
        foreach (var set in SetEquipmentUtils.AllSetId(Character.Davoziv, Tables))
        foreach (var bonus in SetEquipmentUtils.GetAllStatOfSet(Character.Davoziv, set, Tables))
            if (!bonus.IsPassiveSkill)
                CheckBonus(hero, bonus.Type, bonus.StatValue, SetEquipmentUtils.GetValueFromStat(bonus));
    }

    private void CheckBonus(CharacterId hero, StatType type, float value, string text) =>
        Check(new(hero, $"{EquipmentUtils.ToStatTypeLocalize(type)} {text}") { Stat = (type, value) });

    private void Check(Effect effect)
    {
        // A text without a digit promises nothing measurable, so it is passed over and not
        // reported as unknown.
        if (!effect.Text.Any(char.IsAsciiDigit))
            return;
        if (Gauges.Of(effect.Text) is { } gauge)
            Measure(effect, gauge);
        else
            report.AddUnknown(effect.Text);
        // A text can state a cooldown beside its main promise, so this is measured in addition,
        // whatever was found above.
        if (Gauges.Cooldown.PromiseOf(effect.Text) != null)
            Measure(effect, Gauges.Cooldown);
    }

    private void Measure(Effect effect, Gauge gauge)
    {
        // Measured to the end before the second SetUp changes the shared fight. If a hit does 100
        // without the effect and 115 with it, a Gain gauge gives 0.15, to be held against a
        // promise of 15%.
        var without = gauge.Measure(SetUp(effect, gauge.PlayMode, hasEffect: false));
        var with = gauge.Measure(SetUp(effect, gauge.PlayMode, hasEffect: true));
        // The promise can't be null, since Check chose the gauge by its fitting this same text.
        Judge(effect, gauge.PromiseOf(effect.Text)!.Value, gauge.Compare(with, without));
    }

    /// <summary>The foe stands where the skill does most. What scatters is judged by several places together.</summary>
    private void CheckWeaponSkill(Effect effect)
    {
        const int Casts = 4;
        float[] distances = [1.8f, 3.5f, 5.5f];
        if (Gauges.SkillDamage.PromiseOf(effect.Text) is not { } promise)
        {
            report.AddUnknown(effect.Text);
            return;
        }
        // This query is lazy, and each pass over it sets up twelve fights, four for each distance.
        // It is therefore read once below, by either Average or Max.
        var damages = distances.Select(distance =>
            Enumerable
                .Range(0, Casts)
                .Average(_ => Gauges.SkillDamage.Measure(SetUp(effect, CombatContext.PlayMode.Dungeon, hasEffect: true, distance)))
        );
        // With averages of 2, 3 and 1 times the attack, a skill that scatters is judged by 2,
        // another by 3.
        Judge(effect, promise, effect.Text.Contains("scatter") ? damages.Average() : damages.Max());
    }

    private void Judge(Effect effect, double promised, double measured)
    {
        report.Add($"{effect.Skill}", effect.Text, promised, measured);
        // Moved over and cleared, so that errors are not reported again with the next effect.
        report.Faults.AddRange(sparring.Errors);
        sparring.Errors.Clear();
    }

    private Bench SetUp(Effect effect, CombatContext.PlayMode playMode, bool hasEffect, float distance = 1.6f)
    {
        const int Level = 60;
        var id = effect.Skill;
        var stats = StatUtils.GetStatBaseAndLevel(effect.Hero, Level, DungeonMode.Adventure, Difficulty.Normal, Tables);
        // The pattern doesn't match a null Stat, so effects that are skills leave the stats as
        // they are.
        if (hasEffect && effect.Stat is var (type, value))
            StatUtils.AddStat(stats, type, value);
        sparring.SetUp(
            new(effect.Hero, new("1100_1"))
            {
                Distance = distance,
                Style = id?.Category == SkillCategory.Skill ? id.Level : 1,
                Granted = hasEffect ? id : null,
                PlayMode = playMode,
                Equip = args => Equip(args, stats, hasEffect ? effect : null),
            }
        );
        // A skill of the Buff category has to be cast before it can be measured; other effects
        // just get two waits.
        sparring.Play(hasEffect && id?.Category == SkillCategory.Buff ? $"{id} wait" : "wait*2");
        // The id is passed on in both runs, even where the skill isn't granted, because some
        // gauges ask for it by name.
        return new(sparring.Sandbox.Damage, () => sparring.Play("wait"), sparring.Caster.Entity, sparring.Victim.Entity)
        {
            Sparring = sparring,
            Skill = id,
        };
    }

    private void Equip(TemplateArgs args, CharacterStats stats, Effect? effect)
    {
        // Only what equipment lends cools down faster.
        List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)> skills = [];
        // Lent in both runs, so that the hero without the effect has a skill to measure as well.
        Lend(new(args.GetEntry<CharacterId>(TemplateArgsName.CharacterId).GroupId, SkillCategory.Skill, 1, 1), new());
        if (effect?.Skill is { } id)
            Lend(id, effect.Bonus ?? new());
        args.SetEntry(TemplateArgsName.Stats, stats);
        args.SetEntry(TemplateArgsName.SkillsStatsFromEquipments, skills);

        void Lend(SkillId skillId, EquipmentSkillBonusValue bonus)
        {
            // An effect that is the basic skill itself replaces the entry lent first, so its bonus
            // counts and the skill isn't listed twice. An id missing from the tables adds nothing.
            skills.RemoveAll(known => known.Item1.SkillId.Equals(skillId));
            if (Tables.GetConfig<HeroAndMonsterConfig>().FindSkillStats(skillId, out var skill))
                skills.Add((skill, bonus));
        }
    }

    /// <summary>Something with a text that the hero can have or lack.</summary>
    private sealed record Effect(CharacterId Hero, string Text)
    {
        /// <summary>
        /// Null for plain stat bonuses, which set Stat instead.
        /// </summary>
        public SkillId? Skill { get; init; }

        /// <summary>What the level of the skill adds.</summary>
        public EquipmentSkillBonusValue? Bonus { get; init; }
        public (StatType Type, float Value)? Stat { get; init; }
    }
}
