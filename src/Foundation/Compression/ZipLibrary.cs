/*
 * Tells callers of IZip.GetZipLibrary which packing library is in use.
 */
namespace Vitrail.Foundation;

public enum ZipLibrary
{
    SevenZip = 0,
    GZip = 1,
}
