using Vitrail.Engine;

namespace Vitrail.Pictures;

internal static class PlacePicture
{
    public static int Paint(string path, string picture, Options options)
    {
        var (width, height) = (options.Whole("width", 1280), options.Whole("height", 720));
        using var run = Studio.Open(width, height);
        var camera = Studio.Instantiate(path.Replace("/Terrain/", "/Camera/", StringComparison.OrdinalIgnoreCase));
        Studio.Instantiate(path);

        var focus = SceneObject.Create("Focus");
        focus.Transform.Position = new Vector3(options.Number("x", 20), options.Number("y", 0));
        camera.Get<Camera2D>()!.Zoom = options.Number("zoom", 1);
        camera.Get<Camera2D>()!.AddTarget(focus.Transform);
        run.Step();
        if (options.Text("with", "") is { Length: > 0 } effect) Studio.Instantiate(effect).Transform.Position = focus.Transform.Position;
        for (var time = 0f; time < options.Number("time", 2); time += 1 / 60f) run.Step();
        Studio.Save(picture, width, height);
        return 0;
    }
}
