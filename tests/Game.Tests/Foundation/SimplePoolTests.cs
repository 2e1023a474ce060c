/*
 * Checks the life of pooled copies: defined by path, made ahead by WarmUp, handed out by Obtain
 * and taken back by Return. Only Return frees a copy, and it also resets what the user changed.
 * Definitions and requests that make no sense throw with a message naming the pool or the path.
 */
namespace Vitrail.Game.Tests;

public class SimplePoolTests : ContentRun
{
    private readonly SimplePool pool = new("Bodies");

    public SimplePoolTests() => _ = Run;

    [Fact]
    public void A_copy_stays_in_use_until_it_is_returned()
    {
        pool.AddDefinition(new("path", new("Prefab"), InitialSize: 3));
        pool.WarmUp();
        // Copies made ahead are inactive, so the search has to include inactive objects.
        Assert.Equal(3, Scenes.FindAll<SimplePoolItem>(includeInactive: true).Count(item => !item.Owner.Active));

        var first = pool.Obtain("path");
        // Switching a copy off does not free it; the next Obtain must give another one.
        first.Owner.Active = false;
        Assert.NotSame(first, pool.Obtain("path"));

        pool.Return(first);
        Assert.Same(first, pool.Obtain("path"));
        Assert.True(first.Owner.ActiveInScene);
        // Still the three from the warm-up: the pool reused copies and made none.
        Assert.Equal(3, Scenes.FindAll<SimplePoolItem>(includeInactive: true).Count);
    }

    [Fact]
    public void A_returned_copy_is_reset()
    {
        pool.AddDefinition(new("path", new("Prefab", new MeshRenderer())));
        var item = pool.Obtain("path");
        var renderer = item.Owner.Get<MeshRenderer>()!;
        var cleanups = 0;
        item.AddCleanupProcedure(() => cleanups++);

        // Scale, rotation and alpha are reset on each return, but a cleanup procedure is dropped
        // after it has run, so the count stays at 1 after two rounds.
        for (var use = 0; use < 2; use++)
        {
            renderer.Material.SetFloat(Material.Alpha, 0);
            item.Transform.LocalScale = new(2, 2, 2);
            item.Transform.LocalEuler = new(0, 180, 0);
            pool.Return(item);
            Assert.Equal((Vector3.One, Vector3.Zero), (item.Transform.LocalScale, item.Transform.Euler));
            Assert.Equal(1, renderer.Material.GetFloat(Material.Alpha));
        }

        Assert.Equal(1, cleanups);
    }

    [Fact]
    public void Invalid_pool_definitions_are_refused_by_name()
    {
        var template = new SceneObject("Prefab");
        pool.AddDefinition(new("path", template, InitialSize: 2));
        // The same path with the same prefab is accepted again, even with another size; only a
        // different prefab is a conflict.
        pool.AddDefinition(new("path", template, InitialSize: 5));

        // Path and prefab are both null and the prefab is named, so it is checked first. The null
        // path leaves two spaces in the message.
        Refuses("Definition with path  has null prefab", () => pool.AddDefinition(new(null, null)));
        Refuses("Null or empty path", () => pool.AddDefinition(new("", template)));
        Refuses("Definition with path path is duplicated with different prefab", () => pool.AddDefinition(new("path", new("Other"))));
        Refuses("Bodies: Cannot find definition for path: 'elsewhere'", () => pool.Obtain("elsewhere"));
        // A pool without a name leaves nothing before the colon.
        Refuses(": Cannot find definition for path: ''", () => new SimplePool().Obtain(null));

        static void Refuses(string reason, Action action) => Assert.Equal(reason, Assert.ThrowsAny<Exception>(action).Message);
    }
}
