using Vitrail.Foundation.Gizmos;

namespace Vitrail.Battle;

/// <summary>Shows what the hero does: clips, dust, afterimages and a shadow that stays on the ground.</summary>
public sealed class PracticeHeroLooks : Component
{
    /// <summary>Units a second at which the feet of the running clip stand still on the ground.</summary>
    private const float SpeedOfRunClip = 3.6f;

    private const float SecondsBetweenDust = 0.28f;

    private const string Landing = "JumpFall2Idle", Somersault = "Jump2";

    /// <summary>The clip of each move, the seconds in which it takes over, what follows it, and what is to be seen besides.</summary>
    private static readonly Dictionary<PracticeMove, (string Clip, float Fade, string? Then, string? Effect)> Looks = new()
    {
        [PracticeMove.Stand] = ("Idle", 0.12f, null, null),
        [PracticeMove.Run] = ("Move", 0.08f, null, null),
        [PracticeMove.Jump] = ("JumpUpper", 0.04f, "JumpFallLoop", "DustRun"),
        [PracticeMove.SecondJump] = (Somersault, 0.04f, "JumpFallLoop", "DustLand"),
        [PracticeMove.Fall] = ("JumpUpper2Fall", 0.1f, "JumpFallLoop", null),
        [PracticeMove.Dash] = ("Dash", 0.04f, "Idle", "DustDash"),
        [PracticeMove.Blow] = ("Blast_Upper", 0.03f, "Blast_FallLoop", "Hit"),
        [PracticeMove.Lie] = ("Blast_Fall2Lie", 0.06f, "Blast_LieLoop", "DustLand"),
        [PracticeMove.GetUp] = ("Blast_Lie2Idle", 0.1f, "Idle", null),
    };

    private readonly ClipPlayer player;
    private readonly Figure figure;
    private readonly Afterimages afterimages;
    private readonly PracticeHero hero;
    private float untilDust;
    private string shown = "";
    private string? next;

    public PracticeHeroLooks(PracticeHero hero, SceneObject body)
    {
        this.hero = hero;
        player = body.Get<ClipPlayer>()!;
        figure = body.GetInChildren<Figure>()!;
        afterimages = body.Add(new Afterimages { IsTaking = false });
        player.Find("Move")!.Speed = hero.Movement.ConfigData.MoveSpeed / SpeedOfRunClip;
        hero.Began += Show;
        hero.Landed += Land;
    }

    protected override void OnLateFrame()
    {
        if (next != null && !player.IsPlaying(shown)) Play(next, 0.08f, null);
        if (GizmosDrawer.IsShown) hero.Movement.GavethCharacterController.currentGround.DebugGround();
        var feet = Transform.Position;
        figure.HeightAboveGround = Place.GroundBelow(feet + Vector3.Up * 0.4f) is { } ground ? MathF.Max(0, feet.Y - ground) : 0;
        if (hero.Move != PracticeMove.Run) return;
        untilDust -= Clock.Delta;
        if (untilDust > 0) return;
        untilDust = SecondsBetweenDust;
        Puff("DustRun");
    }

    private void Show(PracticeMove move)
    {
        afterimages.IsTaking = move == PracticeMove.Dash;
        var (clip, fade, then, effect) = Looks[move];
        // A landing and a somersault are played to their end when nothing else is to be seen.
        var goesOn = move == PracticeMove.Stand && shown == Landing || move == PracticeMove.Fall && shown == Somersault;
        if (goesOn) next = then ?? clip;
        else Play(clip, fade, then);
        if (effect != null) Puff(effect, move == PracticeMove.Blow ? 1 : 0);
    }

    private void Land()
    {
        Puff("DustLand");
        if (hero.Move < PracticeMove.Blow) Play(Landing, 0.04f, "Idle");
    }

    private void Play(string clip, float fade, string? then)
    {
        (shown, next) = (clip, then);
        if (then != null) player.Stop(clip);
        player.CrossFade(clip, fade);
    }

    private void Puff(string effect, float height = 0)
    {
        var made = TemplateUtils.InstantiateTemplate(null, $"Effect/Effect Common/{effect}");
        if (made == null) return;
        made.Transform.Position = Transform.Position + Vector3.Up * height;
        made.Transform.LocalEuler = Transform.LocalEuler;
        made.Destroy(Effects.DurationOf(made));
    }
}
