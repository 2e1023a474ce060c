/*
 * Serves only as the enclosing scope of the enum PackType.
 */
namespace Vitrail.Economy;

public class PackItemProductInfo
{
    public enum PackType { Character = 0, Set = 1, Weapon = 2, AllCharacter = 3 }
}
