namespace Vitrail.Economy;

/// <summary>Tells an object of a scene when the application is paused or resumed.</summary>
public sealed class ApplicationPauseListener : Component
{
    public Action<bool>? OnAppPause;

    protected override void OnCreated() => Application.Paused += Notify;

    protected override void OnDestroyed() => Application.Paused -= Notify;

    private void Notify(bool isPaused) => OnAppPause?.Invoke(isPaused);
}
