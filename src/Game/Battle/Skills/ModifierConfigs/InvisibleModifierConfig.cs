namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Hides the carrier, or parts of it.</summary>
public class InvisibleModifierConfig() : BaseModifierConfig(ModifierType.Invisible)
{
    public const string ALL = "all_";
    public const string NONE = "none_";

    public float durationInSeconds;

    /// <summary>Names with a blank between them.</summary>
    public string renderersName = ALL;
    public string sceneObjectsName = NONE;

    /// <summary>Others take the carrier for invisible, too.</summary>
    public bool invisibleStats = true;

    public bool IsAllRendererMode() => renderersName == ALL;

    public bool AreAnySceneObjectShouldBeDisabled() => sceneObjectsName != NONE;

    public string[] ListAffectedRenderersName() => renderersName.Split(' ');

    public string[] ListAffectedSceneObjectsName() => sceneObjectsName.Split(' ');
}
