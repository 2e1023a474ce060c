using System.Globalization;

namespace Vitrail.Collection;

/// <summary>One bonus of a set: either a stat or a passive skill.</summary>
public readonly record struct SetEquipmentStatData
{
    public SetEquipmentStatData(string type, string value)
    {
        if (type == "Passive")
        {
            Type = StatType.Aether;
            SkillId = new(value);
            return;
        }
        Type = Enum.Parse<StatType>(type);
        StatValue = float.Parse(value, NumberStyles.Any, CultureInfo.InvariantCulture);
    }

    public StatType Type { get; }
    public SkillId? SkillId { get; }

    /// <summary>A share for stats in percent: 0.05 is 5 %.</summary>
    public float StatValue { get; }
    public bool IsPassiveSkill => SkillId != null;
}
