using Vitrail.Engine;

namespace Vitrail.Contexts;

/// <summary>Ties a context's signals to commands.</summary>
public sealed class CommandBinder
{
    private readonly InjectionBinder injectionBinder;

    internal CommandBinder(InjectionBinder injectionBinder) => this.injectionBinder = injectionBinder;

    /// <summary>
    /// Runs a command at each dispatch of a signal, which this also makes injectable in the context. More commands
    /// follow with <see cref="CommandBinding.Then{TCommand}"/>. Binding a signal again without
    /// <see cref="Unbind{TSignal}"/> replaces its commands with a warning.
    /// </summary>
    public CommandBinding Bind<TSignal, TCommand>()
        where TSignal : BaseSignal, new()
        where TCommand : Command, new()
    {
        injectionBinder.BindSingleton<TSignal>();
        var signal = injectionBinder.GetInstance<TSignal>();
        if (signal.PayloadTypes.Distinct().Count() < signal.PayloadTypes.Length)
            throw new ArgumentException($"{typeof(TSignal)} carries two values of one type, which a command can't tell apart");
        if (signal.Commands != null)
            Log.Warning($"{typeof(TSignal)} had commands already; now it runs {typeof(TCommand).Name}");
        return signal.Commands = new CommandBinding(injectionBinder, signal).Then<TCommand>();
    }

    /// <summary>Removes the signal's commands but keeps its listeners.</summary>
    public void Unbind<TSignal>()
        where TSignal : BaseSignal
    {
        if (injectionBinder.Find<TSignal>() is { } signal)
            signal.Commands = null;
    }
}
