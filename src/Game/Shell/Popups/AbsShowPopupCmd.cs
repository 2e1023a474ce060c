namespace Vitrail.Shell;

/// <summary>Opens a popup. Each scene has one instance per type, created on first show and again if it was destroyed.</summary>
public abstract class AbsShowPopupCmd : Command
{
    private readonly GameContext askedIn = GameContext.Latest;

    /// <summary>The scene in which the popup was asked for has gone.</summary>
    protected bool IsSceneGone => !GameContext.Active.Contains(askedIn);

    /// <summary>The popup's template.</summary>
    protected abstract string GetAssetPath();

    /// <summary>The camera that draws the popup; null for a popup in the scene itself.</summary>
    protected virtual CameraGroup GetCamera() => CameraGroup.UI_1;

    /// <summary>Whether everything on the popup moves to its camera's layer.</summary>
    protected virtual bool IsSetChildLayer() => true;

    /// <summary>Distinguishes several popups of one class.</summary>
    protected virtual string GetInjectName() => "";

    /// <summary>
    /// Returns null if <see cref="IsSceneGone"/>, so that a late reply opens nothing in the next scene. Logs and returns null if the template
    /// does not exist.
    /// </summary>
    protected T? GetInstance<T>()
        where T : AbsPopup
    {
        if (IsSceneGone)
            return null;
        var name = GetInjectName() is { Length: > 0 } given ? given : null;
        // The scene keeps its popups, also when the signal was dispatched in the root context.
        var binder = GameContext.Latest.InjectionBinder;
        if (binder.Find<T>(name).IfAlive() is { } popup)
        {
            MoveToCamera(popup.Owner);
            return popup;
        }
        if (Instantiate()?.Get<T>() is not { } made)
            return null;
        binder.BindValue(made, name);
        return made;
    }

    private SceneObject? Instantiate()
    {
        if (TemplateUtils.LoadTemplate(GetAssetPath()) is not { } template)
            return null;
        if (GetCamera() == CameraGroup.None)
            return Templates.Instantiate(template, GameContext.Latest.view.Owner);
        var popup = Templates.Instantiate(template, CameraUtils.GetCamera(GetCamera()));
        MoveToCamera(popup);
        return popup;
    }

    /// <summary>Some popups are asked for by screens of several cameras, and have to come up over each.</summary>
    private void MoveToCamera(SceneObject popup)
    {
        if (GetCamera() == CameraGroup.None || !IsSetChildLayer())
            return;
        var camera = CameraUtils.GetCamera(GetCamera());
        if (popup.Parent != camera)
            popup.SetParent(camera);
        if (popup.Layer != camera.Layer)
            popup.SetLayerOfAll(camera.Layer);
    }
}

/// <summary>The usual case: the signal's parameter is passed to the popup.</summary>
public abstract class AbsShowPopupCmd<TPopup, TParameter> : AbsShowPopupCmd
    where TPopup : AbsPopup
    where TParameter : AbsShowPopupParameter
{
    [Inject]
    protected TParameter parameter { get; private set; }

    public override void Execute() => GetInstance<TPopup>()?.ShowPopup(parameter);
}
