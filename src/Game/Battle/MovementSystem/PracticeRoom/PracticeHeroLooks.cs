namespace Vitrail.Battle;

/// <summary>Shows what the hero does: clips, dust, afterimages and a shadow that stays on the ground.</summary>
public sealed class PracticeHeroLooks : Component
{
    private const string Effects_ = "Effect/Effect Common/";

    /// <summary>Units a second at which the feet of the running clip stand still on the ground.</summary>
    private const float SpeedOfRunClip = 3.6f;

    private const float StepsBetweenDust = 0.28f;

    private readonly ClipPlayer player;
    private readonly Figure figure;
    private readonly Afterimages afterimages;
    private readonly PracticeHero hero;
    private float untilDust;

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
        var feet = Transform.Position;
        figure.HeightAboveGround = Place.GroundBelow(feet + Vector3.Up * 0.4f) is { } ground ? MathF.Max(0, feet.Y - ground) : 0;
        if (hero.Move != PracticeMove.Run) return;
        untilDust -= Clock.Delta;
        if (untilDust > 0) return;
        untilDust = StepsBetweenDust;
        Puff("DustRun");
    }

    private void Show(PracticeMove move)
    {
        afterimages.IsTaking = move == PracticeMove.Dash;
        switch (move)
        {
            case PracticeMove.Stand when player.IsPlaying("JumpFall2Idle") || player.IsPlaying("Blast_Lie2Idle"):
                player.Queue("Idle");
                break;
            case PracticeMove.Stand:
                player.CrossFade("Idle", 0.12f);
                break;
            case PracticeMove.Run:
                player.CrossFade("Move", 0.08f);
                break;
            case PracticeMove.Jump:
                Restart("JumpUpper");
                Puff("DustRun");
                break;
            case PracticeMove.SecondJump:
                Restart("Jump2");
                Puff("DustLand");
                break;
            case PracticeMove.Fall:
                // A somersault is turned to its end.
                if (!player.IsPlaying("Jump2")) player.CrossFade("JumpUpper2Fall", 0.1f);
                player.Queue("JumpFallLoop");
                break;
            case PracticeMove.Dash:
                Restart("Dash");
                Puff("DustDash");
                break;
            case PracticeMove.Blow:
                Restart("Blast_Upper");
                player.Queue("Blast_FallLoop");
                Puff("Hit", 1);
                break;
            case PracticeMove.Lie:
                player.CrossFade("Blast_Fall2Lie", 0.08f);
                player.Queue("Blast_LieLoop");
                break;
            case PracticeMove.GetUp:
                player.CrossFade("Blast_Lie2Idle", 0.1f);
                break;
        }
    }

    private void Land()
    {
        Puff("DustLand");
        if (hero.Move < PracticeMove.Blow) player.Play("JumpFall2Idle");
    }

    private void Restart(string clip)
    {
        player.Stop(clip);
        player.CrossFade(clip, 0.05f);
    }

    private void Puff(string effect, float height = 0)
    {
        var made = TemplateUtils.InstantiateTemplate(null, Effects_ + effect);
        if (made == null) return;
        made.Transform.Position = Transform.Position + Vector3.Up * height;
        made.Transform.LocalEuler = Transform.LocalEuler;
        made.Destroy(Effects.DurationOf(made));
    }
}
