/*
 * Opens SkillTooltipPopup on camera group UI_3. The parameter carries the skill with the character
 * and unlock state that its texts and icon depend on.
 */
namespace Vitrail.Lobby;

public sealed class ShowSkillTooltipPopupSignal : Signal<ShowSkillTooltipPopupParameter>;

public sealed class ShowSkillTooltipPopupParameter(
    SceneObject objectClick,
    ISkillVisualInfo skillInfo,
    bool isUnlock,
    CharacterId characterId
) : AbsShowPopupParameter
{
    /// <summary>
    /// The popup places its bubble beside this object, so it must be the one the tooltip belongs
    /// to.
    /// </summary>
    public SceneObject ObjectClick { get; } = objectClick;
    public ISkillVisualInfo SkillInfo { get; } = skillInfo;
    public bool IsUnlock { get; } = isUnlock;
    public CharacterId CharacterId { get; } = characterId;
}

public sealed class ShowSkillTooltipPopupCmd : AbsShowPopupCmd<SkillTooltipPopup, ShowSkillTooltipPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.SKILL_TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
