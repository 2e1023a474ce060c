/*
 * Answers two fixed yes-or-no questions with constants, keeping no state.
 */
namespace Vitrail.Foundation;

public static partial class Utils
{
    public static bool IsForMarkerting() => true;

    public static bool EnableLogViewer() => false;
}
