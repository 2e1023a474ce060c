namespace Vitrail.Lobby;

/// <summary>A switch with an optional integer. Both are stored as preferences, and only by <see cref="Save"/>.</summary>
public sealed class OverridingValueItemView(string flagKey, string? valueKey) : Component
{
    [Child]
    private readonly Toggle btn;

    [Child]
    private readonly TextInput inputField;

    public static SceneObject Build(string name, string text, string flagKey, string? valueKey = null) =>
        Kit.Strip(
                name,
                DeveloperScreenTemplate.Say(Kit.Text("lb_button", TextLook.Strong), text).Grow(),
                Kit.TextInput("inputField", width: 140),
                Kit.Switch("btn")
            )
            .Height(56)
            .With(new OverridingValueItemView(flagKey, valueKey));

    public void Init()
    {
        btn.Start(PlayerPrefsX.GetBool(flagKey));
        inputField.Text = valueKey == null ? "" : $"{PlayerPrefsX.GetInt(valueKey)}";
        ShowOnOff(btn.Value);
    }

    /// <summary>Returns false, and stores nothing, if the field does not hold an integer.</summary>
    public bool Save()
    {
        if (valueKey != null && btn.Value)
        {
            if (!int.TryParse(inputField.Text, out var value))
                return false;
            PlayerPrefsX.SetInt(valueKey, value);
        }

        PlayerPrefsX.SetBool(flagKey, btn.Value);
        return true;
    }

    protected override void OnCreated() => btn.Changed += ShowOnOff;

    private void ShowOnOff(bool isOn) => inputField.Owner.Active = isOn && valueKey != null;
}
