/*
 * Keeps one GPU texture per engine texture, made at its first Find. Find stamps the entry with the
 * current frame, then uploads changed pixels or, for a RenderTexture, creates a frame buffer once.
 * EndFrame advances the frame counter and frees entries left unused, so ids should be fetched
 * through Find again, not stored.
 */
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>GPU copies of textures, updated when the pixels change and released after a while without use.</summary>
internal sealed class DeviceTextures
{
    private const int FramesKept = 600;
    private const int ParameterMagnify = 0x2800,
        ParameterMinify = 0x2801,
        ParameterWrapX = 0x2802,
        ParameterWrapY = 0x2803;
    private const int Nearest = 0x2600,
        Linear = 0x2601,
        ClampToEdge = 0x812F;

    private sealed class Copy
    {
        public uint Id;
        public int Version;
        public long LastUsed;
        public RenderTexture2D? Target;
    }

    private readonly Dictionary<Texture, Copy> copies = [];
    private long frame;

    /// <summary>The device's id for a texture; plain white for null.</summary>
    public uint Find(Texture? texture)
    {
        if (texture == null)
            return Rlgl.GetTextureIdDefault();
        if (!copies.TryGetValue(texture, out var copy))
            copies[texture] = copy = new();
        copy.LastUsed = frame;
        // A render texture gets its Target here and then fails both tests, so its pixels are never
        // uploaded over what was drawn.
        if (texture is RenderTexture && copy.Target == null)
            CreateTarget(texture, copy);
        else if (copy.Target == null && copy.Version != texture.Version)
            Upload(texture, copy);
        return copy.Id;
    }

    public RenderTexture2D FindTarget(RenderTexture texture)
    {
        // Creates the target if needed and marks it as used, so the lookup below finds both the
        // entry and its Target.
        Find(texture);
        return copies[texture].Target!.Value;
    }

    public void EndFrame()
    {
        if (++frame % FramesKept != 0)
            return;
        // Runs at each 600th frame, so a copy goes after 601 to 1200 idle frames: last used at
        // 599, it is released at 1200; last used at 600, at 1800.
        foreach (var (texture, copy) in copies.Where(each => each.Value.LastUsed < frame - FramesKept).ToArray())
        {
            // Unloading the render texture also frees its colour texture, which is what Id refers
            // to.
            if (copy.Target is { } target)
                Raylib.UnloadRenderTexture(target);
            else
                Rlgl.UnloadTexture(copy.Id);
            copies.Remove(texture);
        }
    }

    private static unsafe void Upload(Texture texture, Copy copy)
    {
        copy.Version = texture.Version;
        fixed (byte* pixels = texture.Pixels)
        {
            if (copy.Id != 0)
            {
                // Overwrites in place, so the id and its sampling stay. This relies on the size
                // being that of the first upload.
                Rlgl.UpdateTexture(copy.Id, 0, 0, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
                return;
            }
            copy.Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }
        SetSampling(texture, copy);
    }

    private static void CreateTarget(Texture texture, Copy copy)
    {
        // Loading unbinds the frame buffer, which may be in use.
        var active = Rlgl.GetActiveFramebuffer();
        copy.Target = Raylib.LoadRenderTexture(texture.Width, texture.Height);
        Rlgl.EnableFramebuffer(active);
        copy.Id = copy.Target.Value.Texture.Id;
        SetSampling(texture, copy);
    }

    private static void SetSampling(Texture texture, Copy copy)
    {
        var filter = texture.Filter == Engine.TextureFilter.Point ? Nearest : Linear;
        Rlgl.TextureParameters(copy.Id, ParameterMagnify, filter);
        Rlgl.TextureParameters(copy.Id, ParameterMinify, filter);
        // Clamping keeps linear filtering at an edge from blending in pixels of the opposite edge.
        Rlgl.TextureParameters(copy.Id, ParameterWrapX, ClampToEdge);
        Rlgl.TextureParameters(copy.Id, ParameterWrapY, ClampToEdge);
    }
}
