namespace Vitrail.Foundation;

/// <summary>Copies templates of screens and effects into the scene.</summary>
public static class TemplateUtils
{
    /// <summary>Logs and returns null if the path is unknown.</summary>
    public static SceneObject? LoadTemplate(string path)
    {
        var template = Templates.Find(path);
        if (template == null)
            Log.Error($"Not found prefab: {path}");
        return template;
    }

    public static SceneObject? InstantiateTemplate(SceneObject? parent, string path, bool setActive = true) =>
        LoadTemplate(path) is { } template ? InstantiateTemplate(parent, template, setActive) : null;

    /// <summary>
    /// With a parent, the copy is centred on it, on its layer and active; the flag only selects whether it keeps the template's scale.
    /// Without a parent it equals the template.
    /// </summary>
    public static SceneObject InstantiateTemplate(SceneObject? parent, SceneObject template, bool setActive = true)
    {
        var copy = Templates.Instantiate(template, parent);
        if (parent == null)
            return copy;
        PlaceAtParent(copy);
        if (setActive)
            copy.Transform.LocalScale = template.Transform.LocalScale;
        copy.SetLayerOfAll(parent.Layer);
        return copy;
    }

    /// <summary>The same with a scale of one; descendants keep their layers.</summary>
    public static SceneObject? InstantiateTemplateNotSetLayer(SceneObject? parent, string path)
    {
        if (LoadTemplate(path) is not { } template)
            return null;
        var copy = Templates.Instantiate(template, parent);
        if (parent == null)
            return copy;
        PlaceAtParent(copy);
        copy.Layer = parent.Layer;
        return copy;
    }

    /// <summary>Reports progress from 0 to 1, then always finishes, with null when there is no such template.</summary>
    public static void LoadTemplateAsync(string path, Action<float> progress, Action<SceneObject?> finish)
    {
        progress(0);
        Resources
            .LoadAsync<SceneObject>(path)
            .Then(
                Finish,
                error =>
                {
                    Log.Error(error);
                    Finish(null);
                }
            )
            .Done();

        void Finish(SceneObject? template)
        {
            progress(1);
            finish(template);
        }
    }

    private static void PlaceAtParent(SceneObject copy)
    {
        copy.Transform.LocalPosition = Vector3.Zero;
        copy.Transform.LocalEuler = Vector3.Zero;
        copy.Transform.LocalScale = Vector3.One;
        copy.Active = true;
    }
}
