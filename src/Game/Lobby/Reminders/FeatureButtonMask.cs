/*
 * Ties a button's mask to the lock state of one feature. The subclass only fixes which feature
 * that is.
 */
namespace Vitrail.Lobby;

/// <summary>Covers a button while its feature is locked.</summary>
public class FeatureButtonMask(FeatureName feature) : AbsNonActiveButtonMask
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// True means unlocked, the state in which the mask isn't needed.
    /// </summary>
    protected override bool IsFeatureRelateActive() => FeatureUtils.IsUnlockFeature(feature, Hero, ConfigManager);
}

public sealed class AeonButtonMask() : FeatureButtonMask(FeatureName.Pet);
