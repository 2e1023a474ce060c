/*
 * Checks playback, fading, queueing, events and stances of ClipPlayer, and layer blending of
 * StateAnimator. The constructor instantiates a model with an arm and a leg whose clips come from
 * Move, and the tests start clips, run frames and read the joint angles. A default frame lasts a
 * sixtieth of a second, so the half-second clips take 30 frames. ArmAngle and LegAngle measure
 * from the rest pose, which is also what the clip keys are relative to.
 */
namespace Vitrail.Engine.Tests;

public sealed class ClipTests : TestRun
{
    private readonly SceneObject arm;
    private readonly SceneObject leg;
    private readonly ClipPlayer player;

    public ClipTests()
    {
        var model = new SceneObject("model");
        new SceneObject("arm") { Parent = model }
            .Transform
            .LocalEuler = new(0, 0, 5);
        new SceneObject("leg") { Parent = model }
            .Transform
            .LocalPosition = new(1, 2);
        model.Add(
            new ClipPlayer
            {
                Clips = new([
                    Move("Idle", 1, loops: true, "arm", 0, 0),
                    Move("Wave", 0.5f, loops: false, "arm", 0, 90),
                    Move("Kick", 0.5f, loops: false, "leg", 0, 60),
                    Move("Wave@great", 1, loops: false, "arm", 0, -90),
                ]),
            }
        );
        player = Templates.Instantiate(model).Get<ClipPlayer>()!;
        (arm, leg) = (player.Owner.FindChild("arm")!, player.Owner.FindChild("leg")!);
    }

    /// <summary>
    /// The arm rests at 5 degrees, so an angle of 50 in the scene counts as 45 here.
    /// </summary>
    private float ArmAngle => Angles.Difference(5, arm.Transform.LocalEuler.Z);
    private float LegAngle => Angles.Difference(0, leg.Transform.LocalEuler.Z);

    [Fact]
    public void A_clip_runs_once_and_its_pose_stays()
    {
        // Four clips were given but three states appear: "Wave@great" is a variant of Wave for a
        // stance and has no state of its own.
        Assert.Equal(["Idle", "Wave", "Kick"], player.States.Select(state => state.Name));
        Assert.True(player.Play("Wave"));
        Frames(15);
        Assert.Equal(45, ArmAngle, 0.5f);
        // Playing a clip that already runs does not restart it: after 15 + 5 frames it stands at
        // 20/30 of 90 degrees, which is 60.
        player.Play("Wave");
        Frames(5);
        Assert.Equal(60, ArmAngle, 0.5f);
        Frames(20);
        Assert.False(player.IsPlayingAny);
        Assert.Equal(90, ArmAngle, 0.01f);
        // The finished state is rewound to 0 while the joint keeps the last pose.
        Assert.Equal(0, player.Find("Wave")!.Time);

        player.Play("Kick");
        Frames(15);
        // Kick has no track for the arm, yet starting it with Play takes the arm back to rest.
        Assert.Equal((0f, 30f), (MathF.Round(ArmAngle), MathF.Round(LegAngle)));
        Assert.Equal(new Vector3(1, 2), leg.Transform.LocalPosition);
        // Unknown names are reported by false or null, and the clip that is running goes on.
        Assert.False(player.Play("Nothing") || player.CrossFade("Nothing") || player.Queue("Nothing") != null);
        Assert.True(player.IsPlaying("Kick"));
    }

    [Fact]
    public void Callers_control_clip_speeds_and_times()
    {
        var wave = player.Find("Wave")!;
        // Played backwards, the clip has to begin at its end. Ten of 30 frames then bring the arm
        // from 90 down to 60.
        wave.NormalizedTime = 1;
        wave.Speed = -1;
        player.Play("Wave");
        Frames(10);
        Assert.Equal(60, ArmAngle, 0.5f);
        // A speed of 0 holds the pose, and the clip still counts as playing.
        wave.Speed = 0;
        Frames(60);
        Assert.Equal(60, ArmAngle, 0.5f);
        Assert.True(player.IsPlaying("Wave"));
        wave.Speed = -2;
        // A third of a second is left, and speed -2 uses it up in 10 frames; the eleventh passes
        // the start and ends the clip.
        Frames(11);
        Assert.False(player.IsPlaying("Wave"));
        Assert.Equal(0, ArmAngle, 0.5f);

        var idle = player.Find("Idle")!;
        player.Play("Idle");
        Frames(90);
        // After 1.5 seconds the one-second loop is halfway through its second pass.
        Assert.Equal(0.5f, idle.Time, 0.01f);
        Clock.Scale = 0;
        Frames(10);
        Assert.Equal(0.5f, idle.Time, 0.01f);
    }

    [Fact]
    public void A_clip_that_fades_out_still_plays()
    {
        player.Play("Wave");
        Frames(30);
        player.Play("Idle");
        Frames(1);
        player.CrossFade("Kick", 0.2f);
        Assert.Equal(["Idle", "Kick"], player.PlayingNames);
        Frames(11);
        // The fade of 0.2 seconds takes 12 frames, so the old clip still plays after 11 and is
        // gone after 13.
        Assert.True(player.IsPlaying("Idle"));
        Frames(2);
        Assert.Equal(["Kick"], player.PlayingNames);
        Frames(20);

        // Between the pose that stayed and the new clip there is no jump.
        player.CrossFade("Wave", 0.2f);
        Frames(6);
        // Halfway through the fade the leg has lost half of its 60 degrees. Wave alone would have
        // the arm at 18 by now, and half weight makes that 9.
        Assert.InRange(LegAngle, 25, 35);
        Assert.InRange(ArmAngle, 5, 15);
    }

