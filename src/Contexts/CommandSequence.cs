namespace Vitrail.Contexts;

/// <summary>One dispatch running through its commands. Each is created and injected just before it executes.</summary>
internal sealed class CommandSequence(InjectionBinder binder, Func<Command>[] commands, Payload payload)
{
    private int next;

    public void Continue()
    {
        try
        {
            while (next < commands.Length)
                if (!binder.Inject(commands[next++](), payload).ExecuteIn(this))
                    return;
        }
        catch
        {
            End();
            throw;
        }
    }

    public void End() => next = commands.Length;
}
