namespace Vitrail.Economy;

/// <summary>NotBuilt.Yet(): the lobby's banners of the first purchase and the bundles.</summary>
public sealed class PackContainer : View
{
    public void CheckUnlockFirstBundle(MainCharacterData hero, ConfigManager configManager) { }

    public void RefreshTable() { }
}
