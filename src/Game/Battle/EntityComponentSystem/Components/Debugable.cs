namespace Vitrail.Battle;

/// <summary>Lines about one entity that can be switched on and off.</summary>
public interface Debugable
{
    bool IsEnable();
    void Enable();
    void Disable();

    /// <param name="message">Evaluated only if logging is enabled.</param>
    void Log(Func<string> message);
    void Log(string message);
}
