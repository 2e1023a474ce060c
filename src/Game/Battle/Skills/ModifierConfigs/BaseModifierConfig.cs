namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The stored description of a modifier. Durations are seconds unless they say frames.</summary>
public abstract class BaseModifierConfig(ModifierType type)
{
    public const string NO_ICON = "_NoIcon";

    public string modifierType = type.ToString();

    /// <summary>How probable it is that a hit brings the modifier, from 0 to 1.</summary>
    public float successRate = 1;
    public int delayToApplyInFrames;

    /// <summary>Ends with the skill that applied it; some types ignore this.</summary>
    public bool isDependentOnParentSkill;
    public List<VfxConfig> vfx = [];
    public string ico = NO_ICON;

    public ModifierType ShowModifierType() => modifierType.Parse<ModifierType>();

    public List<VfxConfig> ListEnabledVfx() => vfx.FindAll(each => each.enable);

    public virtual string ShowIcon() => ico == NO_ICON ? "" : ico;

    /// <summary>The templates to preload, those of disabled effects included.</summary>
    public virtual IEnumerable<string> ListAllTemplatePaths() => vfx.SelectMany(each => each.vfx.ListAllTemplatePaths());

    public virtual IEnumerable<string> ListAllMaterialPaths() => vfx.SelectMany(each => each.vfx.ListAllMaterialPaths());

    private protected static IEnumerable<string> With(IEnumerable<string> paths, string path) =>
        path.Length > 0 ? paths.Append(path) : paths;
}
