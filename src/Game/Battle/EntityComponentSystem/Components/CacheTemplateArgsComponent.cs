namespace Vitrail.Battle;

/// <summary>Keeps what an entity was built from, for those who ask later.</summary>
public sealed class CacheTemplateArgsComponent(TemplateArgs templateArgs) : IComponent
{
    public TemplateArgs TemplateArgs { get; } = templateArgs;
}
