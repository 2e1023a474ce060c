namespace Vitrail.Backend;

/// <summary>The numbers and prizes that the backend works with.</summary>
public static class BackendContent
{
    private static readonly RunState<Dictionary<string, object>> Loaded = new(() => []);

    /// <summary>The game's own.</summary>
    public static ConfigManager Tables => GameContext.First.InjectionBinder.GetInstance<ConfigManager>();

    public static T Table<T>()
        where T : class, Config => Tables.GetConfig<T>();

    /// <summary>A file of content/Backend, read once in a run.</summary>
    public static T Load<T>(string name)
        where T : class
    {
        if (!Loaded.Value.TryGetValue(name, out var content))
            Loaded.Value[name] = content =
                Resources.Load<T>($"Backend/{name}") ?? throw new InvalidDataException($"There is no Backend/{name}");
        return (T)content;
    }
}
