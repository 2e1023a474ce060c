namespace Vitrail.Lobby;

/// <summary>Writes the picture of its object's camera to a PNG file in the data folder.</summary>
public sealed class ScreenShotCapture : Component
{
    private const int BytesPerPixel = 4,
        Opaque = byte.MaxValue;

    public int resWidth { get; set; } = 512;
    public int resHeight { get; set; } = 512;
    public string name { get; set; } = "name";

    private Camera Camera => Get<Camera>()!;

    public static string ScreenShotName(string name, long count) => $"{Application.DataFolder}/screenshots/{name}_{count}.png";

    /// <summary>Derives the alpha from one picture drawn over black and over white. The result replaces the first.</summary>
    public static void ExtractAlpha(Span<byte> overBlack, ReadOnlySpan<byte> overWhite)
    {
        for (var pixel = 0; pixel < overBlack.Length; pixel += BytesPerPixel)
        {
            var alpha = Math.Min(Opaque, overBlack[pixel] + Opaque - overWhite[pixel]);
            for (var channel = pixel; channel < pixel + 3; channel++)
                overBlack[channel] = (byte)(alpha == 0 ? 0 : Math.Min(Opaque, overBlack[channel] * Opaque / alpha));
            overBlack[pixel + 3] = (byte)alpha;
        }
    }

    /// <summary>Returns the file's path.</summary>
    public string Shot() => Save(Drawing.Capture(Camera, resWidth, resHeight));

    /// <summary>Transparent where nothing is drawn. Returns the file's path.</summary>
    public string TakeHiResShot()
    {
        var picture = CaptureOver(Color.Black);
        ExtractAlpha(picture.Pixels, CaptureOver(Color.White).Pixels);
        return Save(picture);
    }

    private Texture CaptureOver(Color background)
    {
        var previous = Camera.Background;
        Camera.Background = background;
        var picture = Drawing.Capture(Camera, resWidth, resHeight);
        Camera.Background = previous;
        return picture;
    }

    private string Save(Texture picture)
    {
        var file = ScreenShotName(name, Clock.Frame);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        picture.SavePng(file);
        Log.Info($"Took screenshot to: {file}");
        return file;
    }
}
