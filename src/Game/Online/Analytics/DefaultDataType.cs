/*
 * Selects the block of common hero parameters that a DefaultData starts with.
 */
namespace Vitrail.Online;

public enum DefaultDataType
{
    Type1 = 0,
    Type2 = 1,
    Type3 = 2,
}
