using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Player;

/// <summary>Attack, defence and health with all bonuses, and the combat power derived from them.</summary>
public static partial class StatUtils
{
    /// <summary>From this battle on, the first hero sees the recommended power.</summary>
    private static readonly DungeonId FirstBattleWithPower = new(4, 7, Difficulty.Normal);

    public static float GetFinalAtk(MainCharacterData hero, ConfigManager configManager) => GetFinalStats(hero, configManager).Atk;

    public static float GetFinalDef(MainCharacterData hero, ConfigManager configManager) => GetFinalStats(hero, configManager).Def;

    public static float GetFinalHp(MainCharacterData hero, ConfigManager configManager) => GetFinalStats(hero, configManager).Hp;

    /// <summary>All three at the cost of one.</summary>
    public static (float Atk, float Def, float Hp) GetFinalStats(MainCharacterData hero, ConfigManager configManager) =>
        GetFinalStats(hero, configManager, Numbers.ToInt(hero.level));

    /// <summary>The same as if the hero had that level.</summary>
    public static (float Atk, float Def, float Hp) GetFinalStats(MainCharacterData hero, ConfigManager configManager, int level)
    {
        var total = GetTotalStatSpecificLevel(hero, configManager, level);
        var bonuses = GetBonusStatFromPassiveSkill(hero, configManager);
        return (
            total.Attack.GetFinalValue() * Scale(StatType.AtkScale),
            total.Def.GetFinalValue() * Scale(StatType.DefScale),
            total.Hp.GetFinalValue() * Scale(StatType.HpScale)
        );

        float Scale(StatType type) => 1 + bonuses.GetValueOrDefault(type);
    }

    public static int GetPower(MainCharacterData hero, ConfigManager configManager) => ToPower(GetFinalStats(hero, configManager));

    public static int ToPower((float Atk, float Def, float Hp) stats) =>
        Numbers.Round((stats.Hp + (stats.Atk * 7 + (stats.Def + stats.Def))) / 10);

    /// <summary>Shows the hero's power beside what a battle requires, red while it is too low.</summary>
    public static void SetRecommendedCP(int recommendedCP, Label label, MainCharacterData hero, ConfigManager configManager)
    {
        label.Owner.Active = hero.groupId != 1 || hero.worldMapData.GetNodeProgress(FirstBattleWithPower).status > NodeStatus.Unlocked;
        if (!label.Owner.Active)
            return;
        var power = GetPower(hero, configManager);
        var color = (power < recommendedCP ? HUDTextType.TextStatWeaker : HUDTextType.TextStatStronger).HudTextInfo()?.color ?? Color.White;
        label.Text = $"CP: [{color}]{power.ToNumberQuantityFormat()}[-]/{recommendedCP.ToNumberQuantityFormat()}";
    }

    /// <summary>By how much the passive skills of worn pieces raise each stat; 0.1 is ten percent.</summary>
    public static Dictionary<StatType, float> GetBonusStatFromPassiveSkill(MainCharacterData hero, ConfigManager configManager)
    {
        var bonuses = new Dictionary<StatType, float>();
        foreach (var slot in configManager.GetConfig<EquipmentUniversalConfig>().FindEquipmentTypesHasPassiveStats())
        {
            if (EquipmentUtils.GetEquippedEquipment(hero, slot) is not { } piece)
                continue;
            foreach (var skill in EquipmentUtils.GetEquipmentSkillInfo(piece, hero, configManager))
                if (skill.Level > 0 && RaisedStat(skill, hero, configManager) is { } stat)
                    bonuses[stat] =
                        bonuses.GetValueOrDefault(stat)
                        + (float)(EquipmentUtils.GetSkillTotalValue(skill, hero.CharacterId(), configManager)?.DamageScale ?? 0);
        }
        return bonuses;
    }

    /// <summary>The stat that the skill's class or the first fitting event of its timeline changes.</summary>
    private static StatType? RaisedStat(EquipmentSkillInfo skill, MainCharacterData hero, ConfigManager configManager)
    {
        if (EquipmentUtils.GetSkillStats(skill, hero.CharacterId(), configManager)?.ToSkillPath(hero.CharacterId()) is not { } path)
            return null;
        var asset = ResourceLoaderPromise.Load<SkillFrameConfig>(path, ResourceContext.OutOfDungeon, ResourceLoadMode.Instantly);
        if (!asset.IsResolved || asset.Value is not { } timeline)
            return null;
        if (timeline.skillClassName == nameof(MaxHealthSkill))
            return StatType.HpScale;
        foreach (var happening in timeline.ParseEventCollection().SelectMany(phase => phase.events))
            if (happening.action is ModifierAction { modifierConfig: StatsModifierConfig modifier })
                return modifier.ShowStatsType().ToStatType();
        return null;
    }
}
