/*
 * Holds the table of effects that the stage offers, each with the clip the hero plays and the
 * frame at which the effect's action fires. The stage makes a button from each entry, the view
 * remembers the entry whose button was pressed, and StageSkill turns it into a timeline. The
 * entries and their actions are created once and reused for every cast. Static initialisers run
 * from top to bottom, so the curves must stay above the table that uses them.
 */
namespace Vitrail.Showroom;

/// <param name="Clip">What the hero does meanwhile.</param>
/// <param name="Frame">When the action happens, at 30 a second.</param>
/// <param name="IsAnswer">The hero was struck down, and its skill is triggered by the blow.</param>
internal sealed record EffectSample(string Name, string Clip, float Frame, BaseAction Action, bool IsAnswer = false);

/// <summary>One effect of every kind, as skills would write it.</summary>
internal static class EffectSamples
{
    /// <summary>
    /// Joined directly with an effect's name, so the slash at the end is needed.
    /// </summary>
    private const string Effects_ = "Effect/Effect Common/";

    /// <summary>
    /// Falls evenly from 0.8 to 0, so the images left by a dash start slightly transparent and end
    /// invisible.
    /// </summary>
    private static readonly Curve Fading = Curve.Line(0, 0.8f, 1, 0);

    /// <summary>Lights up, and keeps its facets.</summary>
    private static readonly Curve Shimmer = new(new CurveKey(0, 0), new CurveKey(0.3f, 0.45f), new CurveKey(1, 0));

    /// <summary>There and back again.</summary>
    private static readonly Curve Pulse = new(new CurveKey(0, 0), new CurveKey(0.3f, 1), new CurveKey(1, 0));

    /// <summary>
    /// The first entry is the view's initial sample. Names must be unique, because buttons are
    /// found again as "btn_" plus the name. A new entry gets its button and its click handler
    /// without further changes. An effect should end within the skill's 1.6 seconds: Preset starts
    /// at frame 8, about 0.27 seconds, and lives for 1.2, so it is over at about 1.47. Its fixed
    /// place is 50, between the hero at 47 and the foe at 52. The clip name "Dash" also makes
    /// StageSkill move the hero.
    /// </summary>
    public static EffectSample[] All { get; } =
    [
        new(
            "Caster",
            "Attack1",
            5,
            Template("Slash", 0.4f, new VfxAction.RelativePositionAttachment { relativePosition = new(0.5f, 1), followCaster = true })
        ),
        new("Joint", "Attack2", 0, Template("WeaponTrail", 0.6f, new VfxAction.JointAttachment { jointName = "Weapon" })),
        new("Impact", "Stagger_Hard", 0, Template("HitCritical", 0.6f, new VfxAction.ImpactPositionAttachment()), IsAnswer: true),
        new(
            "Preset",
            "Attack3",
            8,
            Template("StandingPane", 1.2f, new VfxAction.PresetPositionAttachment { position = new(EffectStageView.Start + 3, 0) })
        ),
        new("Camera", "Idle", 0, Template("Lightning", 0.6f, new VfxAction.CameraAttachment { relativePosition = new(2, -2, 10) })),
        new("Ground", "Attack3", 9, Template("Explosion", 1, new VfxAction.RelativeXClampYAttachment { offset = new(2.5f, 0.3f) })),
        new("Start", "Dash", 0, Template("Shockwave", 0.8f, new VfxAction.RelativePositionAtSkillStartAttachment())),
        new(
            "Weapon",
            "Attack1",
            5,
            new VfxAction
            {
                timeToLiveInSeconds = 0.5f,
                baseVfx = new VfxAction.SpawnTemplateVfx
                {
                    proxyMode = true,
                    proxyName = "Slash",
                    attachment = new VfxAction.RelativePositionAttachment { relativePosition = new(0.5f, 1) },
                },
            }
        ),
        new(
            "Glow",
            "Idle",
            0,
            Of(
                new VfxAction.ChangeWeaponMaterialVfx
                {
                    name = "Glow",
                    valueModifiers =
                    [
                        new()
                        {
                            // The curve drives this material value. With a duration of 1, it peaks
                            // at 0.45 when 0.3 has passed and is back at 0 at the end.
                            name = Material.FlashValue,
                            duration = 1,
                            curve = Shimmer,
                        },
                    ],
                }
            )
        ),
        new("Frost", "Stun", 0, Of(new VfxAction.ChangeMaterialVfx { parent = "body", materialPath = "Material/Frost" })),
        new(
            "Colour",
            "Idle",
            0,
            Of(
                new VfxAction.ChangeMaterialColorVfx
                {
                    flashColor = Color.Parse("ffd45e"),
                    flashAlphaCurve = Pulse,
                    flashAlphaDuration = 1,
                    materialAlphaCurve = new(new CurveKey(0, 1), new CurveKey(0.5f, 0.35f), new CurveKey(1, 1)),
                    materialAlphaDuration = 1,
                }
            )
        ),
        new(
            "Images",
            "Dash",
            0,
            Of(
                new VfxAction.DashVantleVfx
                {
                    vantleTemplate = "Figures/Heroes/Davoziv",
                    material = "Material/Illusion",
                    vantleTtl = 10,
                    spawnRate = 20,
                    alphaOverLifetime = Fading,
                    bodyMat = true,
                    headMat = true,
                    weaponMat = true,
                    frameDatas =
                    [
                        new()
                        {
                            // Has to match the clip of this sample, since the images belong to
                            // frames of that animation. Frames 0 to 12 cover the whole move, which
                            // StageSkill ends at frame 10.
                            anim = "Dash",
                            start = 0,
                            end = 12,
                        },
                    ],
                }
            )
        ),
        new(
            "Blink",
            "Idle",
            4,
            new TeleportAction
            {
                mode = new TeleportAction.AroundTargetMode
                {
                    count = 2,
                    interval = 0.6f,
                    ground = true,
                    ignoreGate = true,
                    invisible = true,
                    size = new(8, 3),
                    column = 5,
                    targetRadius = 9,
                    cTemplate = Effects_ + "Chaining",
                    aTemplate = Effects_ + "Appear",
                    dTemplate = Effects_ + "Appear",
                },
            }
        ),
        new(
            "Landing",
            "JumpUpper",
            0,
            new JumpAction
            {
                height = 2,
                timeToPeak = 0.25f,
                timeToGround = 0.25f,
                events = [new JumpAction.VfxEvent { fx = new VfxAction.SpawnTemplateVfx { vfxPath = Effects_ + "Shockwave" } }],
            }
        ),
    ];

    /// <summary>
    /// For effects that are spawned from a template under the common folder; the attachment alone
    /// decides where they appear. The Weapon sample is written out instead, because it names its
    /// template by proxy and has no path.
    /// </summary>
    private static VfxAction Template(string effect, float seconds, VfxAction.Attachment attachment) =>
        new()
        {
            timeToLiveInSeconds = seconds,
            baseVfx = new VfxAction.SpawnTemplateVfx { vfxPath = Effects_ + effect, attachment = attachment },
        };

    /// <summary>
    /// For changes to the hero's own look, such as Glow and Frost. It sets no time to live, so that
    /// stays at the action's default; where a sample needs a duration, the effect itself carries
    /// it.
    /// </summary>
    private static VfxAction Of(VfxAction.BaseVfx vfx) => new() { baseVfx = vfx };
}
