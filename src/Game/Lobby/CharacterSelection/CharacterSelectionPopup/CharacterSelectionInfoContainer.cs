/*
 * Fills the detail panel for one hero. Show stores the hero, writes its texts, level and stats,
 * then picks a weapon style and hands it to SelectStyle. A click on a style tab enters SelectStyle
 * directly, so the model, skills and style texts are refreshed the same way on both paths. Both
 * depend on the character field, so Show has to run before a tab can be clicked.
 */
namespace Vitrail.Lobby;

/// <summary>The selected hero's texts, stats, styles and skills.</summary>
public sealed partial class CharacterSelectionInfoContainer : View
{
    private const float FadeSeconds = 0.3f;

    /// <summary>
    /// Indexed by the numeric value of PlayStyle, so the order must follow the enum; a value above
    /// 2 would run past the end.
    /// </summary>
    private static readonly string[] StyleIcons = ["curve", "straight", "great"];
    private static readonly RunState<CharacterSelectionInfoContainer?> Current = new(() => null);

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_description;

    [Child]
    private readonly Label lb_lore;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly ProgressBar expBar;

    [Child]
    private readonly Label lb_atk;

    [Child]
    private readonly Label lb_def;

    [Child]
    private readonly Label lb_hp;

    [Child]
    private readonly Label lb_petPower;

    [Child]
    private readonly SceneObject styles;

    [Child]
    private readonly List<CharacterSelectionTabView> styleTabs;

    [Child]
    private readonly Label lb_styleName;

    [Child]
    private readonly Label lb_styleDescription;

    [Child]
    private readonly List<SkillView> skillGrid;

    /// <summary>
    /// Show assigns this before anything else, because CharacterId, Record and SelectStyle all read
    /// it.
    /// </summary>
    private Character character;
    /// <summary>
    /// Follows the highlighted tab, since SelectStyle sets it for the opening style and for clicks
    /// alike.
    /// </summary>
    private PlayStyle currentPlayStyle;

    /// <summary>Null outside the hero selection.</summary>
    public static CharacterSelectionInfoContainer? Instance => Current.Value.IfAlive();

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private UpdateCharacterSelectionModelSignal UpdateCharacterSelectionModelSignal { get; set; }

    private CharacterId CharacterId => new(character.ToInt(), 1);

    /// <summary>Null if the player has not created the selected hero.</summary>
    private MainCharacterData? Record => UserDataUtils.GetMainCharacterData(UserData, character);

    /// <summary>
    /// The hero tabs and style tabs use this too. Style value 0 with hero number 2 gives
    /// "icon_attack_curve_char2".
    /// </summary>
    public static string GetSpriteName(Character character, PlayStyle style) =>
        $"icon_attack_{StyleIcons[(int)style]}_char{character.ToInt()}";

    /// <summary>
    /// The cast drops any fraction, so 12.7 reads "12"; a hero without a record reads "??".
    /// </summary>
    public static string LevelText(MainCharacterData? hero) => hero == null ? "??" : $"{(int)hero.level}";

    public void Show(Character selected, bool showStyles)
    {
        character = selected;
        // Forms the text keys, so Davoziv looks up DAVOZIV_DES and DAVOZIV_LORE. Invariant casing
        // keeps the keys independent of the device's culture.
        var key = character.ToString().ToUpperInvariant();
        lb_name.Text = Utils.GetCharacterName(character).ToUpperInvariant();
        lb_description.Text = LocalizationText.GetString($"{key}_DES");
        lb_lore.Text = LocalizationText.GetString($"{key}_LORE");
        styles.Active = showStyles;
        ShowLevel();
        FadeIn(lb_name.Owner);
        FadeIn(expBar.Owner);
        // Record is null for a hero not yet created, while ShowStats needs an instance, so the
        // stats are read from a clone.
        ShowStats(UserDataUtils.CloneMainCharacterData(UserData, character, ConfigManager));
        // An existing hero opens on the first style of its weapon, any other on the configured
        // default for its number.
        var style = Record is { } hero
            ? EquipmentUtils.GetWeaponStyle(hero, ConfigManager)[0]
            : EquipmentUtils.GetDefautlStyle(character.ToInt(), ConfigManager);
        SelectStyle(EquipmentUtils.styleToPlayStyle(style));
        ForceShowButton();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Current.Value = this;
        // The button sits on the tab's own object, and each handler captures its own tab.
        foreach (var tab in styleTabs)
            tab.Get<Button>()!.Clicked += () => SelectStyle(tab.Style);
        SubscribeToButtons();
    }

    private static void FadeIn(SceneObject part, float delay = 0)
    {
        // Reusing the tween already on the object means that quick switching restarts one fade
        // instead of stacking several.
        var fade = part.GetOrAdd<TweenAlpha>();
        (fade.From, fade.Duration, fade.Delay) = (0.01f, FadeSeconds, delay);
        fade.Restart();
    }

    private void ShowLevel()
    {
        var max = UserDataUtils.GetMaxLevel(CharacterId, ConfigManager);
        lb_level.Text = $"{LocalizationText.GetString("LEVEL")}: {LevelText(Record)}/{max}";
        // A missing hero counts as level 0 and leaves the bar empty; a level at or above the
        // maximum fills it.
        expBar.Value = Math.Clamp((Record?.level ?? 0) / max, 0, 1);
    }

    private void ShowStats(MainCharacterData hero)
    {
        lb_atk.Text = ((int)StatUtils.GetFinalAtk(hero, ConfigManager)).ToNumberQuantityFormat();
        lb_def.Text = ((int)StatUtils.GetFinalDef(hero, ConfigManager)).ToNumberQuantityFormat();
        lb_hp.Text = ((int)StatUtils.GetFinalHp(hero, ConfigManager)).ToNumberQuantityFormat();
        lb_petPower.Text = PetUtils.GetPetEquipped(hero) is { } pet
            ? EquipmentUtils.ShowLbStatValue(PetUtils.GetMainAttack(pet, ConfigManager), StatType.Atk)
            : "0";
    }

    private void SelectStyle(PlayStyle style)
    {
        currentPlayStyle = style;
        var visualId = EquipmentGenerationConfig.FindBasicWeaponVisualIdOfStyle(character, style);
        // A visual id of 0 sends an empty weapon argument; any other id is sent with Legendary
        // rarity.
        UpdateCharacterSelectionModelSignal.Dispatch(character.ToInt(), visualId == 0 ? new() : new(visualId, Rarity.Legendary));
        // The skill lookup takes the style counted from one, so style value 0 is passed as 1.
        EquipmentUtils.ShowAllSkillInfo(skillGrid, CharacterId, (int)style + 1, ConfigManager);
        // Fades the row that holds the skills through its first entry, so the grid needs at least
        // one skill and a parent.
        FadeIn(skillGrid[0].Owner.Parent!, delay: 0.1f);
        foreach (var tab in styleTabs)
            tab.Show(character, style);

        // For WeaponStyle2 and hero number 1 the name key is WEAPONSTYLE2_CHAR1, and the
        // description key adds _DES.
        var key = $"{style.ToString().ToUpperInvariant()}_CHAR{character.ToInt()}";
        lb_styleName.Text = LocalizationText.GetString(key);
        lb_styleDescription.Text = LocalizationText.GetString($"{key}_DES");
    }
}
