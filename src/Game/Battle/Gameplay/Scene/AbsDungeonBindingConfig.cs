namespace Vitrail.Battle;

/// <summary>
/// The signals, commands and mediators that one feature adds to battles. Each feature keeps a subclass in its own folder;
/// <see cref="DungeonContext"/> finds them all.
/// </summary>
public abstract class AbsDungeonBindingConfig
{
    public abstract void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder);
}
