/*
 * Shows one source as a row: Show fills the icon, texts and button from an ILocationInfo and picks
 * the colours by whether the hero can go there. The row keeps that source in locationInfo, so the
 * click handler, attached once in OnCreated, follows whichever source was shown last.
 */
namespace Vitrail.Collection;

/// <summary>One source of a resource.</summary>
public sealed class EquipmentMaterialLocationItemView : View
{
    private static readonly Color Dimmed = new(0.5f, 0.5f, 0.5f, 1);

    [Child]
    public readonly Button btn_go;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_difficulty;

    [Child]
    private readonly Label lb_mapName;

    [Child]
    private readonly Label lb_availble;

    private ILocationInfo? locationInfo;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    /// <summary>
    /// False before the first Show too; the popup uses it to choose the row that gets the focus.
    /// </summary>
    public bool LeadsSomewhere => locationInfo?.IsAvailable(Hero, ConfigManager) == true;

    public void Show(ILocationInfo source)
    {
        locationInfo = source;
        var isAvailable = source.IsAvailable(Hero, ConfigManager);
        sp_icon.Show(source.AtlasName, source.IconName);
        sp_icon.Color = isAvailable ? Color.White : Dimmed;
        lb_difficulty.Text = source.DifficultyText;
        lb_difficulty.Color = isAvailable ? Look.Cream : Look.Pale;
        // DifficultyText falls back to the name if there is no sub term, so the name is left out
        // here lest it appear twice. The vendor, with both terms, shows SHOP in lb_difficulty and
        // SHOP_VENDOR here.
        lb_mapName.Text = source.IsShowSubText ? source.NameText : "";
        lb_availble.Text = source.AvailableText(Hero, ConfigManager);
        lb_availble.Color = isAvailable ? Look.Lavender : Look.Shortage;
        btn_go.SetUsable(isAvailable);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_go.Clicked += () => locationInfo?.OnClick(InjectionBinder);
    }
}
