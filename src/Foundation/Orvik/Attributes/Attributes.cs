namespace Orvik;

/// <summary>Registers a system class with its world.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class OrvikEntitySystemAttribute : Attribute
{
    public GameLoopType GameLoopType { get; set; }
    public int Layer { get; set; }
    public ExecutionType ExecutionType { get; set; }
}

/// <summary>Registers a class of entity templates under a name.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class OrvikEntityTemplateAttribute(string name) : Attribute
{
    public string Name { get; set; } = name;
}

/// <summary>Gives a component class a pool.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OrvikComponentPoolAttribute : Attribute
{
    public int InitialSize { get; set; } = 10;
    public int ResizeSize { get; set; } = 10;
    public bool IsResizable { get; set; } = true;
    public bool IsSupportMultiThread { get; set; }
}

/// <summary>Marks the static method of a component class that makes components for its pool.</summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class OrvikComponentCreateAttribute : Attribute;
