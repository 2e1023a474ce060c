namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    /// <summary>The slot that a reward is for; one for any slot draws it.</summary>
    public static EquipmentType ToEquipmentType(this EquipmentRewardType type) => type switch
    {
        <= EquipmentRewardType.Ring => (EquipmentType)type,
        EquipmentRewardType.All or EquipmentRewardType.AllNew => (EquipmentType)SharedRandom.Range(0, Enum.GetValues<EquipmentType>().Length),
        EquipmentRewardType.Wing => EquipmentType.Wing,
        _ => throw new ArgumentException($"Undefined {type}"),
    };
}
