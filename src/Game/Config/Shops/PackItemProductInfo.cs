/*
 * Describes a pack that is a product itself and refers to other products by id. It holds just the
 * ids; ShopResourceConfig resolves them to products and decides which packs to list, using the
 * pack type, BuyEnable and Enable. The ids and the pack type are stored as text and parsed anew at
 * each call, so keep the result when it is needed in a loop.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Heroes, equipment and currencies in one purchase.</summary>
public sealed class PackItemProductInfo : BaseItemProduct, IProductInfo, IPackItem
{
    [JsonInclude]
    private int id,
        count;

    [JsonInclude]
    private string pack = "";

    [JsonInclude]
    private string packType,
        namePack,
        descriptionPack,
        iconOnTop,
        sku;

    [JsonInclude]
    private ConfigWithCharacter? icon = new();

    /// <summary>
    /// A missing field keeps this default, while an explicit null in the table replaces it; Enable
    /// then gives false for every hero.
    /// </summary>
    [JsonInclude]
    private ConfigWithCharacterBool? enable = new();

    [JsonInclude]
    private double discount,
        realPrice;

    [JsonInclude]
    private bool buyEnable,
        exist;

    public enum PackType
    {
        Character = 0,
        Set = 1,
        Weapon = 2,
        /// <summary>
        /// ShopResourceConfig offers packs of this type as long as one of their heroes is locked.
        /// </summary>
        AllCharacter = 3,
    }

    public override int Id => id;
    public override ItemType ItemType => ItemType.PackItem;
    public override int IdConfig => 0;
    public override int Value => 0;

    /// <summary>The products inside; non-numeric entries are skipped.</summary>
    public int[] PackItem => [.. pack.SplitToIds()];
    public int Count => count;

    /// <summary>Per cent.</summary>
    public double Discount => discount;

    /// <summary>A pack that isn't sold can still be a reward.</summary>
    public bool BuyEnable => buyEnable;
    public string IconOnTop => iconOnTop;
    public bool CheckExist => exist;
    public double Price => realPrice;

    public PackType GetPackType() => packType.Parse<PackType>();

    public bool Enable(CharacterId hero) => enable?.GetInfo(hero) ?? false;

    /// <summary>The picture behind the offer.</summary>
    public string Icon(CharacterId hero)
    {
        if (icon != null)
            return icon.GetInfo(hero);
        Log.Error("icon null");
        return "";
    }

    /// <summary>
    /// The namespace is needed because inside this class the plain name Sku means this method. A
    /// table entry "abc" becomes "game.and.abc".
    /// </summary>
    public string Sku() => Configuration.Sku.GetFinalSku(sku);

    public override string Name(CharacterId hero) => namePack;

    public override string Describe(CharacterId hero) => descriptionPack;
}
