namespace Vitrail.Economy;

/// <summary>Decides the conditions of one kind.</summary>
/// <param name="parse">Reads a condition's values into its test; throws if they are malformed.</param>
public sealed class PackConditionLogic(PackConditionCategory category, Func<PackConditionData, PackConditionLogic.Test> parse)
{
    public delegate bool Test(MainCharacterData hero, PackConfig table);

    public PackConditionCategory Category => category;

    /// <summary>A malformed condition is logged and never holds.</summary>
    public bool IsSatisfy(PackConditionData condition, MainCharacterData hero, ConfigManager configManager) =>
        Read(condition)?.Invoke(hero, configManager.GetConfig<PackConfig>()) ?? false;

    /// <summary>Logs an error if the values cannot be read.</summary>
    public void Valid(PackConditionData condition) => Read(condition);

    private Test? Read(PackConditionData condition)
    {
        try
        {
            return parse(condition);
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException or IndexOutOfRangeException)
        {
            Log.Error($"Error: {condition.Category}_{Json.Write(condition.Values)}", error);
            return null;
        }
    }
}
