namespace Vitrail.Player;

/// <summary>The keys that battles cost, and how many stacks of them were bought since the last change of day.</summary>
public sealed class StaminaData
{
    public KeyData staminaKeyData = new();
    public int numWatchAds;
    public int numBuy;

    public void AddNumPurchased(bool forAds)
    {
        if (forAds)
            numWatchAds++;
        else
            numBuy++;
    }

    public void ResetNumPurchased() => numWatchAds = numBuy = 0;
}
