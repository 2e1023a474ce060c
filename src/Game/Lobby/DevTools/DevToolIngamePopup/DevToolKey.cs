namespace Vitrail.Lobby;

/// <summary>Opens the battle's developer popup on F2.</summary>
public sealed class DevToolKey : Component
{
    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.F2))
            GameContext.Latest.InjectionBinder.GetInstance<ShowDevToolIngamePopupSignal>().Dispatch();
    }
}
