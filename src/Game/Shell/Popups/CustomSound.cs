namespace Vitrail.Shell;

/// <summary>On a popup, what is heard when it opens; on a button, when it is pressed. In place of the usual sound; nothing unless one is named, for what sounds by itself.</summary>
public sealed class CustomSound : Component
{
    public Sfx sfx;
}
