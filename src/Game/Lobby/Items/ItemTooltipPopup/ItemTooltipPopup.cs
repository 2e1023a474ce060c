/*
 * Fills the tooltip from a ShowItemTooltipParameter each time it is shown. Where SimpleInfo is
 * present it wins over the loose name, type and desc of the parameter. The icon, texts and sell
 * button are set first, and the bubble is then placed beside the pressed object.
 */
namespace Vitrail.Lobby;

/// <summary>Explains an item beside its icon: name, kind, description and how many the hero owns.</summary>
public sealed class ItemTooltipPopup : AbsBubblePopup<ShowItemTooltipParameter>
{
    [Child]
    private readonly ItemView itemView;

    [Child("lb_itemName")]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_type;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly SceneObject owned;

    [Child]
    private readonly Label lb_owned;

    [Child]
    private readonly Button btn_sell;

    private Action? onSell;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Attached once, and reads onSell at the time of the click, so each showing only has to
        // replace the field.
        btn_sell.Clicked += () =>
        {
            Hide();
            onSell?.Invoke();
        };
    }

    protected override void OnShowPopup(ShowItemTooltipParameter parameter)
    {
        ShowIcon(parameter);
        var info = parameter.SimpleInfo;
        // Must be set before the type and description, which are compared with this label's text.
        lb_name.Text = info?.ItemName ?? parameter.name ?? "";
        // Lightened, because violet names stand on violet glass.
        lb_name.Color = Color.Lerp(parameter.NameTextType.HudTextInfo()?.color ?? Look.Gold, Color.White, 0.25f);
        lb_type.Text = UnlessItRepeatsName(info?.ItemType ?? parameter.type);
        lb_desc.Text = UnlessItRepeatsName(info?.ItemDesc ?? parameter.desc);
        lb_owned.Text = parameter.quantityText;
        owned.Active = parameter.quantityText != "";
        onSell = parameter.OnSell;
        btn_sell.Owner.Active = onSell != null;
        // Comes last because placing measures the bubble, whose size depends on the texts and on
        // which parts are active.
        bubble.PlaceBeside(parameter.objClick);
    }

    private string UnlessItRepeatsName(string? text) =>
        text == null || text.Equals(lb_name.Text, StringComparison.OrdinalIgnoreCase) ? "" : text;

    /// <summary>
    /// Takes the first source present: SimpleInfo, reward, then copied sprites. With none of them,
    /// the icon stays as it was.
    /// </summary>
    private void ShowIcon(ShowItemTooltipParameter parameter)
    {
        if (parameter.SimpleInfo is { } info)
            itemView.Show(info.IconName, info.AtlasName, (Rarity)info.Rarity, info.ResizeInfo);
        else if (parameter.AbsRewardLogic is { } reward)
            itemView.Show(reward, MainCharacterData.CharacterId(), ConfigManager);
        else if (parameter.Sprites is { } sprites)
            itemView.CopyInfo(sprites);
    }
}
