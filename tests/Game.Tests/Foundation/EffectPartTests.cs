/*
 * Builds small scenes in code, advances them by fixed steps and checks where effects appear, how
 * they move or look, and when they vanish. Make creates the scene objects and Steps runs frames of
 * 1/60 second, so a step count divided by 60 is the simulated time in seconds. Tests that spawn
 * effects first Write a small JSON definition under the path that the component later names.
 * Several step counts stop just before or just after an expected moment, so changing a duration or
 * a speed means working out the counts again.
 */
namespace Vitrail.Game.Tests;

/// <summary>The behaviours that effects are put together from.</summary>
public sealed class EffectPartTests : ContentRun
{
    /// <summary>
    /// Run is read before the object is created, so a test that starts with Make has its run in
    /// place first.
    /// </summary>
    private SceneObject Make(string name = "Effect", SceneObject? parent = null)
    {
        Assert.NotNull(Run);
        return SceneObject.Create(name, parent);
    }

    private void Steps(int frames)
    {
        for (; frames > 0; frames--)
            Run.Step(1 / 60.0);
    }

    [Fact]
    public void A_child_is_found_before_what_lies_deeper()
    {
        // The order of creation matters: "ring" exists only below "first" at the first search, and
        // the direct child added later must then win over it.
        var root = Make();
        var first = Make("first", root);
        var deep = Make("ring", first);
        var second = Make("second", root);
        Assert.Same(deep, root.FindDeepChild("ring"));
        var near = Make("ring", root);
        Make("gem", Make("ring", second));
        Assert.Same(near, root.FindDeepChild("ring"));
        // The direct child "ring" has no "gem", so a path search must not stop at the first "ring"
        // but go on to the one below "second".
        Assert.Same(second, root.FindDeepChild("ring/gem")!.Parent!.Parent);
        Assert.Null(root.FindDeepChild("crown"));
    }

    [Theory]
    [InlineData(ParticleRotation.FLIP_MODE.FLIP)]
    [InlineData(ParticleRotation.FLIP_MODE.ROTATION_TRANSFORM)]
    [InlineData(ParticleRotation.FLIP_MODE.ROTATION_PARTICLE)]
    [InlineData(ParticleRotation.FLIP_MODE.ROTATION_WITH_STARTSPEED)]
    public void Effects_look_to_the_left_and_back(ParticleRotation.FLIP_MODE mode)
    {
        var effect = Make();
        effect.Transform.LocalEuler = new(0, 0, 30);
        var emitter = effect.Add(new ParticleEmitter(new() { Speed = new(2, 3), Rotation = 10 }));
        var rotation = effect.Add(new ParticleRotation { mode = mode });
        rotation.Flip();
        // The entries stand in the order of the FLIP_MODE values, so the index of the one true
        // entry must equal the mode. Adding or reordering a mode means changing this array too.
        // The start rotation is set to 180, not increased from 10 to 190.
        var changes = new[]
        {
            effect.Transform.LocalScale.X == -1,
            effect.Transform.LocalEuler.Y == 180,
            emitter.StartRotation == 180,
            emitter.StartSpeed == new FloatRange(-2, -3),
        };
        Assert.Equal((int)mode, Array.IndexOf(changes, true));
        Assert.Single(changes, true);
        // Resetting has to bring back the values from before the flip, such as the angle of 30 and
        // the speed range of 2 to 3, and not plain defaults.
        rotation.ResetFlip();
        Assert.Equal((Vector3.One, new Vector3(0, 0, 30)), (effect.Transform.LocalScale, effect.Transform.LocalEuler));
        Assert.Equal((10, new FloatRange(2, 3)), (emitter.StartRotation, emitter.StartSpeed));

        var child = Make("Child", effect);
        // The effect is moved to layer 5 and the child is left alone; a single step must bring
        // both to the layer of the rotation component.
        effect.Layer = 5;
        Steps(1);
        Assert.Equal((rotation.layerId, rotation.layerId), (effect.Layer, child.Layer));
    }

