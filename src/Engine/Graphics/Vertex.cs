using System.Runtime.InteropServices;

namespace Vitrail.Engine;

/// <summary>One vertex of a triangle, laid out as the device reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    /// <summary>In the units of the camera that draws it.</summary>
    public float X,
        Y;

    /// <summary>Place in the texture, 0 to 1 from its top left corner.</summary>
    public float U,
        V;

    /// <summary>See <see cref="Engine.Color.Packed"/>.</summary>
    public uint Color;

    /// <summary>A colour to mix in, its share in the highest byte: hit flashes, hazes, silhouettes.</summary>
    public uint Flash;
}
