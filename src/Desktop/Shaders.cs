/*
 * Builds shader programs when a draw state first needs them and keeps them by name. The
 * constructor compiles the one vertex stage, so OpenGL must be ready by then, and Load links it
 * with a fragment stage for each name. When a load fails, Find stores the default program under
 * that name, which spares later frames the attempt and the log line.
 */
using System.Text;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>A compiled shader and where its values go.</summary>
internal sealed record ShaderProgram(uint Id, int View, int Shading, int Picture);

/// <summary>
/// The shaders of content/Shaders by name. One that doesn't compile is reported once, and the default one takes its place.
/// </summary>
internal sealed class Shaders
{
    private const string DefaultName = "default",
        UntexturedName = "untextured";
    private const int VertexStage = 0x8B31,
        FragmentStage = 0x8B30;

    private readonly Dictionary<string, ShaderProgram> programs = [];
    private readonly uint vertexStage;

    public Shaders()
    {
        vertexStage = Compile("Shaders/default", ".vert");
        // Also reached when the vertex stage failed, since Load then returns null.
        Default = Load(DefaultName) ?? throw new InvalidDataException("a shader content/Shaders/default is missing or doesn't compile");
        programs[DefaultName] = Default;
    }

    private ShaderProgram Default { get; }

    /// <summary>
    /// A shader named by the shading wins over the choice by texture.
    /// </summary>
    public ShaderProgram Find(in DrawState state) => Find(state.Shading?.Shader ?? (state.Texture == null ? UntexturedName : DefaultName));

    private ShaderProgram Find(string name)
    {
        if (programs.TryGetValue(name, out var program))
            return program;
        return programs[name] = Load(name) ?? Default;
    }

    private ShaderProgram? Load(string name)
    {
        var fragmentStage = Compile($"Shaders/{name}", ".frag");
        // Compile has logged the reason by now, so nothing more is written.
        if (vertexStage == 0 || fragmentStage == 0)
            return null;
        var id = Rlgl.LoadShaderProgram(vertexStage, fragmentStage);
        if (id != 0)
            return new(id, Location(id, "view"), Location(id, "shading"), Location(id, "picture"));
        Log.Error($"content/Shaders/{name}.frag doesn't fit the vertex shader: {RaylibLog.LastWarning}");
        return null;
    }

    private static unsafe uint Compile(string path, string ending)
    {
        if (Resources.File(path, ending) is not { } file)
        {
            Log.Error($"There is no shader content/{path}{ending}");
            return 0;
        }
        fixed (byte* code = ZeroEnded(File.ReadAllText(file)))
        {
            var stage = Rlgl.CompileShader((sbyte*)code, ending == ".vert" ? VertexStage : FragmentStage);
            if (stage == 0)
                Log.Error($"content/{path}{ending} doesn't compile: {RaylibLog.LastWarning}");
            return stage;
        }
    }

    /// <summary>
    /// OpenGL answers -1 for a uniform that the program lacks or doesn't use; whoever sets the
    /// value has to check for that.
    /// </summary>
    private static unsafe int Location(uint program, string name)
    {
        fixed (byte* text = ZeroEnded(name))
            return Rlgl.GetLocationUniform(program, (sbyte*)text);
    }

    /// <summary>
    /// OpenGL reads up to a zero byte, which GetBytes doesn't add: "view" becomes five bytes.
    /// </summary>
    private static byte[] ZeroEnded(string text) => Encoding.UTF8.GetBytes(text + '\0');
}
