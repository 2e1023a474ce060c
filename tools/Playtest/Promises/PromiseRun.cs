using Vitrail.Configuration;
using Vitrail.Tables;

namespace Vitrail.Playtest;

/// <summary>
/// Compares the numbers that texts show in English with what happens in a battle with and without the effect. Each text whose number
/// is off by more than a tenth is an error.
/// </summary>
internal sealed class PromiseRun : IDisposable
{
    /// <summary>Stands for all groups in a list of nodes.</summary>
    public const string Name = "promises";

    /// <summary>Comes before the hero's number in a trial's node; 0 stands for bonuses of equipment.</summary>
    public const string Prefix = Name + "_";

    private const double Tolerance = 0.1;

    private readonly Sparring sparring = new();
    private readonly List<string> faults = [];
    private readonly List<string> readings = [];

    private ConfigManager Tables => sparring.Tables;

    public static IEnumerable<string> AllGroups => HeroTables.All.Select(hero => hero.Group).Prepend(0).Select(group => $"{Prefix}{group}");

    public static TrialResult Run(Trial trial)
    {
        using var run = new PromiseRun();
        var group = int.Parse(trial.Node[Prefix.Length..]);
        if (group == 0)
            run.CheckBonuses();
        else
            run.CheckHero(new(group, 1));
        return new(trial, run.faults.Count == 0 ? Outcome.Won : Outcome.Broken)
        {
            Errors = run.faults,
            Trace = [$"{run.readings.Count} numbers", .. trial.IsTraced ? run.readings : []],
        };
    }

    public void Dispose() => sparring.Dispose();

    private void CheckHero(CharacterId hero)
    {
        foreach (var skill in SkillsOfEquipment(hero))
        {
            var text = Markup.Strip(EquipmentUtils.GetSkillDesc(skill, isUnlock: true, hero, Tables));
            var stats = EquipmentUtils.GetSkillStats(skill, hero, Tables)!;
            var effect = new Effect(hero, text) { Skill = stats.SkillId, Bonus = EquipmentUtils.GetSkillBonusValue(skill, hero, Tables) };
            if (Array.Exists(Gauges.All, gauge => gauge.PromiseOf(text) != null) || skill.EquipmentType != EquipmentType.Weapon)
                Check(effect);
            else
                CheckWeaponSkill(effect);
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
    private void CheckBonuses()
    {
        var hero = new CharacterId(1, 1);
        var bonuses = Tables.GetConfig<SubStatsConfig>();
        foreach (var type in Enum.GetValues<StatType>().Except(Gauges.CountedElsewhere))
        {
            if (bonuses.FindUpgradeInfo(type) is not { } info)
                continue;
            var slot = new SubStatsData(Rarity.Ultimate) { statType = type, enhance = info.GetMax(Rarity.Ultimate) };
            var value = SubStatsUtils.GetSubStatValue(slot, Tables, out var isPercent);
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
        if (!effect.Text.Any(char.IsAsciiDigit))
            return;
        var gauge = Array.Find(Gauges.All, each => each.PromiseOf(effect.Text) != null);
        if (gauge == null)
            faults.Add($"Nothing measures: {effect.Text}");
        else
            Measure(effect, gauge);
        if (Gauges.Cooldown.PromiseOf(effect.Text) != null)
            Measure(effect, Gauges.Cooldown);
    }

    private void Measure(Effect effect, Gauge gauge)
    {
        var without = gauge.Measure(SetUp(effect, gauge.PlayMode, hasEffect: false));
        var with = gauge.Measure(SetUp(effect, gauge.PlayMode, hasEffect: true));
        Judge(effect, gauge.PromiseOf(effect.Text)!.Value, gauge.Compare(with, without));
    }

    /// <summary>The foe stands where the skill does most. What scatters is judged by several places together.</summary>
    private void CheckWeaponSkill(Effect effect)
    {
        const int Casts = 4;
        float[] distances = [1.8f, 3.5f, 5.5f];
        if (new Gauge("# damage", Change.Difference, _ => 0).PromiseOf(effect.Text) is not { } promise)
        {
            faults.Add($"Nothing measures: {effect.Text}");
            return;
        }
        var damages = distances.Select(distance =>
            Enumerable
                .Range(0, Casts)
                .Average(_ =>
                    SetUp(effect, CombatContext.PlayMode.Dungeon, hasEffect: true, distance).DamageOfSkill($"{effect.Skill} wait*130")
                )
        );
        Judge(effect, promise, effect.Text.Contains("scatter") ? damages.Average() : damages.Max());
    }

    private void Judge(Effect effect, double promised, double measured)
    {
        var line = $"{effect.Skill} promises {promised:0.###} and gives {measured:0.###}: {effect.Text}";
        readings.Add(line);
        if (Math.Abs(measured - promised) > Tolerance * promised || double.IsNaN(measured))
            faults.Add(line);
        faults.AddRange(sparring.Errors);
        sparring.Errors.Clear();
    }

    private Bench SetUp(Effect effect, CombatContext.PlayMode playMode, bool hasEffect, float distance = 1.6f)
    {
        const int Level = 60;
        var id = effect.Skill;
        var stats = StatUtils.GetStatBaseAndLevel(effect.Hero, Level, DungeonMode.Adventure, Difficulty.Normal, Tables);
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
        sparring.Play(hasEffect && id?.Category == SkillCategory.Buff ? $"{id} wait" : "wait*2");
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
        Lend(new(args.GetEntry<CharacterId>(TemplateArgsName.CharacterId).GroupId, SkillCategory.Skill, 1, 1), new());
        if (effect?.Skill is { } id)
            Lend(id, effect.Bonus ?? new());
        args.SetEntry(TemplateArgsName.Stats, stats);
        args.SetEntry(TemplateArgsName.SkillsStatsFromEquipments, skills);

        void Lend(SkillId skillId, EquipmentSkillBonusValue bonus)
        {
            skills.RemoveAll(known => known.Item1.SkillId.Equals(skillId));
            if (Tables.GetConfig<HeroAndMonsterConfig>().FindSkillStats(skillId, out var skill))
                skills.Add((skill, bonus));
        }
    }

    /// <summary>Something with a text that the hero can have or lack.</summary>
    private sealed record Effect(CharacterId Hero, string Text)
    {
        public SkillId? Skill { get; init; }

        /// <summary>What the level of the skill adds.</summary>
        public EquipmentSkillBonusValue? Bonus { get; init; }
        public (StatType Type, float Value)? Stat { get; init; }
    }
}
