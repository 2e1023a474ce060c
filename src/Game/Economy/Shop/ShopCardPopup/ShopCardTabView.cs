/*
 * Ties a tab's toggle to the pack type it selects.
 */
namespace Vitrail.Economy;

public sealed class ShopCardTabView(ShopCardPackType packType) : Component
{
    public ShopCardPackType PackType { get; } = packType;
    public Toggle Toggle => Get<Toggle>()!;
}
