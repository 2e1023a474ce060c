namespace Vitrail.Engine;

/// <summary>A widget of cut glass in the size that it has now. Filled in part it becomes shorter and keeps its rim.</summary>
public sealed class Shape : MeshWidget
{
    private const int MaxMeshes = 3000;

    private static readonly RunState<Dictionary<(Form, int, int), PaneMesh>> Meshes = new(() => []);

    public Shape() { }

    public Shape(Form form, int width, int height)
    {
        Form = form;
        SetSize(width, height);
    }

    public Form? Form { get; set; }

    /// <summary>The triangles of a form; all widgets of one form and size share them.</summary>
    internal static PaneMesh Mesh(Form form, int width, int height)
    {
        var meshes = Meshes.Value;
        if (meshes.TryGetValue((form, width, height), out var mesh))
            return mesh;
        if (meshes.Count >= MaxMeshes)
            meshes.Clear();
        return meshes[(form, width, height)] = new(form.Cut(width, height), Palette.Empty);
    }

    protected override (PaneMesh? Mesh, float Width, float Height) Find() =>
        Form == null || Width == 0 || Height == 0 ? default : (Mesh(Form, Width, Height), Width, Height);

    protected internal override void Paint(in Painter painter)
    {
        if (Form is not BarForm || Fill >= 1 || FillFrom > 0 || FillDirection != FillDirection.Right)
        {
            base.Paint(painter);
            return;
        }
        var rect = LocalRect;
        var width = Numbers.Round(rect.Width * Fill);
        if (width < 2)
            return;
        painter.Begin();
        var place = System.Numerics.Matrix3x2.CreateTranslation(rect.Left + width / 2f, rect.Center.Y) * painter.Place;
        Mesh(Form, width, Height).Draw(painter.List, place, new(painter.Fade(Color), Flash) { IsGrey = IsGrey || painter.IsGrey });
    }
}
