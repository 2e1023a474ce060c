namespace Vitrail.Battle;

/// <summary>Styles of battle texts; the interface takes its colours from them too.</summary>
public enum HUDTextType
{
    NORMAL_DAMAGE = 0,
    EquipmentCommon = 1,
    EquipmentUncommon = 2,
    EquipmentMagic = 3,
    EquipmentRare = 4,
    EquipmentLegendary = 5,
    HealDamage = 6,
    CriticalDamage = 7,
    Immune = 8,
    DmgOnChar = 9,
    TextDefaultColor = 10,
    TextCategoryColor = 11,
    TextTitleColor = 12,
    HighlightColor = 13,
    TextStatStronger = 14,
    TextStatWeaker = 15,
    TextStatDisable = 16,
    EquipmentUltimate = 17,
    TextHighlight2 = 18,
    ShopPrice = 19,
    TextButtonHighlightColor = 20,
    MasteryMilestoneUnlocked = 21,
    TextCategoryDisable = 22,
    TextTraitPoison = 23,
    TextTraitShock = 24,
    TextTraitBleed = 25,
    TextTraitDark = 26,
}

public enum HUDTextGroupType
{
    DMG = 0,
    Text = 1,
    TextColor = 2,
}

/// <summary>What the battle interface shows for a character.</summary>
public enum HUDType
{
    None = 0,
    TextDamage = 1,
    All = 2,
}
