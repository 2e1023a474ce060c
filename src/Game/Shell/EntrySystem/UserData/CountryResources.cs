/*
 * Numbers three countries explicitly, so that reordering the names leaves their values unchanged.
 */
namespace Vitrail.Shell;

public enum CountryResources
{
    US = 0,
    VN = 1,
    IN = 2,
}
