/*
 * Lets the player tick rarities and categories, counts the hero's sellable pieces that match, and
 * hands them to the caller's callback on confirmation. OnCreated ties each box to one enum value
 * and to one of two lists. OnShowPopup refills those lists from the saved preset by toggling the
 * boxes, so that ticks and lists stay in step. Each flip recounts through FindPieces, which Select
 * runs once more for the result.
 */
using System.Text.Json;

namespace Vitrail.Collection;

/// <summary>Collects every sellable piece of the ticked rarities and categories. Confirmed ticks are remembered.</summary>
public sealed class SelectAllEquipmentPopup : AbsPopup<ShowSelectAllEquipmentPopupParameter>
{
    private const string PRESET_KEY = "Sell_All_Preset";

    [Child("table_rarity")]
    private readonly List<SelectAllEquipmentRarityBox> rarityBoxs;

    [Child("table_category")]
    private readonly List<SelectAllEquipmentCategoryBox> categoryBoxs;

    [Child]
    private readonly Label lb_count;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_Confirm;

    private readonly List<EquipmentCombinedType> categories = [];
    private readonly List<Rarity> rarities = [];
    private Action<List<EquipmentCollectData>> onSelect;

    [Inject]
    private MainCharacterData Hero { get; set; }

    /// <summary>
    /// Runs from Ultimate down to Common. The template makes one box per entry and Connect pairs
    /// boxes with values by position, so both have to read the same sequence.
    /// </summary>
    public static IEnumerable<Rarity> AllRarities => Enum.GetValues<Rarity>().Where(rarity => rarity >= Rarity.Common).OrderDescending();
    public static IEnumerable<EquipmentCombinedType> AllCategories =>
        Enum.GetValues<EquipmentCombinedType>().Where(type => type != EquipmentCombinedType.Undefined);

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Connect(rarityBoxs, AllRarities, rarities);
        Connect(categoryBoxs, AllCategories, categories);
        BindCloseButton(btn_close);
        btn_Confirm.Clicked += Select;
    }

    protected override void OnShowPopup(ShowSelectAllEquipmentPopupParameter parameter)
    {
        onSelect = parameter.OnSelect;
        var preset = GetSellAllPreset();
        Restore(rarityBoxs, rarities, preset.Rarities);
        Restore(categoryBoxs, categories, preset.combinedTypes);
        // Clearing a box makes no callback, so if the saved categories are empty, the last count
        // may still rest on the previous ticks.
        UpdateTextCount();
    }

    private static SellAllPreset GetSellAllPreset()
    {
        try
        {
            // An empty preference, or one that lacks either list, falls through to the default
            // preset, as unreadable JSON does after the log entry.
            if (
                PlayerPrefsX.GetString(PRESET_KEY) is { Length: > 0 } text
                && Json.Read<SellAllPreset>(text) is { combinedTypes: not null, Rarities: not null } saved
            )
                return saved;
        }
        catch (JsonException error)
        {
            Log.Error($"The preference {PRESET_KEY} is unreadable", error);
        }
        return new();
    }

    private static void Restore<T>(IEnumerable<SelectAllEquipmentBox<T>> boxes, List<T> ticked, List<T> saved)
        where T : struct, Enum
    {
        // Has to come before the toggles: Flip would remove a value that is still listed instead
        // of adding it.
        ticked.Clear();
        foreach (var box in boxes)
        {
            // Unticks silently, so that the Toggle below can only set the tick.
            box.Clear();
            if (saved.Contains(box.Value))
                box.Toggle();
        }
    }

    private void Connect<T>(IEnumerable<SelectAllEquipmentBox<T>> boxes, IEnumerable<T> values, List<T> ticked)
        where T : struct, Enum
    {
        // Zip stops at the shorter side; a box beyond the last value would get neither a value nor
        // a callback.
        foreach (var (box, value) in boxes.Zip(values))
        {
            box.Init(value);
            // One handler serves both directions because Flip goes by the list: Rare is removed if
            // it is there and added if not.
            box.onTickBox = box.onUnTickBox = Flip;
        }

        void Flip(T value)
        {
            if (!ticked.Remove(value))
                ticked.Add(value);
            UpdateTextCount();
        }
    }

    private List<EquipmentCollectData> FindPieces() =>
        [
            .. Hero
                .inventoryData.GetListEquipment(
                    new EquipmentCollectDataComparer(),
                    new GetAllEquipmentCanSellRule(Hero, categories, rarities)
                )
                .Cast<EquipmentCollectData>(),
        ];

    private void UpdateTextCount() =>
        lb_count.Text = string.Format(LocalizationText.GetString("SELL_ALL_TOTAL_OF_UNITS"), FindPieces().Count);

    private void Select()
    {
        PlayerPrefsX.SetString(PRESET_KEY, Json.Write(new SellAllPreset { combinedTypes = categories, Rarities = rarities }));
        Hide();
        // Searches again rather than reusing the counted pieces, so the caller gets the inventory
        // as it is now.
        onSelect(FindPieces());
    }

    public sealed class SellAllPreset
    {
        /// <summary>
        /// Without a usable preset the popup opens with Weapon and Common ticked.
        /// </summary>
        public List<EquipmentCombinedType> combinedTypes = [EquipmentCombinedType.Weapon];
        public List<Rarity> Rarities = [Rarity.Common];
    }
}
