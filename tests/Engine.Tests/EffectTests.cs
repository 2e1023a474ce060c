/*
 * Checks visual effects by their state after a set number of frames: particle emitters, effect
 * templates loaded from JSON, state animation, weapon trails, lightning bolts, ropes and
 * afterimages. The constructor sets up a camera and runs one frame, then each test adds an effect,
 * advances time and inspects its count, bounds or transforms. A frame lasts 1/60 second unless a
 * test gives another step, and the expected numbers rest on that. Template tests must write their
 * files first and reopen the content folder before looking anything up.
 */
namespace Vitrail.Engine.Tests;

public sealed class EffectTests : TestRun
{
    public EffectTests()
    {
        // The mask has only its lowest bit set.
        SceneObject.Create("Camera").Add(new Camera { LayerMask = 1, Size = 20 });
        Frames(1);
    }

    private static ParticleEmitter Emitter(ParticleSettings settings) => SceneObject.Create("Effect").Add(new ParticleEmitter(settings));

    [Fact]
    public void A_burst_starts_where_the_effect_was_put_and_ends()
    {
        var emitter = Emitter(
            new()
            {
                Burst = 5,
                Duration = 0.1f,
                Life = 0.5f,
                Speed = 0,
            }
        );
        // Moved after the emitter was added but before any frame, so the burst must wait for the
        // first update to start at x = 7.
        emitter.Transform.Position = new(7, 2);
        Frames(1);
        Assert.Equal(5, emitter.Count);
        Assert.Equal(7, emitter.Bounds.Center.X, 0.05f);
        // Thirteen frames are about 0.22 s: past the duration of 0.1 s but within the life of 0.5
        // s. The emitter has stopped playing and is still busy with live particles.
        Frames(12);
        Assert.False(emitter.IsPlaying);
        Assert.True(emitter.IsBusy);
        // Now 33 frames, or 0.55 s, have passed, so the last particle is dead.
        Frames(20);
        Assert.Equal((0, false), (emitter.Count, emitter.IsBusy));

        // A pool does no more than this.
        emitter.Owner.Active = false;
        emitter.Owner.Active = true;
        Frames(1);
        Assert.Equal(5, emitter.Count);
    }

