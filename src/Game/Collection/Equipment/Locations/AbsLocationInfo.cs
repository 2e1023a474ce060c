namespace Vitrail.Collection;

/// <param name="feature">Null for a place that is always open.</param>
/// <param name="subTerm">Null for a place without a second line.</param>
public abstract class AbsLocationInfo(string nameTerm, string iconName, FeatureName? feature = null, string? subTerm = null) : ILocationInfo
{
    public virtual string NameText => LocalizationText.GetString(nameTerm);
    public string DifficultyText => LocalizationText.GetString(subTerm ?? nameTerm);
    public bool IsShowSubText => subTerm != null;
    public string IconName => iconName;
    public virtual string AtlasName => AtlasNames.ATLAS_ELEMENT;

    public bool IsAvailable(MainCharacterData hero, ConfigManager configManager) =>
        feature == null || FeatureUtils.IsUnlockFeature(feature.Value, hero, configManager);

    public string AvailableText(MainCharacterData hero, ConfigManager configManager) =>
        LocalizationText.GetString(IsAvailable(hero, configManager) ? "AVAILABLE" : "UNAVAILABLE");

    /// <summary>A place that is still locked tells what unlocks it instead.</summary>
    public void OnClick(InjectionBinder binder)
    {
        if (feature == null)
        {
            Enter(binder);
            return;
        }
        FeatureUtils.CheckAndShowErrorUnlock(
            feature.Value,
            binder.GetInstance<MainCharacterData>(),
            binder.GetInstance<ConfigManager>(),
            binder.GetInstance<ShowTooltipPopupSignal>(),
            () => Enter(binder)
        );
    }

    protected abstract void Enter(InjectionBinder binder);
}
