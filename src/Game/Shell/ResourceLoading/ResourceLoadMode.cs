/*
 * Selects how ResourceLoaderPromise loads a path; requests answered from its cache ignore the
 * mode.
 */
namespace Vitrail.Shell;

public enum ResourceLoadMode
{
    Async = 0,
    Instantly = 1,
}