    [Fact]
    public void A_queued_copy_waits_until_nothing_else_plays()
    {
        player.Play("Wave");
        var copy = player.Queue("Idle")!;
        Assert.True(copy.Name.Contains("- Queued") && copy.Clip.Name == "Idle" && !copy.Enabled && player.States.Contains(copy));
        Frames(25);
        // Kick cuts Wave off after 25 frames, but the queued copy goes on waiting, now for Kick to
        // end.
        player.Play("Kick");
        Frames(25);
        Assert.False(player.IsPlaying("Idle"));
        Frames(6);
        Assert.True(player.IsPlaying("Idle") && copy.Enabled);

        player.Queue("Wave");
        // Idle loops and does not end by itself, so the queued clip has to wait until Idle is
        // stopped.
        Frames(120);
        Assert.False(player.IsPlaying("Wave"));
        player.Stop("Idle");
        Frames(1);
        Assert.True(player.IsPlaying("Wave"));
        Assert.False(copy.IsAlive);
        Frames(31);
        // Copies made for the queue disappear after use, leaving one state for each clip that can
        // be named.
        Assert.Equal(player.ClipCount, player.States.Count);

        var now = player.QueueCrossFade("Kick", 0.1f, startNow: true)!;
        (now.Time, now.Speed) = (0.2f, 1.5f);
        Frames(6);
        // Six frames at speed 1.5 add 0.15 to the 0.2 set above. The copy has its own time, so the
        // state named Kick stays at 0.
        Assert.Equal(0.35f, now.Time, 0.01f);
        Assert.Equal(0, player.Find("Kick")!.Time);
        player.Queue("Idle");
        // Stopping everything also has to empty the queue, or Idle would start in the next frames.
        player.StopAll();
        Frames(2);
        Assert.False(player.IsPlayingAny);
    }

    [Fact]
    public void Clip_events_belong_to_one_player_and_fire_once_per_pass()
    {
        var seen = new List<string>();
        var other = Templates.Instantiate(player.Owner).Get<ClipPlayer>()!;
        player.Find("Idle")!.Events.Add(new(0, () => seen.Add("start")));
        player.Find("Idle")!.Events.Add(new(0.7f, () => seen.Add($"{arm.Transform.LocalEuler.Z:0}")));
        player.Play("Idle");
        other.Play("Idle");
        // 110 frames are about 1.83 seconds, so the loop passes both 0 and 0.7 twice. The other
        // player runs the same clip and must add no entries.
        Frames(110);
        Assert.Equal(["start", "5", "start", "5"], seen);
    }

    [Fact]
    public void A_stance_changes_how_a_clip_looks_and_not_how_long_it_takes()
    {
        player.Stance = "great";
        player.Play("Wave");
        Frames(15);
        // The variant lasts one second but is fitted into Wave's half second: after 15 frames it
        // is at half of -90.
        Assert.Equal(-45, ArmAngle, 0.5f);
        Frames(16);
        Assert.False(player.IsPlaying("Wave"));
    }

    [Fact]
    public void Animator_layers_blend_in_order()
    {
        var effect = SceneObject.Create("effect");
        SceneObject.Create("arm", effect);
        var animator = effect.Add(
            new StateAnimator { Clips = new([Move("Show", 1, false, "arm", 0, 60), Move("Shake", 1, true, "arm", 20, 20)]), First = "Show" }
        );
        Frames(30);
        Assert.Equal(30, effect.Children[0].Transform.LocalEuler.Z, 1f);
        Assert.True(animator.Play("Shake", layer: 1));
        animator.SetLayerWeight(1, 0.5f);
        animator.Play("Show", 0, 0.5f);
        animator.Speed = 0;
        Frames(5);
        // Layer 0 stands at half of 60, which is 30, and layer 1 holds 20; at weight 0.5 they meet
        // at 25. Speed 0 keeps both from moving on.
        Assert.Equal(25, effect.Children[0].Transform.LocalEuler.Z, 0.5f);
        Assert.Equal(0.5f, animator.Current()!.NormalizedTime);
        animator.SetLayerWeight(1, 0);
        animator.Speed = 1;
        animator.SetTrigger("Show");
        Frames(120);
        Assert.Equal(60, effect.Children[0].Transform.LocalEuler.Z, 0.5f);
        Assert.False(animator.Play("Hide"));
    }

    /// <summary>
    /// Builds a clip that turns one joint about Z. The last key lies just before the end, at 0.4995
    /// of 0.5 seconds, so the final angle is reached while the clip still runs.
    /// </summary>
    private static Clip Move(string name, float length, bool loops, string joint, float from, float to) =>
        new(
            name,
            length,
            loops,
            new JointTrack(joint, loops ? length : 0, new JointKey(0, new(from)), new JointKey(length * 0.999f, new(to), Easing.Linear))
        );
}
