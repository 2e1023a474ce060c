/*
 * Plays four subtitles in a row while a second track changes the colour grading of the page's
 * camera. GalleryCinematic gives the camera its grading on start, plays at once and again on each
 * press of the button, and takes the grading away when destroyed.
 */
using Vitrail.Foundation.Cinematics;

namespace Vitrail.Showroom;

/// <summary>A short cinematic: lines that come and go while the colours turn.</summary>
internal sealed class CinematicPage : IGalleryPage
{
    public string Name => "Cinematics";

    public SceneObject Build() =>
        Kit.Column(
                "cinematic",
                Kit.Backdrop(),
                Kit.Rose("rose", 420),
                Kit.Text("lb_subtitle", TextLook.Heading).Size(900, 60),
                Kit.Button("btn_play", "PLAY")
            )
            .With(new GalleryCinematic());
}

internal sealed class GalleryCinematic : Component
{
    private const int Lines = 4;
    private const float LineSeconds = 3,
        FadeSeconds = 0.5f;

    [Child]
    private readonly Label lb_subtitle;

    [Child]
    private readonly Button btn_play;

    /// <summary>
    /// Found in OnStarted, so it is still null if the page is destroyed before that.
    /// </summary>
    private Camera? camera;

    protected override void OnCreated() => btn_play.Clicked += Play;

    protected override void OnStarted()
    {
        camera = Drawing.CameraOf(Owner.Layer)!;
        camera.Grading = new();
        Play();
    }

    /// <summary>
    /// The grading is on the camera and not on this page, so it would stay behind if it were not
    /// removed here.
    /// </summary>
    protected override void OnDestroyed() => camera?.Grading = null;

    private void Play()
    {
        // Each line starts as the one before it ends: 0, 3, 6 and 9 seconds, 12 in all. The colour
        // clip starts with the second line, at 3, and lasts 6 seconds, until the third line ends
        // at 9.
        var lines = Enumerable
            .Range(0, Lines)
            .Select(i => new TimedClip<SubtitleClip>(new($"STORY_INTRO_{i + 1}"), i * LineSeconds, LineSeconds, FadeSeconds));
        // Reuses the Cinematic already on the owner, so pressing the button again does not add
        // another one.
        Owner
            .GetOrAdd<Cinematic>()
            .Play(
                new SubtitleTrack(lb_subtitle, [.. lines]),
                new PPTrack(camera!, new TimedClip<PPClip>(new(0.5f), LineSeconds, LineSeconds * 2, LineSeconds))
            );
    }
}
