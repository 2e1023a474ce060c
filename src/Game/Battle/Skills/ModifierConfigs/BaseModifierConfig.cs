namespace Vitrail.Battle.ModifierConfigs;

/// <summary>How the people who make skills describe a modifier. Durations are seconds unless they say frames.</summary>
public abstract class BaseModifierConfig(ModifierType type)
{
    public const string NO_ICON = "_NoIcon";

    public string modifierType = type.ToString();

    /// <summary>How probable it is that a hit brings the modifier, from 0 to 1.</summary>
    public float successRate = 1;
    public int delayToApplyInFrames;

    /// <summary>Ends with the skill that brought it; some kinds don't care.</summary>
    public bool isDependentOnParentSkill;
    public List<VfxConfig> vfx = [];
    public string ico = NO_ICON;

    public ModifierType ShowModifierType() => modifierType.Parse<ModifierType>();

    public List<VfxConfig> ListEnabledVfx() => vfx.FindAll(each => each.enable);

    public virtual string ShowIcon() => ico == NO_ICON ? "" : ico;

    public virtual IEnumerable<string> ListAllTemplatePaths() => [];

    public virtual IEnumerable<string> ListAllMaterialPaths() => [];
}
