namespace Vitrail.Lobby;

/// <summary>What a tooltip says about a thing that was pressed. It shows a reward, a described thing or a copy of the pressed icon.</summary>
public sealed class ShowItemTooltipParameter(SceneObject objClick) : AbsShowPopupParameter
{
    /// <summary>A thing described in full.</summary>
    public ShowItemTooltipParameter(SceneObject objClick, ShowItemTooltipSimpleInfo simpleInfo, HUDTextType nameTextType = HUDTextType.HighlightColor)
        : this(objClick) => (SimpleInfo, NameTextType) = (simpleInfo, nameTextType);

    /// <summary>The tooltip stands beside it.</summary>
    public SceneObject objClick { get; } = objClick;

    public Sprite? sp_icon { get; private set; }
    public Sprite? sp_border { get; private set; }
    public Sprite? sp_bg { get; private set; }
    public Sprite? sp_fragment { get; private set; }
    public string? name { get; set; }
    public string? type { get; set; }
    public string? desc { get; set; }

    /// <summary>How many the player owns; empty when that isn't told.</summary>
    public string quantityText { get; set; } = "";

    public HUDTextType NameTextType { get; set; } = HUDTextType.HighlightColor;
    public AbsRewardLogic? AbsRewardLogic { get; init; }
    public ShowItemTooltipSimpleInfo? SimpleInfo { get; }

    /// <summary>Copies the pressed icon.</summary>
    public void Show(Sprite? icon, Sprite? border, Sprite? background, Sprite? fragment, string name, string type, string desc, string quantityText)
    {
        (sp_icon, sp_border, sp_bg, sp_fragment) = (icon, border, background, fragment);
        (this.name, this.type, this.desc, this.quantityText) = (name, type, desc, quantityText);
    }
}

/// <summary>A thing as a tooltip shows it.</summary>
public sealed record ShowItemTooltipSimpleInfo(string IconName, string AtlasName, int Rarity, string ItemName, string ItemType, string ItemDesc);
