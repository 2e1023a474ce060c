namespace Vitrail.Shell;

/// <summary>On a popup, what is heard when it opens; on a button, when it is pressed. In place of the usual sound.</summary>
public sealed class CustomSound : Component
{
    public Sfx sfx;
}
