namespace Vitrail.Collection;

/// <summary>Makes a button from a template by adding its view, unless the template already carries one.</summary>
public class InfoButtonLogic<TButton>(string templatePath) : AbsInfoButtonLogic
    where TButton : AbsButtonView, new()
{
    protected override string BaseButtonPath() => templatePath;

    protected override AbsButtonView AttachComponent(SceneObject button) => button.GetOrAdd<TButton>();
}