    [Fact]
    public void Layers_of_one_property_work_together()
    {
        // Two layers on one number add up, 0.25 + 0.5 = 0.75, while two on one colour are
        // averaged, so red and blue give (0.5, 0, 0.5). Material number 5 lies beyond the two
        // materials and ends up at the last one; layers without a number go to the first.
        var renderer = Make().Add(new MeshRenderer());
        renderer.SharedMaterials = [new("First"), new("Second")];
        renderer.Owner.Add(
            new MaterialMotion
            {
                mLayers =
                [
                    new()
                    {
                        mShaderProperty = "_Grey",
                        mMotionProperty = MotionPropertyType.Float,
                        mMaterialID = 5,
                        mAnimCurveX = Curve.Constant(0.25f),
                    },
                    new()
                    {
                        mShaderProperty = "_Grey",
                        mMotionProperty = MotionPropertyType.Float,
                        mMaterialID = 5,
                        mAnimCurveX = Curve.Constant(0.5f),
                    },
                    new() { mShaderProperty = "_MainColor", mGradient = new(new GradientKey(0, new(1, 0, 0))) },
                    new() { mShaderProperty = "_MainColor", mGradient = new(new GradientKey(0, new(0, 0, 1))) },
                    new()
                    {
                        mShaderProperty = "_MainTex",
                        mMotionProperty = MotionPropertyType.TexEnv,
                        mSpeed = 0.5f,
                    },
                ],
            }
        );
        // 90 steps are 1.5 seconds, so a texture speed of 0.5 gives an offset of 0.75. The
        // tolerance of 0.02 covers about two frames of 1/120 each.
        Steps(90);
        var (first, second) = (renderer.SharedMaterials[0], renderer.SharedMaterials[1]);
        Assert.Equal((0.75f, 0), (second.GetFloat("_Grey"), first.GetFloat("_Grey")));
        Assert.Equal(new Color(0.5f, 0, 0.5f), first.GetColor("_MainColor"));
        Assert.Equal(0.75f, first.GetTextureOffset().X, 0.02f);
        // The shared default material must stay untouched, or one effect would change the look of
        // others.
        Assert.Equal(0, Material.Default.GetFloat("_Grey"));

        // A second motion on the same object does not last: after one step a single one is left.
        renderer.Owner.Add(new MaterialMotion());
        Steps(1);
        Assert.Single(renderer.Owner.Components.OfType<MaterialMotion>());
    }

    [Fact]
    public void Effects_come_with_the_frames_of_clips()
    {
        // The definition has to be written before the frames refer to "Effect/Star". Its light
        // loops, so the effect does not end by itself and only the removal rules under test can
        // take it away.
        Write("Effect/Star.json", """{ "light": { "loop": true } }""");
        var chest = Make("Chest");
        var lid = Make("lid", chest);
        lid.Transform.LocalPosition = new(0, 3);
        var player = chest.Add(new ClipPlayer { Clips = new([new Clip("Open", 1, loops: false)]) });
        var effects = chest.Add(new PlayEffectByFrameLogic());
        var seen = new List<SceneObject>();
        effects.On_Spawn += seen.Add;
        // Frame 15 falls between step 28 and step 32, which fits 30 clip frames a second: 15 / 30
        // = 0.5 seconds, or step 30. The last entry names no effect and must spawn nothing
        // although it is due much earlier.
        FrameInfo[] frames =
        [
            new()
            {
                frame = 15,
                fxObj = "Effect/Star",
                parentName = "lid",
                removeOnFinishClip = true,
            },
            new() { frame = 15, fxObj = "Effect/Star" },
            new() { frame = 3 },
        ];
        effects.Init(new() { effects = [new() { clip = "Open", frames = frames }] });
        // Playing the effects alone is not enough: while no clip runs, 40 steps spawn nothing.
        effects.Play();
        Steps(40);
        Assert.Empty(seen);
        player.Play("Open");
        Steps(28);
        Assert.Empty(seen);
        Steps(4);
        // The first effect sits at the lid, at height 3, and the second, which names no parent, at
        // the chest, at height 0.
        Assert.Equal([3, 0], seen.Select(each => each.Transform.Position.Y));
        // 72 steps after the clip began, its one second is over. Only the effect marked
        // removeOnFinishClip goes with it; the other stays until the chest is switched off.
        Steps(40);
        Assert.Equal([false, true], seen.Select(each => each.IsAlive));
        chest.Active = false;
        Steps(1);
        Assert.False(seen[1].IsAlive);
    }

