/*
 * Plays the clips of one figure at a time, at a speed set by a slider. FiguresPage lays out
 * widgets whose names match the Child fields of ClipStage, which drives them, while ClipRows fills
 * the recycled list of clip names. Choosing a figure runs Show, which replaces the model, refills
 * the rows and starts the first clip through Play; pressing a row calls Play too. OnFrame then
 * applies the speed to the clip in shown and writes its time.
 */
namespace Vitrail.Shell;

/// <summary>Any figure in any of its clips, as fast or slow as one likes.</summary>
internal sealed class FiguresPage : IGalleryPage
{
    public string Name => "Figures and their clips";

    public SceneObject Build() => Kit.Group("figures", 1280, 720).With(new ClipStage()).With(
        Kit.Backdrop(),
        Kit.Frame("frame", 700, 600).At(-220, -10).With(
            new SceneObject("stage").At(0, -200),
            Kit.Text("lb_clip", "", TextLook.Strong, 600).At(0, -250)),
        Kit.Frame("choices", 420, 600).At(350, -10).With(
            Kit.IconButton("btn_figure_back", "arrow-left", Tone.Violet, 40).At(-170, 250),
            Kit.Text("lb_figure", "", TextLook.Strong, 280).At(0, 250),
            Kit.IconButton("btn_figure", "arrow-right", Tone.Violet, 40).At(170, 250),
            Kit.List("clips", 380, 400).At(0, 15),
            Kit.Text("lb_speed", "", TextLook.Small, 70).At(-165, -235),
            Kit.Slider("speed", 180).At(-25, -235),
            Kit.Button("btn_turn", "TURN", Tone.Blue, 110, 44).At(135, -235)));
}

/// <summary>Shows one figure and plays what is pressed.</summary>
internal sealed class ClipStage : Component
{
    private const float MostScale = 240, MostHeight = 420, MostSpeed = 2;

    [Child] private readonly SceneObject stage = null!;
    [Child] private readonly Label lb_clip = null!;
    [Child] private readonly Label lb_figure = null!;
    [Child] private readonly Label lb_speed = null!;
    [Child] private readonly Button btn_figure = null!;
    [Child] private readonly Button btn_figure_back = null!;
    [Child] private readonly Button btn_turn = null!;
    [Child] private readonly Slider speed = null!;
    [Child] private readonly ScrollView clips = null!;

    /// <summary>
    /// Filtered once for each stage. Show relies on the filter: it uses the player and the body of
    /// a figure without checking for null.
    /// </summary>
    private readonly string[] figures = [.. Figures.Paths.Where(CanBeSeen)];
    private ClipRows rows = null!;
    private ClipPlayer player = null!;
    private ClipState? shown;
    private int chosen;

    protected override void OnCreated()
    {
        btn_figure.Clicked += () => Show(chosen + 1);
        btn_figure_back.Clicked += () => Show(chosen - 1);
        btn_turn.Clicked += () => stage.Transform.Rotate(180, Vector3.Up);
        // The slider holds a share of MostSpeed: 0.5 * 2 gives a pace of 1, so the stage starts at
        // 100%.
        speed.Value = 1 / MostSpeed;
        rows = SceneObject.Create("rows", clips.Content).Add(new ClipRows { ItemSize = 46, Play = Play });
        // The row buttons must exist before Show(0) below fills them. ShowItem expects a button
        // and a label in each.
        for (var i = 0; i < rows.NeededRows; i++) rows.Owner.With(Kit.Button($"clip_{i}", " ", Tone.Dark, 350, 40));
        rows.Owner.SetLayerOfAll(Owner.Layer);
        Show(0);
    }

    protected override void OnFrame()
    {
        var pace = speed.Value * MostSpeed;
        lb_speed.Text = $"{pace:0%}";
        if (shown == null) return;
        shown.Speed = pace;
        // A clip that is no longer playing shows its full length as its time, such as 1.20 / 1.20.
        lb_clip.Text = $"{shown.Name}   {(player.IsPlaying(shown.Name) ? shown.Time : shown.Length):0.00} / {shown.Length:0.00}";
    }

    /// <summary>Some files are only there for others to be like.</summary>
    private static bool CanBeSeen(string path) =>
        Templates.Find(path) is { } figure && figure.Get<ClipPlayer>() != null && figure.GetInChildren<Surface>() != null;

    private void Show(int index)
    {
        // One step past either end wraps around: with five figures, -1 becomes 4 and 5 becomes 0.
        chosen = (index + figures.Length) % figures.Length;
        // Loops over a copy, because destroying a child changes the collection.
        foreach (var old in stage.Children.ToArray()) old.DestroyNow();
        lb_figure.Text = figures[chosen][(Figures.Folder.Length + 1)..];

        var figure = TemplateUtils.InstantiateTemplate(stage, figures[chosen])!;
        var height = figure.GetInChildren<Figure>()!.Body.Y;
        // Fits the figure to 420 units of height, but scales it by 240 at most. A height of 2.1
        // gives 200; a height of 1.5 would give 280 and is held at 240. Heights under 1 count as
        // 1, which also avoids dividing by zero.
        figure.Transform.LocalScale = Vector3.One * MathF.Min(MostScale, MostHeight / MathF.Max(height, 1));
        // Wings have no feet to stand on.
        if (height == 0) figure.Transform.LocalPosition = new(0, MostHeight / 2);
        InPanel.Put(figure);
        player = figure.Get<ClipPlayer>()!;
        // Set before Fill, because ShowItem looks up its clip in this array by index.
        rows.Clips = player.Clips.Clips;
        rows.Fill(player.ClipCount);
        Play(player.First!);
    }

    private void Play(string clip)
    {
        player.Stop(clip);
        player.Play(clip);
        // From here on OnFrame sets the speed and the time label from this clip.
        shown = player.Find(clip);
    }
}

/// <summary>
/// Shows clip names on reused row buttons. Clips has to match the count given to Fill, since
/// ShowItem indexes it directly.
/// </summary>
internal sealed class ClipRows : RecycledList
{
    public Clip[] Clips { get; set; } = [];
    public required Action<string> Play { get; init; }

    protected override void ShowItem(SceneObject row, int index)
    {
        var clip = Clips[index].Name;
        row.GetInChildren<Label>()!.Text = clip;
        // A row is reused for other clips, so its handler is replaced, not added; otherwise one
        // press would also play the clips it showed before.
        row.Get<Button>()!.Clicked.Set(() => Play(clip));
    }
}
