/*
 * Builds a viewer with a figure on a stage and a grid of clip buttons beside it, and adds a
 * ClipRoom to run it. ClipRoom gathers the usable figure paths once on creation; after that Show
 * swaps the figure, refills the buttons and applies the speed again. The current figure and its
 * place in the list are the state that the arrows, the clip buttons and the slider share.
 */
namespace Vitrail.Showroom;

/// <summary>Every figure in every clip that it has, at any speed.</summary>
internal sealed class FiguresPage : IGalleryPage
{
    public string Name => "Figures and their clips";

    public SceneObject Build() =>
        Kit.Row(
                "figures",
                Kit.Backdrop(),
                Kit.Frame(
                        "frame",
                        Kit.Row(
                            Kit.IconButton("btn_back", "arrow-left", size: 40),
                            Kit.Text("lb_figure", TextLook.Heading).Grow().Align(Pivot.Center),
                            Kit.IconButton("btn_on", "arrow-right", size: 40)
                        ),
                        new SceneObject("stage").At(0, -190),
                        Kit.Spacer(),
                        Kit.Row(Kit.Text("lb_speed", TextLook.Small).Width(100), Kit.Slider("speed").Grow())
                    )
                    .Size(640, 600),
                Kit.Frame("choices", Kit.List("clips", Kit.Grid("rows", 2).Gap(6))).Width(510)
            )
            .With(new ClipRoom());
}

/// <summary>Brings the chosen figure and plays the chosen clip.</summary>
internal sealed class ClipRoom : Component
{
    /// <summary>
    /// Height and Width bound the scaled figure, MaxScale caps the scale of small ones, and
    /// MaxSpeed is the speed when the slider stands at 1.
    /// </summary>
    private const float Height = 400,
        Width = 520,
        MaxScale = 180,
        MaxSpeed = 2;

    [Child]
    private readonly Button btn_back;

    [Child]
    private readonly Button btn_on;

    [Child]
    private readonly Label lb_figure;

    [Child]
    private readonly Label lb_speed;

    [Child]
    private readonly Slider speed;

    [Child]
    private readonly SceneObject stage;

    [Child]
    private readonly SceneObject rows;

    private string[] paths = [];
    private int shown;
    private SceneObject? figure;

    protected override void OnCreated()
    {
        // Keeps the paths whose template has a clip on its root and a mesh somewhere in it,
        // inactive parts included, so Show may rely on a ClipPlayer being there.
        paths = [.. Figures.Paths.Where(path => Templates.Find(path) is { } figure && IsWhole(figure))];
        btn_back.Clicked += () => Show(shown - 1);
        btn_on.Clicked += () => Show(shown + 1);
        speed.Changed += SetSpeed;
        // 1 / 2 puts the slider at 0.5, which SetSpeed turns into speed 1. SetSpeed copes with
        // having no figure yet.
        speed.Value = 1 / MaxSpeed;
        Show(0);
    }

    /// <summary>Some files only hold what others have in common.</summary>
    private static bool IsWhole(SceneObject figure) =>
        figure.Get<ClipPlayer>() is { ClipCount: > 0 }
        && figure.GetAllInChildren<Surface>(includeInactive: true).Any(surface => surface.Mesh != null);

    private void Show(int index)
    {
        if (paths.Length == 0)
            return;
        // Adding the length once wraps a single step either way: with 5 paths, -1 gives 4 and 5
        // gives 0.
        shown = (index + paths.Length) % paths.Length;
        lb_figure.Text = paths[shown][(Figures.Folder.Length + 1)..];
        figure?.DestroyNow();
        figure = TemplateUtils.InstantiateTemplate(stage, paths[shown])!;
        var body = figure.GetInChildren<Figure>()!.Body;
        // Takes the largest scale that keeps to both bounds and the cap: a body 2 wide and 2.5
        // high gets min(180, 160, 260) = 160. A height of 0 divides to infinity, so the width or
        // the cap decides.
        figure.Transform.LocalScale = Vector3.One * MathF.Min(MaxScale, MathF.Min(Height / body.Y, Width / body.X));
        // Wings have no feet to stand on.
        if (body.Y == 0)
            figure.Transform.LocalPosition = new(0, Height / 2);
        InPanel.Attach(figure);

        // Copied to an array first, because destroying a row changes the collection being walked.
        foreach (var old in rows.Children.ToArray())
            old.DestroyNow();
        foreach (var state in figure.Get<ClipPlayer>()!.States)
            AddChoice(state);
        rows.GetInParents<ScrollView>()!.ResetPosition();
        // The new figure has clip states of its own, which must take over the slider's speed.
        SetSpeed();
    }

    private void AddChoice(ClipState state)
    {
        var button = Kit.Button(state.Name, $"{state.Name} {state.Length:0.0#}", Tone.Dark, 220, 38);
        button.SetLayerOfAll(Owner.Layer);
        button.Parent = rows;
        button.OnClick(() => Play(state.Name));
    }

    private void Play(string clip)
    {
        var player = figure!.Get<ClipPlayer>()!;
        player.Stop(clip);
        player.Play(clip);
    }

    private void SetSpeed()
    {
        lb_speed.Text = $"Speed {speed.Value * MaxSpeed:0.0}";
        foreach (var state in figure?.Get<ClipPlayer>()!.States ?? [])
            state.Speed = speed.Value * MaxSpeed;
    }
}
