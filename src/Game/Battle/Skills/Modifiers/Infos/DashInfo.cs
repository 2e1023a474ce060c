using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Takes its clip from the start, whatever the configuration says.</summary>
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
