namespace Vitrail.Economy;

/// <summary>NotBuilt.Yet(): the lobby's offer banners.</summary>
public sealed class OfferPackContainer : View
{
    public void CheckUnlockOfferPack(MainCharacterData hero, ConfigManager configManager) { }
}
