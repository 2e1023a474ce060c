namespace Vitrail.Economy;

/// <summary>One condition of a group of bundles.</summary>
/// <param name="Category">The name of a <see cref="PackConditionCategory"/>.</param>
public sealed record PackConditionData(int ConditionId, int GroupId, string Category, string[] Values)
{
    /// <summary>Part of saved keys, so it must not change.</summary>
    public override string ToString() => $"[group: {GroupId}, id: {ConditionId}, category: {Category}, values: {Json.Write(Values)}]";

    public bool Equals(PackConditionData? other) => other?.ToString() == ToString();

    public override int GetHashCode() => ToString().GetHashCode();
}
