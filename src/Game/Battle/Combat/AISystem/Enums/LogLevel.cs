/*
 * Severity of a log message; a higher number is more severe.
 */
namespace Vitrail.Battle.AI;

public enum LogLevel
{
    Info = 0,
    Warning = 1,
    Error = 2,
}
