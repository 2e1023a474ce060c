namespace Vitrail.Lobby;

/// <summary>A narrow tab with its icon above its text, so that five fit over a grid in every language.</summary>
[Template(AssetPaths.EQM_TAB_VIEW)]
internal sealed class EquipmentTabTemplate : ITemplate
{
    public const int Width = 95,
        Height = 56;

    public SceneObject Build(string path)
    {
        var tab = Kit.BlankTab("EQMTabView").Size(Width, Height);
        return tab.With(
            Kit.Text("label", "", TextLook.Strong).FontSize(15).Fill(6, 6, 3, Height - 25),
            Kit.Icon("sp_icon", "", 28).Dock(Pivot.Top, 0, 4),
            Kit.Icon("wg_lock", "lock", 22).Dock(Pivot.TopRight, 8, 4).Hidden(),
            Kit.RedDot("wg_highlight")
        );
    }
}
