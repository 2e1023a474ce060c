/*
 * Fills the stat rows and the set bonus lines of the hero's stats page. Show stores the hero,
 * activates the page and queues UpdateData; the mediator calls UpdateData again when equipment
 * changes. UpdateData fetches the totals and the passive bonuses once, lets GetShownValue combine
 * them for each row and then refills the set bonus lines.
 */
namespace Vitrail.Collection;

/// <summary>Every stat of the hero with its passive bonus, and the active set bonuses.</summary>
public sealed class CharacterStatDetail : View
{
    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly SceneObject btn_detail;

    [Child]
    private readonly SceneObject setBonuses;

    [Child("tableSetBonus")]
    private readonly List<StatSetEquipmentView> listStatSetEquipmentViews;

    private List<CharacterStatDetailRowView> rows;
    private MainCharacterData hero;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(MainCharacterData hero)
    {
        this.hero = hero;
        // Comes before the refresh, because UpdateData returns at once on an inactive page.
        Owner.Active = true;
        // The refresh needs the rows gathered in OnCreated and the injected ConfigManager, so it
        // waits for registration.
        this.WaitUntilFinshRegister(UpdateData);
    }

    public void Hide()
    {
        if (IsAlive)
            Owner.Active = false;
    }

    public void UpdateData()
    {
        // Equipment signals can arrive while the page is hidden, even before the first Show has
        // supplied a hero. Skipping them loses nothing, since Show refreshes.
        if (!Owner.Active)
            return;
        Log.Info($"power: {StatUtils.GetPower(hero, ConfigManager)}");
        var stats = StatUtils.GetTotalStat(hero, ConfigManager);
        var bonuses = StatUtils.GetBonusStatFromPassiveSkill(hero, ConfigManager);
        foreach (var row in rows)
            row.UpdateValue(GetShownValue(row.statType, stats, bonuses));
        UpdateSetBonus();
    }

    /// <summary>A passive bonus adds to a percentage and multiplies any other stat.</summary>
    public static float GetShownValue(StatType type, CharacterStats stats, Dictionary<StatType, float> passiveBonuses)
    {
        var value = stats.GetFinalValue(type);
        // Adds the share that comes from defense. The cap covers this sum only; the passive bonus
        // is applied after it.
        if (type == StatType.DamageReductionScale)
            value = Math.Min(
                value + DamageFormula.GetDamageReductionFromDefense(stats.Def.GetFinalValue()),
                DamageFormula.DAMAGE_REDUCTION_CAP
            );
        var bonus = passiveBonuses.GetValueOrDefault(BonusTypeOf(type));
        // With a bonus of 0.1, a percentage of 0.25 becomes 0.35 and an attack of 200 becomes 220.
        // A stat without a bonus entry gets 0 and keeps its value.
        return EquipmentUtils.IsPercent(type) ? value + bonus : value * (1 + bonus);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Includes inactive objects, so that rows are found while the page is hidden.
        rows = [.. Owner.GetAllInChildren<CharacterStatDetailRowView>(includeInactive: true)];
        btn_close.Clicked += Hide;
        btn_detail.OnClick(Hide);
    }

    /// <summary>
    /// Passive bonuses to attack, defense and health are listed under their scale stats; any other
    /// stat is looked up under its own type.
    /// </summary>
    private static StatType BonusTypeOf(StatType type) =>
        type switch
        {
            StatType.Atk => StatType.AtkScale,
            StatType.Def => StatType.DefScale,
            StatType.Hp => StatType.HpScale,
            _ => type,
        };

    private void UpdateSetBonus()
    {
        // Flattens the sets into one entry per bonus, so a set with two active bonuses fills two
        // lines, each with the set's name.
        var bonuses = SetEquipmentUtils
            .GetSetAndAllActiveStatOfSet(hero, ConfigManager)
            .SelectMany(set => set.Value, (set, bonus) => (SetId: set.Key, Bonus: bonus))
            .ToList();
        setBonuses.Active = bonuses.Count > 0;
        foreach (var (index, line) in listStatSetEquipmentViews.Index())
        {
            // The lines are a fixed pool: with 2 bonuses and 3 lines the last line is switched
            // off, and a bonus beyond the last line isn't shown.
            line.Owner.Active = index < bonuses.Count;
            if (!line.Owner.Active)
                continue;
            var (setId, bonus) = bonuses[index];
            line.lbName.Text =
                $"({SetEquipmentUtils.GetNameOfSet(setId, ConfigManager)}) {SetEquipmentUtils.GetTitleFromStat(bonus, hero, ConfigManager)}";
            line.lbStat.Text = SetEquipmentUtils.GetValueFromStat(bonus);
        }
    }
}

public sealed class CharacterStatDetailMediator : Mediator<CharacterStatDetail>
{
    [Inject]
    private OnEquipEquipmentSignal OnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnUnEquipEquipmentSignal OnUnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnAutoEquipEquipmentSignal OnAutoEquipEquipmentSignal { get; set; }

    /// <summary>
    /// The piece that a signal carries is ignored, because UpdateData recomputes the whole page.
    /// </summary>
    protected override void OnRegister()
    {
        Listen(OnEquipEquipmentSignal, _ => view.UpdateData());
        Listen(OnUnEquipEquipmentSignal, _ => view.UpdateData());
        Listen(OnAutoEquipEquipmentSignal, view.UpdateData);
    }
}
