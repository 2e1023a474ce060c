namespace Vitrail.Lobby;

/// <summary>The layout switches for the battle's buttons, above a preview of the bottom of the battle screen.</summary>
public sealed class ControlTabDetailInfo : AbsTabDetailInfo
{
    private const float PreviewScale = 0.58f;

    /// <summary>Where the preset's buttons are centred, in its own units below its middle.</summary>
    private const int ControlsOffset = 275;

    [Child]
    private readonly SceneObject previewAnchor;

    private UserInputPresetView preview;

    internal static SceneObject Build() =>
        Kit.Column(
                "controlTab",
                SettingRows.BigButton(),
                SettingRows.SwapDashJump(),
                SettingRows.TightLayout(),
                Kit.Glass(
                    "preview",
                    Kit.Group("artwork", 100, 130)
                        .With(Kit.Group("previewAnchor").At(0, ControlsOffset * PreviewScale).Scaled(PreviewScale))
                )
            )
            .With(new ControlTabDetailInfo());

    public void UpdateData() => preview.UpdateData();

    protected override void OnCreated()
    {
        base.OnCreated();
        preview = TemplateUtils.InstantiateTemplate(previewAnchor, AssetPaths.USER_INPUT_PRESET_VIEW)!.Get<UserInputPresetView>()!;
        foreach (var area in preview.Owner.GetAllInChildren<PressArea>(includeInactive: true))
            area.Enabled = false;
    }

    protected override void OnShow() => UpdateData();
}
