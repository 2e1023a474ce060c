/*
 * Two request values; an unset variable holds Init, because that is 0.
 */
namespace Vitrail.Lobby;

public enum RequestName
{
    Init = 0,
    Request = 1,
}
