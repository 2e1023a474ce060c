namespace Vitrail.Shell;

/// <summary>Popups created without a context, one per template: overlays of tutorials and battles.</summary>
public static class ShowPopupUtils
{
    /// <summary>Weak, because a destroyed popup still refers to its scene, and through it to a whole battle.</summary>
    private static readonly RunState<Dictionary<string, WeakReference<AbsPopup>>> Cache = new(() => []);

    /// <summary>Shows a popup that takes no parameter.</summary>
    public static void Show<T>(string assetPath, CameraGroup cameraGroup)
        where T : AbsPopup => GetPopup<T>(assetPath, cameraGroup, popup => popup.ShowPopup(new EmptyShowPopupParameter()));

    /// <summary>Hands over the popup of a path, made first when there is none, unless the scene closes meanwhile.</summary>
    public static void GetPopup<T>(string assetPath, CameraGroup cameraGroup, Action<T> callback)
        where T : AbsPopup
    {
        if (Find<T>(assetPath) is { } popup)
        {
            callback(popup);
            return;
        }
        var scene = GameContext.Latest.view;
        ResourceLoaderPromise
            .Load<SceneObject>(assetPath, ResourceContext.Dungeon, ResourceLoadMode.Async)
            .Then(template =>
            {
                if (!scene.IsAlive)
                    return;
                // Another request may have been faster.
                if (Find<T>(assetPath) is not { } made)
                    Cache.Value[assetPath] = new(made = Make<T>(template!, cameraGroup));
                callback(made);
            })
            .Done();
    }

    private static T? Find<T>(string assetPath)
        where T : AbsPopup =>
        Cache.Value.TryGetValue(assetPath, out var known) && known.TryGetTarget(out var popup) ? popup.IfAlive() as T : null;

    private static T Make<T>(SceneObject template, CameraGroup cameraGroup)
        where T : AbsPopup
    {
        var camera = CameraUtils.GetCamera(cameraGroup);
        var made = Templates.Instantiate(template, camera);
        made.SetLayerOfAll(camera.Layer);
        return made.Get<T>() ?? throw new InvalidOperationException($"{template} is no {typeof(T).Name}");
    }
}
