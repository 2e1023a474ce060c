/*
 * Paints one sprite of an atlas in the middle of a square, plain picture, after a single step of
 * the game.
 */
using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>An icon on plain ground, such as the one of the game's window.</summary>
internal static class IconPicture
{
    public static int Paint(string name, string picture, Options options)
    {
        // Icon and camera share this measure: the view reaches 32 units up and down, so an icon of
        // 64 fills the picture at any size in pixels.
        const int units = 64;
        var size = options.Whole("size", 256);
        using var run = Studio.Open(size, size);
        SceneObject
            .Create("Camera")
            .Add(
                new Camera
                {
                    Size = units / 2f,
                    LayerMask = Layers.All,
                    Background = Color.Parse(options.Text("back", "2a1f45")),
                }
            );
        var icon = Kit.Icon("picture", "", units);
        icon.Get<Sprite>()!.Show(options.Text("atlas", "Icons"), name);
        new SceneObject("icon", new Panel()).With(icon).Parent = SceneObject.Create("Shown");
        run.Step();
        Studio.Save(picture);
        return 0;
    }
}
