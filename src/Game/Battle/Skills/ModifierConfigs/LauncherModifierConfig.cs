namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Throws the target high up, where a combo can continue.</summary>
public class LauncherModifierConfig() : KnockdownModifierConfig(ModifierType.Launcher)
{
    /// <summary>Adds the distance between caster and target to the throw.</summary>
    public bool isCaculateDistanceFromCaster;
}
