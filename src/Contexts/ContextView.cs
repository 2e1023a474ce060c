using Vitrail.Engine;

namespace Vitrail.Contexts;

/// <summary>Owns a context. Views below it belong to that context, which ends when this is destroyed.</summary>
public class ContextView : Component
{
    public GameContext? Context { get; private set; }

    /// <summary>Keeps the context and starts it: bindings first, then its launch.</summary>
    protected void Start(GameContext context)
    {
        Context = context;
        context.Start();
    }

    protected override void OnDestroyed() => Context?.Remove();
}