    [Fact]
    public void An_effect_on_another_layer_follows_its_anchor_on_the_screen()
    {
        Write("Effect/Star.json", """{ "light": { "loop": true } }""");
        var chest = Make("Chest");
        chest.Transform.LocalPosition = new(0, 3);
        // The two cameras differ in size by a factor of ten. Height 3 in a view of size 5 is the
        // same place on the screen as height 30 in a view of size 50.
        Make("World").Add(new Camera { LayerMask = 1 << chest.Layer, Size = 5 });
        Make("Overlay").Add(new Camera { LayerMask = Layers.Mask("UI_1"), Size = 50 });
        chest.Add(new ClipPlayer { Clips = new([new Clip("Open", 1, loops: false)]) }).Play("Open");
        var effects = chest.Add(new PlayEffectByFrameLogic());
        effects.Init(
            new()
            {
                effects =
                [
                    new()
                    {
                        clip = "Open",
                        frames =
                        [
                            new()
                            {
                                fxObj = "Effect/Star",
                                layer = "UI_1",
                                isChild = true,
                            },
                        ],
                    },
                ],
            }
        );

        effects.Play();
        Steps(2);

        Assert.Equal(30, Assert.Single(chest.Children).Transform.Position.Y, 0.01);
    }

    [Fact]
    public void An_effect_runs_round_its_points()
    {
        var path = Make("Path");
        var points = new[] { new Vector3(0, 0), new Vector3(1, 0), new Vector3(1, 2) }
            .Select(
                (place, i) =>
                {
                    var point = Make($"point{i}", path);
                    point.Transform.LocalPosition = place;
                    return point;
                }
            )
            .ToArray();
        var runner = Make("Runner", path);
        var move = runner.Add(
            new ParticleMoveEffect
            {
                duration = 0.5f,
                point = points,
                particle = Make("Spark", runner),
            }
        );
        move.Play();
        Steps(32);
        // The second leg is twice as long.
        Steps(30);
        // The duration of 0.5 seconds belongs to the first leg, of length 1. After 62 steps, or
        // 1.03 seconds, about 0.53 seconds of the second leg have passed at 2 units a second, so
        // the height is near 1.07.
        Assert.Equal(1, runner.Transform.LocalPosition.Y, 0.1f);
        Assert.True(move.particle!.Active);
        // When the run is over, the spark is switched off and the runner rests at the second
        // point, not at the first.
        Steps(140);
        Assert.False(move.particle.Active);
        Assert.Equal(new Vector3(1, 0), runner.Transform.LocalPosition);
    }

    [Fact]
    public void A_runner_leaves_craters_until_its_time_is_over()
    {
        Write("Effect/Crater.json", """{ "light": { "duration": 1, "loop": true } }""");
        Make()
            .Add(
                new WaySpawner
                {
                    speed = 10,
                    spawnRate = 2,
                    spawnDuration = 0.5f,
                    repeatingTime = 5,
                    craterTemplate = "Effect/Crater",
                }
            );
        // 28 steps stay just inside the spawn duration of 0.5 seconds. The craters are looked for
        // among the roots, as they do not hang below the runner.
        Steps(28);
        Assert.Equal(2, Scenes.Roots.Count(each => each.Name == "Crater"));
        // At 1.5 seconds, the 0.5 of spawning and the 1 of the light's duration have both passed,
        // so the last crater is gone even though its light loops. The repeating time of 5 is not
        // reached.
        Steps(62);
        Assert.DoesNotContain(Scenes.Roots, each => each.Name == "Crater");
    }

    [Fact]
    public void Meshes_are_grids_that_swell_in_the_same_way_each_time()
    {
        var grid = Make("Trail").Add(new CreateMesh { rows = 1, columns = 1 });
        Steps(1);
        // Vertices run along x first and then up y, and the two triangles share the diagonal from
        // 1 to 2.
        Assert.Equal([new(0, 0), new(1, 0), new(0, 1), new Vector3(1, 1)], grid.mr!.Mesh.Vertices);
        Assert.Equal([0, 2, 1, 1, 2, 3], grid.mr.Mesh.Triangles);

        // The first number after seeding is noted and the seed set again. If Waves drew from the
        // shared generator, the draw at the end would differ, and adding a visual effect would
        // shift the random numbers of other code.
        SharedRandom.Seed(1);
        var expected = SharedRandom.Range(0f, 1f);
        SharedRandom.Seed(1);
        grid.mr.Owner.Add(new Waves());
        Steps(3);
        Assert.NotEqual(0, grid.mr.Mesh.Vertices[0].Y);
        Assert.Equal(expected, SharedRandom.Range(0f, 1f));
    }
}
