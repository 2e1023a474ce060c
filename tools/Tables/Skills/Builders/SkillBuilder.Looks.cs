namespace Vitrail.Tables;

public sealed partial class SkillBuilder
{
    /// <summary>Seconds; enough for any effect that does not loop.</summary>
    private const float OneShotLife = 1.5f;
    private const float ZoomSeconds = 0.35f;

    /// <summary>An effect that plays to its end, even if the skill is cut short.</summary>
    /// <param name="follows">Moves with the caster.</param>
    public SkillBuilder Effect(When when, string name, double x = 0, double y = 0, bool follows = false) =>
        Show(when, name, new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(x, y), followCaster = follows }, frames: null);

    /// <summary>An effect on the ground below a point, also when the caster is in the air.</summary>
    public SkillBuilder GroundEffect(When when, string name, double x = 0) =>
        Show(when, name, new VfxAction.RelativeXClampYAttachment { offset = Units.Point(x, 0) }, frames: null);

    /// <summary>An effect that follows a joint for some frames and ends with the skill.</summary>
    public SkillBuilder EffectOn(When when, string name, string joint, int frames, bool turns = false) =>
        Show(when, name, new VfxAction.JointAttachment { jointName = joint, rotation = turns, updateType = nameof(VfxAction.UpdateType.LateUpdate) }, frames);

    /// <summary>An effect that stays where it is put for some frames and ends with the skill.</summary>
    public SkillBuilder Stand(When when, string name, double x, double y, int frames) =>
        Show(when, name, new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(x, y) }, frames);

    /// <summary>An effect that moves with the caster until the skill is interrupted.</summary>
    public SkillBuilder Aura(When when, string name, double x = 0, double y = 0) =>
        Show(when, name, new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(x, y), followCaster = true, followCasterFacing = x != 0 }, Units.WholeBattle);

    /// <summary>Light gathers in the weapon from the cast on.</summary>
    public SkillBuilder Gather(int frames) => EffectOn(0, "Charge", "Weapon", frames).Sound(0, "Charge", volume: 0.5);

    /// <summary>
    /// Caster and weapon light up until the blow, and the weapon adds a slash of its own. Its light and its slash are those
    /// of <see cref="WeaponLights"/>.
    /// </summary>
    public SkillBuilder Unleash(double blow, double x = 0.6, double y = 1)
    {
        const int Fading = 10;
        var (frames, seconds) = (blow + Fading, Units.Seconds(blow + Fading));
        Curve Rising(float top) => new(new CurveKey(0, 0), new CurveKey((float)(blow / frames), top), new CurveKey(1, 0));
        VfxAction During(VfxAction.BaseVfx light) => new() { baseVfx = light, timeToLiveInSeconds = seconds, lifecycleDependOnParentSkill = true };
        return Do(0, During(new VfxAction.ChangeMaterialColorVfx { flashColor = Color.Parse(owner.Color), flashAlphaCurve = Rising(0.4f), flashAlphaDuration = seconds }))
            .Do(0, During(new VfxAction.ChangeWeaponMaterialVfx { name = WeaponLights.Glow, valueModifiers = [new() { name = Material.FlashValue, curve = Rising(0.7f), duration = seconds }] }))
            .Do(blow, new VfxAction
            {
                baseVfx = new VfxAction.SpawnTemplateVfx { proxyMode = true, proxyName = WeaponLights.Slash, attachment = new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(x, y), followCaster = true } },
                timeToLiveInSeconds = OneShotLife,
            });
    }

    /// <summary>The glint and the sound by which a foe announces an attack.</summary>
    public SkillBuilder Warn(When when, string joint = "Head_M") => EffectOn(when, "Warning", joint, frames: 15).Sound(when, "Warning", volume: 0.7);

    /// <summary>Marks the ground that an area attack will hit, from one distance ahead to another.</summary>
    public SkillBuilder MarkGround(When when, double from, double to, int frames)
    {
        var marks = Math.Max(1, (int)Math.Round(to - from));
        for (var i = 0; i < marks; i++)
            Show(when, "WarningMark", new VfxAction.RelativeXClampYAttachment { offset = Units.Point(from + (to - from) * (i + 0.5) / marks, 0) }, frames);
        return this;
    }

    /// <summary>From now on the clip leaves images of the caster behind.</summary>
    public SkillBuilder Afterimages(string figure, string clip, int frames) => Do(0, new VfxAction
    {
        baseVfx = new VfxAction.DashVantleVfx
        {
            vantleTemplate = figure, material = "Material/Illusion", vantleTtl = 6, spawnRate = 20, alphaOverLifetime = Curve.Line(0, 0.6f, 1, 0),
            bodyMat = true, headMat = true, weaponMat = true, frameDatas = [new() { anim = clip, end = frames }],
        },
    });

    /// <param name="loops">It can be stopped; any other sound rings out.</param>
    public SkillBuilder Sound(When when, string name, double volume = 1, float pitch = 1, bool loops = false) =>
        Do(when, new SoundAction { audioPath = AssetPaths.Sound(name), volume = (float)volume, pitch = pitch, loop = loops });

    /// <summary>For the ground giving under a blow. Hits shake the camera through their <see cref="Impact"/>.</summary>
    public SkillBuilder Shake(When when, double strength = 0.15) =>
        Do(when, new CameraAction { fx = new CameraAction.ShakeFx { strength = Units.Point(strength / 2, strength), duration = 0.22f, vibrato = 24, smoothness = 0.1f, randomness = 0.1f } });

    /// <summary>The camera moves in on a point near the caster and follows it for some frames.</summary>
    public SkillBuilder Zoom(When when, float zoom, double x, double y, int frames) => Do(when, new CameraAction
    {
        fx = new CameraAction.CinematicZoomToSelfFx { zoomLevel = zoom, offset = Units.Point(x, y), easeDuration = ZoomSeconds, holdDuration = Units.Number(Units.Seconds(frames) - ZoomSeconds) },
    });

    /// <param name="seconds">Real time.</param>
    public SkillBuilder SlowMotion(When when, double speed, double seconds) =>
        Do(when, new CameraAction { fx = new CameraAction.SlowMotionFx { timeScale = (float)speed, duration = (float)seconds } });

    /// <param name="frames">Null for an effect that outlives the skill.</param>
    public SkillBuilder Show(When when, string name, VfxAction.Attachment attachment, int? frames) => Do(when, new VfxAction
    {
        baseVfx = new VfxAction.SpawnTemplateVfx { vfxPath = AssetPaths.Effect(name), attachment = attachment },
        timeToLiveInSeconds = frames is { } life ? Units.Seconds(life) : OneShotLife,
        lifecycleDependOnParentSkill = frames != null,
    }).Lasts(when.Frame + frames ?? 0);
}
