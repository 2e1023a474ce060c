/*
 * Yields a picture description for each reward icon, named by its atlas and its name in the game.
 * All walks the fixed lists below and the catalogues of equipment, heroes, potions and companions,
 * and Generate turns its results into paths. Most pictures start as a drawing from
 * EquipmentIcons.Recoloured; Unknown and FragmentOf then lay a smaller drawing over it through
 * Joined. Joined changes the picture it is given, so the code asks for a new drawing for each icon
 * instead of sharing one.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Tables;

/// <summary>The icons of all rewards, under the names that the game uses. Most are recoloured common icons.</summary>
public sealed class RewardIcons : ITableGenerator
{
    private const string Shop = "ShopIcon", Common = "IconAtlas", Element = "AtlasElement", Equipment = "EquipmentIcon", Pets = "PetIcon";

    /// <summary>
    /// Name is what the game looks up and becomes the file name; Icon is only the drawing that it
    /// is made from.
    /// </summary>
    private static readonly (string Atlas, string Name, string Icon)[] Resources =
    [
        (Shop, "icon_blood_resource", "ruby-dust"),
        (Shop, "icon_soul_resource", "sapphire"),
        (Shop, "icon_expPotion", "honey-jar"),
        (Shop, "icon_arenaCoin_1", "laurel"),
        (Shop, "icon_GoldenCard", "golden-card"),
        (Shop, "icon_VantleToken", "ticket"),
        (Shop, "icon_WingToken", "feather"),
        (Shop, "icon_video", "video"),
        (Common, "icon_blood", "book"),
        (Common, "icon_masteryPoint", "oculus"),
        (Element, "stamina_key_1", "lantern"),
        (Element, "arenaticketicon", "duel-token"),
        (Element, "ticket_bloodTower", "spire-key"),
        (Element, "icon_bossEntry", "chapel-seal"),
        (Element, "icon_equipmentFragment_overlay", "shard"),
        (Element, "icon_petFragment_overlay", "paw"),
    ];

    /// <summary>
    /// The colour replaces the accent of both the essence and the flux drawing, so the two
    /// materials of a type match.
    /// </summary>
    private static readonly (EquipmentEssenceType Type, string Color)[] Materials =
        [(EquipmentEssenceType.Atk, "e2592f"), (EquipmentEssenceType.Def, "3f86d8"), (EquipmentEssenceType.Hp, "4fa86a")];

    private static readonly (EquipmentType Slot, string Icon)[] Slots =
    [
        (EquipmentType.Weapon, "sword"), (EquipmentType.Helmet, "helmet"), (EquipmentType.ChestArmor, "armour"), (EquipmentType.Pant, "trousers"),
        (EquipmentType.Amulet, "amulet"), (EquipmentType.Ring, "ring"), (EquipmentType.Wing, "wing"),
    ];

    /// <summary>
    /// Kind carries its own underscore, so that the empty one gives icon_card_normal and not a name
    /// with two underscores.
    /// </summary>
    private static readonly (string Kind, string Icon)[] Cards =
        [("_weapon", "sword"), ("_armor", "armour"), ("_accessory", "ring"), ("_wing", "wing"), ("_random", "question"), ("", "question")];

    /// <summary>
    /// The slashes make Program take the name as a path from the content folder, as in
    /// Pictures/ShopIcon/icon_video.json.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Generate() =>
        All().Select(icon => ($"Pictures/{icon.Atlas}/{icon.Name}", icon.Picture));

    private static IEnumerable<(string Atlas, string Name, object Picture)> All()
    {
        foreach (var (atlas, name, icon) in Resources) yield return (atlas, name, EquipmentIcons.Recoloured(icon));
        foreach (var rarity in EquipmentCatalog.Rarities)
        {
            foreach (var (type, color) in Materials)
            {
                // Here the rarity is a number and the whole name is in lower case, so the rare
                // attack essence is icon_essence_atk_4. The fragments below keep their capitals
                // and spell the rarity out.
                yield return (Shop, $"icon_essence_{type}_{(int)rarity}".ToLowerInvariant(), EquipmentIcons.Recoloured("essence", ("accent", color)));
                yield return (Shop, $"icon_catalyst_{type}_{(int)rarity}".ToLowerInvariant(), EquipmentIcons.Recoloured("flux", ("accent", color)));
            }
            foreach (var hero in HeroTables.All) yield return (Equipment, $"weapon_broadSword_char{hero.Group}_{rarity}", FragmentOf("sword", "e2592f"));
            yield return (Equipment, $"chestArmor_fragmentBodyArmor_char1_{rarity}", FragmentOf("armour", "3f86d8"));
            yield return (Equipment, $"amulet_fragmentAmulet_{rarity}", FragmentOf("ring", "4fa86a"));
            yield return (Equipment, $"wing_fragmentWing_{rarity}", FragmentOf("wing", "a890e0"));
        }
        foreach (var (type, id, color) in RewardTables.Potions) yield return (Shop, $"icon_potion_{type}_{id}".ToLowerInvariant(), EquipmentIcons.Recoloured("potion", ("accent", color)));
        // Steel, accent and wood are all replaced, because a new accent alone would leave the
        // other parts of the potion in colour.
        foreach (var name in new[] { "healing_small_gray", "resurrect_blood_gray" })
            yield return (Element, name, EquipmentIcons.Recoloured("potion", ("steel", "6f6a88"), ("accent", "4b4566"), ("wood", "4b4566")));
        foreach (var style in new[] { 1, 2, 3 })
            yield return (Equipment, $"icon_randomWeapon_common_{style}", Unknown(EquipmentIcons.Recoloured("sword")));
        // The same names go into two atlases. The drawing is made anew for each, since Unknown
        // adds its mark to the picture it receives.
        foreach (var (slot, icon) in Slots)
            foreach (var atlas in new[] { Equipment, Common })
                yield return (atlas, $"icon_random{slot}_common", Unknown(EquipmentIcons.Recoloured(icon)));
        // Two layers: the sword is joined to the armour first, and the question mark goes over
        // both.
        yield return (Equipment, "icon_randomPiece_common", Unknown(Joined(EquipmentIcons.Recoloured("armour"), EquipmentIcons.Recoloured("sword"), 0.8f, -4, 0)));
        // Zero offsets replace the default shift of 16 and -14, so the mark stays in place on the
        // shard instead of moving aside.
        yield return (Equipment, "icon_randomFragment_common", Unknown(EquipmentIcons.Recoloured("shard"), 0, 0));
        yield return (Shop, "all_essence", Unknown(EquipmentIcons.Recoloured("essence"), 0, -6));
        yield return (Shop, "all_catalyst", Unknown(EquipmentIcons.Recoloured("flux"), 0, 0));
        yield return (Pets, "icon_pet_random", Unknown(EquipmentIcons.Recoloured("companion")));
        foreach (var (kind, icon) in Cards) yield return (Common, $"icon_card{kind}_normal", Joined(EquipmentIcons.Recoloured("golden-card"), EquipmentIcons.Recoloured(icon), 0.5f, 0, 0));
        // One cut of the hero's head serves under two names, and only the unlock name is lowered.
        foreach (var hero in HeroTables.All)
            foreach (var name in new[] { $"avatar_{hero.Group}", $"unlock_{hero.Group.ToCharacter()}".ToLowerInvariant() })
                yield return (Common, name, EquipmentIcons.Cut($"{hero.Folder}/Head", EquipmentType.Helmet));
        foreach (var companion in MonsterCatalog.Pets)
        {
            var figure = $"Figures/Companions/{companion.Name}";

            // These are too slender to fill a cell.
            object picture = companion.Name is "Tinling" or "Rusk" or "Wick" ? new { cut = new { figure, surface = "head" } } : new { cut = new { figure } };
            yield return (Pets, $"icon_pet_{companion.Id}", picture);
            yield return (Pets, $"icon_petShopCard_{companion.Id}", picture);
        }
    }

    /// <summary>
    /// The colour tints the shard alone, but Joined keeps the shard's palette where names clash. If
    /// the small icon has an accent too, its panes that use it take on the shard's colour.
    /// </summary>
    private static JsonNode FragmentOf(string icon, string color) => Joined(EquipmentIcons.Recoloured("shard", ("accent", color)), EquipmentIcons.Recoloured(icon), 0.46f, 15, -15);

    /// <summary>What is drawn only when it is paid.</summary>
    private static JsonNode Unknown(JsonNode picture, int x = 16, int y = -14) => Joined(picture, EquipmentIcons.Recoloured("question"), 0.5f, x, y);

    /// <summary>A small picture over another.</summary>
    private static JsonNode Joined(JsonNode picture, JsonNode mark, float scale, float x, float y)
    {
        // Both drawings end up with one palette, in which the first picture's colours win: TryAdd
        // leaves a name that is already there. The clone is needed because a JSON node can have
        // only one parent, and adding one that still belongs to the mark would throw.
        foreach (var (name, color) in mark["palette"]!.AsObject()) picture["palette"]!.AsObject().TryAdd(name, color!.DeepClone());
        foreach (var pane in EquipmentIcons.Panes(mark, x, y, scale))
        {
            // The outlines of the small drawing are thinned along with it, to one decimal: a lead
            // of 3 becomes 2.1. Panes without a lead stay as they are.
            if (pane["lead"] is { } lead) pane["lead"] = MathF.Round((float)lead * 0.7f, 1);
            picture["panes"]!.AsArray().Add(pane);
        }
        // This is the same object that came in, now with the mark's panes after its own.
        return picture;
    }
}
