namespace Vitrail.Foundation;

/// <summary>One shared instance per type, for code without dependency injection.</summary>
public static class Service
{
    public static void Set<T>(T instance)
        where T : class
    {
        if (Get<T>() is { } present)
            throw new InvalidOperationException($"An instance of this service class has already been set! {present.GetType().FullName}");
        ServiceWrapper<T>.Instance = instance;
    }

    /// <summary>The instance of a type; null if there is none or it is a destroyed component.</summary>
    public static T? Get<T>()
        where T : class => ServiceWrapper<T>.Instance.IfAlive();

    public static bool IsSet<T>()
        where T : class => Get<T>() != null;

    public static void Unset<T>()
        where T : class => ServiceWrapper<T>.Instance = null;

    /// <summary>Replaces the current instance.</summary>
    public static void Reset<T>(T instance)
        where T : class => ServiceWrapper<T>.Instance = instance;
}

/// <summary>The place of one type.</summary>
internal static class ServiceWrapper<T>
    where T : class
{
    private static readonly RunState<T?> Current = new(() => null);

    public static T? Instance
    {
        get => Current.Value;
        set => Current.Value = value;
    }
}
