/*
 * Checks how resources are loaded and cached, how templates are copied, and how file paths are
 * turned into asset paths. The cache is shared between calls and keyed by path, so the loading
 * test depends on the order in which it rewrites a file, steps the run and clears contexts. Load
 * wraps the loader with defaults and lets a test look at failed promises.
 */
namespace Vitrail.Game.Tests;

public class ResourceLoadingTests : ContentRun
{
    [Fact]
    public void A_path_is_loaded_once_and_keeps_its_outcome()
    {
        Write("a.txt", "first");
        var run = Run;

        var (one, two, missing) = (Load<string>("a"), Load<string>("a", ResourceContext.OutOfDungeon), Load<string>("b"));
        Assert.True(one.IsPending && two.IsPending && missing.IsPending);
        // Rewritten while the requests are pending: "second" in the result shows that the file is
        // read during the step, not at the call. "third" comes too late, as the outcome is cached
        // by then.
        Write("a.txt", "second");
        run.Step();
        Write("a.txt", "third");

        Assert.Equal(("second", "second", "second"), (one.Value, two.Value, Load<string>("a", mode: ResourceLoadMode.Instantly).Value));
        // A failure is kept like a value, so the later instant load gives the same reason.
        foreach (var failed in new[] { missing, Load<string>("b", mode: ResourceLoadMode.Instantly) })
            Assert.Equal("Resource with path 'b' does not exist", Reason(failed));

        // Asking for the cached text as another type fails for that caller only; the next line
        // still gets the text.
        Assert.IsType<InvalidCastException>(Load<SceneObject>("a").Reason);
        Assert.Equal("second", Load<string>("a").Value);
        Assert.Equal("Path is null or empty", Reason(Load<string>("")));
        Assert.Null(Load<string>("c", mode: ResourceLoadMode.Instantly).Value);

        // The path was requested in both contexts, so it stays cached until the second one is
        // cleared too, and only then is "third" read.
        ResourceLoaderPromise.ClearCache(ResourceContext.OutOfDungeon);
        Assert.True(ResourceLoaderPromise.HasCache("a"));
        ResourceLoaderPromise.ClearCache(ResourceContext.Dungeon);
        Assert.Equal("third", Load<string>("a", mode: ResourceLoadMode.Instantly).Value);
    }

    [Fact]
    public void Copies_of_templates_take_the_layer_of_their_parent()
    {
        var run = Run;
        Templates.Register(
            "Panel",
            _ =>
            {
                // Layers, position, scale and activity all differ from the parent's or the usual
                // values, so each expectation shows what a copy keeps and what is replaced.
                var template = new SceneObject("Panel") { Layer = 3, Active = false };
                template.Transform.LocalPosition = new(5, 5, 0);
                template.Transform.LocalScale = new(2, 2, 2);
                SceneObject.Create("Inner", template).Layer = 4;
                return template;
            }
        );
        var parent = SceneObject.Create("Parent");
        parent.Layer = 7;

        Assert.Equal((3, 4, 5f, 2f, false), Look(TemplateUtils.InstantiateTemplate(null, "Panel")));
        Assert.Equal((7, 7, 0f, 2f, true), Look(TemplateUtils.InstantiateTemplate(parent, "Panel")));
        // With setActive: false the scale becomes 1 instead of 2, and the copy is active either
        // way.
        Assert.Equal((7, 7, 0f, 1f, true), Look(TemplateUtils.InstantiateTemplate(parent, "Panel", setActive: false)));
        Assert.Equal((7, 4, 0f, 1f, true), Look(TemplateUtils.InstantiateTemplateNotSetLayer(parent, "Panel")));

        // Runs twice to show that a missing template is reported at each attempt and not just the
        // first.
        for (var time = 1; time <= 2; time++)
        {
            Assert.Null(TemplateUtils.InstantiateTemplate(parent, "Nowhere"));
            Assert.Equal(time, Problems.Count(problem => problem == "Not found prefab: Nowhere"));
        }

        var seen = new List<object?>();
        TemplateUtils.LoadTemplateAsync("Nowhere", progress => seen.Add(progress), template => seen.Add(template));
        TemplateUtils.LoadTemplateAsync("Panel", _ => { }, template => seen.Add(template?.Name));
        run.Step();
        // The missing template still reports progress 0 and 1 and then hands over null, so callers
        // must expect null.
        Assert.Equal([0f, 1f, null, "Panel"], seen);

        // Reads the first child, so the copy needs at least one.
        static (int, int, float, float, bool) Look(SceneObject? copy) =>
            (copy!.Layer, copy.Children[0].Layer, copy.Transform.LocalPosition.X, copy.Transform.LocalScale.X, copy.Active);
    }

    [Fact]
    public void Paths_of_files_are_turned_into_paths_of_assets()
    {
        var run = Run;
        var asset = new AssetFile("Assets/Resources/UI/Icons/sword.png");
        Assert.Equal(("UI/Icons/sword", "sword", ".png"), (asset.ShowResourcePath(), asset.ShowResourceName(), asset.ShowExtension()));
        Assert.Equal(EngineRun.Settings.ContentFolder + "/Resources/UI/Icons", asset.ShowAbsolutePathOfParentFolder());
        Assert.Throws<ArgumentException>(() => new AssetFile("UI/sword.png"));

        var file = new AbsoluteFile("/home/a/Assets/b/c.d.txt");
        // Only the last extension is cut off, so "c.d.txt" becomes "c.d".
        Assert.Equal(("Assets/b/c.d.txt", "c.d"), (file.ShowRelativePathAsAsset(), file.ShowNameWithoutExtension()));
        foreach (var wrong in new[] { "", " ", "a/b" })
            Assert.Throws<ArgumentException>(() => new AbsoluteFile(wrong));

        var resource = new ResourcesFile("Config/a.json");
        // Creates the folder but not the file, hence the false below until Write adds it.
        resource.CreateContainerFolder();
        Assert.Equal(("Assets/Resources/Config/a.json", false), (resource.ShowAssetsPath(), resource.IsFileExisted()));
        Write("Resources/Config/a.json", "{}");
        Assert.True(resource.IsFileExisted());
        Assert.Equal("Characters/Group_5/3/5_3", CharacterTemplateLoader.ShowPath(new(5, 3)));
    }

    private static Promise<T?> Load<T>(
        string path,
        ResourceContext context = ResourceContext.Dungeon,
        ResourceLoadMode mode = ResourceLoadMode.Async
    )
        where T : class
    {
        var promise = ResourceLoaderPromise.Load<T>(path, context, mode);
        // Tests read Value and Reason themselves, so the empty handler takes the failure; the
        // promise returned is the original one.
        promise.Catch(_ => { });
        return promise;
    }

    private static string Reason(Promise promise) => promise.Reason!.Message;
}
