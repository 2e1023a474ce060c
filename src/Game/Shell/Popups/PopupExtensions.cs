namespace Vitrail.Shell;

public static class PopupExtensions
{
    /// <summary>Lets a popup open in silence.</summary>
    public static void IgnoreAutoPlaySound(this SceneObject popup) => popup.GetOrAdd<CustomSound>().sfx = Sfx.None;
}
