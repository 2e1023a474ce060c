/*
 * Shows one weapon style as an icon drawn for the selected hero, and lights its frame when that
 * style is the selected one.
 */
namespace Vitrail.Lobby;

/// <summary>The tab of a weapon style.</summary>
public sealed class CharacterSelectionTabView(PlayStyle style) : Component
{
    [Child]
    private readonly Sprite sp_style;

    [Child]
    private readonly SceneObject highlight;

    public PlayStyle Style => style;

    public void Show(Character character, PlayStyle selected)
    {
        sp_style.Show(AtlasNames.ICON_SKILL, CharacterSelectionInfoContainer.GetSpriteName(character, style));
        highlight.Active = style == selected;
    }
}
