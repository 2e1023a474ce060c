namespace Vitrail.Battle;

/// <summary>A colour over the whole battle, for skills that fade the picture.</summary>
[Template(Path)]
internal sealed class FadePanelTemplate : ITemplate
{
    public const string Name = "FadePanel";
    public const string Path = "UIPrefabs/Battle/" + Name;

    public SceneObject Build(string path) =>
        new SceneObject(Name, new Panel()).With(
            new SceneObject("sp_fade", new Shape(new PlainForm(Color.White, 0), Interface.MinWidth, Interface.MinHeight)).FillScreen()
        );
}
