namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Changes one stat.</summary>
public class StatsModifierConfig() : BaseModifierConfig(ModifierType.Stats)
{
    public string statsType = nameof(StatsType.Atk);
    public string statsModifierOperator = nameof(StatsModifierOperator.Percentage);

    /// <summary>0.1 is 10 % for a percentage.</summary>
    public float statsModifierValue;
    public float duration;

    /// <summary>Fills the health after a change of <see cref="StatsType.HpScale"/>, when the skill was cast for that reason.</summary>
    public bool recoverHp;
    public SkillCastingSource.Source skillCastingSource = SkillCastingSource.Source.EntityCreation;
    public string icon = NO_ICON;

    /// <summary>Several for the same stat run side by side.</summary>
    public bool stack;

    /// <summary>Ends when the hero takes up a weapon of another style; -1 for any.</summary>
    public int compatibleStyle = -1;

    public StatsType ShowStatsType() => statsType.Parse<StatsType>();

    public StatsModifierOperator ShowStatsModifierOperator() => statsModifierOperator.Parse<StatsModifierOperator>();

    public override string ShowIcon() => icon == NO_ICON ? "" : icon;
}
