namespace Vitrail.Battle;

/// <summary>Keeps the arguments that an entity was built from.</summary>
public sealed class CacheTemplateArgsComponent(TemplateArgs templateArgs) : IComponent
{
    public TemplateArgs TemplateArgs { get; } = templateArgs;
}
