using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Draws a <see cref="PanoramaFile"/> around its middle, large enough to cover the screen.</summary>
public sealed class Panorama : Widget
{
    private static readonly RunState<Dictionary<string, PanoramaPicture>> Built = new(() => []);

    private PanoramaPicture? picture;

    /// <summary>Of the file that is shown.</summary>
    public string? Path { get; private set; }

    public IReadOnlyList<Vector2> Stops => picture?.Stops ?? [];

    /// <summary>The road is lit up to this stop, counted from 1; one more than there are lights it to its end.</summary>
    public int LitStops { get; set; }

    /// <summary>Building a picture takes several frames, so it is best done behind a loading screen.</summary>
    public static void Preload(string path) => Find(path);

    /// <summary>An unknown path keeps the old picture and returns false.</summary>
    public bool Show(string path)
    {
        if (Find(path) is not { } found)
            return false;
        (picture, Path) = (found, path);
        return true;
    }

    protected internal override void Paint(in Painter painter)
    {
        if (picture == null)
            return;

        var cover = MathF.Max(Interface.Width / (2 * PanoramaBuilder.HalfWidth), Interface.Height / (2 * PanoramaBuilder.HalfHeight));
        var far = Matrix3x2.CreateScale(MathF.Max(1, cover)) * painter.Place;
        painter.Begin();
        picture.Sky.Draw(painter.List, PanoramaBuilder.SkyPlace * far);
        foreach (var (item, place) in picture.Distance)
            Scenery.DrawItem(painter.List, item, place * far);
        for (var leg = 0; leg < picture.Legs.Length; leg++)
            DrawRoad(painter, picture.Legs[leg], leg);
        if (cover > 1)
        {
            DrawRoad(painter, picture.RoadBefore, 0);
            DrawRoad(painter, picture.RoadAfter, picture.Legs.Length - 1);
        }
        foreach (var (item, place) in picture.Things)
            Scenery.DrawItem(painter.List, item, place * painter.Place);

        painter.Begin(blend: Blend.Additive);
        foreach (var (item, place) in picture.Things)
            Scenery.DrawLights(painter.List, item, place * painter.Place);
    }

    private void DrawRoad(in Painter painter, (SceneryItem Dark, SceneryItem Lit) road, int leg) =>
        Scenery.DrawItem(painter.List, leg < LitStops ? road.Lit : road.Dark, painter.Place);

    private static PanoramaPicture? Find(string path)
    {
        if (!Built.Value.TryGetValue(path, out var found) && ContentFile.Read<PanoramaFile>(path) is { } file)
            Built.Value[path] = found = new PanoramaBuilder(file).Build();
        return found;
    }
}

/// <param name="Distance">Skyline and ground, which grow with a screen that is larger than the picture.</param>
/// <param name="Legs">The road before each stop, and after the last one.</param>
/// <param name="Things">From the horizon to the viewer.</param>
/// <param name="RoadBefore">How the first leg goes on where a screen is wider than the picture; the last one does so after it.</param>
internal sealed record PanoramaPicture(
    Sky Sky,
    Vector2[] Stops,
    (SceneryItem Item, Matrix3x2 Place)[] Distance,
    (SceneryItem Dark, SceneryItem Lit)[] Legs,
    (SceneryItem Item, Matrix3x2 Place)[] Things,
    (SceneryItem Dark, SceneryItem Lit) RoadBefore,
    (SceneryItem Dark, SceneryItem Lit) RoadAfter
);
