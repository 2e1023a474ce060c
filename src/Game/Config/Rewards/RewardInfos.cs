/*
 * Rows of the reward tables, one class for each kind. Their fields keep the text and numbers as
 * they were read, and the properties turn text into enums or config ids at each access. A wrong
 * name in the data therefore shows up when a property is read, not when the table is loaded. The
 * JSON names follow the private fields, so renaming a field changes what is read.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Parts of a piece of equipment.</summary>
public sealed class FragmentRewardInfo
{
    [JsonInclude]
    private string id,
        type,
        rarity;

    [JsonInclude]
    private int visualId;

    public string Id => id;
    public EquipmentRewardType RewardType => type.ToFragmentRewardType();
    public int VisualId => visualId;
    public Rarity Rarity => rarity.ToRarity();
}

/// <summary>
/// A piece is named exactly if its type has an equipment slot and its visualId is 0 or more; in the
/// other cases Piece is null. The sub type plays no part in that.
/// </summary>
public sealed class EquipmentRewardInfo
{
    [JsonInclude]
    private string id,
        type,
        rarity;

    [JsonInclude]
    private int subType,
        visualId;

    public string Id => id;
    /// <summary>
    /// Uses the same converter as fragments, so both kinds share one set of type names.
    /// </summary>
    public EquipmentRewardType RewardType => type.ToFragmentRewardType();
    public int SubType => subType;

    /// <summary>-1 means any.</summary>
    public int VisualId => visualId;
    public Rarity Rarity => rarity.ToRarity();

    /// <summary>Null if the row leaves the piece to chance.</summary>
    public EquipmentConfigId? Piece => RewardType.ToEquipmentType() is { } slot && visualId >= 0 ? new(slot, Rarity, visualId) : null;
}

public sealed class EssenceRewardInfo
{
    [JsonInclude]
    private string id,
        type,
        rarity;

    /// <summary>
    /// Declaring the constructor below removes the implicit one, and the deserializer needs this
    /// one to create an empty row and then fill its fields.
    /// </summary>
    public EssenceRewardInfo() { }

    /// <summary>
    /// Stores the enums as their names, because the properties parse text. A row made in code is
    /// then read in the same way as one from the table.
    /// </summary>
    public EssenceRewardInfo(string id, EssenceRewardType type, Rarity rarity) =>
        (this.id, this.type, this.rarity) = (id, type.ToString(), rarity.ToString());

    public string Id => id;
    public EssenceRewardType RewardType => type.ToEssenceRewardType();
    public Rarity Rarity => rarity.ToRarity();
}

public sealed class CatalystRewardInfo
{
    [JsonInclude]
    private string id,
        type,
        rarity;

    public string Id => id;
    public CatalystRewardType RewardType => type.ToCatalystRewardType();
    public Rarity Rarity => rarity.ToRarity();
}

public sealed class PotionRewardInfo
{
    [JsonInclude]
    private string id,
        potionType;

    [JsonInclude]
    private int potionId;

    public string Id => id;
    /// <summary>
    /// Parsed from the name at each read, so keep the result if it is needed often.
    /// </summary>
    public PotionType PotionType => potionType.Parse<PotionType>();
    public int PotionId => potionId;
}

/// <summary>
/// Just a reference to a pack; the number that finds this row is its key in the table.
/// </summary>
public sealed class PackRewardInfo
{
    [JsonInclude]
    private int packId;

    public int PackId => packId;
}

public sealed class PetRewardInfo
{
    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private int groupId,
        subId;

    /// <summary>
    /// The rarity is stored between the two numbers as text and converted here, so an id is put
    /// together at each read.
    /// </summary>
    public PetConfigId PetConfigId => new(groupId, rarity.ToRarity(), subId);
}
