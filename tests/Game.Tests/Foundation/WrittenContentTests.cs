/*
 * Loads authored skills and tables the way the game does and checks what comes of them: stats from
 * a worn helmet, modifier presets after a round trip through their stored form, and tables
 * replaced by country. Tests that need files call Write before they first read Run, so the files
 * are in place when the run is used. The helmet test then steps the run until its tables have
 * loaded.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

/// <summary>Authored skills and tables, read as the game reads them.</summary>
public sealed class WrittenContentTests : ContentRun
{
    /// <summary>The first skill of the helmet raises health, by the event in its timeline.</summary>
    [Fact]
    public void Passive_skills_of_worn_pieces_raise_the_final_stats()
    {
        foreach (var table in Directory.GetFiles(Path.Combine(GameFolders.FindContent(), "Config", "General")))
            Write($"Config/General/{Path.GetFileName(table)}", File.ReadAllText(table));
        // The strings in the outer events list are pieces of one JSON text, cut in the middle of
        // an object. They can be read only when joined in this order.
        Write(
            "Characters/Group_1/SkillConfig/Passive/1_PassiveStat1_1.json",
            """
            { "events": [
                "[ { \"events\": [ { \"action\": { \"__type__\": \"Tevk.Combat.Skills.Events.Actions.ModifierAction\", \"__value__\": { \"modifierConfig\": ",
                "{ \"__type__\": \"Combat.Skills.ModifierConfigs.Modifiers.StatsModifierConfig\", \"__value__\": { \"statsType\": \"HpScale\" } } } } } ] } ]"
            ] }
            """
        );
        var (run, tables) = (Run, new ConfigManager());
        var loaded = tables.Init(ResourceContext.OutOfDungeon, ResourceLoadMode.Instantly);
        // Loading advances with the steps of the run, so the tables must not be used before this
        // loop ends.
        while (loaded.IsPending)
            run.Step();
        var hero = UserDataUtils.CreateCharacter(1, 1, tables);
        var helmet = hero.inventoryData.AddEquipment(new(EquipmentType.Helmet, Rarity.Rare, LookWithFirstSkill(tables)));
        hero.pvePresetData.EquipEquipment(helmet);

        var skill = EquipmentUtils.GetEquipmentSkillInfo(helmet, hero, tables).Single(info => info.SkillId == 1);
        var bonus = (float)EquipmentUtils.GetSkillTotalValue(skill, hero.CharacterId(), tables)!.DamageScale;
        // Guards the checks below: with a bonus of zero they would hold even if the skill did
        // nothing.
        Assert.True(skill.Level > 0 && bonus > 0);
        Assert.Equal(
            [(StatType.HpScale, bonus)],
            StatUtils.GetBonusStatFromPassiveSkill(hero, tables).Select(pair => (pair.Key, pair.Value))
        );
        // The bonus is a share added to the total: a bonus of 0.1 would turn 1000 health into
        // 1100. Attack has to stay as it was.
        Assert.Equal(StatUtils.GetTotalStat(hero, tables).Hp.GetFinalValue() * (1 + bonus), StatUtils.GetFinalHp(hero, tables), 0.01f);
        Assert.Equal(StatUtils.GetTotalStat(hero, tables).Attack.GetFinalValue(), StatUtils.GetFinalAtk(hero, tables), 0.01f);
    }

    [Fact]
    public void Modifier_presets_keep_their_class_and_ids()
    {
        // Makes the game's types known before the presets are written and read with their class.
        GameTypes.Define();
        var config = new ModifierPresetCollectionConfig();
        config.presetCollection.Add(new());
        // The null entry is dropped, and ids are given without a gap: the third entry gets id 2.
        config.presetCollection.Add(null);
        config.presetCollection.Add(
            new()
            {
                modifierConfig = new StatsModifierConfig { statsModifierValue = 0.5f },
                name = new() { name = "half" },
            }
        );
        config.SerializePresetCollection();
        Assert.True(config.presets.Count > 10);

        // Emptied so that what is read below can come only from the serialized form.
        config.presetCollection = new();
        config.DeserializePresetCollection();
        var presets = config.ShowPresetCollection().presets;
        Assert.Equal(["Id: '1' Name: ''", "Id: '2' Name: 'half'"], presets.Select(preset => $"{preset}"));
        Assert.IsType<StaggerModifierConfig>(presets[0].modifierConfig);
        Assert.Equal(0.5f, Assert.IsType<StatsModifierConfig>(presets[1].modifierConfig).statsModifierValue);
    }

    [Fact]
    public void The_table_of_a_country_takes_the_place_of_the_general_one()
    {
        Write("Resources/Config/Balance/VN/Prices_VN.txt", "cheap");
        using var run = Run;
        // DE takes its prices from the VN table, the only one written here.
        HandleCountryResources.ReplaceFile("Prices", HandleCountryResources.Convert("DE"));
        var general = Path.Combine(EngineRun.Settings.ContentFolder, "Resources/Config/General/Prices.txt");
        Assert.Equal("cheap", File.ReadAllText(general));

        // For RU no table exists: the problem is reported, nothing is thrown, and the general
        // table keeps its content.
        HandleCountryResources.ReplaceFile("Prices", HandleCountryResources.Convert("RU"));
        Assert.StartsWith("not found file at path ", Assert.Single(Problems));
        Assert.Equal("cheap", File.ReadAllText(general));
        // A name that leads out of the folder is refused with an exception, not just reported.
        Assert.Throws<ArgumentException>(() => HandleCountryResources.ReplaceFile("../Prices", CountryResources.VN));
    }

    /// <summary>
    /// Finds a helmet look with skill 1 in one of its slots, and throws if the tables have none.
    /// </summary>
    private static int LookWithFirstSkill(ConfigManager tables) =>
        tables
            .GetConfig<EquipmentGenerationConfig>()
            .equipments.Values.First(info => info.EquipmentType == EquipmentType.Helmet && info.SlotInfos.Exists(slot => slot.SkillId == 1))
            .VisualId;
}
