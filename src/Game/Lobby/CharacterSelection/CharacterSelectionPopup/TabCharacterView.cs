/*
 * Presents one hero, fixed at construction, as a tab of the selection page. The popup calls Fill
 * at each opening to read the hero's data, then SetSelected whenever the selection changes.
 */
namespace Vitrail.Lobby;

/// <summary>A hero's portrait, name, level and weapon style.</summary>
public sealed class TabCharacterView(Character character) : Component
{
    [Child]
    private readonly Sprite sp_portrait;

    [Child]
    private readonly Sprite sp_style;

    [Child]
    private readonly Label lb_tabName;

    [Child]
    private readonly Label lb_tabLevel;

    [Child]
    private readonly SceneObject highlight;

    [Child]
    private readonly SceneObject mask;

    public Character Character => character;

    public void Fill(UserData userData, ConfigManager configManager)
    {
        var hero = UserDataUtils.GetMainCharacterData(userData, character);
        // A hero not yet created has no weapon to read, so WeaponStyle2 supplies the icon.
        var style =
            hero == null ? PlayStyle.WeaponStyle2 : EquipmentUtils.styleToPlayStyle(EquipmentUtils.GetWeaponStyle(hero, configManager)[0]);
        UserDataUtils.UpdateAvatar(sp_portrait, character.ToInt());
        sp_style.Show(AtlasNames.ICON_SKILL, CharacterSelectionInfoContainer.GetSpriteName(character, style));
        lb_tabName.Text = Utils.GetCharacterName(character).ToUpperInvariant();
        lb_tabLevel.Text = LocalizationText.LevelText(CharacterSelectionInfoContainer.LevelText(hero));
    }

    /// <summary>
    /// Frame and dimming mask are always opposite, so exactly one of them is active after each
    /// call.
    /// </summary>
    public void SetSelected(bool isSelected) => (highlight.Active, mask.Active) = (isSelected, !isSelected);
}
