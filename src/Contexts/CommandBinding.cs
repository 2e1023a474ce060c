namespace Vitrail.Contexts;

/// <summary>The commands of one signal, run one after the other.</summary>
public sealed class CommandBinding
{
    private readonly InjectionBinder binder;
    private readonly BaseSignal signal;
    private Func<Command>[] commands = [];
    private bool isOnce;

    internal CommandBinding(InjectionBinder binder, BaseSignal signal) => (this.binder, this.signal) = (binder, signal);

    /// <summary>Adds a command that runs when those before it have finished.</summary>
    public CommandBinding Then<TCommand>()
        where TCommand : Command, new()
    {
        commands = [.. commands, static () => new TCommand()];
        return this;
    }

    /// <summary>Removes the binding after the first dispatch.</summary>
    public CommandBinding Once()
    {
        isOnce = true;
        return this;
    }

    internal void Run(Payload payload)
    {
        if (isOnce)
            signal.Commands = null;
        new CommandSequence(binder, commands, payload).Continue();
    }
}
