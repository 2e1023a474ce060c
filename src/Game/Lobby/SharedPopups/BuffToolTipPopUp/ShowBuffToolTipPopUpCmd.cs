/*
 * Holds the request side of the buff tooltip: the signal type, the parameter with the clicked
 * object and the skill id that the popup reads, and the command that supplies the asset path and
 * camera group.
 */
namespace Vitrail.Lobby;

public sealed class ShowBuffToolTipPopUpSignal : Signal<ShowBuffTooltipPopupParameter>;

public sealed class ShowBuffTooltipPopupParameter(SceneObject objectClick, SkillId id, bool isUnlock, CharacterId characterId)
    : AbsShowPopupParameter
{
    public SceneObject ObjectClick { get; } = objectClick;
    public SkillId id { get; } = id;
    public bool IsUnlock { get; } = isUnlock;
    public CharacterId CharacterId { get; } = characterId;
}

public sealed class ShowBuffToolTipPopUpCmd : AbsShowPopupCmd<BuffToolTipPopUp, ShowBuffTooltipPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.BUFF_TOOLTIP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
