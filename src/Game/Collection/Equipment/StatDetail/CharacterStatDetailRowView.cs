/*
 * Shows the value of one stat, whose type is fixed at construction and handed on for the
 * formatting.
 */
namespace Vitrail.Collection;

public sealed class CharacterStatDetailRowView(StatType type) : Component
{
    [Child]
    private readonly Label lb_value;

    public StatType statType { get; } = type;

    public void UpdateValue(float value) => EquipmentUtils.ShowLbStatValue(lb_value, value, statType);
}
