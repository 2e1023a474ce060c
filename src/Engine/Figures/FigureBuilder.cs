/*
 * Turns a figure file and the skeleton it names into scene objects: a root, below it a model with
 * the Figure, and below that the surfaces and joints. Build places the joints first, because hit
 * boxes, surfaces, effects and clips then look theirs up by name in one dictionary; an unknown
 * name ends the build with a FormatException. Surfaces come next, since the weapon's stance is
 * handed to the clip player. The dictionary is not cleared, so a builder is good for one Build.
 */
namespace Vitrail.Engine;

/// <summary>Puts one figure's tree together.</summary>
internal sealed class FigureBuilder(string path, string[] looks)
{
    /// <summary>Units. A taller body is drawn behind the other figures, which it would hide completely.</summary>
    private const float GiantHeight = 2.8f;

    /// <summary>The clip that a figure plays by default.</summary>
    private const string FirstClip = "Idle";

    private readonly FigureFile file = Figures.Read(path);
    private readonly Dictionary<string, SceneObject> joints = [];

    public SceneObject Build(string name)
    {
        var skeleton = Figures.ReadSkeleton(file.Skeleton ?? throw new FormatException("skeleton: it is missing"));
        var size = file.Size ?? 1;
        var figure = new Figure { Shadow = (file.Shadow ?? 0) * FigureFile.Unit * size, Body = Body(skeleton) * FigureFile.Unit * size };
        // Compared after scaling: a body that is 2 units high at size 1 is 3 at size 1.5 and
        // counts as a giant.
        if (figure.Body.Y > GiantHeight)
            figure.SortOrder = WorldOrder.Giants;
        var model = new SceneObject(Figures.RendererName, figure);
        PlaceJoints(skeleton, size, model);
        figure.HitBoxes = HitBoxes(FigureFile.Unit * size);

        // The order becomes that of the children, which decides between parts of equal Order when
        // Figure draws. A worn surface under an existing name keeps that name's position; a new
        // name goes to the end.
        var surfaces = new OrderedDictionary<string, Surface>();
        var palette = Palette(file, looks);
        foreach (var (place, parts) in file.Surfaces)
            surfaces[place] = BuildSurface(place, parts, palette, size, file.Stance);
        foreach (var outfit in file.IsOutfit ? [] : file.Wears)
            Wear(outfit, size, surfaces);
        // Surfaces precede the joints, so that a search for "weapon" finds the surface.
        var index = 0;
        foreach (var (place, surface) in surfaces)
            new SceneObject(place, surface).SetParent(model, index: index++);

        var root = new SceneObject(name[(name.LastIndexOf('/') + 1)..]);
        // Figure takes the shadow's position from its object's parent, so the model can shake
        // within the root without moving the shadow.
        model.Parent = root;
        if (file.Effects.Length > 0)
        {
            Check("effects", file.Effects.Select(effect => effect.On));
            root.Add(new OutfitEffects([.. file.Effects.Where(effect => effect.Look == null || looks.Contains(effect.Look))]));
        }
        if (file.Animation.Length > 0)
            root.Add(new StateAnimator { Clips = new(Figures.ReadClips(file.Animation)), OffsetScale = size });
        if (file.IsOutfit)
            return root;
        // Read after Wear, so that a worn weapon sets the stance. Without a weapon it is empty,
        // and ClipSet samples the common clips.
        Animate(root, skeleton, size, surfaces.GetValueOrDefault("weapon")?.Mesh?.Stance ?? "");
        // The file is read once and serves every figure that is like it.
        foreach (var component in file.Components)
            root.Add(component.ShallowCopy());
        return root;
    }

    /// <summary>
    /// Scales copies, because the file's boxes serve later figures too and would grow with each
    /// one.
    /// </summary>
    private HitBoxData[] HitBoxes(float scale)
    {
        var boxes = file.HitBoxes ?? [];
        Check("hitBoxes", boxes.Select(box => box.On));
        return Array.ConvertAll(boxes, box => box with { At = box.At * scale, Size = box.Size * scale });
    }

    /// <summary>
    /// In file units; Build scales it. The file's own body precedes the skeleton's, and only an
    /// outfit or a file without ids may lack both.
    /// </summary>
    private Vector2 Body(SkeletonFile skeleton) =>
        (file.Body ?? skeleton.Body) switch
        {
            null when file.Ids.Length > 0 && !file.IsOutfit => throw new FormatException(
                "body: neither the figure nor its skeleton says how large it is"
            ),
            null => Vector2.Zero,
            [var width, var height] => new(width, height),
            _ => throw new FormatException("body: it is written [width, height]"),
        };

    private void PlaceJoints(SkeletonFile skeleton, float size, SceneObject model)
    {
        Figures.In(
            file.Skeleton!,
            () =>
            {
                foreach (var (name, joint) in skeleton.Joints)
                    PlaceJoint(name, joint, size, model);
                // Checked before the file's joints are placed, so a skeleton's limbs and springs
                // can name only its own joints.
                foreach (var limb in skeleton.Limbs)
                    Check(
                        "limbs",
                        limb.Joints.Length == 3 ? [.. limb.Joints, limb.Goal] : throw new FormatException("limbs: each has three joints")
                    );
                foreach (var spring in skeleton.Springs)
                    Check("springs", spring.Joints);
                return skeleton;
            }
        );
        foreach (var (name, joint) in file.Joints)
            PlaceJoint(name, joint, size, model);
        foreach (var spring in file.Springs)
            Check("springs", spring.Joints);
    }

