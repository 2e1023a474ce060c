/*
 * Passes one entity's messages to the log only while its switch is on; the constructor sets the
 * first state, Enable and Disable change it.
 */
namespace Vitrail.Battle;

public sealed class DebugComponent(bool isDebug) : IComponent, Debugable
{
    private bool isDebug = isDebug;

    public bool IsEnable() => isDebug;

    public void Enable() => isDebug = true;

    public void Disable() => isDebug = false;

    public void Log(Func<string> message)
    {
        if (isDebug)
            DLog.Log(message());
    }

    public void Log(string message)
    {
        if (isDebug)
            DLog.Log(message);
    }
}
