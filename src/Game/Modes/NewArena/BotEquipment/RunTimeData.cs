namespace Vitrail.Modes;

/// <summary>A candidate piece for a drawn set. Its main stat is in one of the three stats.</summary>
public sealed class RunTimeData
{
    public EquipmentType EquipmentType;
    public Rarity Rarity;
    public int VisualId;
    public int Enhance;
    public float Attack,
        Hp,
        Def;

    /// <summary>Computes the main stat.</summary>
    public void Execute(ConfigManager configManager, Character hero)
    {
        var groupId = 0;
        hero.ConvertToGroupId(ref groupId);
        var scale = Enhance == 0 ? 1 : EquipmentUtils.GetEquipmentEnhanceInfo(Rarity, Enhance, configManager).StatScale;
        var stat = (float)(scale * EquipmentUtils.GetMainStatValue(new(EquipmentType, Rarity, VisualId), new(groupId, 1), configManager));
        Attack = EquipmentType == EquipmentType.Weapon ? stat : 0;
        Def = EquipmentType is EquipmentType.Helmet or EquipmentType.ChestArmor or EquipmentType.Pant ? stat : 0;
        Hp = EquipmentType is EquipmentType.Ring or EquipmentType.Amulet ? stat : 0;
    }
}
