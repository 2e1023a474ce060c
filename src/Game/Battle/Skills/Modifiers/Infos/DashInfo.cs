/*
 * Builds on the stagger values; the constructor body runs after the base constructor, so the
 * values set here replace those.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Restarts its clip regardless of the configuration.</summary>
public sealed class DashInfo : StaggerInfo
{
    public DashInfo(DashModifierConfig config)
        : base(config)
    {
        EnableAnim = config.enableAnim;
        LoopAnimation = "";
        CrossfadeLength = 0.1f;
        AnimFrame = 0;
    }

    public bool EnableAnim { get; }
}
