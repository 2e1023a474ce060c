namespace Vitrail.Lobby;

/// <summary>Lets a toggle show and change a setting that outlives the run.</summary>
/// <param name="key">The preference.</param>
/// <param name="isOnAtFirst">How it stands before the player has chosen.</param>
/// <param name="changed">What else a change does.</param>
public sealed class SettingSwitch(string key, bool isOnAtFirst, Action<bool>? changed = null) : Component
{
    protected override void OnCreated() => Owner.GetOrAdd<Toggle>().Changed += Change;

    protected override void OnActivated() => Owner.GetOrAdd<Toggle>().Start(PlayerPrefsX.GetBool(key, isOnAtFirst));

    private void Change(bool isOn)
    {
        PlayerPrefsX.SetBool(key, isOn);
        changed?.Invoke(isOn);
    }
}
