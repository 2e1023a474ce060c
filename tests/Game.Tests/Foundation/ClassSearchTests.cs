/*
 * Compares ClassSearch, which reads metadata, with plain reflection over the game's assembly, for
 * marked classes and for subclasses.
 */
using System.Reflection;

namespace Vitrail.Game.Tests;

public sealed class ClassSearchTests
{
    private static readonly Type[] All = typeof(GameRun).Assembly.GetTypes();

    [Fact]
    public void Metadata_tells_the_same_as_reflection()
    {
        var marked = All.SelectMany(type => type.GetCustomAttributes<TemplateAttribute>(), (type, mark) => (type, mark.Path));
        // Both sides are sorted by path, so the order of the search does not matter here.
        Assert.Equal(
            marked.OrderBy(found => found.Path),
            ClassSearch
                .Marked<TemplateAttribute>(typeof(GameRun).Assembly)
                .Select(found => (found.Load(), found.Text))
                .OrderBy(found => found.Text)
        );
        // Not sorted: the subclasses must come in the order of GetTypes, without abstract ones.
        foreach (var root in new[] { typeof(AbsBindingConfig), typeof(Vitrail.Battle.ModifierConfigs.BaseModifierConfig) })
            Assert.Equal(All.Where(type => type.IsSubclassOf(root) && !type.IsAbstract), ClassSearch.Subclasses(root));
    }
}
