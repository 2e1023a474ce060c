namespace Vitrail.Battle;

/// <summary>Only the colour counts; the flag is the state of the panel's switch.</summary>
public sealed class ChangeBgColorGameplayDevSignal : Signal<bool, Color>;

public sealed class ChangeBgColorGameplayDevCmd : Command
{
    [Inject]
    private Color Color { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    public override void Execute() => Driver.camera.Get<Camera>()!.Background = Color;
}
