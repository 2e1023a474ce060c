using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>A store product and the bonus that its owner gets.</summary>
public abstract class CostumeProductInfo
{
    [JsonInclude]
    private int id;

    [JsonInclude]
    private string statType;

    [JsonInclude]
    private float statValue;

    /// <summary>Without the prefix of the store.</summary>
    [JsonInclude]
    private string sku;

    /// <summary>Fallback for when the store has no price.</summary>
    [JsonInclude]
    private double price;

    public int ID => id;
    public StatType StatType => statType.ToStatType();
    public float StatValue => statValue;
    public string Sku => Configuration.Sku.GetFinalSku(sku);
    public double Price => price;
}

public sealed class CostumeInfo : CostumeProductInfo
{
    [JsonInclude]
    private double discount;

    /// <summary>Per cent.</summary>
    public double Discount => discount;
}

/// <summary>A whole costume in one purchase; its bonus comes on top of those of the pieces.</summary>
public sealed class SetCostumeInfo : CostumeProductInfo
{
    [JsonInclude]
    private float discount;

    /// <summary>Per cent.</summary>
    public float Discount => discount;
}

/// <summary>Costumes that the shop shows together.</summary>
public sealed class PackCostumeInfo
{
    [JsonInclude]
    private int remoteId;

    [JsonInclude]
    private bool character1,
        character2,
        character3,
        character4,
        character5;

    [JsonInclude]
    private string packIds;

    [JsonInclude]
    private int setId;

    [JsonInclude]
    private string tab,
        descriptionName,
        localizationName,
        icon;

    /// <summary>The number by which a remote setting takes the pack off sale.</summary>
    public int RemoteId => remoteId;
    public CostumeTabType TabType => tab.Parse<CostumeTabType>();
    public string LocalizationName => localizationName;
    public string DescriptionName => descriptionName;
    public string Icon => icon;

    /// <summary>Of packs of the tab for sets.</summary>
    public int SetId => setId;

    /// <summary>The costumes; non-numeric entries are skipped.</summary>
    public List<int> Ids => [.. packIds.SplitToIds()];

    /// <summary>Whether the pack is for the hero.</summary>
    public bool Enable(CharacterId hero) =>
        hero.GroupId switch
        {
            1 => character1,
            2 => character2,
            3 => character3,
            4 => character4,
            5 => character5,
            _ => false,
        };
}
