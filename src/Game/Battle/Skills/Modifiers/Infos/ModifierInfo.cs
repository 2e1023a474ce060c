using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>
/// The parameters of a modifier, which never change: its configuration, with frames turned into seconds and names into values.
/// </summary>
/// <param name="parentSkill">For kinds that can end with the skill that brings them.</param>
public abstract class ModifierInfo(BaseModifierConfig config, Target target, Skill? parentSkill)
{
    private readonly List<VfxConfig> vfxs = config.ListEnabledVfx();

    /// <summary>Who gets the modifier of a hit.</summary>
    public Target Target { get; } = target;

    /// <summary>Seconds.</summary>
    public float DelayToApply { get; } = Seconds(config.delayToApplyInFrames);
    public bool IsDependentOnSkill { get; } = parentSkill != null && config.isDependentOnParentSkill;

    // Both enumerations count the same.
    public ModifierType ShowType() => (ModifierType)config.ShowModifierType();

    public Skill? ShowParentSkill() => parentSkill;

    public float ShowSuccessRate() => config.successRate;

    public IReadOnlyList<VfxConfig> ShowVfxConfig() => vfxs;

    public virtual string ShowIcon() => config.ShowIcon();

    protected static float Seconds(int frames) => FrameAndSecondsConverter._30Fps.FramesToSeconds(frames);

    protected static float Seconds(float frames) => FrameAndSecondsConverter._30Fps.FloatFramesToSeconds(frames);
}

/// <summary>An info that only wraps its configuration.</summary>
public abstract class ModifierInfo<TConfig>(TConfig config, Target target = Target.Target, Skill? parentSkill = null)
    : ModifierInfo(config, target, parentSkill)
    where TConfig : BaseModifierConfig
{
    public TConfig Config { get; } = config;
}
