/*
 * Turns a DrawFrame into OpenGL calls. Show uploads the vertices of the whole frame once, then
 * takes the passes in order: Draw sends one to the window, while DrawInto prepares a texture,
 * flips the pass and then calls Draw. Draw clips each batch and changes blending, shader and depth
 * where they differ from the batch before. Since OpenGL keeps its state between calls, the fields
 * and locals that mirror it must change together with it.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Draws frames into the open window: one buffer of vertices, one call or a few for each batch.</summary>
internal sealed class WindowDevice : IRenderDevice
{
    private const int VectorOfFour = 3;
    /// <summary>
    /// Packed colours have red in the lowest byte and alpha in the highest: 0xff0000ff is opaque
    /// red.
    /// </summary>
    private const uint Black = 0xff000000;

    /// <summary>Fewer opaque vertices in a row are not worth a call of their own.</summary>
    private const int MinOpaqueRun = 300;

    private readonly Shaders shaders = new();
    private readonly DeviceTextures textures = new();
    /// <summary>
    /// Textures already drawn into during this frame. A second pass into one of them adds to the
    /// picture instead of clearing it.
    /// </summary>
    private readonly HashSet<RenderTexture> clearedTargets = [];
    private uint layout,
        buffer;
    /// <summary>
    /// Counted in vertices, not bytes.
    /// </summary>
    private int capacity;
    /// <summary>
    /// The mode Rlgl was last given; set it with each call of SetBlendMode, or Draw will skip a
    /// change it needs.
    /// </summary>
    private BlendMode blending = BlendMode.Alpha;

    public void Show(DrawFrame frame, string? pictureFile = null)
    {
        Raylib.BeginDrawing();
        Clear(Black, withDepth: frame.Batches.Exists(batch => batch.State.Ghost != null));
        Upload(frame.Vertices);
        Rlgl.DisableBackfaceCulling();
        foreach (var pass in frame.Passes)
        {
            if (pass.Target is { } target)
                DrawInto(target, frame, pass);
            else
                Draw(frame, pass, new(Engine.Screen.Width, Engine.Screen.Height));
        }
        clearedTargets.Clear();
        // Draw leaves these as its last batch needed them. A scissor left on would also limit the
        // next frame's clear, and Raylib's own drawing would meet a foreign shader and vertex
        // array.
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(blending = BlendMode.Alpha);
        textures.EndFrame();
        // Read before EndDrawing swaps the buffers, after which OpenGL doesn't promise what the
        // back buffer holds.
        if (pictureFile != null)
            Save(pictureFile);
        Raylib.EndDrawing();
    }

    /// <summary>Only ghosts use the depth buffer, and clearing it costs software OpenGL a tenth of a frame.</summary>
    private static void Clear(uint color, bool withDepth)
    {
        // ClearScreenBuffers clears colour and depth together, but OpenGL leaves the depth alone
        // while its mask is off.
        if (!withDepth)
            Rlgl.DisableDepthMask();
        Rlgl.ClearColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.EnableDepthMask();
    }

    private static void Save(string file)
    {
        // The full path gives a bare name such as "a.png" a folder too; CreateDirectory throws on
        // an empty one.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var picture = Raylib.LoadImageFromScreen();
        Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
    }

    private void DrawInto(RenderTexture target, DrawFrame frame, in DrawPass pass)
    {
        Raylib.BeginTextureMode(textures.FindTarget(target));
        Rlgl.DisableScissorTest();
        // Must come before alpha is masked below: the clear writes the alpha of 255 that the mask
        // then preserves.
        if (clearedTargets.Add(target))
            Clear(Black, withDepth: true);
        // Blending must leave the texture opaque.
        Rlgl.ColorMask(true, true, true, false);
        // Our textures have their rows from the top, the device draws them from the bottom.
        var viewport = pass.Viewport;
        // The viewport is mirrored along with the view, so that the scissor fits the flipped
        // picture: heights from 0.75 to 1 become 0 to 0.25.
        var flipped = pass with
        {
            View = pass.View * Matrix3x2.CreateScale(1, -1),
            Viewport = new(viewport.Left, 1 - viewport.Top, viewport.Right, 1 - viewport.Bottom),
        };
        Draw(frame, flipped, new(target.Width, target.Height));
        Rlgl.ColorMask(true, true, true, true);
        Raylib.EndTextureMode();
    }

    /// <param name="size">Of the window or texture, in pixels.</param>
    private unsafe void Draw(DrawFrame frame, in DrawPass pass, Engine.Vector2 size)
    {
        if (pass.Background is { } background)
        {
            // Without a clip the scissor becomes the viewport, which keeps the clear inside it. If
            // that is empty, no batch could show either.
            if (!Clip(null, pass, size))
                return;
            Clear(background.Packed, withDepth: false);
        }

        Rlgl.EnableVertexArray(layout);
        // Four numbers for each coordinate: x becomes x * M11 + y * M21 + M31. The fourth places,
        // view[3] and view[7], carry the result of Depths.
        var view = stackalloc float[8] { pass.View.M11, pass.View.M21, pass.View.M31, 0, pass.View.M12, pass.View.M22, pass.View.M32, 0 };
        // Null makes the next batch bind its program and send the view again, as is needed at the
        // start of a pass, after Raylib's flush and when the depth numbers change.
        ShaderProgram? shader = null;
        Ghost? ghost = null;
        for (var i = pass.FirstBatch; i < pass.FirstBatch + pass.BatchCount; i++)
        {
            var batch = frame.Batches[i];
            if (!Clip(batch.State.Clip, pass, size))
                continue;
            var blend = batch.State.Blend switch
            {
                Blend.Additive => BlendMode.Additive,
                Blend.Multiply => BlendMode.Multiplied,
                _ => BlendMode.Alpha,
            };
            if (blend != blending)
            {
                // Raylib flushes its pending batch before a state change, and leaves its own objects bound.
                Rlgl.SetBlendMode(blending = blend);
                Rlgl.EnableVertexArray(layout);
                shader = null;
            }

            var wanted = shaders.Find(batch.State);
            if (batch.State.Ghost != ghost)
            {
                // Batches of one ghost share a Number and thus their depth numbers. If just the
                // halo differs, UseDepth is enough.
                if (batch.State.Ghost?.Number != ghost?.Number)
                {
                    (view[3], view[7]) = Depths(frame, pass, i);
                    shader = null;
                }
                UseDepth(ghost = batch.State.Ghost);
            }
            // Uniforms belong to a program, so each switch sends the view anew.
            if (wanted != shader)
            {
                shader = wanted;
                Rlgl.EnableShader(shader.Id);
                Rlgl.SetUniform(shader.View, view, VectorOfFour, 2);
            }
            if (batch.State.Shading is { } numbers && shader.Shading >= 0)
                SetNumbers(shader.Shading, numbers);
            Rlgl.ActiveTextureSlot(0);
            Rlgl.EnableTexture(textures.Find(batch.State.Texture));
            // Here the vertex colour alone decides what is opaque. A texture or shading may bring
            // transparency of its own, and the other blends mix even at full alpha.
            if (batch.State is { Blend: Blend.Normal, Texture: null, Shading: null })
                DrawUntextured(frame.Vertices, batch);
            else
                Rlgl.DrawVertexArray(batch.Start, batch.Count);
        }
        // The next pass starts with ghost as null, so the state must match. This also turns the
        // depth mask back on after a halo.
        UseDepth(null);
    }

    /// <summary>Draws long runs of opaque triangles without blending: the picture is the same, and software OpenGL is faster.</summary>
    private static void DrawUntextured(ReadOnlySpan<Vertex> vertices, in DrawBatch batch)
    {
        // What lies before "drawn" has been sent. With 30 translucent vertices, 600 opaque and 30
        // translucent, the calls cover 0 to 30 blended, 30 to 630 opaque and 630 to 660 blended,
        // so the order is kept.
        var (drawn, end) = (batch.Start, batch.Start + batch.Count);
        for (var start = batch.Start; start < end; start += 3)
        {
            var opaque = CountOpaque(vertices[start..end]);
            if (opaque >= MinOpaqueRun)
            {
                Rlgl.DrawVertexArray(drawn, start - drawn);
                Rlgl.DisableColorBlend();
                Rlgl.DrawVertexArray(start, opaque);
                Rlgl.EnableColorBlend();
                drawn = start + opaque;
            }
            // The loop's own step of 3 then passes the triangle that ended the run.
            start += opaque;
        }
        Rlgl.DrawVertexArray(drawn, end - drawn);
    }

    /// <summary>The number of vertices before the first triangle that is not fully opaque.</summary>
    private static int CountOpaque(ReadOnlySpan<Vertex> vertices)
    {
        var count = 0;
        while (count < vertices.Length && vertices[count].Color >> 24 == byte.MaxValue)
            count++;
        // Rounds down to whole triangles: seven opaque vertices count as six.
        return count - count % 3;
    }

    /// <summary>
    /// Numbers for the vertex shader that put the triangles of a ghost one behind the other, and the whole of it before
    /// all earlier ones. Where the depth buffer has seen a part of it, those behind are left out.
    /// </summary>
    private static (float Sum, float Scale) Depths(DrawFrame frame, in DrawPass pass, int first)
    {
        if (frame.Batches[first].State.Ghost is not { } ghost)
            return default;
        var last = first;
        while (last + 1 < pass.FirstBatch + pass.BatchCount && frame.Batches[last + 1].State.Ghost?.Number == ghost.Number)
            last++;
        var end = frame.Batches[last].Start + frame.Batches[last].Count;
        // For vertices 300 to 600 of 3000, the triangles are 100 to 199 and Sum is 300. Sum less a
        // triangle's number thus reverses their order, from 200 down to 101, and Scale, 0.001,
        // brings such numbers into the range 0 to 1.
        return ((frame.Batches[first].Start + end) / 3, 3f / frame.Vertices.Length);
    }

    private static void UseDepth(Ghost? ghost)
    {
        if (ghost == null)
            Rlgl.DisableDepthTest();
        else
            Rlgl.EnableDepthTest();
        // A halo is tested against the depth but doesn't write it, so it hides nothing drawn
        // later.
        if (ghost is { IsHalo: true })
            Rlgl.DisableDepthMask();
        else
            Rlgl.EnableDepthMask();
    }

    private static unsafe void SetNumbers(int location, Shading shading)
    {
        var values = stackalloc float[4] { shading.A, shading.B, shading.C, shading.D };
        Rlgl.SetUniform(location, values, VectorOfFour, 1);
    }

    /// <summary>Clips to a part of the view; returns false if the result is empty.</summary>
    private static bool Clip(Rect? clip, in DrawPass pass, Engine.Vector2 size)
    {
        var view = pass.View;
        var seen = pass.Viewport;
        if (clip is { } area)
            seen = Rect.Enclosing(
                    Project(area.Left, area.Bottom),
                    Project(area.Right, area.Bottom),
                    Project(area.Left, area.Top),
                    Project(area.Right, area.Top)
                )
                .Intersect(seen);
        // The clip is asked too, because enclosing the corners of an area with swapped sides could
        // give one that isn't empty.
        if (clip is { IsEmpty: true } || seen.IsEmpty)
            return false;
        // Edges are rounded, not sizes, so neighbours meet: halves of 101 pixels share one rounded
        // edge, while two widths of 50.5 could round to 102 together.
        var (left, bottom) = (Numbers.Round(seen.Left * size.X), Numbers.Round(seen.Bottom * size.Y));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, Numbers.Round(seen.Right * size.X) - left, Numbers.Round(seen.Top * size.Y) - bottom);
        return true;

        // From the view's -1 to 1 into the viewport's 0 to 1: 0 becomes 0.5.
        Engine.Vector2 Project(float x, float y) => (new Engine.Vector2(x, y).PlacedBy(view) + Engine.Vector2.One) / 2;
    }

    private unsafe void Upload(ReadOnlySpan<Vertex> vertices)
    {
        if (vertices.Length > capacity)
            Grow(vertices.Length);
        if (vertices.IsEmpty)
            return;
        fixed (Vertex* data = vertices)
            Rlgl.UpdateVertexBuffer(buffer, data, vertices.Length * sizeof(Vertex), 0);
    }

    /// <summary>
    /// The old contents are lost, so Upload has to write afterwards. 5000 vertices make room for
    /// 16384, then 20000 for 32768, then 100000 for just that many.
    /// </summary>
    private unsafe void Grow(int needed)
    {
        if (buffer != 0)
        {
            Rlgl.UnloadVertexArray(layout);
            Rlgl.UnloadVertexBuffer(buffer);
        }
        capacity = Math.Max(needed, Math.Max(capacity * 2, 16384));
        layout = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(layout);
        buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(Vertex), true);
        // The indices must match the inputs of the vertex shader. X and U each stand for two
        // floats, so the second must directly follow in Vertex; colours are four bytes, with 255
        // read as 1.
        Attribute(0, 2, isColor: false, nameof(Vertex.X));
        Attribute(1, 2, isColor: false, nameof(Vertex.U));
        Attribute(2, 4, isColor: true, nameof(Vertex.Color));
        Attribute(3, 4, isColor: true, nameof(Vertex.Flash));
        Rlgl.DisableVertexArray();
    }

    private static unsafe void Attribute(uint index, int parts, bool isColor, string field)
    {
        const int real = 0x1406,
            unsignedByte = 0x1401;
        var offset = (int)System.Runtime.InteropServices.Marshal.OffsetOf<Vertex>(field);
        Rlgl.SetVertexAttribute(index, parts, isColor ? unsignedByte : real, isColor, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }
}
