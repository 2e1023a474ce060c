namespace Vitrail.Configuration;

/// <summary>Names to propose to players who have none yet.</summary>
public sealed class RandomDisplayNameConfig : Config
{
    private List<RandomDisplayFirstNameValue> m_firstName = [];
    private readonly List<RandomDisplayLastNameValue> m_lastName = [];

    /// <summary>Takes as many names as can be read.</summary>
    public void OnMapValue(string text)
    {
        m_firstName = [];
        try
        {
            foreach (var (_, name) in Json.Parse(text)!["firstNames"]!.AsObject())
                m_firstName.Add(new() { firstName = name!["firstName"]!.GetValue<string>() });
        }
        catch (Exception error)
        {
            Log.Error($"parse random name config error: {error}");
        }
    }

    public List<RandomDisplayFirstNameValue> GetFirstNames() => m_firstName;

    /// <summary>Always empty: a number follows the first name.</summary>
    public List<RandomDisplayLastNameValue> GetLastName() => m_lastName;
}

public sealed class RandomDisplayFirstNameValue
{
    public string firstName { get; set; }
}

public sealed class RandomDisplayLastNameValue
{
    public string lastname { get; set; }
}
