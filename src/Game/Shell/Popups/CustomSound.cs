namespace Vitrail.Shell;

/// <summary>
/// Replaces the default sound of a popup's opening or a button's press. Silent unless a sound is named, for objects that play their own.
/// </summary>
public sealed class CustomSound : Component
{
    public Sfx sfx;
}
