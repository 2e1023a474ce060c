namespace Vitrail.Lobby;

/// <summary>The features whose unlocking a player was told of.</summary>
public sealed class FeatureUnlockedData
{
    public List<FeatureName> featuresUnlocked = [];
}
