namespace Vitrail.Battle;

/// <summary>The classes that a skill file may name. Each family registers its own, called from <see cref="GameTypes"/>.</summary>
public static class SkillClasses
{
    private static readonly Dictionary<string, SkillClass> ByFullName = [];

    public static void Register(string className, Func<DefaultSkill.Dependencies, DefaultSkill> create) =>
        Add(className, new(create, null));

    /// <typeparam name="TExtras">The record that the file's extras are read as.</typeparam>
    public static void Register<TExtras>(string className, Func<DefaultSkill.Dependencies, DefaultSkill> create)
        where TExtras : class, new() => Add(className, new(create, typeof(TExtras)));

    public static SkillClass Find(string className) =>
        ByFullName.GetValueOrDefault(SkillClassFullName.ObtainFrom(className))
        ?? throw new KeyNotFoundException($"there is no skill class \"{className}\"");

    private static void Add(string className, SkillClass skillClass) => ByFullName[SkillClassFullName.ObtainFrom(className)] = skillClass;
}

/// <param name="ExtrasType">Null for a class without settings.</param>
public sealed record SkillClass(Func<DefaultSkill.Dependencies, DefaultSkill> Create, Type? ExtrasType)
{
    public object? ParseFromJson(string extras) =>
        ExtrasType == null || string.IsNullOrWhiteSpace(extras) ? null : Json.Read(extras, ExtrasType);
}
