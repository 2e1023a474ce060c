namespace Vitrail.Collection;

/// <summary>An icon without a caption, so that seven fit over the grid; the screens name the selected tab below the bar.</summary>
[Template(AssetPaths.COSTUME_TAB_VIEW)]
internal sealed class CostumeTabTemplate : ITemplate
{
    public const int Width = 68,
        Height = 52;

    public SceneObject Build(string path) =>
        Kit.BlankTab("CostumeTabView")
            .Size(Width, Height)
            .With(
                Kit.Icon("sp_icon", "", 38).Dock(Pivot.Center),
                Kit.Text("lbStyle", "", TextLook.Value, 26, pivot: Pivot.Right).Dock(Pivot.BottomRight, 8, 2)
            );
}
