namespace Vitrail.Economy;

public class ShowFirstPurchaseParameter
{
    public enum Source
    {
        MainScene = 0,
        Shop = 1,
    }
}
