using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>One look of one slot: its main stat by rarity and the skills that it carries.</summary>
public sealed class EquipmentStatInfo
{
    [JsonInclude]
    private int visualId;

    [JsonInclude]
    private int common,
        uncommon,
        magic,
        rare,
        legendary,
        ultimate;

    [JsonInclude]
    private int style = 1;

    /// <summary>Up to four skills; 0 leaves a slot out, and the later ones move up.</summary>
    [JsonInclude]
    private int skillIdSlot1,
        skillTypeSlot1;

    [JsonInclude]
    private int skillIdSlot2,
        skillTypeSlot2;

    [JsonInclude]
    private int skillIdSlot3,
        skillTypeSlot3;

    [JsonInclude]
    private int skillIdSlot4,
        skillTypeSlot4;

    /// <summary>Not used: the levels of slots come from the enhance table.</summary>
    public int skillLevelSlot1,
        skillLevelSlot2,
        skillLevelSlot3,
        skillLevelSlot4;

    [JsonInclude]
    private string type;

    [JsonInclude]
    private string signatureStyle;
    private List<EquipmentSlotInfo>? slotInfos;

    public int VisualId => visualId;

    /// <summary>1 curved, 2 straight, 3 great.</summary>
    public int WeaponStyle => style;
    public EquipmentType EquipmentType => type.ToEquipmentType();
    public SignatureStyle SignatureStyle => signatureStyle.ToSignatureStyle();

    public List<EquipmentSlotInfo> SlotInfos =>
        slotInfos ??= [
            .. new EquipmentSlotInfo[]
            {
                new(skillIdSlot1, skillTypeSlot1),
                new(skillIdSlot2, skillTypeSlot2),
                new(skillIdSlot3, skillTypeSlot3),
                new(skillIdSlot4, skillTypeSlot4),
            }.Where(slot => slot.SkillId > 0),
        ];

    public int GetMainStat(Rarity rarity) =>
        rarity switch
        {
            Rarity.Common => common,
            Rarity.Uncommon => uncommon,
            Rarity.Magic => magic,
            Rarity.Rare => rare,
            Rarity.Legendary => legendary,
            Rarity.Ultimate => ultimate,
            _ => throw new ArgumentException($"Not found main stat for {rarity}"),
        };
}

/// <summary>A skill of a piece, by its number, and the kind that is written beside it.</summary>
public sealed class EquipmentSlotInfo(int skillId, int skillTypeVisual)
{
    public int SkillId { get; set; } = skillId;
    public int SkillTypeVisual { get; set; } = skillTypeVisual;
}

/// <summary>A stat that every piece of a signature adds, regardless of its rarity.</summary>
public sealed class EquipmentSignatureStatInfo
{
    [JsonInclude]
    private string signatureStyle,
        statType;

    [JsonInclude]
    private double statValue;

    public SignatureStyle SignatureStyle => signatureStyle.ToSignatureStyle();
    public StatType StatType => statType.ToStatType();
    public double StatValue => statValue;
}
