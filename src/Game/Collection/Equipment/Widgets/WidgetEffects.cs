namespace Vitrail.Collection;

public static class WidgetEffects
{
    /// <summary>An effect on top of a widget, switched off until <c>PlayFx</c> starts it.</summary>
    public static SceneObject? Create(SceneObject widget, string path, float scale = 1, bool isBehindFigures = false)
    {
        if (TemplateUtils.InstantiateTemplate(widget, path) is not { } effect)
            return null;
        effect.Active = false;
        effect.Transform.LocalScale *= scale;
        InPanel.Attach(effect, offset: isBehindFigures ? 0 : 1);
        effect.Add<PlaysOnce>();
        return effect;
    }

    /// <summary>Keeps the effect from starting again when its screen is reopened.</summary>
    private sealed class PlaysOnce : Component
    {
        protected override void OnDeactivated() => Owner.Active = false;
    }
}
