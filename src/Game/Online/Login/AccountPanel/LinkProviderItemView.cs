namespace Vitrail.Online;

/// <summary>A provider with its link button, or with the mark that it is linked.</summary>
public sealed class LinkProviderItemView : Component
{
    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_text;

    [Child]
    private readonly SceneObject linkedMark;

    [Child]
    private readonly Button btn_link;

    private LoginMethod method;

    /// <summary>Call it once. It may run before this view's own <c>OnCreated</c>.</summary>
    public void Init(LoginMethod loginMethod, Action<LoginMethod> onLink)
    {
        method = loginMethod;
        sp_icon.Show("AtlasElement", LoginUtils.GetLoginMethodIconName(method));
        lb_text.Text = LoginUtils.GetProviderName(method);
        btn_link.Clicked += () => onLink(method);
    }

    /// <summary>The button returns if the backend has lost the user; otherwise only signing out would lead back to it.</summary>
    public void UpdateStatus()
    {
        var isLinked = LoginUtils.IsLinked(method) && StaticDataRunTime.HasUserId();
        linkedMark.Active = isLinked;
        btn_link.Owner.Active = !isLinked;
    }
}
