namespace Vitrail.Lobby;

/// <summary>The features whose unlock notice the player has seen.</summary>
public sealed class FeatureUnlockedData
{
    public List<FeatureName> featuresUnlocked = [];

    public bool HasUnlocked(FeatureName feature) => featuresUnlocked.Contains(feature);

    public void UnlockFeature(FeatureName feature)
    {
        if (!HasUnlocked(feature))
            featuresUnlocked.Add(feature);
    }
}