    private void Check(string key, IEnumerable<string> names)
    {
        foreach (var name in names)
            Joint(name, key);
    }

    /// <summary>
    /// Null values leave an existing joint as it is, so a file can move a skeleton's joint without
    /// repeating its parent. A parent is looked up at once and must therefore be listed before its
    /// children.
    /// </summary>
    private void PlaceJoint(string name, JointData data, float size, SceneObject model)
    {
        if (!joints.TryGetValue(name, out var joint))
        {
            joints[name] = joint = new(name);
            joint.Parent = data.Parent == null ? model : Joint(data.Parent, $"joints.{name}.parent");
        }
        else if (data.Parent != null)
        {
            joint.Parent = Joint(data.Parent, $"joints.{name}.parent");
        }
        if (data.At is { } at)
        {
            if (at.Length != 2)
                throw new FormatException($"joints.{name}.at: a place is written [x, y]");
            joint.Transform.LocalPosition = new(at[0] * FigureFile.Unit * size, at[1] * FigureFile.Unit * size);
        }
        if (data.Angle is { } angle)
            joint.Transform.LocalEuler = new(0, 0, angle);
        if (data.Size is { } scale)
            joint.Transform.LocalScale = new(scale, scale, 1);
        if (data.Limits is not { } limits)
            return;
        if (limits.Length != 2)
            throw new FormatException($"joints.{name}.limits: they are written [least, most]");
        joint.Add(new JointLimit { Min = limits[0], Max = limits[1] });
    }

    private SceneObject Joint(string name, string key) =>
        joints.GetValueOrDefault(name) ?? throw new FormatException($"{key}: there is no joint \"{name}\"");

    /// <summary>
    /// The outfit's surfaces replace those of the same name. They use this figure's joints and
    /// size, but the outfit's own palette without looks.
    /// </summary>
    private void Wear(string outfit, float size, OrderedDictionary<string, Surface> surfaces)
    {
        var worn = Figures.Read(outfit);
        foreach (var (name, parts) in worn.Surfaces)
            surfaces[name] = Figures.In(outfit, () => BuildSurface(name, parts, Palette(worn, []), size, worn.Stance));
    }

    private Surface BuildSurface(string name, PartData[] parts, Palette palette, float size, string? stance)
    {
        // Parts refer to joints by index in this array, and Bones keeps its order. One part on
        // "hand" and one on "arm" to "hand" give [hand, arm]: the second has bone 1 and far bone
        // 0.
        var names = parts.SelectMany(part => new[] { part.On, part.To ?? part.On }).Distinct().ToArray();
        var meshes = new SurfacePart[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            Joint(parts[i].On, $"surfaces.{name}[{i}].on");
            try
            {
                meshes[i] = new(Array.IndexOf(names, parts[i].On), parts[i].Order, new(parts[i].Panes, palette));
                // PlaceJoint multiplied the position by unit and size. Dividing returns it to file
                // units, as the mesh gets the scale separately: a joint at [10, 0] gives (10, 0)
                // again.
                if (parts[i].To is { } to)
                    meshes[i] = meshes[i] with
                    {
                        FarBone = Array.IndexOf(names, to),
                        FarPlace = Joint(to, $"surfaces.{name}[{i}].to").Transform.LocalPosition / (FigureFile.Unit * size),
                    };
            }
            catch (FormatException error)
            {
                throw new FormatException($"surfaces.{name}[{i}].panes: {error.Message}", error);
            }
        }
        return new()
        {
            Mesh = new(FigureFile.Unit * size, meshes) { Joints = names, Stance = name == "weapon" ? stance ?? "" : null },
            Bones = Array.ConvertAll(names, joint => joints[joint]),
        };
    }

    private void Animate(SceneObject root, SkeletonFile skeleton, float size, string stance)
    {
        // One set for both sources, so a stance clip in the file can belong to a clip of the
        // skeleton.
        var clips = new ClipSet(Figures.ReadClips(skeleton.Clips.Concat(file.Clips)));
        Check("clips", clips.Joints);
        root.Add(
            new ClipPlayer
            {
                Clips = clips,
                OffsetScale = size,
                Limbs = skeleton.Limbs,
                Stance = stance,
                First = FirstClip,
            }
        );

        SpringData[] springs = [.. skeleton.Springs, .. file.Springs];
        if (springs.Length > 0)
            root.Add(new Sway { Springs = springs });
        // Springs of both files add up, but the file's chain replaces the skeleton's, and an empty
        // one leaves the figure without a solver. The solver starts disabled.
        if ((file.Chain ?? skeleton.Chain) is { Length: > 0 } chain)
            root.Add(new ChainSolver { Enabled = false, Bones = Array.ConvertAll(chain, name => Joint(name, "chain").Transform) });
    }

    /// <summary>
    /// Looks are applied in the order given, each to the result of the one before.
    /// </summary>
    private static Palette Palette(FigureFile file, string[] looks) =>
        looks.Aggregate(Colors(file.Palette, "palette"), (palette, look) => palette.With(Colors(file.Looks[look], $"looks.{look}")));

    /// <summary>
    /// The key only serves the message: a bad "skin" in the look "red" is reported as
    /// looks.red.skin.
    /// </summary>
    private static Palette Colors(Dictionary<string, string> texts, string key)
    {
        var colors = new Dictionary<string, Color>();
        foreach (var (name, text) in texts)
            colors[name] = Color.TryParse(text, out var color)
                ? color
                : throw new FormatException($"{key}.{name}: \"{text}\" is no colour");
        return new(colors);
    }
}
