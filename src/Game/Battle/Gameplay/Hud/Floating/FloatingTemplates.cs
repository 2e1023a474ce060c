/*
 * Builds the objects of the floating layer, one for each registered asset path. Build picks by
 * path; Follower supplies the component that ties an object to something in the world, and Stack a
 * HUDText whose curves derive from its rise.
 */
namespace Vitrail.Battle;

/// <summary>Everything that floats over the fighters. Heights are units above the head, where no warning is shown.</summary>
[Template(AssetPaths.HUD_ROOT)]
[Template(AssetPaths.HUD_PARENT_TEMPLATE)]
[Template(AssetPaths.HP_BAR_TEMPLATE)]
[Template(AssetPaths.DAMAGE_TEXT_TEMPLATE)]
[Template(AssetPaths.EFFECT_TEXT_TEMPLATE)]
[Template(AssetPaths.PVP_NEW_INDICATOR_TEMPLATE)]
internal sealed class FloatingTemplates : ITemplate
{
    /// <summary>Below the popups of the same camera.</summary>
    private const int RootDepth = -10;

    /// <summary>
    /// The last arm serves the PvP indicator, the one registered path not named above it. HUDText
    /// samples the curves by share of life, so damage text with 0.62 seconds and a rise of 36
    /// reaches 30.6 units after about 0.12 seconds and starts to fade after about 0.4.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.HUD_ROOT => new("HUDContainer", new Panel { Depth = RootDepth, AcceptsFocus = false }),
            AssetPaths.HUD_PARENT_TEMPLATE => new("HUDParent", Follower(), new HUDView()),
            AssetPaths.HP_BAR_TEMPLATE => SubHpBarView.BuildBar("HpBar", 72, 11),
            AssetPaths.DAMAGE_TEXT_TEMPLATE => new("SpawnDamageText", Stack(seconds: 0.62f, height: 56, rise: 36, scatter: new(38, 6))),
            AssetPaths.EFFECT_TEXT_TEMPLATE => new("SpawnEffectText", Stack(seconds: 0.7f, height: 18, rise: 10, scatter: default)),
            _ => new SceneObject("NewPvpIndicator", Follower()).With(Kit.Icon("marker", "arrow-down", 30, Look.Gold).At(0, 26)),
        };

    /// <summary>
    /// Target and offset are left open here; HUDMediatorComponent sets them after taking the object
    /// from the pool.
    /// </summary>
    private static UIFollowTarget Follower() => new() { DisableIfInvisible = false, DisableAffectVisible = true };

    /// <summary>A text pops in too large, jumps, hangs for a moment and fades.</summary>
    private static HUDText Stack(float seconds, float height, float rise, Vector2 scatter) =>
        new()
        {
            Duration = seconds,
            ShiftOffset = new(0, height),
            MaxRandomStartOffset = scatter,
            OffsetCurve = new(new(0, 0, 0, rise * 8), new(0.2f, rise * 0.85f, rise / 4, rise / 4), new(1, rise)),
            AlphaCurve = new(new CurveKey(0.65f, 1), new(1, 0)),
            ScaleCurve = new(new(0, 0.8f), new(0.07f, 1.4f), new(0.24f, 1), new(0.7f, 1), new(1, 0.75f)),
        };
}
