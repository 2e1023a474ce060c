/*
 * Paints a place through the camera of its battle, with things added so that each has a wanted age
 * in the picture. Show builds camera, terrain and the focus that the camera follows, and
 * NodesPicture uses it too. Paint then lets the time option run down, adds things relative to the
 * focus and saves the last frame.
 */
using System.Globalization;
using Vitrail.Engine;

namespace Vitrail.Pictures;

internal static class PlacePicture
{
    public static int Paint(string path, string picture, Options options)
    {
        var (width, height) = (options.Whole("width", 1280), options.Whole("height", 720));
        using var run = Studio.Open(width, height);
        var focus = Show(path, options.Number("x", 20), options.Number("zoom", 1));
        run.Step();

        // Each thing has its place, from the middle of the play line, and its age in the picture.
        var things = options.Text("with", "").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(PlacedObject.Parse).ToList();
        var length = options.Number("time", 2);
        for (var time = 0f; time < length; time += 1 / 60f)
        {
            // With 2 s to run, a thing of age 0.5 appears once 1.5 s have passed; one older than
            // the whole run appears at the start. The copy is needed because the loop removes from
            // the list.
            foreach (var thing in things.Where(thing => thing.Age >= length - time).ToArray())
            {
                Studio.Instantiate(thing.Path).Transform.Position = focus.Transform.Position + thing.Offset;
                things.Remove(thing);
            }
            run.Step();
        }
        Studio.Save(picture);
        return 0;
    }

    /// <summary>Builds the place with its battle's camera, which looks at a point of the ground.</summary>
    public static SceneObject Show(string path, float x, float zoom = 1)
    {
        // The camera is found by the terrain's own path, with that one folder exchanged.
        var camera = Studio.Instantiate(path.Replace("/Terrain/", "/Camera/", StringComparison.OrdinalIgnoreCase)).Get<Camera2D>()!;
        Studio.Instantiate(path);

        var focus = SceneObject.Create("Focus");
        // The search for ground starts from as high as possible and falls back to 0. The terrain
        // is created before it, so that there is ground to find.
        focus.Transform.Position = new Vector3(x, Place.GroundBelow(new(x, float.MaxValue)) ?? 0);
        camera.Zoom = zoom;
        camera.AddTarget(focus.Transform);
        return focus;
    }

    private sealed record PlacedObject(string Path, Vector3 Offset, float Age)
    {
        /// <summary>
        /// Reads path:x:y:age, where parts may be missing from the end. Without an age the thing is
        /// there from the first frame.
        /// </summary>
        public static PlacedObject Parse(string text)
        {
            var parts = text.Split(':');
            float Number(int part, float otherwise) =>
                parts.Length > part ? float.Parse(parts[part], CultureInfo.InvariantCulture) : otherwise;
            return new(parts[0], new(Number(1, 0), Number(2, 0)), Number(3, float.MaxValue));
        }
    }
}
