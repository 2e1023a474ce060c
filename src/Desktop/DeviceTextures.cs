using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>The device's copies of textures, renewed when the pixels change and dropped when nobody has drawn them for a while.</summary>
internal sealed class DeviceTextures
{
    private const int FramesKept = 600;
    private const int ParameterMagnify = 0x2800,
        ParameterMinify = 0x2801,
        ParameterWrapX = 0x2802,
        ParameterWrapY = 0x2803;
    private const int Linear = 0x2601,
        ClampToEdge = 0x812F;

    private sealed class Copy
    {
        public uint Id;
        public int Version;
        public long LastUsed;
    }

    private readonly Dictionary<Texture, Copy> copies = [];
    private long frame;

    /// <summary>The device's number of a texture; plain white for nothing.</summary>
    public uint Find(Texture? texture)
    {
        if (texture == null)
            return Rlgl.GetTextureIdDefault();
        if (!copies.TryGetValue(texture, out var copy))
            copies[texture] = copy = new();
        copy.LastUsed = frame;
        if (copy.Version != texture.Version)
            Upload(texture, copy);
        return copy.Id;
    }

    public void EndFrame()
    {
        if (++frame % FramesKept != 0)
            return;
        foreach (var (texture, copy) in copies.Where(each => each.Value.LastUsed < frame - FramesKept).ToArray())
        {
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
                Rlgl.UpdateTexture(copy.Id, 0, 0, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
                return;
            }
            copy.Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }
        Rlgl.TextureParameters(copy.Id, ParameterMagnify, Linear);
        Rlgl.TextureParameters(copy.Id, ParameterMinify, Linear);
        Rlgl.TextureParameters(copy.Id, ParameterWrapX, ClampToEdge);
        Rlgl.TextureParameters(copy.Id, ParameterWrapY, ClampToEdge);
    }
}
