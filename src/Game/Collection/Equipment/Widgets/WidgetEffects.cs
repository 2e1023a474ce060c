namespace Vitrail.Collection;

public static class WidgetEffects
{
    /// <summary>An effect on top of a widget, switched off until <c>PlayFx</c> starts it.</summary>
    public static SceneObject? Create(SceneObject widget, string path)
    {
        if (TemplateUtils.InstantiateTemplate(widget, path) is not { } effect)
            return null;
        effect.Active = false;
        InPanel.Attach(effect, offset: 1);
        return effect;
    }
}
