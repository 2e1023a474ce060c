/*
 * Plays shots by deriving everything from one clock. Play hands the subtitles to a Cinematic and
 * shows the first picture; after that OnFrame advances Time, and ShowPresent works out the current
 * shot, rebuilds the stage when it changes and moves the camera. Darkness follows from the same
 * Time and the index in shown. There must be at least one shot.
 */
using Vitrail.Foundation.Cinematics;

namespace Vitrail.Lobby;

/// <summary>The timeline of a story: its shots one after another, each faded in and out.</summary>
public sealed class StoryboardScene(StoryShot[] shots) : View
{
    private const float ShotSeconds = 4.5f;
    private const float FadeSeconds = 0.5f;

    [Child]
    private readonly Camera eye;

    private SceneObject? stage;
    /// <summary>
    /// No index is -1, so the first ShowPresent always builds a stage.
    /// </summary>
    private int shown = -1;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public IReadOnlyList<StoryShot> Shots => shots;

    /// <summary>Game seconds, so that a story waits while the loading screen holds the clock.</summary>
    public float Time { get; private set; }
    public float Duration => shots.Length * ShotSeconds;

    /// <summary>1 between two shots, 0 during one.</summary>
    public float Darkness => 1 - new TimedClip<int>(shown, shown * ShotSeconds, ShotSeconds, FadeSeconds).WeightAt(Time);

    public void Play(Label subtitles)
    {
        // Lines use the same start and length as the pictures, so the two change together.
        var lines = shots.Select((shot, i) => new TimedClip<SubtitleClip>(new(shot.Text), i * ShotSeconds, ShotSeconds, FadeSeconds));
        Owner.GetOrAdd<Cinematic>().Play(new SubtitleTrack(subtitles, [.. lines]));
        ShowPresent();
    }

    protected override void OnFrame()
    {
        Time += Clock.Delta;
        ShowPresent();
    }

    private void ShowPresent()
    {
        // At 10 seconds, 10 / 4.5 = 2.22 gives index 2 and a share of 0.22. The minimum keeps the
        // last shot on once Time reaches Duration.
        var index = Math.Min(shots.Length - 1, (int)(Time / ShotSeconds));
        var shot = shots[index];
        if (index != shown)
            Build(shot);
        shown = index;
        var share = Time / ShotSeconds - index;
        eye.Transform.LocalPosition = new(float.Lerp(shot.From.X, shot.To.X, share), float.Lerp(shot.From.Y, shot.To.Y, share));
        // On an interface 1.25 times the minimum height, a size of 2.4 becomes 3.
        eye.Size = float.Lerp(shot.From.Size, shot.To.Size, share) * Interface.Height / Interface.MinHeight;
    }

    private void Build(StoryShot shot)
    {
        // The old stage goes first, with its terrain, figures and effect; only then does the new
        // one take its place.
        stage?.DestroyNow();
        stage = SceneObject.Create("stage", Owner);
        Add(shot.Place);
        foreach (var (order, figure) in shot.Figures.Index())
            AddFigure(figure, order);
        if (shot.Effect != null)
            Add(shot.Effect)?.Transform.LocalPosition = new(shot.From.X, shot.From.Y);
        if (shot.Sound != null)
            SoundManager.instance.PlaySfx(shot.Sound, volume: 1);
        // Comes last because Add leaves the layer unset, and the story's camera draws only its own
        // layer.
        stage.SetLayerOfAll(Owner.Layer);
    }

    private void AddFigure(StoryFigure figure, int order)
    {
        // A figure without a path or a model is left out, and the shot plays on without it.
        if ((figure.Path ?? Figures.PathOf(Hero.CharacterId().StringValue)) is not { } path || Add(path) is not { } model)
            return;
        if (figure.Path == null)
            Utils.ReplaceAllVisual(model, Hero, ConfigManager, isShowOff: false, isShowVfx: false);
        model.Add(new StoryActor(figure));
        model.Transform.LocalEuler = new(0, figure.LooksLeft ? 180 : 0, 0);
        // Shifts all parts of a figure alike, so their order within it stays and figures are
        // separated by index.
        foreach (var part in model.GetAllInChildren<Renderer>())
            part.SortOrder += order;
    }

    private SceneObject? Add(string path) => TemplateUtils.InstantiateTemplateNotSetLayer(stage, path);
}
