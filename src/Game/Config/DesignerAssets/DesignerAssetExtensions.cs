namespace Vitrail.Configuration;

/// <summary>What designers have tied to a value: text styles and effects.</summary>
public static class DesignerAssetExtensions
{
    public static HUDTextInfo? HudTextInfo(this HUDTextType type) => ScriptableObjectData.HudConfig.GetHUDTextInfo(type);

    public static HUDTextInfo? GetHudTextInfo(this HUDTextType type) => type.HudTextInfo();

    public static SceneObject? Template(this EffectType effectType) =>
        effectType != EffectType.None && ScriptableObjectData.EffectConfig.GetPath(effectType) is { } path
            ? TemplateUtils.LoadTemplate(path)
            : null;

    /// <summary>
    /// A copy of the effect below a parent, switched off until the caller shows it. It can be drawn among the widgets of
    /// the parent's panel, or panels above.
    /// </summary>
    public static SceneObject? Instantiate(this EffectType effectType, SceneObject parent, int panelDepthOffset, bool updateRenderqueue)
    {
        if (effectType.Template() is not { } template)
            return null;
        var copy = Templates.Instantiate(template, parent);
        copy.Active = false;
        copy.Transform.LocalScale = template.Transform.LocalScale;
        copy.SetLayerOfAll(parent.Layer);
        if (updateRenderqueue && copy.Get<InPanel>() == null)
            InPanel.Attach(copy, panelDepthOffset);
        return copy;
    }
}
