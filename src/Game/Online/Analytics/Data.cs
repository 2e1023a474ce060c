using System.Collections;

namespace Vitrail.Online.Analytics;

/// <summary>
/// The parameters of one event, in order; a name may occur twice. Written as a collection expression:
/// <c>[.. Type3(hero, configManager), ("quantity", 5)]</c>.
/// </summary>
public class Data : IEnumerable<Parameter>
{
    private readonly List<Parameter> entries = [];

    public IReadOnlyList<Parameter> Entries => entries;

    public void Add(Parameter parameter) => entries.Add(parameter);

    public void AddRange(IEnumerable<Parameter> parameters) => entries.AddRange(parameters);

    public IEnumerator<Parameter> GetEnumerator() => entries.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
