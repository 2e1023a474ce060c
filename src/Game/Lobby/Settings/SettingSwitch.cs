namespace Vitrail.Lobby;

/// <summary>Binds a toggle to a persistent setting.</summary>
/// <param name="key">The preference key.</param>
/// <param name="isOnAtFirst">The default value.</param>
/// <param name="changed">Called on a change.</param>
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
