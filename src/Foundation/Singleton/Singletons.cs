namespace Vitrail.Foundation;

/// <summary>A component that code finds by its class. Without one in the scene, the first access creates one.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    private static readonly RunState<T?> Current = new(() => null);

    public static T Instance => Current.Value.IfAlive() ?? (Current.Value = Singletons.FindOrCreate<T>());

    /// <summary>Replaces the instance, unless another one has it.</summary>
    protected bool BecomeInstance()
    {
        Current.Value = Current.Value.IfAlive() ?? (T)this;
        return Current.Value == this;
    }
}

/// <summary>Other objects of the class may exist beside the instance.</summary>
public abstract class LocalSingleton<T> : Singleton<T>
    where T : LocalSingleton<T>, new()
{
    protected override void OnCreated() => BecomeInstance();
}

/// <summary>Lasts for the whole run and destroys every later instance.</summary>
public abstract class PersistentSingleton<T> : Singleton<T>
    where T : PersistentSingleton<T>, new()
{
    protected override void OnCreated()
    {
        if (BecomeInstance())
            Owner.Survives = true;
        else
            Owner.Destroy();
    }
}

/// <summary>Survives scene loads, but is replaced by every newer instance.</summary>
public abstract class PersistentHumbleSingleton<T> : Singleton<T>
    where T : PersistentHumbleSingleton<T>, new()
{
    /// <summary>Game seconds.</summary>
    public double InitializationTime { get; private set; }

    protected override void OnCreated()
    {
        InitializationTime = Clock.Time;
        Owner.Survives = true;
        foreach (var other in Scenes.FindAll<T>())
            if (other.InitializationTime < InitializationTime)
                other.Owner.Destroy();
        BecomeInstance();
    }
}

/// <summary>Keeps its object when another scene is loaded.</summary>
public sealed class KeepAcrossScenesBehaviour : Component
{
    protected override void OnCreated() => Owner.Survives = true;
}

public static class Singletons
{
    public static T FindOrCreate<T>()
        where T : Component, new() => Scenes.FindFirst<T>() ?? SceneObject.Create(typeof(T).Name, survives: true).Add<T>();

    /// <summary>Returns null for a destroyed component.</summary>
    public static T? IfAlive<T>(this T? instance)
        where T : class => instance is Component { IsAlive: false } or SceneObject { IsAlive: false } ? null : instance;
}
