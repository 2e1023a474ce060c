using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// What a material does to vertices and triangles, read from its properties once. No shader is needed for any of it, so that every device
/// shows the same.
/// </summary>
internal sealed record MaterialLook
{
    /// <summary>The strongest channel of a colour that takes no shine, and of one that takes all of it.</summary>
    private const float Dark = 30,
        Light = 110;

    private Color tint;
    private uint flash;
    private uint shine;
    private float grey;
    private float growth;
    private float gone;
    private Cut cut;
    private Vector2 planeOrigin,
        planeNormal;
    private Blend? blend;
    private Texture? texture;
    private Vector2 textureOffset,
        textureScale;

    /// <summary>Whether the look leaves the picture unchanged.</summary>
    public bool IsIdentity { get; private set; }

    /// <summary>Triangles may vanish or be cut.</summary>
    public bool Cuts => gone > 0 || planeNormal.LengthSquared > 0;

    public static MaterialLook Of(Material material)
    {
        var look = new MaterialLook
        {
            tint = material.GetColor(Material.MainColor),
            flash = Strength(material.GetColor(Material.FlashColor), material.GetFloat(Material.FlashValue)),
            shine = Strength(material.GetColor(Material.ShineColor), material.GetFloat(Material.ShineValue)),
            grey = Math.Clamp(material.GetFloat(Material.Grey), 0, 1),
            growth = material.GetFloat(Material.Scale),
            gone = Math.Clamp(material.GetFloat(Material.Cutoff), 0, 1),
            cut = material.Cut,
            planeOrigin = material.GetVector(Material.PlaneOrigin),
            planeNormal = ((Vector2)material.GetVector(Material.PlaneNormal)).Normalized,
            blend = material.Blend,
            texture = material.GetTexture(),
            textureOffset = material.GetTextureOffset(),
            textureScale = material.GetTextureScale(),
        };
        look.tint.A *= material.GetFloat(Material.Alpha);
        look.IsIdentity = look == Identity;
        return look;
    }

    private static MaterialLook Identity { get; } = new() { tint = Color.White, textureScale = Vector2.One };

    public DrawState Apply(in DrawState state) => state with { Blend = blend ?? state.Blend, Texture = texture ?? state.Texture };

    /// <summary>Colours and places every vertex again.</summary>
    public void Apply(Span<Vertex> corners, Vector2 origin)
    {
        var isTinted = !tint.Equals(Color.White) || grey > 0;
        var isMoved = textureOffset != Vector2.Zero || textureScale != Vector2.One;
        foreach (ref var corner in corners)
        {
            if (isTinted)
                corner.Color = Tinted(corner.Color);
            if (flash != 0)
                corner.Flash = Mixed(corner.Flash, flash);
            if (shine != 0 && ShineOn(corner.Color) is var share and > 0)
                corner.Flash = Mixed(corner.Flash, share);
            if (growth != 0)
            {
                corner.X += (corner.X - origin.X) * growth;
                corner.Y += (corner.Y - origin.Y) * growth;
            }
            if (isMoved)
                (corner.U, corner.V) = (corner.U * textureScale.X + textureOffset.X, corner.V * textureScale.Y + textureOffset.Y);
        }
    }

    /// <summary>Adds what is left of each triangle to the list.</summary>
    public void Cut(ReadOnlySpan<Vertex> corners, DrawList list, in Matrix3x2 place)
    {
        var cutter = new TriangleCutter(list);
        var (near, far) = cut == Engine.Cut.Length && gone > 0 ? Reach(corners, place) : default;
        for (var i = 0; i + 2 < corners.Length; i += 3)
        {
            cutter.Begin(corners.Slice(i, 3));
            if (planeNormal.LengthSquared > 0)
                cutter.CutOff(planeOrigin, -planeNormal);
            if (gone > 0)
            {
                switch (cut)
                {
                    case Engine.Cut.Dissolve:
                        cutter.Shrink(Left(i / 3));
                        break;
                    case Engine.Cut.Length:
                        var along = new Vector2(place.M11, place.M12).Normalized;
                        cutter.CutOff(new Vector2(place.M31, place.M32) + along * (far + (near - far) * gone), along);
                        break;
                    case Engine.Cut.Circle:
                        cutter.CutWedge(new(place.M31, place.M32), gone * 360);
                        break;
                }
            }
            cutter.End();
        }
    }

    /// <summary>The size to which a facet has shrunk; each has its own moment.</summary>
    private float Left(int facet)
    {
        const float shrinking = 0.25f;
        var moment = Noise.Hash(facet) * (1 - shrinking);
        return 1 - Math.Clamp((gone - moment) / shrinking, 0, 1);
    }

    private static (float Near, float Far) Reach(ReadOnlySpan<Vertex> corners, in Matrix3x2 place)
    {
        var along = new Vector2(place.M11, place.M12).Normalized;
        var (near, far) = (float.MaxValue, float.MinValue);
        foreach (var corner in corners)
        {
            var distance = (corner.X - place.M31) * along.X + (corner.Y - place.M32) * along.Y;
            near = MathF.Min(near, distance);
            far = MathF.Max(far, distance);
        }
        return (near, far);
    }

    private uint Tinted(uint color)
    {
        float r = color & 255,
            g = color >> 8 & 255,
            b = color >> 16 & 255;
        if (grey > 0)
        {
            var light = r * 0.3f + g * 0.59f + b * 0.11f;
            r += (light - r) * grey;
            g += (light - g) * grey;
            b += (light - b) * grey;
        }
        return Byte(r * tint.R) | Byte(g * tint.G) << 8 | Byte(b * tint.B) << 16 | Byte((color >> 24) * tint.A) << 24;

        static uint Byte(float value) => (uint)Math.Clamp(value, 0, 255);
    }

    private uint ShineOn(uint color)
    {
        var brightest = Math.Max(color & 255, Math.Max(color >> 8 & 255, color >> 16 & 255));
        var share = Math.Clamp((brightest - Dark) / (Light - Dark), 0, 1);
        return shine & 0xffffff | (uint)((shine >> 24) * share) << 24;
    }

    private static uint Strength(Color color, float share) =>
        share <= 0 || color.A <= 0 ? 0 : color.WithAlpha(Math.Clamp(color.A * share, 0, 1)).Packed;

    /// <summary>One colour mixed in after another.</summary>
    private static uint Mixed(uint first, uint second)
    {
        if (first >> 24 == 0)
            return second;
        float a = (first >> 24) / 255f,
            b = (second >> 24) / 255f;
        var share = a + b - a * b;
        var late = b / share;
        uint mixed = 0;
        for (var shift = 0; shift < 24; shift += 8)
            mixed |= (uint)((first >> shift & 255) * (1 - late) + (second >> shift & 255) * late) << shift;
        return mixed | (uint)(share * 255) << 24;
    }
}
