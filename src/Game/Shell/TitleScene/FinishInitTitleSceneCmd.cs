namespace Vitrail.Shell;

/// <summary>Asks for the backend while the player looks at the title.</summary>
public sealed class FinishInitTitleSceneCmd : Command
{
    [Inject] private FirebaseAvailability FirebaseAvailability { get; set; }

    public override void Execute() => FirebaseAvailability.Check();
}
