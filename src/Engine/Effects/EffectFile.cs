namespace Vitrail.Engine;

/// <summary>An effect's object as described in data: its transform, its content and its children.</summary>
[HandWritten]
public sealed record EffectNode
{
    public string Name { get; init; } = "";
    public Vector2 Position { get; init; }

    /// <summary>Degrees.</summary>
    public float Angle { get; init; }

    public float Scale { get; init; } = 1;
    public bool Active { get; init; } = true;

    /// <summary>Higher is drawn over the rest of the effect; effects as a whole are in front of figures.</summary>
    public int Order { get; init; }

    public ParticleSettings? Particles { get; init; }
    public LightSettings? Light { get; init; }
    public SlashSettings? Slash { get; init; }
    public TrailSettings? Trail { get; init; }
    public BoltSettings? Bolt { get; init; }
    public LineSettings? Line { get; init; }
    public RopeSettings? Rope { get; init; }
    public ChainSettings? Chain { get; init; }
    public Pane[] Panes { get; init; } = [];

    /// <summary>The material of what is drawn, by its path.</summary>
    public string? Material { get; init; }

    /// <summary>Files of clips that an animator plays as states on the objects below.</summary>
    public string[] Clips { get; init; } = [];

    /// <summary>The path of a figure, which becomes the first child, with its joints and its clip player.</summary>
    public string? Figure { get; init; }

    /// <summary>The state, or the figure's clip, that it shows first.</summary>
    public string? First { get; init; }

    /// <summary>Components of other areas, each with the name of its class.</summary>
    public Component[] Components { get; init; } = [];

    public EffectNode[] Children { get; init; } = [];

    /// <summary>Puts the dormant tree together.</summary>
    public SceneObject Build(string name)
    {
        var made = new SceneObject(Name.Length > 0 ? Name : name) { Active = Active };
        made.Transform.LocalPosition = Position;
        made.Transform.LocalEuler = new(0, 0, Angle);
        made.Transform.LocalScale = new(Scale, Scale, Scale);
        foreach (var component in Parts())
            made.Add(component);
        if (Figure != null)
            BuildFigure(Figure).SetParent(made);
        foreach (var child in Children)
            child.Build("Part").SetParent(made);
        return made;
    }

    private IEnumerable<Component> Parts()
    {
        if (Clips.Length > 0)
            yield return new StateAnimator { Clips = new(ClipFile.Load(Clips)), First = First };
        if (Rope != null)
            yield return new Rope(Rope);
        foreach (var renderer in Renderers())
            yield return ApplyMaterial(renderer);
        foreach (var component in Components)
            yield return component;
    }

    private SceneObject BuildFigure(string path)
    {
        var figure = Figures.Build(path) ?? throw new FormatException($"There is no figure \"{path}\"");
        foreach (var renderer in figure.GetAllInChildren<Renderer>())
            ApplyMaterial(renderer);
        var player = figure.Get<ClipPlayer>() ?? throw new FormatException($"\"{path}\" is only an outfit");
        if (First != null && !player.Has(First))
            throw new FormatException($"\"{path}\" has no clip \"{First}\"");
        (player.First, player.Restarts) = (First ?? player.First, true);
        return figure;
    }

    private Renderer ApplyMaterial(Renderer renderer)
    {
        renderer.SortOrder = WorldOrder.Effects + Order * 10L;
        if (Material != null)
            renderer.SharedMaterials =
            [
                Engine.Material.Find(Material) ?? throw new FormatException($"There is no material \"{Material}\""),
            ];
        return renderer;
    }

    private IEnumerable<Renderer> Renderers()
    {
        if (Panes.Length > 0)
            yield return new PaneRenderer(new(Panes, Palette.Empty));
        if (Chain != null)
            yield return new ChainRenderer(Chain);
        if (Line != null)
            yield return new LineRenderer(Line);
        if (Light != null)
            yield return new LightSprite(Light);
        if (Bolt != null)
            yield return new LightningBolt(Bolt);
        if (Trail != null)
            yield return new WeaponTrail(Trail);
        if (Slash != null)
            yield return new Slash(Slash);
        if (Particles != null)
            yield return new ParticleEmitter(Particles);
    }
}

/// <summary>Makes effect files of the content folder known as templates.</summary>
internal static class EffectFiles
{
    private const string Folder = "Effect/";

    public static SceneObject? Build(string path) =>
        path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase)
            ? ContentFile.Build<EffectNode>(path, static (node, name) => node.Build(name))
            : null;
}
