namespace Vitrail.Contexts;

/// <summary>
/// What a context offers for injection, by type and optional name: its own bindings first, then those that all
/// contexts share. Binding again replaces; what was injected before keeps the old value.
/// </summary>
public sealed class InjectionBinder
{
    private readonly Dictionary<BindingKey, Binding> own = [];
    private readonly Dictionary<BindingKey, Binding> shared;
    private readonly InjectionBinder root;
    private readonly string contextName;

    internal InjectionBinder(InjectionBinder? root, string contextName)
    {
        this.root = root ?? this;
        this.contextName = contextName;
        shared = root?.shared ?? [];
    }

    /// <summary>The context has ended.</summary>
    internal bool IsClosed { get; set; }

    /// <summary>One instance for this context, made at its first use. A binding that exists already stays.</summary>
    public void BindSingleton<T>(object? name = null)
        where T : class, new() => own.TryAdd(new(typeof(T), name), new(null, static () => new T()));

    /// <summary>A value for this context. Its own injected members are filled once, at its first fetch.</summary>
    public void BindValue<T>(T value, object? name = null) => own[new(typeof(T), name)] = new(value, null);

    /// <summary>
    /// A value for every present and later context. Its own injected members come from the first context, which outlives the others.
    /// </summary>
    public void BindShared<T>(T value, object? name = null)
    {
        var key = new BindingKey(typeof(T), name);
        own.Remove(key);
        shared[key] = new(value, null);
    }

    /// <summary>
    /// One instance for every present and later context, such as a signal that crosses them. A binding that exists already stays.
    /// </summary>
    public void BindSharedSingleton<T>()
        where T : new()
    {
        if (!Has<T>())
            BindShared(new T());
    }

    /// <summary>Removes the binding from this context and, if it was shared, from all others.</summary>
    public void Unbind<T>(object? name = null)
    {
        var key = new BindingKey(typeof(T), name);
        own.Remove(key);
        shared.Remove(key);
    }

    /// <summary>Returns whether a binding exists, without creating an instance.</summary>
    public bool Has<T>(object? name = null) => Has(typeof(T), name);

    public bool Has(Type type, object? name = null) => FindBinding(new(type, name), out _) != null;

    /// <summary>Returns the bound instance, or null if there is no binding.</summary>
    public T? Find<T>(object? name = null) => Has<T>(name) ? GetInstance<T>(name) : default;

    /// <summary>Returns the bound instance; throws if there is no binding.</summary>
    public T GetInstance<T>(object? name = null) => (T)GetInstance(typeof(T), name)!;

    public object? GetInstance(Type type, object? name = null)
    {
        List<string>? missing = null;
        var key = new BindingKey(type, name);
        if (!TryGet(key, out var value, ref missing))
            (missing ??= []).Add($"Nothing is bound for {key}");
        Report(missing);
        return value;
    }

    /// <summary>Injects the members of an object that was created elsewhere, and returns it.</summary>
    public T Inject<T>(T target)
        where T : class => Inject(target, Payload.None);

    /// <summary>A payload hides unnamed bindings of the same types.</summary>
    internal T Inject<T>(T target, Payload payload)
        where T : class
    {
        List<string>? missing = null;
        Fill(target, payload, ref missing);
        Report(missing);
        return target;
    }

    /// <summary>Fills what it can before it reports what is missing.</summary>
    private void Fill(object target, Payload payload, ref List<string>? missing)
    {
        var before = missing?.Count ?? 0;
        foreach (var member in InjectedMember.Of(target.GetType()))
        {
            if (payload.TryGet(member.Key, out var value) || TryGet(member.Key, out value, ref missing))
                member.Set(target, value);
            else if (!member.IsOptional)
                (missing ??= []).Add($"{target.GetType().Name} needs {member.Key}, which is not bound");
        }
        if ((missing?.Count ?? 0) == before && target is IAfterInjection listener)
            listener.AfterInjection();
    }

    private bool TryGet(BindingKey key, out object? value, ref List<string>? missing)
    {
        var binding = FindBinding(key, out var home);
        value = binding?.Value;
        if (binding == null)
            return false;
        if (binding.IsFilled)
            return true;

        binding.IsFilled = true; // first, so that two that need each other find one another
        value = binding.Value ??= binding.Create?.Invoke();
        if (value is BaseSignal signal && binding.Create != null)
            signal.Home = home;
        // A registered view belongs to its own context, even if another context binds it.
        if (value is null or View { registeredWithContext: true })
            return true;
        var before = missing?.Count ?? 0;
        home.Fill(value, Payload.None, ref missing);
        binding.IsFilled = (missing?.Count ?? 0) == before;
        return true;
    }

    private Binding? FindBinding(BindingKey key, out InjectionBinder home)
    {
        home = this;
        if (own.TryGetValue(key, out var binding))
            return binding;
        home = root;
        return shared.GetValueOrDefault(key);
    }

    private void Report(List<string>? missing)
    {
        if (missing != null)
            throw new InvalidOperationException($"{contextName}: {string.Join("; ", missing)}");
    }

    private sealed class Binding(object? value, Func<object>? create)
    {
        public readonly Func<object>? Create = create;
        public object? Value = value;
        public bool IsFilled;
    }
}
