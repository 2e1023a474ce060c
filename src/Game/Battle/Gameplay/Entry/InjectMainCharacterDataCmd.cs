namespace Vitrail.Battle;

/// <summary>Makes a generated hero the current one for all scenes; for the developers' selectors.</summary>
public sealed class InjectMainCharacterDataSignal : Signal<MainCharacterData>;

public sealed class InjectMainCharacterDataCmd : Command
{
    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    public override void Execute() => InjectionBinder.BindShared(MainCharacterData);
}
