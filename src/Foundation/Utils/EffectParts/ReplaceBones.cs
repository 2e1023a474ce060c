namespace Vitrail.Foundation;

/// <summary>Hangs a surface on the joints of the figure beside it.</summary>
public sealed class ReplaceBones : Component
{
    private const string Joints = "All_joint";

    protected override void OnStarted()
    {
        if (Get<Surface>() is { } surface && Owner.Parent?.FindChild(Joints) is { } joints)
            surface.Bones = Array.ConvertAll(surface.Bones, bone => bone == null ? null : joints.FindDeepChild(bone.Name));
    }
}
