namespace Vitrail.Battle;

/// <summary>Makes a skill of the caster stronger or weaker while this one runs.</summary>
public class ScaleStatSkillAction() : BaseAction(ActionType.ScaleStatSkill)
{
    public string skillId;
    public float value;
    public ScaleType scaleType;
    public StatType statType;

    /// <summary>By the factor, or by the factor on top.</summary>
    public enum ScaleType
    {
        Mutilple = 0,
        Addition = 1,
    }

    public enum StatType
    {
        Cooldown = 0,
        Damage = 1,
    }

    public float ApplyStat(float root) =>
        scaleType switch
        {
            ScaleType.Mutilple => value * root,
            ScaleType.Addition => value * root + root,
            _ => root,
        };
}
