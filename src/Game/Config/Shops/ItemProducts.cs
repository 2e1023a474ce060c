/*
 * Turns rows of product tables into objects that answer the same questions: id, kind, config id,
 * amount, name and description. System.Text.Json fills the private fields through JsonInclude and
 * the properties translate them, so a text such as a rarity is parsed at each read and not when
 * the row is loaded. ShopResourceConfig puts these products into one dictionary by Id, so an id
 * has to be unique across the kinds and not just within one. The meaning of IdConfig depends on
 * the kind, so it has to be read together with ItemType.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>One piece of equipment.</summary>
public sealed class EquipmentItemProduct : BaseItemProduct
{
    [JsonInclude]
    private int id,
        visualId;

    [JsonInclude]
    private string rarity,
        equipmentType;

    [JsonInclude]
    private ConfigWithCharacter name = new(),
        describe = new();

    /// <summary>
    /// Stays null when the row has no such field; WeaponStyle then gives -1 whichever hero asks.
    /// </summary>
    [JsonInclude]
    private ConfigWithCharacterInt? weaponStyle;

    public override int Id => id;
    public override ItemType ItemType => ItemType.Equipment;
    public override int IdConfig => visualId;
    public override int Value => 1;
    public Rarity Rarity => rarity.ToRarity();
    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();
    public EquipmentConfigId getEquipmentConfigId => new(EquipmentType, Rarity, visualId);

    /// <summary>-1 for what is no weapon.</summary>
    public int WeaponStyle(CharacterId hero) => weaponStyle?.GetInfo(hero) ?? -1;

    public override string Name(CharacterId hero) => name.GetInfo(hero);

    public override string Describe(CharacterId hero) => describe.GetInfo(hero);
}

/// <summary>A hero. The product's id is the hero's group.</summary>
public sealed class CharacterItemProduct : BaseItemProduct
{
    [JsonInclude]
    private int characterId;

    [JsonInclude]
    private ConfigWithCharacter localizationName = new(),
        localizationDescribe = new();

    /// <summary>
    /// One number is both product id and config id, so a pack names a hero by the hero's own
    /// number, and ShopResourceConfig can turn that id straight into a character.
    /// </summary>
    public override int Id => characterId;
    public override ItemType ItemType => ItemType.Character;
    public override int IdConfig => characterId;
    public override int Value => 1;

    public override string Name(CharacterId hero) => localizationName.GetInfo(hero);

    public override string Describe(CharacterId hero) => localizationDescribe.GetInfo(hero);
}

/// <summary>An amount of a currency.</summary>
public sealed class BaseResouresItemProduct : BaseItemProduct
{
    [JsonInclude]
    private int id,
        value;

    [JsonInclude]
    private string itemType,
        icon;

    public override int Id => id;
    public override ItemType ItemType => itemType.ToItemType();
    /// <summary>
    /// A currency is told apart by ItemType alone, which comes from the row and not from the class.
    /// </summary>
    public override int IdConfig => 0;
    public override int Value => value;
    public string Icon => icon;

    /// <summary>
    /// Only two currencies have a text here; another one gets an empty name until it has an arm of
    /// its own.
    /// </summary>
    public override string Name(CharacterId hero) =>
        ItemType switch
        {
            ItemType.Blood => LocalizationText.BLOOD,
            ItemType.Soul => LocalizationText.SOUL,
            _ => "",
        };

    public override string Describe(CharacterId hero) => "";
}

/// <summary>A number of one material.</summary>
public abstract class MaterialItemProduct : BaseItemProduct
{
    [JsonInclude]
    private int id,
        value,
        idConfig;

    [JsonInclude]
    private string rarity;

    public override int Id => id;
    /// <summary>
    /// The subclasses cast this to their own enum. A cast accepts any number, so the table has to
    /// hold one that the enum defines.
    /// </summary>
    public override int IdConfig => idConfig;
    public override int Value => value;
    public Rarity Rarity => rarity.ToRarity();

    public override string Describe(CharacterId hero) => "";
}

public sealed class EquipmentEssenceItemProduct : MaterialItemProduct
{
    public override ItemType ItemType => ItemType.EquipmentEssence;
    public EquipmentEssenceId EquipmentEssenceId => new((EquipmentEssenceType)IdConfig, Rarity);

    public override string Name(CharacterId hero) => EquipmentUtils.GetName(EquipmentEssenceId);
}

public sealed class EquipmentCatalystItemProduct : MaterialItemProduct
{
    public override ItemType ItemType => ItemType.EquipmentCatalyst;
    public EquipmentCatalystId EquipmentCatalystId => new((EquipmentCatalystType)IdConfig, Rarity);

    public override string Name(CharacterId hero) => EquipmentUtils.GetName(EquipmentCatalystId);
}

public sealed class PetItemProduct : BaseItemProduct
{
    [JsonInclude]
    private int id,
        value,
        groupId,
        subId;

    [JsonInclude]
    private string rarity;

    public override int Id => id;
    public override ItemType ItemType => ItemType.Pet;
    public override int IdConfig => groupId;
    public override int Value => value;
    /// <summary>
    /// Group, rarity and sub id together identify the pet; IdConfig alone gives just the group.
    /// </summary>
    public PetConfigId PetConfigId => new(groupId, rarity.ToRarity(), subId);

    public override string Name(CharacterId hero) => "";

    public override string Describe(CharacterId hero) => "";
}
