using Vitrail.Foundation.Gizmos;

namespace Vitrail.Battle;

/// <summary>Shows what the hero does, and lets it be heard: clips, steps, dust and afterimages.</summary>
public sealed class PracticeHeroLooks : Component
{
    /// <summary>Units a second at which the feet of the running clip stand still on the ground.</summary>
    private const float SpeedOfRunClip = 6;

    private const int StepSounds = 4;
    private const float StepVolume = 0.3f,
        MoveVolume = 0.6f;

    private const string Running = "Move",
        Landing = "JumpFall2Idle",
        Somersault = "Jump2";

    /// <summary>The clip of each move, the seconds in which it takes over, what follows it, and what is to be seen and heard besides.</summary>
    private static readonly Dictionary<PracticeMove, (string Clip, float Fade, string? Then, string? Effect, string? Sound)> Looks = new()
    {
        [PracticeMove.Stand] = ("Idle", 0.12f, null, null, null),
        [PracticeMove.Run] = (Running, 0.08f, null, null, null),
        [PracticeMove.Jump] = ("JumpUpper", 0.04f, "JumpFallLoop", "DustRun", "Jump1"),
        [PracticeMove.SecondJump] = (Somersault, 0.04f, "JumpFallLoop", "DustLand", "Jump2"),
        [PracticeMove.Fall] = ("JumpUpper2Fall", 0.1f, "JumpFallLoop", null, null),
        [PracticeMove.Dash] = ("Dash", 0.04f, "Idle", "DustDash", "Dash1"),
        [PracticeMove.Blow] = ("Blast_Upper", 0.03f, "Blast_FallLoop", "Hit", "HitFlesh1"),
        [PracticeMove.Lie] = ("Blast_Fall2Lie", 0.06f, "Blast_LieLoop", "DustLand", "Knockdown1"),
        [PracticeMove.GetUp] = ("Blast_Lie2Idle", 0.1f, "Idle", null, null),
    };

    private readonly ClipPlayer player;
    private readonly PracticeFeet feet;
    private readonly Afterimages afterimages;
    private readonly PracticeHero hero;
    private int steps;
    private string shown = "";
    private string? next;

    public PracticeHeroLooks(PracticeHero hero, SceneObject body)
    {
        this.hero = hero;
        player = body.Get<ClipPlayer>()!;
        feet = new(body);
        afterimages = body.Add(new Afterimages { IsEmitting = false });
        var run = player.Find(Running)!;
        run.Speed = hero.Movement.ConfigData.MoveSpeed / SpeedOfRunClip;
        run.Events.Add(new(0, TakeStep));
        run.Events.Add(new(run.Length / 2, TakeStep));
        hero.Began += Show;
        hero.Landed += Land;
    }

    protected override void OnLateFrame()
    {
        if (next != null && !player.IsPlaying(shown))
            Play(next, 0.08f, null);
        if (hero.Movement.IsGrounded && hero.Move is PracticeMove.Stand or PracticeMove.Run or PracticeMove.Dash)
            feet.Stand();
        if (GizmosDrawer.IsShown)
            hero.Movement.GavethCharacterController.currentGround.DebugGround();
    }

    /// <summary>A foot comes down.</summary>
    private void TakeStep()
    {
        if (hero.Move != PracticeMove.Run)
            return;
        Puff("DustRun");
        Sound($"Step{1 + steps++ % StepSounds}", StepVolume);
    }

    private void Show(PracticeMove move)
    {
        afterimages.IsEmitting = move == PracticeMove.Dash;
        var (clip, fade, then, effect, sound) = Looks[move];
        // A landing and a somersault are played to their end when nothing else is to be seen.
        var goesOn = move == PracticeMove.Stand && shown == Landing || move == PracticeMove.Fall && shown == Somersault;
        if (goesOn)
            next = then ?? clip;
        else
            Play(clip, fade, then);
        if (effect != null)
            Puff(effect, move == PracticeMove.Blow ? 1 : 0);
        if (sound != null)
            Sound(sound);
    }

    private void Land()
    {
        // Who was struck down falls, with a sound of its own.
        if (hero.Move >= PracticeMove.Blow)
            return;
        Puff("DustLand");
        Sound("Land1");
        Play(Landing, 0.04f, "Idle");
    }

    private void Play(string clip, float fade, string? then)
    {
        (shown, next) = (clip, then);
        if (then != null)
            player.Stop(clip);
        player.CrossFade(clip, fade);
    }

    private static void Sound(string name, float volume = MoveVolume) => SoundManager.instance.PlaySfx($"Audio/Battle/{name}", volume);

    private void Puff(string effect, float height = 0)
    {
        var made = TemplateUtils.InstantiateTemplate(null, $"Effect/Effect Common/{effect}");
        if (made == null)
            return;
        made.Transform.Position = Transform.Position + Vector3.Up * height;
        made.Transform.LocalEuler = Transform.LocalEuler;
        made.Destroy(made.GetFxDuration());
    }
}
