/*
 * Lets a test supply a context's bindings and launch step as delegates instead of writing a
 * subclass. Open adds a view to the given owner, or to a new scene object, and the view builds the
 * context, hands it to Start and returns it.
 */
using Vitrail.Contexts;

namespace Vitrail.Engine.Tests;

/// <summary>A context whose bindings the test gives.</summary>
internal sealed class TestContext(ContextView view, Action<TestContext>? map = null, Action<TestContext>? launch = null) : GameContext(view)
{
    public bool IsRemoved { get; private set; }

    public static TestContext Open(Action<TestContext>? map = null, Action<TestContext>? launch = null, SceneObject? owner = null) =>
        (owner ?? SceneObject.Create("context")).Add(new TestContextView()).Open(map, launch);

    protected override void mapBindings() => map?.Invoke(this);

    protected override void Launch() => launch?.Invoke(this);

    protected override void OnRemove() => IsRemoved = true;
}

internal sealed class TestContextView : ContextView
{
    public TestContext Open(Action<TestContext>? map = null, Action<TestContext>? launch = null)
    {
        var context = new TestContext(this, map, launch);
        Start(context);
        return context;
    }
}
