namespace Vitrail.Lobby;

/// <summary>A page with one check box for each value of an enumeration.</summary>
public sealed class DevToolToggleContainer : AbsDevToolPage
{
    [Child]
    private readonly List<Toggle> table;

    /// <summary>Independent switches that all start on.</summary>
    public static SceneObject Switches<T>(string name)
        where T : struct, Enum =>
        Build(name, Enum.GetNames<T>().Select(each => DeveloperScreenTemplate.Say(Kit.CheckBox(each, "", isOn: true), each)));

    /// <summary>Radio items of which the first starts selected.</summary>
    public static SceneObject Radio<T>(string name)
        where T : struct, Enum =>
        Build(
            name,
            Enum.GetNames<T>().Select((each, i) => DeveloperScreenTemplate.Say(Kit.CheckBox(each, "", i == 0, Toggle.Siblings), each))
        );

    public void Listen<T>(Action<bool, T> onChange)
        where T : struct, Enum
    {
        foreach (var toggle in table)
            toggle.Changed += isOn => onChange(isOn, Enum.Parse<T>(toggle.Owner.Name));
    }

    private static SceneObject Build(string name, IEnumerable<SceneObject> rows) =>
        Layout(name, [Kit.Column("table", rows).Align(Pivot.Left).Stretch(false)]).With(new DevToolToggleContainer());
}