    [Fact]
    public void A_stream_counts_game_time()
    {
        var emitter = Emitter(
            new()
            {
                Rate = 60,
                Loop = true,
                Life = 10,
            }
        );
        // 30 frames are half a second, and at a rate of 60 that makes 30 particles. The life of 10
        // s keeps any from dying during the test.
        Frames(30);
        Assert.Equal(30, emitter.Count);
        emitter.Pause();
        Frames(30);
        emitter.Play();
        // Neither a pause nor a stopped clock may add particles or save up time for later, so the
        // count is still 30 afterwards.
        Clock.Scale = 0;
        Frames(30);
        Clock.Scale = 1;
        Assert.Equal(30, emitter.Count);
        // Steps twice as long make 30 frames last a full second, which adds 60: 30 + 60 = 90.
        Frames(30, 1 / 30.0);
        Assert.Equal(90, emitter.Count);
        // Stopping ends emission but leaves live particles alone; clearing removes them at once.
        emitter.Stop();
        Frames(10);
        Assert.Equal(90, emitter.Count);
        emitter.Clear();
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void Particles_fly_the_way_that_the_effect_looks()
    {
        var settings = new ParticleSettings
        {
            Burst = 20,
            Duration = 0.1f,
            Life = 5,
            Speed = new(2, 4),
            Angle = 0,
            Spread = 20,
        };
        var emitter = Emitter(settings);
        // Angle 0 points right, so mirroring the x axis must send the spray left. After half a
        // second at a speed of 2 or more, nothing should remain to the right of the origin.
        emitter.Transform.LocalScale = new(-1, 1, 1);
        Frames(30);
        Assert.True(emitter.Bounds.Right < 0.1f);

        var turned = Emitter(settings);
        // Both emitters share one settings object. The reversed speed must therefore belong to the
        // emitter, and the last assertion checks that the settings still say 2 to 4.
        turned.StartSpeed = -turned.StartSpeed;
        Frames(30);
        Assert.True(turned.Bounds.Right < 0.1f);
        Assert.Equal(new(2, 4), turned.Settings.Speed);
    }

    [Fact]
    public void A_scaled_effect_keeps_its_proportions()
    {
        // The fixed seed gives both emitters the same random values, so their bounds can be
        // compared by a plain factor of 3. Gravity, radius and sway are set so that each has to
        // scale too.
        var settings = new ParticleSettings
        {
            Burst = 12,
            Duration = 0.1f,
            Life = 5,
            Speed = new(1, 3),
            Gravity = 1,
            Radius = 0.5f,
            Sway = 0.3f,
            Seed = 8,
        };
        var (small, large) = (Emitter(settings), Emitter(settings));
        large.Transform.LocalScale = new(3, 3, 3);
        Frames(30);
        Assert.Equal(small.Bounds.Bottom * 3, large.Bounds.Bottom, 0.01f);
        Assert.Equal(small.Bounds.Width * 3, large.Bounds.Width, 0.01f);
    }

    [Fact]
    public void A_seed_repeats_the_spray()
    {
        var first = Emitter(
            new()
            {
                Burst = 9,
                Life = 2,
                Seed = 4,
            }
        );
        var second = Emitter(
            new()
            {
                Burst = 9,
                Life = 2,
                Seed = 4,
            }
        );
        var other = Emitter(
            new()
            {
                Burst = 9,
                Life = 2,
                Seed = 5,
            }
        );
        Frames(20);
        // Equal bounds stand in for equal particles; another seed must give different ones.
        Assert.Equal(first.Bounds, second.Bounds);
        Assert.NotEqual(first.Bounds, other.Bounds);
    }

    [Fact]
    public void Files_become_trees()
    {
        // The name has to be registered before the template that mentions it is built.
        TypeNames.Register("Test.Tag", typeof(Tag));
        Write(
            "Effect/Base",
            """
            { "colors": { "main": "ff0000" }, "light": { "color": "$main", "duration": 0.4 },
              "children": [ { "name": "Sparks", "position": [1, 2], "particles": { "colors": ["$main-0.2"], "delay": 0.1, "duration": 0.5, "rate": 5, "life": [0.2, 0.9] } } ],
              "components": [ { "__type__": "Test.Tag", "__value__": { "Layer": 15 } } ] }
            """
        );
        // Inherits from the base file but replaces the children with an empty list, so only the
        // looping light decides its duration.
        Write("Effect/Loop", """{ "like": "Effect/Base", "colors": { "main": "00ff00" }, "children": [], "light": { "loop": true } }""");
        Write("Effect/Typo", """{ "particles": { "colour": "ff0000" } }""");
        Restart();

        // Looked up in lower case on purpose. The name of the result still keeps the spelling of
        // the file.
        var effect = Templates.Instantiate(Templates.Find("effect/base")!);
        Assert.Equal("Base", effect.Name);
        Assert.Equal(15, effect.Get<Tag>()!.Layer);
        Assert.Equal(new Vector3(1, 2), effect.FindChild("Sparks")!.Transform.Position);
        // The longest part decides: the sparks take 0.1 delay + 0.5 duration + 0.9 longest life =
        // 1.5, against 0.4 for the light.
        Assert.Equal(1.5f, effect.GetFxDuration(), 0.001f);
        // A looping effect has no end and reports 0.
        Assert.Equal(0, Templates.Find("Effect/Loop").GetFxDuration());
        Assert.Null(Templates.Find("Effect/Nothing"));
        // A misspelt member fails when the template is looked up, not when the folder is opened,
        // and the message names both the file and the member.
        var error = Assert.Throws<InvalidDataException>(() => Templates.Find("Effect/Typo"));
        Assert.Contains("Effect/Typo", error.Message);
        Assert.Contains("colour", error.Message);
    }

    [Fact]
    public void States_move_what_lies_below()
    {
        // The last of the four numbers drives the scale, going from 1 to 0 by the key at 3.
        Write(
            "Clips/Fx",
            """{ "clips": { "Fadeout": { "keys": [ { "at": 0, "Body": [0, 0, 0, 1] }, { "at": 3, "Body": [0, 0, 0, 0] } ] } } }"""
        );
        Write(
            "Effect/Wall",
            """{ "clips": ["Clips/Fx"], "children": [ { "name": "Body", "panes": [ { "points": [0, 0, 1, 0, 1, 1, 0, 1] } ] } ] }"""
        );
        Restart();
        var wall = Templates.Instantiate(Templates.Find("Effect/Wall")!);
        wall.Transform.Position = new(3, 0);
        var animator = wall.Get<StateAnimator>()!;
        Frames(1);
        Assert.Equal((true, false), (animator.Has("Fadeout"), animator.Has("Spawn")));
        animator.Play("Fadeout");
        Frames(10);
        Assert.True(animator.Current()!.NormalizedTime >= 1);
        // The clip moves only the child it names; the position set on the root must survive.
        Assert.Equal((0f, 3f), (wall.FindChild("Body")!.Transform.Scale.X, wall.Transform.Position.X));
    }

    [Fact]
    public void Shards_take_the_colours_of_their_target()
    {
        var target = SceneObject.Create("Target", null);
        target.Add(
            new PaneRenderer(
                new(
                    [
                        new()
                        {
                            // Pairs of x and y, describing a unit square.
                            Points = [0, 0, 1, 0, 1, 1, 0, 1],
                            Color = "20c040",
                            IsFlat = true,
                        },
                    ],
                    Palette.Empty
                )
            )
        );
        var emitter = Emitter(
            new()
            {
                Burst = 3,
                Life = 2,
                TargetColors = true,
                Colors = ["ff0000"],
            }
        );
        // Called before the first frame, because the burst is emitted there and must already use
        // the target's colours in place of the configured red.
        Effects.TakeColors(emitter.Owner, target);
        Frames(1);
        // Compares the second byte of the packed colour, green, with the lowest one. The
        // configured red has no green at all, so a corner that kept it cannot pass.
        var greens = Drawing.CornersOf(emitter).ToArray().Count(corner => (corner.Color >> 8 & 255) > (corner.Color & 255) * 1.5f);
        Assert.True(greens > 0);
    }

    [Fact]
    public void A_trail_follows_its_edge_and_fades()
    {
        var hand = SceneObject.Create("Hand");
        var trail = hand.Add(
            new WeaponTrail(
                new()
                {
                    From = new(0, 0.5f),
                    To = new(0, 2),
                    Life = 0.2f,
                    FadeOut = 0.1f,
                }
            )
        );
        Frames(2);
        for (var i = 0; i < 4; i++)
        {
            // Turns the hand 40 degrees clockwise each frame, so the tip, 2 units out, stands at
            // 40, 80, 120 and 160 degrees from upright. Its farthest sampled x is 2 × sin 80° =
            // 1.97, so the lower limit of 1.98 is reached only if the trail curves between
            // samples.
            hand.Transform.LocalEuler -= new Vector3(0, 0, 40);
            Frames(1);
        }
        // The swing bulges beyond the straight line between two frames.
        Assert.InRange(trail.Bounds.Right, 1.98f, 2.2f);
        // Half a second passes, more than the trail's life of 0.2 s, yet nothing may fade while
        // its own time stands still.
        trail.TimeScale = 0;
        Frames(30);
        Assert.False(trail.Bounds.IsEmpty);
        trail.TimeScale = 1;
        trail.StopSmoothly();
        // A third of a second is well beyond the fade of 0.1 s, so the trail must have shut down.
        Frames(20);
        Assert.Equal((false, false), (trail.IsInitialized, trail.IsBusy));
    }

    [Fact]
    public void A_bolt_joins_two_things_that_move()
    {
        // Without arms and with little stray, the bounds stay close to the two ends, which are
        // placed only after the bolt exists.
        var bolt = SceneObject.Create("Bolt").Add(new LightningBolt(new() { Arms = 0, Stray = 0.05f }));
        bolt.Source.Transform.Position = new(-4, 1);
        bolt.Destination.Transform.Position = new(6, 1);
        Frames(3);
        Assert.Equal(-4, bolt.Bounds.Left, 0.5f);
        Assert.Equal(6, bolt.Bounds.Right, 0.5f);
    }

    [Fact]
    public void A_rope_carries_its_end()
    {
        var weapon = SceneObject.Create("Weapon");
        // The rope finds its ends by name, so these objects are in place before it is added.
        var (handle, ball, chain) = (
            SceneObject.Create("Handle", weapon),
            SceneObject.Create("Spike", weapon),
            SceneObject.Create("Chain", weapon)
        );
        handle.Transform.Position = new(0, 5);
        var rope = chain.Add(
            new Rope(
                new()
                {
                    Start = "Handle",
                    End = "Spike",
                    Length = 2,
                    Links = 8,
                }
            )
        );
        chain.Add(new ChainRenderer(new()));
        Frames(1);
        // The rope starts out hanging straight: handle height 5 minus length 2 gives 3.
        Assert.Equal(3, ball.Transform.Position.Y, 0.1f);

        handle.Transform.Position = new(3, 5);
        Frames(2);
        // The handle has jumped 3 units sideways. Two frames later the ball must still lag behind
        // and not be carried along rigidly.
        Assert.InRange(ball.Transform.Position.X, -0.1f, 2.5f);
        // Fifteen seconds let the swing die down until the ball hangs below the handle again.
        Frames(900);
        Assert.Equal(3, ball.Transform.Position.X, 0.1f);
        Assert.InRange(Vector3.Distance(handle.Transform.Position, ball.Transform.Position), 1.9f, 2.2f);
        // The ground is raised above the resting height of 3, so the ball must be pushed up, with
        // 0.01 of tolerance.
        rope.Ground = 4;
        Frames(60);
        Assert.True(ball.Transform.Position.Y >= 3.99f);
    }

    [Fact]
    public void Afterimages_keep_a_pose_and_vanish()
    {
        var figure = SceneObject.Create("Figure");
        figure.Add(new PaneRenderer(new([new() { Points = [0, 0, 1, 0, 1, 1, 0, 1] }], Palette.Empty)));
        var images = figure.Add(new Afterimages(new() { Rate = 60, Life = 0.1f }));
        for (var i = 0; i < 5; i++)
        {
            // One image is left per frame at a rate of 60, the first at x = 1. It is four frames
            // old, about 0.07 s, when the bounds are read and so still within its life of 0.1 s.
            figure.Transform.Position += new Vector3(1, 0);
            Frames(1);
        }
        Assert.True(images.Bounds.Left < 1.2f);
        images.IsEmitting = false;
        // Ten frames, about 0.17 s, outlast every image once emission is off.
        Frames(10);
        Assert.Equal(0, images.Count);
    }

    private sealed class Tag : Component
    {
        public int Layer { get; set; }
    }

    /// <summary>
    /// Takes a path without extension, relative to the content folder, and creates the folders in
    /// between, since writing a file does not.
    /// </summary>
    private void Write(string path, string text)
    {
        var file = Path.Combine(ContentFolder, path + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    /// <summary>The content folder is read when a run starts.</summary>
    private void Restart() => Resources.Open(ContentFolder);
}
