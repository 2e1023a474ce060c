namespace Vitrail.Shell;

public sealed class InitConfigOverrideInResourcesSignal : Signal;

/// <summary>The step at which shipped variants would replace tables. The switch for it is always off, and none are shipped.</summary>
public sealed class InitConfigOverrideInResourcesCmd : Command
{
    [Inject]
    private FirebaseRemoteConfigServices FirebaseRemoteConfigServices { get; set; }

    public override void Execute()
    {
        if (FirebaseRemoteConfigServices.EnableOverrideProgressConfig())
            DLog.LogWarning("There are no shipped table overrides to apply");
    }
}
