/*
 * Brings the product tables together so that a product can be found by id whatever its kind.
 * OnMapValue fills one dictionary from seven tables after the JSON is read, and packs are resolved
 * through it: their ids go through GetItem one by one. Subscriptions stay apart in a sorted list
 * of their own. The filters for packs read the pack table directly and ask the hero's progress at
 * each call, so their results change as heroes are unlocked.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Packs of heroes and things, the single products that they are made of, and subscriptions.</summary>
public sealed class ShopResourceConfig : Config
{
    [JsonInclude]
    private Dictionary<string, PackItemProductInfo> packItem = [];

    [JsonInclude]
    private Dictionary<string, SubscriptionItemProduct> subscription = [];

    [JsonInclude]
    private Dictionary<string, EquipmentItemProduct> baseEquipmentItem = [];

    [JsonInclude]
    private Dictionary<string, CharacterItemProduct> baseCharacterItem = [];

    [JsonInclude]
    private Dictionary<string, BaseResouresItemProduct> baseResouresItem = [];

    [JsonInclude]
    private Dictionary<string, EquipmentEssenceItemProduct> baseEquipmentEssenceItem = [];

    [JsonInclude]
    private Dictionary<string, EquipmentCatalystItemProduct> baseEquipmentCatalystItem = [];

    [JsonInclude]
    private Dictionary<string, PetItemProduct> basePetItem = [];
    private List<SubscriptionItemProduct> subscriptionCache = [];
    /// <summary>
    /// Holds no subscriptions, so GetItem can't find one by its id.
    /// </summary>
    private readonly Dictionary<int, BaseItemProduct> baseItemCache = [];

    public void OnMapValue(string text)
    {
        subscriptionCache = [.. subscription.Values.OrderBy(product => product.Id)];
        BaseItemProduct[] products =
        [
            .. baseEquipmentEssenceItem.Values,
            .. baseEquipmentCatalystItem.Values,
            .. baseEquipmentItem.Values,
            .. baseResouresItem.Values,
            .. baseCharacterItem.Values,
            .. packItem.Values,
            .. basePetItem.Values,
        ];
        // Add throws when two products share an id, even if they come from different tables, so a
        // clash shows up while loading.
        foreach (var product in products)
            baseItemCache.Add(product.Id, product);
    }

    public BaseItemProduct? GetItem(int value)
    {
        if (baseItemCache.TryGetValue(value, out var product))
            return product;
        Log.Error($"Not found BaseItemProduct with id {value}");
        return null;
    }

    /// <summary>
    /// Gives an empty list both for an unknown id and for a product that is no pack, and logs
    /// nothing for either.
    /// </summary>
    public List<BaseItemProduct> GetListItemInPack(int id) =>
        baseItemCache.GetValueOrDefault(id) is PackItemProductInfo pack ? GetAllItemInPack(pack) : [];

    /// <summary>
    /// An id without a product is logged by GetItem and then dropped by OfType, so the list can be
    /// shorter than PackItem. The order of the ids is kept, and an id listed twice gives the
    /// product twice.
    /// </summary>
    public List<BaseItemProduct> GetAllItemInPack(PackItemProductInfo productInfo) =>
        [.. productInfo.PackItem.Select(GetItem).OfType<BaseItemProduct>()];

    public List<SubscriptionItemProduct> GetAllSubscriptionItemProducts() => subscriptionCache;

    /// <summary>The packs that still bring something: of those with heroes, the ones whose last hero is locked.</summary>
    public List<PackItemProductInfo> GetPackItem(UserData userData, ConfigManager configManager) =>
        Packs(pack => pack.PackItem.Where(id => id is >= 2 and <= 5).TakeLast(1).All(hero => !IsUnlocked(hero, userData, configManager)));

    /// <summary>
    /// Searches only what GetPackItem lets through, so null can also mean that the pack's last hero
    /// is unlocked. Ids 2 to 5 count as heroes there: for a pack with 2, 3 and 40, hero 3 decides.
    /// A pack without such an id passes, because All is true for an empty sequence.
    /// </summary>
    public PackItemProductInfo? GetSpecificPackItem(UserData userData, ConfigManager configManager, int id) =>
        GetPackItem(userData, configManager).Find(pack => pack.Id == id);

    /// <summary>The multi-hero packs that contain a locked hero.</summary>
    public List<PackItemProductInfo> GetCharacterPacksFromConfig(UserData userData, ConfigManager configManager) =>
        Packs(pack =>
            pack.GetPackType() == PackItemProductInfo.PackType.AllCharacter
            && Array.Exists(pack.PackItem, hero => !IsUnlocked(hero, userData, configManager))
        );

    /// <summary>The packs that a hero can only be given.</summary>
    public List<PackItemProductInfo> GetAllPackItemCantBuy(CharacterId characterId) =>
        Packs(pack => !pack.BuyEnable && pack.Enable(characterId));

    public EquipmentItemProduct? GetEquipmentItemProduct(int inputID) =>
        baseEquipmentItem.Values.FirstOrDefault(product => product.Id == inputID);

    /// <summary>
    /// Builds a new list at each call, sorted by id, since a dictionary promises no order.
    /// </summary>
    private List<PackItemProductInfo> Packs(Func<PackItemProductInfo, bool> condition) =>
        [.. packItem.Values.Where(condition).OrderBy(pack => pack.Id)];

    private static bool IsUnlocked(int hero, UserData userData, ConfigManager configManager) =>
        Utils.IsCharacterUnlocked(hero.ToCharacter(), userData, configManager);
}
