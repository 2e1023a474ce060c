using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

public sealed class EquipmentMaxEnhanceInfo
{
    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private int maxEnhance;

    public Rarity Rarity => rarity.ToRarity();
    public int MaxEnhance => maxEnhance;
}

/// <summary>What the pieces of a slot are for: attack, defence or health. Their essence and catalyst are of the same kind.</summary>
public sealed class MainStatType
{
    [JsonInclude]
    private string equipmentType,
        mainStatType;

    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();
    public StatType StatType => mainStatType.ToStatType();
}

/// <summary>Blood per point of main stat.</summary>
public sealed class EquipmentSellInfo
{
    [JsonInclude]
    private string equipmentType;

    [JsonInclude]
    private int mainStatPrice,
        sellPriceHandicap;

    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();

    /// <summary>When the piece is enhanced.</summary>
    public int MainStatPrice => mainStatPrice;

    /// <summary>When it is sold or melted.</summary>
    public int SellPriceHandicap => sellPriceHandicap;
}

public sealed class EquipmentConstantInfo
{
    [JsonInclude]
    private string maxRarity,
        rarityCanDissemble;

    public Rarity MaxRarity => maxRarity.ToRarity();

    /// <summary>The lowest rarity that can be dismantled.</summary>
    public Rarity RarityCanDissemble => rarityCanDissemble.ToRarity();
}

public sealed class EquipmentSlotUnlockInfo
{
    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private List<int> slots = [];

    public Rarity Rarity => rarity.ToRarity();
    public List<int> Slot => slots;
}

/// <summary>The kind of skills that the pieces of a slot carry.</summary>
public sealed class EquipmentSkillCategoryInfo
{
    [JsonInclude]
    private string equipmentType,
        skillCategory;

    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();
    public SkillCategory SkillCategory => skillCategory.Parse<SkillCategory>();
}

/// <summary>What one unit of a material sells for: a base price times the scale of its rarity.</summary>
public abstract class MaterialSellInfo
{
    [JsonInclude]
    protected string type;

    [JsonInclude]
    private double basePrice,
        commonScale,
        uncommonScale,
        magicScale,
        rareScale,
        legendaryScale,
        ultimateScale;

    public double BasePrice => basePrice;

    public double GetScale(Rarity rarity) =>
        new[] { commonScale, uncommonScale, magicScale, rareScale, legendaryScale, ultimateScale }[(int)rarity - 1];
}

public sealed class FragmentSellInfo : MaterialSellInfo
{
    public EquipmentType EquipmentType => type.ToEquipmentType();
}

public sealed class EssenceSellInfo : MaterialSellInfo
{
    public EquipmentEssenceType EssenceType => type.ToEquipmentEssenceType();
}

public sealed class DissembleInfo
{
    [JsonInclude]
    private float scaleFragment,
        scaleEssence;

    public float ScaleFragment => scaleFragment;
    public float ScaleEssence => scaleEssence;
}
