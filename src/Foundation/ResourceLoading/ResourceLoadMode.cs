/*
 * Selects which ILoad the loader uses for a first request.
 */
namespace Vitrail.Foundation;

public enum ResourceLoadMode
{
    Async = 0,
    Instantly = 1,
}
