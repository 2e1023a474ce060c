/*
 * ServerRequest passes Request when it puts up the waiting overlay.
 */
namespace Vitrail.Online;

public enum RequestName
{
    Init = 0,
    Request = 1,
}
